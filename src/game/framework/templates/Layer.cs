namespace Zuvanta.Framework;

/// <summary>Orders of the canvases that lie over every scene, from below to the top.</summary>
public static class Layer
{
    /// <summary>Keeps the player waiting while something is under way.</summary>
    public const int Blocker = 500;

    public const int Fade = 800;

    /// <summary>Over the fade: a box about a failure must be seen on a covered screen too.</summary>
    public const int MessageBox = 900;

    public const int Busy = 950;

    public const int TouchMark = 1000;
}
