using System.Globalization;

namespace Zuvanta.Bench;

/// <summary>How much memory this process holds. Linux only.</summary>
public static class Memory
{
    /// <summary>Megabytes, with the code of libraries that programs share.</summary>
    public static double Whole => Environment.WorkingSet / 1e6;

    /// <summary>Megabytes that this process alone holds, and that would be free without it.</summary>
    public static double Own => Read("RssAnon:") + Read("RssShmem:");

    static double Read(string name)
    {
        string line = File.ReadLines("/proc/self/status").First(line => line.StartsWith(name, StringComparison.Ordinal));
        return int.Parse(line[name.Length..^" kB".Length], CultureInfo.InvariantCulture) * 1024 / 1e6;
    }
}
