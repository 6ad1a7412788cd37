using System.Globalization;
using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>Where the player has put the window, kept from one run to the next.</summary>
readonly record struct WindowPlace(int X, int Y, int Width, int Height)
{
    const string SettingKey = "window";

    /// <summary>Pixels of a window that must be on a screen, or the player couldn't take hold of it.</summary>
    const int LeastSeen = 100;

    /// <summary>None if there is no such place on today's screens.</summary>
    public static WindowPlace? Load()
    {
        string[] parts = Preferences.GetString(SettingKey)?.Split(' ') ?? [];
        var numbers = parts.Select(static part => int.TryParse(part, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : 0).ToArray();
        if (numbers is not [int x, int y, > 0 and int width, > 0 and int height]) return null;
        var place = new WindowPlace(x, y, width, height);
        return Enumerable.Range(0, Raylib.GetMonitorCount()).Any(place.IsOn) ? place : null;
    }

    public static WindowPlace OfWindow()
    {
        var corner = Raylib.GetWindowPosition();
        return new((int)corner.X, (int)corner.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
    }

    public void Apply()
    {
        Raylib.SetWindowSize(Width, Height);
        Raylib.SetWindowPosition(X, Y);
    }

    public void Save()
    {
        Preferences.Set(SettingKey, $"{X} {Y} {Width} {Height}");
        Preferences.Save();
    }

    bool IsOn(int monitor)
    {
        var corner = Raylib.GetMonitorPosition(monitor);
        int width = Raylib.GetMonitorWidth(monitor), height = Raylib.GetMonitorHeight(monitor);
        float right = corner.X + width, bottom = corner.Y + height;
        return Width <= width && Height <= height && X + Width - LeastSeen >= corner.X && X + LeastSeen <= right && Y >= corner.Y && Y + LeastSeen <= bottom;
    }
}
