using System.Runtime.InteropServices;

namespace Zuvanta.Bench;

/// <summary>Time for which processors were at work, in seconds: unlike the clock on the wall it doesn't count what else the machine does.</summary>
public static class Cpu
{
    const int ProcessClock = 2, ThreadClock = 3;

    static readonly string? screen = Environment.GetEnvironmentVariable("SCREEN_PROCESS");

    /// <summary>All threads of this program, drawing without a graphics card included, and the program that holds the screen.</summary>
    public static double Seconds => Read(ProcessClock) + OfScreen;

    /// <summary>The calling thread alone.</summary>
    public static double SecondsOfThread => Read(ThreadClock);

    // The first number of a process's schedule is its time in nanoseconds.
    static double OfScreen => screen == null ? 0 : long.Parse(File.ReadAllText($"/proc/{screen}/schedstat").Split(' ')[0]) / 1e9;

    static double Read(int clock)
    {
        Span<long> time = stackalloc long[2];
        if (clock_gettime(clock, ref time[0]) != 0) throw new PlatformNotSupportedException("Linux is needed to measure this.");
        return time[0] + time[1] / 1e9;
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, ref long secondsAndNanoseconds);
}
