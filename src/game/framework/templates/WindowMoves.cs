namespace Zuvanta.Framework;

/// <summary>
/// How windows and their covers come and go: by the triggers "viewTrigger" and "hideTrigger", or by playing
/// the states "view" and "hide". What is hidden is switched off, so that neither taps nor the back key find its buttons.
/// </summary>
public static class WindowMoves
{
    /// <summary>Seconds of each way.</summary>
    public const float Seconds = 1 / 6f;

    /// <summary>For the object above a child named "window".</summary>
    public static readonly AnimationStates Window = WindowAt("window");

    /// <summary>For the object above a child named "shade".</summary>
    public static readonly AnimationStates Cover = Triggered(new()
    {
        ["hidden"] = new Clip(0) { Track.Active("shade", new KeyFrame(0, 0)) },
        ["view"] = new Clip(Seconds) { Track.Active("shade", new KeyFrame(0, 1)), Track.Alpha("shade", new(0, 0), new(Seconds, 1)) },
        ["hide"] = new Clip(Seconds) { Track.Alpha("shade", new(0, 1), new(Seconds, 0)), Track.Active("shade", new(0, 1), new(Seconds, 0)) },
    });

    /// <summary>The moves of a window that has another name or lies deeper.</summary>
    public static AnimationStates WindowAt(string path) => Triggered(new()
    {
        ["hidden"] = new Clip(0) { Track.Active(path, new KeyFrame(0, 0)) },
        ["view"] = new Clip(Seconds)
        {
            Track.Active(path, new KeyFrame(0, 1)),
            Track.Alpha(path, new(0, 0), new(Seconds, 1, Ease.OutCubic)),
            Track.Scale(path, new(0, 0.94f), new(Seconds, 1, Ease.OutCubic)),
            Track.Y(path, new(0, -24), new(Seconds, 0, Ease.OutCubic)),
        },
        ["hide"] = new Clip(Seconds)
        {
            Track.Alpha(path, new(0, 1), new(Seconds, 0)),
            Track.Y(path, new(0, 0), new(Seconds, -12, Ease.OutCubic)),
            Track.Active(path, new(0, 1), new(Seconds, 0)),
        },
    });

    static AnimationStates Triggered(AnimationStates states) => states.OnTrigger("viewTrigger", "view").OnTrigger("hideTrigger", "hide");
}
