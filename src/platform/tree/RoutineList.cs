/*
 * Keeps one object's routines that still wait: Start lists them here and with the stage, which
 * calls RemoveDone once one has ended.
 */
namespace Zuvanta.Platform;

/// <summary>The routines of one scene object.</summary>
sealed class RoutineList
{
    readonly List<Routine> routines = [];

    public bool IsEmpty => routines.Count == 0;

    public Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        // Runs up to the first wait at once; a routine that ends here is never listed.
        routine.Advance();
        if (routine.IsDone) return routine;
        // Those first steps may have switched the object off, when StopAll couldn't reach this
        // unlisted routine.
        if (owner.IsDestroyed || !owner.Object.IsActive) routine.Stop();
        else
        {
            routines.Add(routine);
            Stage.Schedule(routine);
        }
        return routine;
    }

    public void StopOf(Component owner)
    {
        // Stopping runs finally blocks that may shorten the list, so the index is checked again.
        for (int i = routines.Count - 1; i >= 0; i--)
            if (i < routines.Count && routines[i].Owner == owner) routines[i].Stop();
        RemoveDone();
    }

    public void StopAll()
    {
        for (int i = routines.Count - 1; i >= 0; i--)
            if (i < routines.Count) routines[i].Stop();
        routines.Clear();
    }

    public void RemoveDone() => routines.RemoveAll(static routine => routine.IsDone);
}
