/*
 * Checks that FindFault gives null and leaves no file behind in a usable folder, and names the
 * path when a plain file stands there.
 */
namespace Zuvanta.Platform.Tests;

public sealed class UserFolderTests
{
    [Fact]
    public void A_folder_that_cant_be_written_to_is_named()
    {
        using var home = new PlayerFolder();
        Assert.Null(UserFolder.FindFault());
        Assert.Empty(Directory.EnumerateFiles(UserFolder.Data));

        string file = Path.Combine(home.Path, "file");
        File.WriteAllText(file, "");
        UserFolder.Use(file);
        Assert.Contains(file, UserFolder.FindFault());
    }
}
