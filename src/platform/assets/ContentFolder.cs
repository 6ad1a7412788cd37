namespace Zuvanta.Platform;

/// <summary>Finds the packed content of this installation.</summary>
static class ContentFolder
{
    const string Variable = "ZUVANTA_CONTENT";

    /// <summary>The folder that the environment names, else "content" beside the program, else what the build has made in the source tree.</summary>
    public static string Find()
    {
        if (Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } chosen) return chosen;
        string beside = Path.Combine(AppContext.BaseDirectory, "content");
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            string built = Path.Combine(folder.FullName, "build", "content");
            if (HoldsCatalogue(beside)) return beside;
            if (HoldsCatalogue(built)) return built;
        }
        return beside;
    }

    static bool HoldsCatalogue(string folder) => File.Exists(Path.Combine(folder, CatalogueIndex.FileName));
}
