namespace Zuvanta.Platform;

/// <summary>
/// A task that runs over many frames. It belongs to a component and ends for good when that component's
/// object is deactivated or destroyed; ending it runs the <c>finally</c> blocks of its steps.
/// </summary>
public sealed class Routine : IWaitable
{
    const int StepsWithoutWaiting = 100_000;

    readonly Stack<IEnumerator<Wait>> steps = new(2);
    Wait wait;
    double since;
    long frame;
    bool isRunning;

    internal Component Owner { get; }

    /// <summary>True once the last step has run or the routine was stopped.</summary>
    public bool IsDone { get; private set; }

    internal bool WaitsForFrameEnd => wait.IsFrameEnd;

    internal Routine(Component owner, IEnumerator<Wait> first)
    {
        Owner = owner;
        steps.Push(first);
    }

    /// <summary>A routine that has nothing left to do.</summary>
    internal static Routine Ended(Component owner, IEnumerator<Wait> first)
    {
        var routine = new Routine(owner, first);
        routine.Stop();
        return routine;
    }

    public void Stop()
    {
        if (IsDone) return;
        IsDone = true;
        // An iterator can't be disposed from within its own step; Advance does it on return.
        if (!isRunning) DisposeSteps();
    }

    /// <summary>Runs up to the next wait if the present one is over.</summary>
    internal void Resume()
    {
        if (IsDone || isRunning) return;
        if (!wait.IsFrameEnd && frame == Stage.Frame) return;
        if (wait.IsOver(since)) Advance();
    }

    internal void Advance()
    {
        isRunning = true;
        try
        {
            for (int i = 0; !IsDone; i++)
            {
                if (i == StepsWithoutWaiting)
                    throw new InvalidOperationException($"A routine of {Owner} never waits: {steps.Peek()}");
                if (!steps.Peek().MoveNext())
                {
                    steps.Pop().Dispose();
                    if (steps.Count == 0) IsDone = true;
                    continue;
                }
                wait = steps.Peek().Current;
                if (wait.Steps is { } inner)
                {
                    steps.Push(inner);
                    continue;
                }
                if (wait.IsOverAtOnce) continue;
                since = Stage.Time;
                frame = Stage.Frame;
                break;
            }
        }
        catch (Exception error)
        {
            IsDone = true;
            Stage.Report(error, Owner);
        }
        finally
        {
            isRunning = false;
        }
        if (IsDone) DisposeSteps();
    }

    void DisposeSteps()
    {
        // Whoever keeps an ended routine would keep what it waited for last: a loaded picture, for instance.
        wait = default;
        while (steps.TryPop(out var step))
        {
            try { step.Dispose(); }
            catch (Exception error) { Stage.Report(error, Owner); }
        }
    }
}
