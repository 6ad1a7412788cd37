namespace Zuvanta.Server.Tests;

/// <summary>The game's pictures, sounds and tables.</summary>
static class Content
{
    public static bool Has(string path) => File.Exists(ProjectFolder.PathOf("content/" + path));
}
