using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>What the game asks of the desktop around its window.</summary>
public static class Desktop
{
    const float UsualDotsPerInch = 96, MostDotsPerInch = 1000, MillimetresPerInch = 25.4f;
    const uint ErrorIcon = 0x10;

    /// <summary>Share of the screen's height that stays free above a window, for the bar by which it is moved.</summary>
    const float LeastAbove = 0.05f;

    static readonly ScreenSleep sleep = new();

    /// <summary>Whether the screen stays on though nobody touches anything, as in a game that others play on.</summary>
    public static bool KeepsScreenOn
    {
        get => sleep.IsHeldOff;
        set => sleep.IsHeldOff = value;
    }

    /// <summary>Of the screen that shows the window; the usual 96 where it isn't known, or can't be what the screen says.</summary>
    public static float DotsPerInch
    {
        get
        {
            if (!Raylib.IsWindowReady()) return UsualDotsPerInch;
            int monitor = Raylib.GetCurrentMonitor();
            float dots = Raylib.GetMonitorWidth(monitor) * MillimetresPerInch / Raylib.GetMonitorPhysicalWidth(monitor);
            return dots is > 0 and < MostDotsPerInch ? dots : UsualDotsPerInch;
        }
    }

    /// <summary>The height of the screen that shows the window; 0 where there is none.</summary>
    public static int ScreenHeight => Raylib.IsWindowReady() ? Raylib.GetMonitorHeight(Raylib.GetCurrentMonitor()) : 0;

    /// <summary>The height of the game's window; 0 where there is none.</summary>
    public static int WindowHeight => Raylib.IsWindowReady() ? Raylib.GetScreenHeight() : 0;

    /// <summary>Gives the window another size, also one that has filled the screen; its middle stays where it is.</summary>
    public static void ResizeWindow(int width, int height)
    {
        if (!Raylib.IsWindowReady()) return;
        var corner = Raylib.GetWindowPosition();
        int left = (int)corner.X + (Raylib.GetScreenWidth() - width) / 2, top = (int)corner.Y + (Raylib.GetScreenHeight() - height) / 2;
        if (Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode)) Raylib.ToggleBorderlessWindowed();
        if (Raylib.IsWindowMaximized()) Raylib.RestoreWindow();
        Raylib.SetWindowSize(width, height);
        int monitor = Raylib.GetCurrentMonitor();
        int highest = (int)(Raylib.GetMonitorPosition(monitor).Y + Raylib.GetMonitorHeight(monitor) * LeastAbove);
        Raylib.SetWindowPosition(left, Math.Max(top, highest));
    }

    /// <summary>Shows a web page in the player's browser. False, with a line in the log, for anything else than a web address and where there is no browser.</summary>
    public static bool OpenPage(string address)
    {
        // The desktop would start a program just as gladly as a page.
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme != Uri.UriSchemeHttp && page.Scheme != Uri.UriSchemeHttps)
        {
            Log.Error($"\"{address}\" is no web address.");
            return false;
        }
        if (!Raylib.IsWindowReady())
        {
            Log.Info($"{page} isn't shown, as nobody is there to read it.");
            return false;
        }
        try
        {
            using var browser = Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Win32Exception error)
        {
            Log.Error($"No browser could show {page}: {error.Message}");
            return false;
        }
    }

    /// <summary>Tells why there is no game, or no more, to somebody who has started it without a console.</summary>
    public static void Tell(string message)
    {
        if (OperatingSystem.IsWindows())
        {
            _ = MessageBox(0, message, null, ErrorIcon);
            return;
        }
        if (!Console.IsErrorRedirected) return;
        string[] command = OperatingSystem.IsMacOS()
            ? ["osascript", "-e", "on run argv", "-e", "display alert \"Zuvanta\" message (item 1 of argv)", "-e", "end run", message]
            : ["notify-send", "--urgency=critical", "Zuvanta", message];
        try
        {
            Process.Start(command[0], command[1..]).Dispose();
        }
        catch (Win32Exception)
        {
            // This desktop has no such program.
        }
    }

    [DllImport("user32.dll", CharSet = CharSet.Unicode)]
    static extern int MessageBox(IntPtr window, string text, string? title, uint kind);
}
