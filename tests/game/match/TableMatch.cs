namespace Zuvanta.Tests.Match;

/// <summary>
/// A match on a stage without a window. The own side plays by tapping, and after each step the cards on the table must be
/// those of the engine. Whatever goes wrong ends it with all that is needed to play it again, and a picture.
/// </summary>
sealed class TableMatch
{
    /// <summary>No step takes longer, in seconds of stage time.</summary>
    const float LongestStep = 40;

    readonly MatchPlayer player;
    readonly string about;
    double since;

    public Driver Driver { get; }

    /// <summary>All modes so far, the present one last.</summary>
    public List<GameKoikoi2.Mode> Modes { get; } = [GameKoikoi2.Mode.None];

    public GameKoikoi2 Game => GameKoikoi2.GetInstance()!;

    public TableMatch(uint seed, int level = 0, int ownLevel = 3, Action<RuleSettingKoikoi>? choose = null)
    {
        var rules = GlobalStates.ruleSettingKoikoi;
        rules.Clear();
        choose?.Invoke(rules);
        about = $"seed {seed}, levels {ownLevel} and {level}, speed {GlobalStates.gameConfig2.playSpeed}, {rules}";
        // Another test's sign-in has brought it.
        LoginBonusChecker.loginBonusInfoBase = null;
        Driver = new();
        Stage.ErrorHandler = (error, source) => Fail($"{source}: {error}");
        player = new(Driver, Think.GetCharactorIDWithLevel(ownLevel), habits: (int)seed);
        QuickMatch.Practise(level);
        GlobalStates.gameStates.seed = seed;
        rules.Clear();
    }

    public bool IsIn(GameKoikoi2.Mode mode) => Modes[^1] == mode;

    /// <summary>The points on a seat's plate.</summary>
    public int PointsShown(int seat) => Game.gameStateAreas[seat].pointNumObj.value;

    /// <summary>Plays on until something holds.</summary>
    public void PlayUntil(Func<bool> condition)
    {
        while (!condition())
        {
            // The scene is prepared by the clock.
            if (GameKoikoi2.GetInstance() == null) SpinWait.SpinUntil(static () => MatchHeadStart.IsSceneReady);
            Driver.Frame();
            Watch();
            player.Act();
        }
    }

    /// <summary>False if the match has gone on to where one can't resign.</summary>
    public bool TryResign() =>
        TryPress("MenuButton") && TryPress("main_button_resign") && TryPress(GameResignSelect.ResignButton)
        && Driver.WaitUntil(() => Game.activeMode == GameKoikoi2.Mode.GiveUp, 1);

    public void WaitForResult() => Assert.True(Driver.WaitUntil(static () => PointView2.GetInstance() is { activeMode: PointView2.Mode.Main }));

    public void Press(string button) => Assert.True(TryPress(button), button);

    bool TryPress(string button)
    {
        const float patience = 1;
        if (!Driver.WaitUntil(() => Driver.Find(button) is { } found && found.Get<Button>()!.IsUsable && Driver.IsReachable(found), patience)) return false;
        Driver.Tap(button);
        Driver.Wait(0.2f);
        return true;
    }

    void Watch()
    {
        if (GameKoikoi2.GetInstance() is not { } game)
        {
            since = Stage.Time;
            return;
        }
        if (GlobalStates.gameStates.gameTimeoutCount[0] > 0) Fail($"a tap had no effect in {game.activeMode}");
        if (game.activeMode != Modes[^1])
        {
            Modes.Add(game.activeMode);
            since = Stage.Time;
            if (game.activeMode is GameKoikoi2.Mode.HandSelect or GameKoikoi2.Mode.HandMove or GameKoikoi2.Mode.PileOpen) Compare(game);
            if (game.activeMode == GameKoikoi2.Mode.RoundStart && Driver.Find("legend")!.Get<Label>()!.Text is { Length: > 0 } left) Fail($"\"{left}\" stands on the empty stage");
        }
        else if (Stage.Time > since + LongestStep) Fail($"nothing happens any more in {game.activeMode}");
        else if (Stage.Time > since + LongestStep / 2) Driver.GiveWay();
    }

    void Compare(GameKoikoi2 game)
    {
        if (TableCheck.Differences(game).ToList() is { Count: > 0 } differences) Fail($"in {game.activeMode}: {string.Join("; ", differences)}");
    }

    void Fail(string what)
    {
        string picture = Path.GetFullPath("failed-match.png");
        Driver.SavePicture(picture);
        Assert.Fail($"{about}\n{what}\nhistory: {History()}\npicture: {picture}");
    }

    static string History()
    {
        if (GlobalStates.think.m_bw is not { } bw) return "none";
        return string.Join(", ", Enumerable.Range(0, bw.GetGameLength()).Select(i => string.Join('+', Rule.CardsToCardList(bw.GetActionHistory(i)))));
    }
}
