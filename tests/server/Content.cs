namespace Zuvanta.Server.Tests;

/// <summary>The game's pictures, sounds and tables.</summary>
static class Content
{
    public static string Folder { get; } = Find();

    public static bool Has(string path) => File.Exists(Path.Combine(Folder, path));

    static string Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Zuvanta.slnx"))) folder = folder.Parent!;
        return Path.Combine(folder.FullName, "content");
    }
}
