using Raylib_cs;
using Zuvanta.Platform;

namespace Zuvanta.Bench;

/// <summary>Gives windows exactly the size that is to be measured, whatever the screen's own size would make of it.</summary>
public static class WindowSize
{
    /// <summary>Whether the window has the size yet; asks for it when it hasn't.</summary>
    public static bool Has(GameWindow window, int width, int height)
    {
        if (window.PixelSize.Width == width && window.PixelSize.Height == height) return true;
        Raylib.SetWindowSize(width, height);
        return false;
    }
}
