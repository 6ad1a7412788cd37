using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>What neither raylib nor Skia can ask of the driver. Without the system's library nothing happens, which only costs time.</summary>
static unsafe class OpenGl
{
    const uint Renderer = 0x1F01, Texture2D = 0x0DE1, Rgba = 0x1908, Bgra = 0x80E1, BgraBytes = 0x8367, Rgba8 = 0x8058, Bytes = 0x1401, RowLength = 0x0CF2;
    const int MinFilter = 0x2801, SmallerCopies = 0x2703;

    static readonly string[] programs = ["llvmpipe", "softpipe", "Software", "Basic Render", "GDI"];

    static readonly IntPtr library =
        NativeLibrary.TryLoad(OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1", out var found) ? found : 0;

    static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> fill =
        library == 0 ? null : (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)NativeLibrary.GetExport(library, "glTexImage2D");

    static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> refill =
        library == 0 ? null : (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)NativeLibrary.GetExport(library, "glTexSubImage2D");

    static readonly delegate* unmanaged<uint, int, void> setRowLength =
        library == 0 ? null : (delegate* unmanaged<uint, int, void>)NativeLibrary.GetExport(library, "glPixelStorei");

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

    /// <summary>A plain texture with four bytes a pixel, as Skia wants it described.</summary>
    public static GRGlTextureInfo InfoOf(uint texture) => new(Texture2D, texture, Rgba8);

    /// <summary>Lets the driver keep the bytes of a pixel in the same order as its windows, so that it can copy rows as they are.</summary>
    public static void OrderLikeWindow(uint texture, int width, int height)
    {
        if (library == 0) return;
        Rlgl.EnableTexture(texture);
        fill(Texture2D, 0, (int)Rgba, width, height, 0, Bgra, BgraBytes, null);
        Rlgl.DisableTexture();
    }

    /// <summary>Puts areas of plain pixels into a texture of the same size that is ordered like them.</summary>
    public static void Fill(uint texture, PixelMap pixels, IReadOnlyList<SKRectI> areas)
    {
        Rlgl.EnableTexture(texture);
        setRowLength(RowLength, pixels.Width);
        foreach (var area in areas)
            refill(Texture2D, 0, area.Left, area.Top, area.Width, area.Height, Bgra, BgraBytes, (uint*)pixels.Data + (nint)area.Top * pixels.Width + area.Left);
        setRowLength(RowLength, 0);
        Rlgl.DisableTexture();
    }

    /// <summary>Copies an image to the graphics card and answers the name of the texture.</summary>
    /// <remarks>
    /// Raylib tells the driver only afterwards that there are smaller copies. Without a card that takes twice as long, and the
    /// largest copy is kept twice until it is drawn.
    /// </remarks>
    public static uint LoadTexture(PixelLevels levels)
    {
        if (library == 0) return Rlgl.LoadTexture((void*)levels.Data, levels.Width, levels.Height, PixelFormat.UncompressedR8G8B8A8, levels.Count);
        uint texture = Rlgl.LoadTexture(null, 1, 1, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, MinFilter, SmallerCopies);
        Rlgl.EnableTexture(texture);
        var pixels = (byte*)levels.Data;
        for (int level = 0, width = levels.Width, height = levels.Height; level < levels.Count; level++)
        {
            fill(Texture2D, level, (int)Rgba8, width, height, 0, Rgba, Bytes, pixels);
            pixels += (long)width * height * PixelMap.PixelBytes;
            (width, height) = PixelLevels.Half(width, height);
        }
        Rlgl.DisableTexture();
        return texture;
    }
}
