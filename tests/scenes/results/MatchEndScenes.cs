/*
 * Shows the final view of a match without anyone playing it at the table. Every scene but the
 * report window goes through Show, which has StagedMatch play out the rounds for a wanted winner,
 * or starts a fresh game if there is none, and then opens PointView2. The two Earn routines add
 * earnings once the view is open. Scenes that need another mode or user data set these in shared
 * state after ViewStage.Build, and the steps find them there.
 */
using Zuvanta.Tests;

namespace Zuvanta.Scenes.ResultScenes;

/// <summary>The ends of whole matches.</summary>
public static class MatchEndScenes
{
    [TestScene("end-won", "a match of three rounds, won")]
    public static SceneObject Won() => Of(false, 0);

    [TestScene("end-lost", "a match of three rounds, lost")]
    public static SceneObject Lost() => Of(false, 1);

    [TestScene("end-drawn", "a match of three rounds with equal points")]
    public static SceneObject Drawn() => Of(false, -1);

    [TestScene("end-long", "a match of twelve rounds")]
    public static SceneObject Long()
    {
        // The rounds are played out only when the steps of Show run, so the mode set below is in
        // place by then.
        var scene = Of(false, 0);
        GlobalStates.gameStates.GetRuleSettingKoikoi().roundMode = RuleSettingKoikoi.RoundMode.Month12;
        return scene;
    }

    /// <summary>
    /// The own player sits at seat 1 here, so winner 1 is a win.
    /// </summary>
    [TestScene("end-won-online", "won as the second player of an online game")]
    public static SceneObject WonOnline() => Of(true, 1);

    /// <summary>
    /// Null as winner means that no round is played out; seat 1 is the one who gave up.
    /// </summary>
    [TestScene("end-give-up", "the opponent has given up in the first round")]
    public static SceneObject GivenUp() => ViewStage.Build(false, static () => Show(null, 1), PointViewTemplate.Build());

    [TestScene("end-rewards", "a rated game that has earned coins, gems, points of an event and items")]
    public static SceneObject Rewards()
    {
        var scene = ViewStage.Build(true, static () => Earn(), PointViewTemplate.Build());
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.NetworkRating;
        return scene;
    }

    /// <summary>
    /// The window opens as soon as the function is called, and the empty enumerator leaves no steps
    /// to run.
    /// </summary>
    [TestScene("report", "the window in which the opponent of an online match is reported")]
    public static SceneObject Report() => ViewStage.Build(true, static () => { ReportView.Show(); return Enumerable.Empty<Wait>().GetEnumerator(); });

    /// <summary>
    /// The highest class of the rank, 032, ends at 360, which 372 passes.
    /// </summary>
    [TestScene("end-rank-up", "a win that leads to the next rank")]
    public static SceneObject RankUp() => Ranked(from: 350, to: 372);

    /// <summary>
    /// The lowest class of the rank, 030, reaches down to 167, and 160 is below it.
    /// </summary>
    [TestScene("end-rank-down", "a defeat that costs the rank")]
    public static SceneObject RankDown() => Ranked(from: 171, to: 160);

    /// <summary>A player of the third rank whose score changes.</summary>
    internal static SceneObject Ranked(int from, int to, NetworkGame.ResutData? result = null)
    {
        // An unchanged score counts as a defeat, because only to > from is a win.
        var scene = ViewStage.Build(true, () => Earn(to > from, to, result), PointViewTemplate.Build());
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.NetworkRating;
        // Has to come before the user data is stored in the instance below.
        OutGameAPIDataManager.CreateInstance();
        var data = new OutGameAPIDataManager.AuthorizedUserDataJSONFormat();
        (data.user_data.profile.battle_rank, data.user_data.profile.battle_score) = (3, from);
        (string, int, int)[] classes = [("010", 0, 60), ("020", 0, 100), ("021", 100, 180), ("030", 167, 240), ("031", 240, 300), ("032", 300, 360), ("040", 338, 440), ("041", 440, 600)];
        foreach (var (key, down, up) in classes) data.user_data.rank_score_key_tbl[key] = new() { down = down, up = up };
        OutGameAPIDataManager.instance!.userDataFromServer = data;
        return scene;
    }

    static IEnumerator<Wait> Earn(bool isWin, int score, NetworkGame.ResutData? result)
    {
        // The scene is built for the second player, so the winner is seat 1 for a win and seat 0
        // for a defeat.
        yield return Wait.For(Show(isWin ? 1 : 0, -1));
        yield return Wait.Frame;
        // Set a frame after the view was shown, so it has to take up earnings while it is open.
        // Without a result there are no items.
        PointView2.GetInstance()!.earnings = new(300, 0, 0, false, result?.bonus_item ?? []) { Score = score };
        PointView2.GetInstance()!.Result = result;
    }

    static IEnumerator<Wait> Earn()
    {
        yield return Wait.For(Show(1, -1));
        yield return Wait.Frame;
        // Four items with quantities 1 to 4, of which only the first is new and only the third a
        // bonus, so plain and marked ones stand side by side.
        NetworkGame.ResutData.BonusItem[] items = [.. Enumerable.Range(1, 4).Select(static i => new NetworkGame.ResutData.BonusItem { item_id = $"200100{i}{i}", item_name = "贈りもの", quantity = i, is_new = i == 1, is_bonus = i == 3 })];
        PointView2.GetInstance()!.earnings = new(1200, 5, 30, true, items);
    }

    static SceneObject Of(bool isSecond, int winner) => ViewStage.Build(isSecond, () => Show(winner, -1), PointViewTemplate.Build());

    static IEnumerator<Wait> Show(int? winner, int giveUpPlayer)
    {
        // Only null skips the rounds; -1 is a value too and asks PlayOut for a draw.
        if (winner is { } wanted) StagedMatch.PlayOut(wanted);
        else GlobalStates.think.Init(Think.RuleType.Koikoi, 1);
        // A giveUpPlayer of -1 means that nobody gave up, as seats count from 0.
        PointView2.GetInstance()!.Show(giveUpPlayer >= 0, giveUpPlayer, false, static () => Log.Info("closed"));
        yield break;
    }
}
