using System.Runtime.InteropServices;

namespace Zuvanta.Platform;

/// <summary>Keeps the memory small that libraries take outside of .NET. On Linux their C library would rather keep what has been freed; other systems need no help.</summary>
static unsafe class NativeHeap
{
    static readonly IntPtr library = OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out IntPtr found) ? found : 0;

    /// <summary>Gives every large block a mapping of its own. Otherwise the heap grows by half with a few changes of scene.</summary>
    public static void KeepPixelsApart()
    {
        const int mappingThreshold = -3, largeBlock = 256 << 10;
        if (Find("mallopt") is var mallopt and not 0) _ = ((delegate* unmanaged<int, int, int>)mallopt)(mappingThreshold, largeBlock);
    }

    /// <summary>Hands what is free to the system; takes some milliseconds, and any thread may do it.</summary>
    public static void GiveBack()
    {
        if (Find("malloc_trim") is var trim and not 0) _ = ((delegate* unmanaged<nuint, int>)trim)(0);
    }

    static IntPtr Find(string function) => library != 0 && NativeLibrary.TryGetExport(library, function, out IntPtr found) ? found : 0;
}
