using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>Leads raylib's warnings and errors into our own log and drops its chatter.</summary>
static unsafe class RaylibLog
{
    /// <summary>
    /// While the window opens, a warning about the display or the context means that there will be no window.
    /// raylib goes on all the same and crashes, so the program has to end inside the warning.
    /// </summary>
    public static bool IsOpeningWindow { get; set; }

    static readonly string[] fatal = ["GLX", "WGL", "NSGL", "EGL", "context", "Failed to initialize"];

    public static void Connect()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Write);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Write(int level, sbyte* format, sbyte* arguments)
    {
        string text = Logging.GetLogMessage((IntPtr)format, (IntPtr)arguments);
        if (IsOpeningWindow && text.Contains("open display")) Machine.GiveUpScreen();
        if (IsOpeningWindow && text.StartsWith("GLFW") && fatal.Any(text.Contains)) Machine.GiveUpDrawing(text);
        if (level >= (int)TraceLogLevel.Error) Log.Error(text);
        else Log.Warning(text);
    }
}
