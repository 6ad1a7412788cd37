using System.Runtime.CompilerServices;
using Zuvanta.Platform;

namespace Zuvanta.Tests;

/// <summary>A folder of a test's own for what a player stores. Tests that don't make one share another, so that none touches the developer's own games.</summary>
public sealed class PlayerFolder : IDisposable
{
    static readonly string common = System.IO.Path.Combine(System.IO.Path.GetTempPath(), $"players-{Environment.ProcessId}");

    public string Path { get; } = Directory.CreateTempSubdirectory("player-").FullName;

    public PlayerFolder() => UserFolder.Use(Path);

    public void Dispose()
    {
        UserFolder.Use(common);
        Directory.Delete(Path, recursive: true);
    }

    [ModuleInitializer]
    internal static void Begin()
    {
        UserFolder.Use(common);
        AppDomain.CurrentDomain.ProcessExit += static (_, _) =>
        {
            if (Directory.Exists(common)) Directory.Delete(common, recursive: true);
        };
    }
}
