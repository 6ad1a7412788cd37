namespace Zuvanta.Tests.Story;

/// <summary>
/// Reads a story by tapping, as fast as it goes. It answers as it was told, and takes matches in the middle of a story for played.
/// </summary>
/// <param name="way">The numbers of the answers in turn, from 1, and w, l or d for a match that is won, lost or drawn; after its end always the first answer, and all is won.</param>
public sealed class StoryReader(string way = "")
{
    int next;
    double looksSince = double.NaN;

    /// <summary>Seconds for which each message and question is looked at.</summary>
    public float Patience { get; init; }

    /// <summary>Turns on the fast way through the story wherever it can.</summary>
    public bool Skips { get; init; }

    /// <summary>Leaves the matches to somebody else.</summary>
    public bool LeavesMatches { get; init; }

    /// <summary>Called before it goes on from a message or a question.</summary>
    public Action? Seen { get; init; }

    /// <summary>How many messages it has read.</summary>
    public int Messages { get; private set; }

    /// <summary>All that it has chosen so far.</summary>
    public string Chosen { get; private set; } = "";

    /// <summary>Shows a story from its start.</summary>
    public static void Open(string story)
    {
        GlobalStates.gameStoryState.Clear();
        GlobalStates.gameStoryState.storyID = story;
        SceneAssetManager.ChangeScene("GameStory", true);
    }

    /// <summary>Does what there is to do in this frame; false once the story is over.</summary>
    public bool Act()
    {
        if (GameStory.GetInstance() is not { } story) return true;
        if (story.activeMode is GameStory.Mode.Out or GameStory.Mode.End)
        {
            if (story.nextScene == "GameKoikoi" && !LeavesMatches) PlayMatch(story);
            return story.nextScene is "GameStory" or "GameKoikoi";
        }
        if (!Input.Feed.IsEmpty) return true;
        if (StorySelect.GetInstance() is { activeMode: StorySelect.Mode.Wait }) GoOn(() => $"answer{Choose('1') - '1'}");
        else if (StorySelect.GetInstance() is { IsShow: true }) return true;
        else if (Skips)
        {
            if (story is { activeMode: GameStory.Mode.Main, StoryScript.PlayMode: StoryScriptManager.PlayModeState.Normal }) Tap("fastButton");
        }
        else if (story.StoryScript.textMessage.Get<StoryMessageAnime2>() is { activeMode: StoryMessageAnime2.Mode.In or StoryMessageAnime2.Mode.Out }) Tap("screen");
        else if (story.StoryScript.waitAnime.GetSwitch("Play")) GoOn(() =>
        {
            Messages++;
            return "screen";
        });
        return true;
    }

    /// <summary>Leads back to the story instead of into the match, which hasn't begun to load yet.</summary>
    void PlayMatch(GameStory story)
    {
        GlobalStates.gameStoryState.SetVariableValue(GameStoryState.VARIABLE_KOIKOI_RESULT, "ldw".IndexOf(Choose('w')) - 1);
        story.ChangeScene("GameStory");
    }

    void GoOn(Func<string> choose)
    {
        if (double.IsNaN(looksSince)) looksSince = Stage.Time;
        if (Stage.Time < looksSince + Patience) return;
        looksSince = double.NaN;
        Seen?.Invoke();
        Tap(choose());
    }

    char Choose(char otherwise)
    {
        char choice = next < way.Length ? way[next++] : otherwise;
        Chosen += choice;
        return choice;
    }

    static void Tap(string name) => Input.Feed.Tap(Stage.WorldToScreen(Driver.Find(name)!.Rect.WorldPosition));
}
