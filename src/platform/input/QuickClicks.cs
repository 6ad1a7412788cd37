using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>
/// Finds the clicks that raylib misses because the button was up again before the window read its events, as with a
/// touch pad or during a slow frame. X11 and Windows tell of every press; one that raylib hasn't shown a frame later was missed.
/// </summary>
sealed unsafe partial class QuickClicks
{
    const int AllMasterDevices = 1;
    const int RawButtonPress = 15;
    const int GenericEvent = 35;

    const int MouseHook = 7, MessageTaken = 0;

    readonly IntPtr display;
    readonly int extension;

    // Presses by X11's number of the button, 1 to 3: read in the last frame and not yet seen in raylib, and read in this one.
    readonly int[] carried = new int[4];
    static readonly int[] fresh = new int[4];

    QuickClicks(IntPtr display, int extension) => (this.display, this.extension) = (display, extension);

    /// <summary>Starts listening; none on macOS and on systems without X11's input extension 2.1.</summary>
    public static QuickClicks? Listen()
    {
        if (OperatingSystem.IsWindows()) return SetWindowsHookEx(MouseHook, &Hear, 0, GetCurrentThreadId()) == 0 ? null : new(0, 0);
        if (!OperatingSystem.IsLinux()) return null;
        IntPtr display = XOpenDisplay(null);
        if (display == 0) return null;
        int major = 2, minor = 1;
        if (XQueryExtension(display, "XInputExtension", out int extension, out _, out _) == 0
            || XIQueryVersion(display, ref major, ref minor) != 0 || (major, minor).CompareTo((2, 1)) < 0)
        {
            XCloseDisplay(display);
            return null;
        }
        uint bits = 1 << RawButtonPress;
        var mask = new EventMask { Device = AllMasterDevices, Length = sizeof(uint), Bits = &bits };
        XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        XFlush(display);
        return new QuickClicks(display, extension);
    }

    /// <summary>Adds the missed clicks to what was reported for this frame.</summary>
    public void Report(InputFeed feed)
    {
        Read();
        Report(feed, PointerButton.Left, 1);
        Report(feed, PointerButton.Middle, 2);
        Report(feed, PointerButton.Right, 3);
    }

    void Report(InputFeed feed, PointerButton button, int number)
    {
        if (Raylib.IsMouseButtonPressed((MouseButton)button))
        {
            if (carried[number] > 0) carried[number]--;
            else if (fresh[number] > 0) fresh[number]--;
        }
        for (; carried[number] > 0; carried[number]--)
        {
            // Held now means that it was let go and pressed again.
            bool held = Raylib.IsMouseButtonDown((MouseButton)button);
            if (held) feed.Release(button);
            feed.Press(button);
            if (!held) feed.Release(button);
        }
        carried[number] = fresh[number];
        fresh[number] = 0;
    }

    /// <summary>Windows calls this for each message of the mouse that the window takes.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    static nint Hear(int code, nint message, nint details)
    {
        int number = message switch { 0x201 => 1, 0x207 => 2, 0x204 => 3, _ => 0 };
        if (code == MessageTaken) fresh[number]++;
        return CallNextHookEx(0, code, message, details);
    }

    void Read()
    {
        if (display == 0) return;
        // X11 tells of presses on other windows too.
        bool ours = Raylib.IsCursorOnScreen() && Raylib.IsWindowFocused();
        Event next;
        while (XPending(display) > 0)
        {
            XNextEvent(display, &next);
            if (next.Cookie.Type != GenericEvent || next.Cookie.Extension != extension || XGetEventData(display, &next.Cookie) == 0) continue;
            int number = next.Cookie.Data->Detail;
            if (ours && number is >= 1 and <= 3) fresh[number]++;
            XFreeEventData(display, &next.Cookie);
        }
    }

    [StructLayout(LayoutKind.Sequential)]
    struct EventMask
    {
        public int Device;
        public int Length;
        public uint* Bits;
    }

    [StructLayout(LayoutKind.Explicit, Size = 24 * 8)]
    struct Event
    {
        [FieldOffset(0)] public Cookie Cookie;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Cookie
    {
        public int Type;
        public nuint Serial;
        public int IsSent;
        public IntPtr Display;
        public int Extension;
        public int Kind;
        public uint Number;
        public RawEvent* Data;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct RawEvent
    {
        public int Type;
        public nuint Serial;
        public int IsSent;
        public IntPtr Display;
        public int Extension;
        public int Kind;
        public nuint Time;
        public int Device;
        public int Source;
        public int Detail;
    }

    [LibraryImport("user32.dll", EntryPoint = "SetWindowsHookExW")]
    private static partial IntPtr SetWindowsHookEx(int kind, delegate* unmanaged[Stdcall]<int, nint, nint, nint> listener, IntPtr module, uint thread);

    [LibraryImport("user32.dll")] private static partial nint CallNextHookEx(IntPtr hook, int code, nint message, nint details);
    [LibraryImport("kernel32.dll")] private static partial uint GetCurrentThreadId();

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)] private static partial IntPtr XOpenDisplay(string? name);
    [LibraryImport("libX11.so.6")] private static partial int XCloseDisplay(IntPtr display);
    [LibraryImport("libX11.so.6")] private static partial nuint XDefaultRootWindow(IntPtr display);
    [LibraryImport("libX11.so.6")] private static partial int XFlush(IntPtr display);
    [LibraryImport("libX11.so.6")] private static partial int XPending(IntPtr display);
    [LibraryImport("libX11.so.6")] private static partial int XNextEvent(IntPtr display, Event* next);
    [LibraryImport("libX11.so.6")] private static partial int XGetEventData(IntPtr display, Cookie* cookie);
    [LibraryImport("libX11.so.6")] private static partial void XFreeEventData(IntPtr display, Cookie* cookie);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(IntPtr display, string name, out int extension, out int firstEvent, out int firstError);

    [LibraryImport("libXi.so.6")] private static partial int XIQueryVersion(IntPtr display, ref int major, ref int minor);
    [LibraryImport("libXi.so.6")] private static partial int XISelectEvents(IntPtr display, nuint window, EventMask* masks, int count);
}
