namespace Zuvanta.Platform;

/// <summary>What a routine hands back at each step: the thing that has to happen before it goes on.</summary>
public readonly struct Wait
{
    readonly Kind kind;
    readonly float seconds;
    readonly object? subject;

    /// <summary>Goes on in the next frame.</summary>
    public static Wait Frame => default;

    /// <summary>Goes on when everything else of this frame has run, before it is drawn.</summary>
    public static Wait FrameEnd => new(Kind.FrameEnd);

    internal IEnumerator<Wait>? Steps => kind == Kind.Steps ? (IEnumerator<Wait>)subject! : null;

    internal bool IsFrameEnd => kind == Kind.FrameEnd;

    /// <summary>Whether the wait is over at once, in the frame in which it began.</summary>
    internal bool IsOverAtOnce => kind is Kind.Waitable or Kind.Condition && SubjectHolds;

    bool SubjectHolds => subject is IWaitable waitable ? waitable.IsDone : ((Func<bool>)subject!)();

    Wait(Kind kind, float seconds = 0, object? subject = null)
    {
        this.kind = kind;
        this.seconds = seconds;
        this.subject = subject;
    }

    /// <summary>Goes on after some stage time; never in the same frame, not even for 0 seconds.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>Goes on when the subject is done; at once if it already is.</summary>
    public static Wait For(IWaitable subject) => new(Kind.Waitable, 0, subject);

    /// <summary>Runs other steps as a part of this routine and goes on when they have ended.</summary>
    public static Wait For(IEnumerator<Wait> steps) => new(Kind.Steps, 0, steps);

    /// <summary>Goes on as soon as the condition holds; it is asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);

    public static implicit operator Wait(Routine routine) => For(routine);

    internal bool IsOver(double since) => kind switch
    {
        Kind.Seconds => Stage.Time >= since + seconds - 1e-5,
        Kind.Waitable or Kind.Condition => SubjectHolds,
        _ => true,
    };

    enum Kind { Frame, Seconds, FrameEnd, Waitable, Condition, Steps }
}
