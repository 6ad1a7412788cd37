/*
 * Checks SaveLoad2, the shared object that writes, reads and deletes whole files in the player's
 * folder. Its coroutines leave their results in members such as isSaved and fileData, so a test
 * looks there once they have ended.
 */
namespace Zuvanta.Tests;

public sealed class WholeFileTests : GameStage, IDisposable
{
    readonly LocalFiles files = new();
    readonly LogCapture log = new();

    static SaveLoad2 disk => SaveLoad2.GetInstance();

    public void Dispose()
    {
        log.Dispose();
        files.Dispose();
    }

    [Fact]
    public void Whole_files_are_written_read_and_deleted()
    {
        Finish(disk.SaveCoroutine("autosave", [1, 2, 3], 0));
        Assert.True(disk.isSaved);
        Finish(disk.LoadCoroutine("autosave"));
        Assert.Equal([1, 2, 3], disk.fileData);
        Assert.Equal(3, disk.dataSize);
        Assert.True(disk.ExistFile("autosave"));
        // Deleting a file that is already gone counts as done, too.
        Assert.True(disk.DeleteFile("autosave") && disk.DeleteFile("autosave"));
        Finish(disk.LoadCoroutine("autosave"));
        Assert.Equal((null, 0L, false, false), (disk.fileData, disk.dataSize, disk.isBusy, disk.ExistFile("autosave")));
    }

    [Fact]
    public void A_file_that_cannot_be_written_is_not_called_saved()
    {
        // A folder that isn't empty lies where the file should go, so the writing must fail.
        Directory.CreateDirectory(Path.Combine(UserFolder.Data, "autosave", "full"));
        Finish(disk.SaveCoroutine("autosave", [1], 1));
        Assert.Equal((false, false), (disk.isSaved, disk.isBusy));
    }

    [Fact]
    public void Only_one_file_is_handled_at_a_time()
    {
        var first = disk.Run(disk.LoadCoroutine("one"));
        var second = disk.Run(disk.SaveCoroutine("two", [1], 1));
        // The second call ends at once and leaves fileName alone. It isn't queued either, as the
        // next frame shows.
        Assert.Equal((false, true, "one"), (first.IsDone, second.IsDone, disk.fileName));
        driver.Frame();
        Assert.Equal((true, false, false), (first.IsDone, disk.isSaved, disk.ExistFile("two")));
    }
}
