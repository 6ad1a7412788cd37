using System.Runtime.InteropServices;
using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>Keeps the screen from going dark. The system forgets the wish when the program ends.</summary>
sealed unsafe class ScreenSleep
{
    const uint Continuous = 0x80000000, DisplayRequired = 2;

    IntPtr display;

    public bool IsHeldOff
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            // Tests must not meddle with the desktop on which they run.
            if (value && !Raylib.IsWindowReady()) return;
            if (OperatingSystem.IsWindows()) SetThreadExecutionState(value ? Continuous | DisplayRequired : Continuous);
            else if (OperatingSystem.IsLinux()) HoldOffOnLinux(value);
        }
    }

    /// <summary>The wish holds as long as the connection over which it was sent.</summary>
    void HoldOffOnLinux(bool isHeldOff)
    {
        if (!NativeLibrary.TryLoad("libX11.so.6", out IntPtr x11)) return;
        if (!isHeldOff)
        {
            if (display != 0) _ = ((delegate* unmanaged<IntPtr, int>)NativeLibrary.GetExport(x11, "XCloseDisplay"))(display);
            display = 0;
            return;
        }
        if (!NativeLibrary.TryLoad("libXss.so.1", out IntPtr saver))
        {
            Log.Info("The screen may go dark during a game, because this system lacks libXss.so.1 (package libxss1).");
            return;
        }
        display = ((delegate* unmanaged<byte*, IntPtr>)NativeLibrary.GetExport(x11, "XOpenDisplay"))(null);
        if (display == 0) return;
        ((delegate* unmanaged<IntPtr, int, void>)NativeLibrary.GetExport(saver, "XScreenSaverSuspend"))(display, 1);
        _ = ((delegate* unmanaged<IntPtr, int>)NativeLibrary.GetExport(x11, "XFlush"))(display);
    }

    [DllImport("kernel32.dll")]
    static extern uint SetThreadExecutionState(uint state);
}
