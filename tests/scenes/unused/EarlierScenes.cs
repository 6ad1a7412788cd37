/*
 * Opens the windows of the earlier table over a plain stage picture, with the input objects they
 * need. Each scene gives Open a window and an action; the action runs through AtStart, when the
 * window is on the stage and can be found. Answers and closings are written to the log.
 */
namespace Zuvanta.Scenes.TableScenes;

/// <summary>The windows of the earlier table.</summary>
public static class EarlierScenes
{
    [TestScene("earlier-question", "a question that is answered by pointer or keys")]
    public static SceneObject Question() => Open(EarlierWindows.BuildQuestion(), static () =>
        YesNoSelect.GetInstance()!.Show("もう一局、いかがですか？", true, static yes => Log.Info(yes ? "yes" : "no")));

    [TestScene("earlier-menu", "the menu that follows the arrows")]
    public static SceneObject Menu() => Open(EarlierMenu.Build(), static () => Stage.Find<GameMenuSelect>()!.Show(static index => Log.Info($"{index}")));

    [TestScene("earlier-rules", "the rules of Koi-Koi in pictures")]
    public static SceneObject Rules() => Open(EarlierWindows.BuildRules(Think.RuleType.Koikoi), static () => RuleView.GetInstance()!.Show(static () => Log.Info("closed")));

    [TestScene("earlier-rules-hanaawase", "the rules of Hana-awase in pictures")]
    public static SceneObject HanaawaseRules()
    {
        // Chooses the rules before Open, which would otherwise set up Koikoi for states that
        // aren't inited yet.
        GlobalStates.gameStates.Init(Think.RuleType.HanaAawase, false);
        return Open(EarlierWindows.BuildRules(Think.RuleType.HanaAawase), static () => RuleView.GetInstance()!.Show(static () => Log.Info("closed")));
    }

    /// <summary>
    /// Help brings its own view, so the window is an empty object; its coroutine runs on the
    /// GameInput that Open adds.
    /// </summary>
    [TestScene("earlier-help", "pages of help that lead from one to the next")]
    public static SceneObject Help() => Open(new("nothing"), static () => Stage.Find<GameInput>()!.Run(HelpView.ShowAsync(static () => Log.Info("closed"))));

    [TestScene("earlier-licences", "notices that can be scrolled by keys")]
    public static SceneObject Licences() => Open(new("nothing"), static () => Stage.Find<GameInput>()!.Run(LicenseView.ShowAsync(static () => Log.Info("closed"))));

    /// <summary>
    /// Callers build the window before this body runs, so whatever a window needs while being built
    /// must be set by the caller.
    /// </summary>
    static SceneObject Open(SceneObject window, Action open)
    {
        // Keeps states that have been set up already, such as those for Hana-awase.
        if (!GlobalStates.gameStates.IsInited) GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        return new("earlier")
        {
            Place = Place.Fill(),
            Components = { new Picture("Game/Stage0009/stage"), new GameInput(), new InputTargetManager(), new AtStart(open) },
            Children = { window },
        };
    }
}
