using System.Runtime.InteropServices;
using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>What neither raylib nor Skia can ask of the driver. Without the system's library nothing happens, which only costs time.</summary>
static unsafe class OpenGl
{
    const uint Renderer = 0x1F01, Texture2D = 0x0DE1, Rgba = 0x1908, Bgra = 0x80E1, BgraBytes = 0x8367;

    static readonly string[] programs = ["llvmpipe", "softpipe", "Software", "Basic Render", "GDI"];

    static readonly IntPtr library =
        NativeLibrary.TryLoad(OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1", out var found) ? found : 0;

    /// <summary>There is no graphics card: the processor draws every pixel.</summary>
    public static bool IsProgram
    {
        get
        {
            if (library == 0) return false;
            string? name = Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, IntPtr>)NativeLibrary.GetExport(library, "glGetString"))(Renderer));
            return name != null && programs.Any(name.Contains);
        }
    }

    /// <summary>Lets the driver keep the bytes of a pixel in the same order as its windows, so that it can copy rows as they are.</summary>
    public static void OrderLikeWindow(uint texture, int width, int height)
    {
        if (library == 0) return;
        Rlgl.EnableTexture(texture);
        ((delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)NativeLibrary.GetExport(library, "glTexImage2D"))
            (Texture2D, 0, (int)Rgba, width, height, 0, Bgra, BgraBytes, null);
        Rlgl.DisableTexture();
    }
}
