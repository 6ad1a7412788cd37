using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>Lets the player hear what the mixer brings together. A machine without sound plays on in silence.</summary>
public static unsafe class SoundDevice
{
    /// <summary>Milliseconds until the device has played what it was given.</summary>
    const int Delay = 60;

    static AudioStream stream;

    public static void Open()
    {
        RaylibLog.Connect();
        SilenceAlsa();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Warning("No sound device was found; the game plays without sound.");
            return;
        }
        stream = Raylib.LoadAudioStream(Mixer.SampleRate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    public static void Close()
    {
        if (!Raylib.IsAudioDeviceReady()) return;
        Mixer.StopAll();
        Thread.Sleep(Delay);
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Without a sound card, ALSA would write dozens of lines about its configuration to the player's terminal.</summary>
    static void SilenceAlsa()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out IntPtr alsa)) return;
        if (!NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out IntPtr setHandler)) return;
        delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler = &Ignore;
        ((delegate* unmanaged[Cdecl]<void*, int>)setHandler)(handler);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint frames) => Mixer.Mix(new Span<float>(samples, 2 * (int)frames));
}
