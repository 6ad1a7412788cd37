/*
 * Plays each story file on the real stage along all the ways that its script analysis finds, and
 * demands that each way ends as read and without a warning. A second test measures how long a
 * reader of the prologue waits between two things to read. StoryReader does the tapping in both;
 * the stage is driven until its Act returns false. The log is a static sink, which the constructor
 * diverts into a list and Dispose gives back. Read needs the built content index besides the story
 * texts.
 */
using System.Text.Json;
using Zuvanta.Scripts;

namespace Zuvanta.Tests.Story;

/// <summary>Reads every story on the real stage, on all the ways that lead through it.</summary>
public sealed class SeasonTests : GameStage, IDisposable
{
    /// <summary>No way takes longer, in seconds of stage time.</summary>
    const float LongestWay = 1200;

    /// <summary>
    /// Field initialisers run before the constructor body, so this still catches the sink that was
    /// in place before it is replaced.
    /// </summary>
    readonly Action<LogLevel, string> usualLog = Log.Sink;
    readonly List<string> warnings = [];

    public static TheoryData<string> Stories => [.. Directory.EnumerateFiles(ProjectFolder.PathOf("content/text/StoryData")).Select(static file => Path.GetFileNameWithoutExtension(file)).Order()];

    public SeasonTests() => Log.Sink = (level, text) =>
    {
        if (level != LogLevel.Info) warnings.Add(text);
    };

    public void Dispose()
    {
        Log.Sink = usualLog;
        GlobalStates.gameStoryState.Clear();
    }

    [Theory]
    [MemberData(nameof(Stories))]
    public void Every_way_leads_to_an_end_that_counts(string story)
    {
        // The global data has to be loaded before a story opens, as these tests do not pass
        // through the start of the game.
        Finish(GlobalStates.LoadGlobalDataCoroutine(MsgBox3.Create_0Button()!));
        var script = Read(story);
        // What is shown on one way is shown on the others too.
        var shown = new AssetHandles();
        // Holding the assets here keeps them loaded from one way to the next, until Release after
        // the last.
        foreach (string address in script.Lines.SelectMany(static line => AddressesIn(line.Command)).Distinct()) shown.Load<Template>(address);
        foreach (string way in script.Ways)
        {
            StoryMenuController.info.clear = false;
            // Skipping leaves out no command, only the time that they take.
            var reader = new StoryReader(way) { Skips = true };
            StoryReader.Open(story);
            // The scene of the way before may still be there, over and done. Act would take it for
            // the end of this one and return false at once.
            driver.Wait(0.1f);
            Assert.True(driver.WaitUntil(() => !reader.Act(), LongestWay), $"way {way}, after {reader.Messages} messages on {reader.Chosen}");
            Assert.True(StoryMenuController.info.clear, way);
            Assert.Empty(warnings);
        }
        shown.Release();
    }

    /// <summary>Somebody who taps as soon as there is anything to read.</summary>
    [Fact]
    public void The_prologue_keeps_nobody_waiting()
    {
        const double longestWait = 2.5, usualWait = 0.6;
        Finish(GlobalStates.LoadGlobalDataCoroutine(MsgBox3.Create_0Button()!));
        // The opening itself is the first moment, so the time until the first message counts as a
        // wait too. Moments at 0, 2 and 2.5 give the waits 2 and 0.5.
        var moments = new List<double> { Stage.Time };
        var reader = new StoryReader { Seen = () => moments.Add(Stage.Time) };
        StoryReader.Open("61100101");
        Assert.True(driver.WaitUntil(() => !reader.Act(), LongestWay));
        double[] waits = [.. moments.Zip(moments.Skip(1), static (before, after) => after - before)];
        Assert.All(waits, static wait => Assert.InRange(wait, 0, longestWait));
        Assert.InRange(waits.Average(), 0, usualWait);
    }

    /// <summary>
    /// A line without a command gives nothing, and one with both properties gives two addresses.
    /// The screen 60050001 becomes GameStory/Story_ScreenBg_60050001.
    /// </summary>
    static IEnumerable<string> AddressesIn(JsonElement? command)
    {
        if (command is not { } line) yield break;
        if (line.TryGetProperty("screen_id", out var ground)) yield return $"GameStory/Story_ScreenBg_{ground}";
        if (line.TryGetProperty("variation_id", out var girl)) yield return $"Chara_{girl}/Skill_{girl}_01";
    }

    static Script Read(string story)
    {
        var addresses = CatalogueIndex.Read(ProjectFolder.PathOf("build/content/" + CatalogueIndex.FileName)).Assets.Select(static asset => asset.Address);
        var content = new StoryContent(addresses, File.ReadAllText(ProjectFolder.PathOf("content/text/figures/characters.json")));
        return new Script(File.ReadAllText(ProjectFolder.PathOf($"content/text/StoryData/{story}.txt")), content);
    }
}
