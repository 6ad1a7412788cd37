using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>
/// Hands on what the battle server has said, in the order of arrival, while somebody waits for it. Whoever waits switches it on; the
/// listener that has got what was awaited switches it off, and what came after that waits for the next time.
/// </summary>
public abstract class MessagePump<T> : Component where T : MessagePump<T>
{
    public bool IsActive;

    /// <summary>Gets the pump, what the message is about, and the message.</summary>
    public event Action<T, string, JsonElement>? OnRecieveEvent;

    protected abstract Queue<JsonElement> QueueOf(NetworkGame connection);

    public static T? GetInstance() => Stage.Find<T>();

    protected override void OnFrame()
    {
        if (!IsActive || NetworkGame.GetInstance() is not { } connection) return;
        var queue = QueueOf(connection);
        while (IsActive && queue.TryDequeue(out var message))
        {
            try
            {
                OnRecieveEvent?.Invoke((T)this, NetworkGame.GetResponceAPI(message), message);
            }
            catch (Exception e)
            {
                // One bad message must not take the others with it.
                DebugLogger.LogError(e);
                return;
            }
        }
    }
}
