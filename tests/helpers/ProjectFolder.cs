namespace Zuvanta.Tests;

/// <summary>The folder with everything that the project consists of, for tests that look at more than its programs.</summary>
static class ProjectFolder
{
    static readonly string root = Find();

    public static string PathOf(string file) => Path.Combine(root, file);

    static string Find()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Zuvanta.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
