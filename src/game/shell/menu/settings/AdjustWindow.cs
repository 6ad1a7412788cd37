namespace Zuvanta.Shell;

/// <summary>The sizes that the game's window can have.</summary>
public static class AdjustWindow
{
    /// <summary>Width by height.</summary>
    public const float ASPECT_RATE = 0.5625f;

    /// <summary>By the size that the player chooses.</summary>
    public static readonly int[] windowHeights = [480, 600, 960, 1320, 1800, 2040];

    /// <summary>−1 while nothing has been chosen.</summary>
    public static int GetWindowSizeType() => GlobalStates.gameConfig2.windowSizeType;

    /// <summary>The largest that the screen has room for.</summary>
    public static int GetMaxWindowSizeType() => Math.Max(0, Array.FindLastIndex(windowHeights, static height => height <= Desktop.ScreenHeight));

    public static void SetWindowsSizeType(int type)
    {
        GlobalStates.gameConfig2.windowSizeType = type;
        Desktop.ResizeWindow((int)(windowHeights[type] * ASPECT_RATE), windowHeights[type]);
    }
}
