using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Zuvanta.Platform;

/// <summary>Checks that the machine can show the game, and tells the player what to install when it can't.</summary>
static class Machine
{
    static readonly (string File, string Package, string Purpose)[] linuxLibraries =
    [
        ("libX11.so.6", "libx11-6", "windows"),
        ("libXrandr.so.2", "libxrandr2", "windows"),
        ("libXinerama.so.1", "libxinerama1", "windows"),
        ("libXcursor.so.1", "libxcursor1", "windows"),
        ("libXi.so.6", "libxi6", "pointer and touch"),
        ("libGL.so.1", "libgl1", "drawing with OpenGL"),
        ("libfontconfig.so.1", "libfontconfig1", "fonts"),
    ];

    /// <summary>What starts the game from its sources.</summary>
    static string StartCommand => OperatingSystem.IsWindows() ? "play.cmd" : "./play";

    /// <summary>Ends the program when a library or the screen is missing, or the place for the player's files.</summary>
    public static void Check()
    {
        if (UserFolder.FindFault() is { } fault)
            GiveUp($"The game can't keep anything in its folder for your settings and your account:\n  {fault}\n"
                + "Let yourself write there, or name another folder in ZUVANTA_HOME.");
        if (!HasWindowLibrary())
            GiveUp($"The game can't open windows on this kind of machine ({RuntimeInformation.RuntimeIdentifier}): there is no raylib for it.\n"
                + "It runs on x64 machines, and on those of Apple.");
        if (!OperatingSystem.IsLinux()) return;
        var missing = linuxLibraries.Where(library => !IsInstalled(library.File)).ToArray();
        if (missing.Length > 0)
            GiveUp("The game can't start because this system lacks:\n"
                + string.Concat(missing.Select(library => $"  {library.File} ({library.Purpose})\n"))
                + $"On Debian and Ubuntu, install with: sudo apt-get install {string.Join(' ', missing.Select(library => library.Package))}\n"
                + "Elsewhere, install the packages that bring these files.");
        if (string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) GiveUpScreen();
    }

    /// <summary>Ends the program because there is no desktop to open a window on.</summary>
    [DoesNotReturn]
    public static void GiveUpScreen() => GiveUp(
        Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } display
            ? $"The game can't reach the screen \"{display}\" that DISPLAY names. Start it from a desktop session."
            : "The game found no screen (DISPLAY isn't set). Start it from a desktop session.");

    /// <summary>Ends the program because no window with OpenGL can be opened.</summary>
    [DoesNotReturn]
    public static void GiveUpDrawing(string reason) => GiveUp(
        $"The game couldn't open a window with OpenGL 3.3 ({reason}).\n"
        + (OperatingSystem.IsLinux()
            ? "On Debian and Ubuntu, install the drivers with: sudo apt-get install libgl1-mesa-dri libglx-mesa0\n"
              + "Elsewhere, install Mesa or the driver of your graphics card's maker."
            : "Install the latest driver of your graphics card."));

    /// <summary>Ends the program because there is nothing that it could show.</summary>
    [DoesNotReturn]
    public static void GiveUpContent() => GiveUp(
        $"The game's pictures and sounds are missing or damaged in {ContentFolder.Find()}.\n"
        + "If the game came packed, unpack it again with all that is in it.\n"
        + $"If you have built it, delete the folder \"build\" and start {StartCommand} again: it makes them anew.");

    [DoesNotReturn]
    static void GiveUp(string message)
    {
        Console.Error.WriteLine(message);
        Desktop.Tell(message);
        Environment.Exit(1);
    }

    // What is there stays loaded: the window needs all of it.
    static bool HasWindowLibrary() => NativeLibrary.TryLoad("raylib", typeof(Raylib_cs.Raylib).Assembly, null, out _);

    static bool IsInstalled(string file) => NativeLibrary.TryLoad(file, out _);
}
