/*
 * Turns the name of a pressed button into a setting of the shared story state and then changes to
 * the story scene. Build makes one button for each key of Stories and one for the local script,
 * and binds them to OnButtonClick. The names tie this together: a name is the key by which the
 * story is found and, without its leading "Button", the caption, so a new key has to begin with
 * that word.
 */
namespace Zuvanta.Debug;

/// <summary>Starts any of some stories at once, or the script in a local file.</summary>
public sealed class StoryTest : DeveloperScene
{
    const string Story = "GameStory", LocalScript = "ButtonScriptTest";

    /// <summary>The story of each button.</summary>
    public static readonly Dictionary<string, string> Stories = new()
    {
        ["ButtonMain01"] = "61100101",
        ["ButtonMain02"] = "61100102",
        ["ButtonMain03"] = "61100103",
        ["ButtonMain04"] = "61100104",
        ["ButtonMizugi01"] = "61300101",
        ["ButtonMizugi02"] = "61300102",
        ["ButtonMizugi03"] = "61300103",
        ["ButtonMizugi04"] = "61300104",
        ["ButtonMizugi05"] = "61300105",
        ["ButtonMizugi06"] = "61300106",
        ["ButtonHalloween01"] = "61300301",
        ["ButtonHalloween02"] = "61300302",
        ["ButtonPajama01"] = "61300401",
        ["ButtonPajama02"] = "61300402",
        ["ButtonChristmas01"] = "61300501",
        ["ButtonChristmas02"] = "61300502",
        ["ButtonEvent12_01"] = "61300601",
        ["ButtonEvent12_02"] = "61300602",
    };

    public static StoryTest? GetInstance() => Stage.Find<StoryTest>();

    public override void OnButtonClick(SceneObject obj)
    {
        if (activeMode != Mode.Main) return;
        var state = GlobalStates.gameStoryState;
        // Cleared before the choice is written, since only one of IsLocalDebug and storyID is set
        // below. A name that isn't known returns after the clearing, without a change of scene.
        state.Clear();
        if (obj.Name == LocalScript) state.IsLocalDebug = true;
        else if (Stories.TryGetValue(obj.Name, out string? story)) state.storyID = story;
        else return;
        ChangeScene(Story);
    }

    public static SceneObject Build()
    {
        // Columns lie 340 apart and rows 150 apart: the fifth name, i = 4, is in column 1 of row
        // 1, at x = 380 and y = 310.
        const int columns = 3;
        var test = new StoryTest();
        return new(DebugOutCanvas.LauncherScene)
        {
            Place = Place.Fill(),
            Components = { new Canvas(), new Fill(Palette.Night), test },
            Children = { Stories.Keys.Append(LocalScript).Select((name, i) =>
                Kit.SecondaryButton(name, name["Button".Length..], Place.Box(40 + i % columns * 340, 160 + i / columns * 150, 320, Kit.ButtonHeight), test.OnButtonClick)) },
        };
    }

    protected override Steps Prepare()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
        yield return Wait.For(AudioController.LoadInstanceCoroutine(this));
        yield return Wait.For(CommonSE.LoadInstanceCoroutine(this));
        yield return Wait.For(BGM.LoadInstanceCoroutine(this));
    }

    protected override void StopMusic() => BGM.Stop();
}
