/*
 * Checks the settings file and the account file of SettingsSaveDataManager: their exact form, and
 * what outlasts a restart, damage or a killed program. Tests change the object that
 * LoadLocalSaveData returns, write it with SaveLocalSaveData, and load it anew with files.Restart.
 * The manager's state is static, so only a restart shows what is really on the disk. The test with
 * killed programs uses processes and folders of its own instead.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text;
using static Zuvanta.Api.SettingsSaveDataManager;

namespace Zuvanta.Tests;

public sealed class LocalFileTests : IDisposable
{
    readonly LocalFiles files = new();
    readonly LogCapture log = new();

    public void Dispose()
    {
        log.Dispose();
        files.Dispose();
    }

    [Fact]
    public void An_account_is_written_in_its_fixed_form()
    {
        // The same account must give this very text each time. If the form changes, this fails
        // before files already written become unreadable.
        const string file = "N/sh00VYiQD65d6JyZXZnOWhflb7T/Ivp3t4mfpYQKTgNxImCme1E+noz08lk1GGN2YE6KvG7iWM0buC/b1LMvhzEO+94o4Ufb54VjGesvpjmRaU26bVz0NvYDPDWdNf";
        var settings = LoadLocalSaveData();
        // Loading alone writes the settings, but the account file comes only with a save.
        Assert.True(File.Exists(files.Settings));
        Assert.False(File.Exists(files.Account));
        (settings.fbname, settings.fbpass) = ("koharu-7", "月見で一杯");
        SaveLocalSaveData();
        Assert.Equal(file, File.ReadAllText(files.Account));
        // Nothing is left to write; an account that couldn't be written leaves 1 here.
        Assert.Equal(0, ad!.dirtyCnt);
        settings = files.Restart();
        Assert.Equal(("koharu-7", "月見で一杯"), (settings.fbname, settings.fbpass));
    }

    /// <summary>
    /// Names, order and defaults are compared as one text, so a new or renamed field has to be
    /// entered here too. The line breaks are only for reading and are taken out.
    /// </summary>
    [Fact]
    public void Settings_have_the_names_that_other_versions_know() => Assert.Equal(
        """
        {"seVolume":0.5,"bgmVolume":0.5,"voiceVolume":0.5,"stampSetting":1,"notificationSetting":1,"viewedCharacterProfileTotal":{},"viewedNewsItems":{},
        "lastSelectedCharacterVariation":{},"showedAutoHelp":{},"newsIDs":{},"actionButtonStatuses":{},"waitUntilVoiceHour":{},"characterEffectCounts":{},
        "characterVariationCounts":{},"viewedVariations":{},"viewedCharacters":{},"viewedVoices":{},"viewedMotions":{},"viewedBGs":{},"missionIDs":{},
        "presentBoxIDs":{},"viewedPanels":{},"viewedTitles":{},"profileIDs":{},"gachaHistoryData":{"gachas":[],"autoGachas":[]},"storyViewedData":{"db":{}},
        "eventTopData":{"story":{"done_story_id":null}},"homeData":{"story":{"done_story_id":null}},"appReviewData":{"lastDateTime":"0001-01-01T00:00:00"},
        "userBirthdayMonth":0,"userBirthdayDay":1}
        """.ReplaceLineEndings(""),
        CUtil.toJson(new LocalSaveData(), prettyPrint: false));

    [Fact]
    public void Settings_are_there_in_the_next_run()
    {
        var settings = LoadLocalSaveData();
        (settings.seVolume, settings.viewedNewsItems["n1"]) = (0.2f, true);
        settings.storyViewedData.db["1"] = new() { ["s1"] = -1 };
        settings.gachaHistoryData.gachas.Add(new() { items = [new() { item_id = "20010001", param = null }] });
        settings.addNewProfiles("003", [new() { some_id = "7" }, new() { some_id = "1" }]);
        SaveLocalSaveData();
        settings = files.Restart();
        Assert.Equal((0.2f, 0.5f, true, -1), (settings.seVolume, settings.bgmVolume, settings.viewedNewsItems["n1"], settings.storyViewedData.db["1"]["s1"]));
        Assert.Equal("20010001", settings.gachaHistoryData.gachas[0].items[0].item_id);
        // The ids come back sorted, though 7 was added before 1. With clear they are returned once
        // and then forgotten, as the next call shows.
        Assert.Equal(["1", "7"], settings.getNewProfiles("003", clear: true));
        Assert.Empty(settings.getNewProfiles("003", clear: false));

        // Forgets what has been viewed but keeps the volume.
        ResetLocalSaveData();
        settings = files.Restart();
        Assert.Equal((0.2f, 0), (settings.seVolume, settings.viewedNewsItems.Count));
    }

    [Fact]
    public void Keys_that_a_version_lacks_keep_their_defaults()
    {
        // The text needs its checksum, or it would count as damaged. The unknown key "later" is
        // passed over, and what is missing keeps its default.
        File.WriteAllText(files.Settings, CheckSumData.create("""{"bgmVolume":0.25,"later":[1]}"""));
        var settings = files.Restart();
        Assert.False(isLoadError);
        Assert.Equal((0.25f, 0.5f, 1), (settings.bgmVolume, settings.seVolume, settings.userBirthdayDay));
    }

    /// <summary>
    /// Damage to one file leaves the other readable: without the settings the volume is the default
    /// 0.5 but the name is there, without the account the name is empty but the volume is 0.2.
    /// </summary>
    [Theory]
    [InlineData("settings.dat", LoadErrorType.Settings, "koharu-7", 0.5f)]
    [InlineData("acc.dat", LoadErrorType.Account, "", 0.2f)]
    public void A_damaged_file_stays_until_the_player_gives_it_up(string name, LoadErrorType error, string account, float volume)
    {
        var settings = LoadLocalSaveData();
        (settings.fbname, settings.seVolume) = ("koharu-7", 0.2f);
        SaveLocalSaveData();
        string file = Path.Combine(Path.GetDirectoryName(files.Settings)!, name);
        byte[] whole = File.ReadAllBytes(file);
        // One flipped bit must be noticed at the start, in the middle and at the end.
        foreach (int place in (int[])[0, whole.Length / 2, whole.Length - 1])
        {
            byte[] damaged = [.. whole];
            damaged[place] ^= 1;
            File.WriteAllBytes(file, damaged);
            // An intact copy would bring the account back and hide the damage.
            File.WriteAllText(files.Account + ".copy", "");
            settings = files.Restart();
            Assert.Equal((error, account, volume), (loadErrorType, settings.fbname, settings.seVolume));
            (settings.seVolume, settings.fbname) = (0.9f, "another");
            // While the error stands, a save writes neither file. The next round therefore finds
            // the old name and volume in the undamaged one, not "another" or 0.9.
            SaveLocalSaveData();
            Assert.Equal(damaged, File.ReadAllBytes(file));
        }
        File.WriteAllBytes(file, whole);
        // No restart is needed: after an error the files are read again, and whole ones clear it.
        settings = LoadLocalSaveData();
        Assert.Equal((false, "koharu-7", 0.2f), (isLoadError, settings.fbname, settings.seVolume));

        File.WriteAllText(file, "");
        File.WriteAllText(files.Account + ".copy", "");
        files.Restart();
        // Another program may hold the damaged file, so that it can't be put aside.
        Directory.CreateDirectory(file + ".damaged");
        // Gives the damaged file up even though the folder just made blocks its new name. From
        // here on saves write again.
        acceptLoadError();
        LoadLocalSaveData().fbname = "afresh";
        SaveLocalSaveData();
        Assert.Equal("afresh", files.Restart().fbname);
        Assert.False(isLoadError);
    }

    [Theory]
    [InlineData("")]
    [InlineData("junk")]
    [InlineData(null)]
    public void An_account_outlives_the_damage_of_its_file(string? damage)
    {
        LoadLocalSaveData().fbname = "koharu-7";
        SaveLocalSaveData();
        // The second round shows that the first has left a good copy behind and not used it up.
        for (int time = 0; time < 2; time++)
        {
            if (damage == null) File.Delete(files.Account);
            else File.WriteAllText(files.Account, damage);
            Assert.Equal("koharu-7", files.Restart().fbname);
            Assert.False(isLoadError || IsAccountLost);
        }
    }

    [Fact]
    public void An_account_is_never_written_in_the_clear()
    {
        Crypto.guids = ["", "", "", ""];
        LoadLocalSaveData().fbpass = "月見で一杯";
        SaveLocalSaveData();
        Assert.False(File.Exists(files.Account));
        // The account still counts as unsaved.
        Assert.Equal(1, ad!.dirtyCnt);
        // The password must not slip into the settings file or the log either.
        Assert.DoesNotContain("月見で一杯", File.ReadAllText(files.Settings) + string.Join('\n', log.Lines));
        Assert.Equal(0.5f, files.Restart().seVolume);
    }

    /// <summary>
    /// Each round kills a program in the midst of its saves and lets a second one read what is
    /// left. The writer tells the number of each save on a line of its own, counting from 0.
    /// </summary>
    [Fact]
    public void A_program_killed_while_writing_loses_nothing() => Parallel.For(0, 50, new() { MaxDegreeOfParallelism = 4 }, static round =>
    {
        string home = Directory.CreateTempSubdirectory("killed-").FullName;
        using var writer = Start(home);
        // Round 4 reads five lines, 0 to 4, so the last number heard equals the round.
        for (int i = 0; i <= round; i++) writer.StandardOutput.ReadLine();
        Thread.SpinWait(Random.Shared.Next(100_000));
        writer.Kill();
        string[] told = writer.StandardOutput.ReadToEnd().Split('\n');
        writer.WaitForExit();
        // The piece after the last line break is empty or cut off, so the one before it is the
        // last whole number: "5\n6\n" gives 6. If no whole line follows, the round's own number
        // stands.
        int saved = told.Length > 1 ? int.Parse(told[^2], CultureInfo.InvariantCulture) : round;

        using var reader = Start(home, "read");
        string[] found = reader.StandardOutput.ReadToEnd().Split(' ');
        // The kill can fall between a save and its line, so a number may be one ahead of what was
        // told, but never behind.
        Assert.InRange(int.Parse(found[0], CultureInfo.InvariantCulture), saved, saved + 1);
        Assert.InRange(int.Parse(found[1], CultureInfo.InvariantCulture), saved, saved + 1);
        // Nothing half written may lie about once the reader is done.
        Assert.Equal(["acc.dat", "acc.dat.copy", "settings.dat"], Directory.GetFiles(Path.Combine(home, "data")).Select(Path.GetFileName).Order());
        Directory.Delete(home, recursive: true);
    });

    [Fact]
    public void Checksums_are_those_of_everybody()
    {
        byte[] digits = Encoding.ASCII.GetBytes("123456789");
        // 0xCBF43926 is the well-known check value of CRC-32 for these nine digits.
        Assert.Equal(0xCBF43926, SaveLoad2.GetCheckSum(digits, digits.Length));
        // In two pieces of four and five bytes, with the first result passed on as the start, the
        // sum must be the same.
        Assert.Equal(0xCBF43926, CRCHelper.CalculateCRC32(CRCHelper.CalculateCRC32(0, digits, 0, 4), digits, 4, 5));
    }

    /// <summary>
    /// Runs the assembly that holds SettingsWriter as a program of its own, which can be killed
    /// without ending the tests. The first argument is its folder; "read" after it makes it read
    /// instead of write.
    /// </summary>
    static Process Start(params string[] arguments) => Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(SettingsWriter).Assembly.Location, .. arguments])
    {
        RedirectStandardOutput = true,
        // Killed programs would leave the pipes of their debuggers behind.
        Environment = { ["DOTNET_EnableDiagnostics"] = "0" },
    })!;
}
