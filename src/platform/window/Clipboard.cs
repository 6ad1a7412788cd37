using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>The text that the player copies and pastes between programs; without a window, within this one.</summary>
public static class Clipboard
{
    static string own = "";

    public static string Text
    {
        get => Raylib.IsWindowReady() ? Raylib.GetClipboardText_() : own;
        set
        {
            own = value;
            if (Raylib.IsWindowReady()) Raylib.SetClipboardText(value);
        }
    }
}
