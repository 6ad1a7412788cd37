/*
 * Stages the result window of a single Koi-Koi round for different outcomes. Each scene hands its
 * seat, winner and yaku to Of, which lets ViewStage seat the players at once and build the stage.
 * Show runs later, when the stage has loaded its cards and sounds, writes the outcome into the
 * shared GlobalStates and opens the view over it.
 */
namespace Zuvanta.Scenes.ResultScenes;

/// <summary>The results of single rounds.</summary>
public static class RoundScenes
{
    [TestScene("round-won", "won with two yaku, doubled")]
    public static SceneObject Won() => Of(false, 0, Yakus.TsukimideIppai, Yakus.Akatan);

    [TestScene("round-lost", "lost with one yaku after an own koi-koi")]
    public static SceneObject Lost() => Of(false, 1, Yakus.Tane);

    [TestScene("round-drawn", "nobody made a yaku")]
    public static SceneObject Drawn() => Of(false, -1);

    [TestScene("round-many", "won with eight yaku and both doublings")]
    public static SceneObject Many() => Of(false, 0, Yakus.Goko, Yakus.HanamideIppai, Yakus.TsukimideIppai, Yakus.Inoshikacho, Yakus.Akatan, Yakus.Tane, Yakus.Tan, Yakus.Kasu);

    [TestScene("round-five", "won with five yaku")]
    public static SceneObject Five() => Of(false, 0, Yakus.Sanko, Yakus.TsukimideIppai, Yakus.Aotan, Yakus.Tane, Yakus.Kasu);

    [TestScene("round-won-online", "won as the second player of an online game")]
    public static SceneObject WonOnline() => Of(true, 1, Yakus.Inoshikacho);

    [TestScene("round-lost-online", "lost as the second player of an online game")]
    public static SceneObject LostOnline() => Of(true, 0, Yakus.Inoshikacho, Yakus.Kasu);

    [TestScene("round-competition", "won in a competition, with the points of both players")]
    public static SceneObject Competition()
    {
        // Of comes first because it initialises the game states while building. The rules are then
        // changed before Show runs, which happens only once the stage has started.
        var scene = Of(true, 1, Yakus.Inoshikacho);
        var rules = GlobalStates.gameStates.GetRuleSettingKoikoi();
        rules.roundMode = RuleSettingKoikoi.RoundMode.Competition;
        rules.startMon = [20, 20];
        return scene;
    }

    /// <summary>
    /// The winner is a player index, not own or other: with isSecond the own player is 1, so a
    /// winner of 0 is a loss there. -1 is a draw and must come without yaku, as Show uses the
    /// winner as an array index for each yaku.
    /// </summary>
    static SceneObject Of(bool isSecond, int winner, params Yakus[] made) => ViewStage.Build(isSecond, () => Show(winner, made), ResultViewTemplate.Build());

    static IEnumerator<Wait> Show(int winner, Yakus[] made)
    {
        var think = GlobalStates.think;
        think.Init(Think.RuleType.Koikoi, 1);
        think.GetStatus();
        var rules = GlobalStates.gameStates.GetRuleSettingKoikoi();
        foreach (var yaku in made) think.m_yakuMatch[winner, (int)yaku] = rules.GetYakuPoints(yaku);
        // Gives the loser one koi-koi: winner 0 raises the count of player 1. A draw is left out,
        // since 1 - -1 would point to index 2, and so are rounds with exactly two yaku.
        if (winner >= 0 && made.Length != 2) GlobalStates.gameStates.koikoiCount[1 - winner] = 1;
        ResultView2.GetInstance()!.Show(false, new() { Winner = winner }, winner < 0, static () => Log.Info("closing"), static () => Log.Info("on to the next round"));
        yield break;
    }
}
