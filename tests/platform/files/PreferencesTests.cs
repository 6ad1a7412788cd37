/*
 * Checks that settings, a log and a replaced file come through restarts and failed writes. Each
 * test works in a PlayerFolder of its own, so nothing carries over to the next. A write is made to
 * fail by a directory that stands where the file should be, and a restart is played by Restart,
 * after which values can only come from disk.
 */
namespace Zuvanta.Platform.Tests;

public sealed class PreferencesTests : IDisposable
{
    readonly PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void Values_outlive_the_program_and_missing_is_not_zero()
    {
        Preferences.Set("volume", 0);
        Preferences.Set("speed", 1.5f);
        Preferences.Set("name", "");
        Preferences.Set("old", 1);
        Preferences.Delete("old");
        Preferences.Save();
        // This is set after Save and never saved, so 0 must come back and not 7.
        Preferences.Set("volume", 7);

        Restart();
        Assert.Equal((0, 1.5f, ""), (Preferences.GetInt("volume"), Preferences.GetFloat("speed"), Preferences.GetString("name")));
        // A deleted key gives null, and so does one that holds another type: "name" is a string,
        // "volume" a whole number.
        Assert.Equal((null, null, null), (Preferences.GetInt("old"), Preferences.GetFloat("name"), Preferences.GetString("volume")));
    }

    /// <summary>
    /// The cases are JSON that breaks off, sound JSON whose root is no object, and an empty file.
    /// </summary>
    [Theory]
    [InlineData("{\"volume\": 3")]
    [InlineData("[]")]
    [InlineData("")]
    public void A_damaged_file_is_kept_and_the_game_starts_with_fresh_settings(string text)
    {
        string file = Path.Combine(UserFolder.Data, "preferences.json");
        File.WriteAllText(file, text);
        using var log = new LogCapture();
        Restart();
        Assert.Null(Preferences.GetInt("volume"));
        Assert.Equal(text, File.ReadAllText(file + ".damaged"));
        Assert.Single(log.Lines);

        Preferences.Set("volume", 4);
        Preferences.Save();
        Restart();
        Assert.Equal(4, Preferences.GetInt("volume"));
    }

    [Fact]
    public void What_could_not_be_written_is_written_the_next_time()
    {
        string file = Path.Combine(UserFolder.Data, "preferences.json");
        using var log = new LogCapture();
        Preferences.Set("volume", 4);
        Directory.CreateDirectory(file);
        Preferences.Save();
        Assert.Single(log.Lines);
        Directory.Delete(file);
        // Nothing was set since the failed Save, so this one writes only if the failure left the
        // change pending.
        Preferences.Save();
        Restart();
        Assert.Equal(4, Preferences.GetInt("volume"));
    }

    [Fact]
    public void A_log_loses_lines_that_it_cannot_write()
    {
        string file = Path.Combine(player.Path, "log.txt");
        var log = new LogFile(file);
        Directory.CreateDirectory(file);
        log.WriteLine("lost");
        Directory.Delete(file);
        log.WriteLine("kept");
        Assert.Equal(["kept"], File.ReadAllLines(file));
    }

    [Fact]
    public void A_failed_write_leaves_the_old_file_and_no_draft()
    {
        string file = Path.Combine(player.Path, "save.dat");
        SafeFile.Write(file, "old"u8.ToArray());
        // The exception must reach the caller, and the four bytes written before it must not.
        Assert.Throws<IOException>(() => SafeFile.Write(file, stream =>
        {
            stream.Write("half"u8);
            throw new IOException("disk full");
        }));
        Assert.Equal("old", File.ReadAllText(file));
        Assert.Equal([file], Directory.GetFiles(player.Path));
    }

    /// <summary>Settings are read anew when the player's folder changes.</summary>
    void Restart()
    {
        // The read in between makes Preferences take up the other folder; without it the switch
        // there and back could go unnoticed.
        UserFolder.Use(Path.Combine(player.Path, "nobody"));
        Preferences.GetInt("volume");
        UserFolder.Use(player.Path);
    }
}
