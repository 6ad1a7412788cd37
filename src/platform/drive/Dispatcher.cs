namespace Zuvanta.Platform;

/// <summary>Hands work over to the main thread, which runs it in its next frame in the order it was posted.</summary>
public static class Dispatcher
{
    static readonly Lock gate = new();
    static List<Action> posted = [];
    static List<Action> running = [];

    /// <summary>Something waits for the next frame.</summary>
    public static bool HasWork
    {
        get
        {
            lock (gate) return posted.Count > 0;
        }
    }

    /// <summary>Queues an action; any thread may call this.</summary>
    public static void Post(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        lock (gate) posted.Add(action);
    }

    /// <summary>Runs what was posted before this call; the stage calls it once at the start of each frame.</summary>
    public static void RunPending()
    {
        lock (gate)
        {
            if (running.Count > 0) throw new InvalidOperationException("RunPending was called from a posted action.");
            if (posted.Count == 0) return;
            (posted, running) = (running, posted);
        }
        foreach (Action action in running)
        {
            // One failing action must not take the rest of the frame's completions with it.
            try
            {
                action();
            }
            catch (Exception e)
            {
                Log.Error(e.ToString());
            }
        }
        running.Clear();
    }
}
