namespace Zuvanta.Platform;

/// <summary>One run of an animation on a figure, to wait for.</summary>
public sealed class FigureEntry
{
    Action? completed;
    Action? ended;

    public string Name { get; }

    public bool Loop { get; }

    /// <summary>True once the animation has run through; a looping one after its first pass.</summary>
    public bool IsCompleted { get; private set; }

    /// <summary>True once another animation has taken its place or the tracks were cleared.</summary>
    public bool IsEnded { get; private set; }

    /// <summary>Seconds that one pass takes.</summary>
    public float Length => Movement.Length;

    /// <summary>Seconds since the start.</summary>
    public float Time { get; private set; }

    /// <summary>Called once at the end of the first pass, or at once when that has passed already.</summary>
    public event Action Completed
    {
        add
        {
            if (IsCompleted) value();
            else completed += value;
        }
        remove => completed -= value;
    }

    /// <summary>Called once when the entry is replaced or cleared, or at once when it already was.</summary>
    public event Action Ended
    {
        add
        {
            if (IsEnded) value();
            else ended += value;
        }
        remove => ended -= value;
    }

    internal FigureMovement Movement { get; }

    /// <summary>The moment of the movement that is to be seen now.</summary>
    internal float Position =>
        Movement.Length <= 0 ? 0 : Loop && !Movement.Rests ? Time % Movement.Length : MathF.Min(Time, Movement.Length);

    internal FigureEntry(string name, bool loop, FigureMovement movement)
    {
        Name = name;
        Loop = loop;
        Movement = movement;
    }

    /// <summary>The entry of an animation that doesn't exist: over as soon as it starts.</summary>
    internal static FigureEntry Nothing(string name, bool loop)
    {
        var entry = new FigureEntry(name, loop, new FigureMovement(0, 0, false, 0, []));
        entry.Complete();
        entry.End();
        return entry;
    }

    internal void Advance(float seconds)
    {
        Time += seconds;
        if (!IsCompleted && Time >= Movement.Length) Complete();
    }

    void Complete()
    {
        IsCompleted = true;
        completed?.Invoke();
        completed = null;
    }

    internal void End()
    {
        IsEnded = true;
        ended?.Invoke();
        ended = null;
    }
}
