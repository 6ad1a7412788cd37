/*
 * Builds the screens after a match from made-up data. The ranked and festival scenes rest on
 * MatchEndScenes.Ranked, the others on ViewStage, which is given the steps that play out a staged
 * match and then show the result. The helpers write to the static GlobalStates and
 * OutGameAPIDataManager after the scene is built and before it is returned, so the steps find the
 * data when they run. The order matters, because OwnCharms needs the manager and its user data to
 * exist.
 */
using Zuvanta.Scenes.ResultScenes;
using Zuvanta.Tests;

namespace Zuvanta.Scenes.EventScenes;

/// <summary>What follows a match of the practice hall, a festival or a ranked one that was lost. What the server would say is made up.</summary>
public static class AfterMatchScenes
{
    const string Charm = "20100001";

    [TestScene("after-dojo-won", "a further win in the practice hall")]
    public static SceneObject Won() => Dojo(isWin: true, wins: 1, losses: 1);

    /// <summary>
    /// The record holds what was before this match: with two wins and a rank_up of 3, the win shown
    /// is the one that completes the dan.
    /// </summary>
    [TestScene("after-dojo-dan", "the third win: the dan turns over")]
    public static SceneObject Dan() => Dojo(isWin: true, wins: 2, losses: 2);

    /// <summary>
    /// Two defeats are on record and rank_reset is 3, so this one is the third.
    /// </summary>
    [TestScene("after-dojo-lost", "the third defeat, which a charm may take back")]
    public static SceneObject Lost() => Dojo(isWin: false, wins: 2, losses: 2);

    [TestScene("after-guard", "a ranked match was lost, and a charm is at hand")]
    public static SceneObject Guard()
    {
        // Ranked goes first, since OwnCharms writes into the user data and would fail without it.
        // The price is one charm, and two are owned.
        var scene = MatchEndScenes.Ranked(from: 350, to: 340, new() { guard_info = new() { cost_type = Items.Price.Item, cost_value = 1, cost_ticket = Charm } });
        OwnCharms();
        return scene;
    }

    [TestScene("after-festival", "a match of a festival, whose medals can be doubled")]
    public static SceneObject Festival() => Festival("16");

    [TestScene("after-evening", "the same at the festival that doubles everything")]
    public static SceneObject Evening() => Festival("19");

    [TestScene("after-points", "a match of a festival that counts points in its own way")]
    public static SceneObject Points() => Festival("11");

    /// <summary>
    /// The number selects the festival, and the rest of the data is the same for all three scenes.
    /// The number and the battle data are written after Ranked has built its scene.
    /// </summary>
    static SceneObject Festival(string id)
    {
        var scene = MatchEndScenes.Ranked(from: 340, to: 350, new()
        {
            last_mon = 26,
            bonus_item = [new() { item_id = "20110001", quantity = 15 }, new() { item_id = "20010001", quantity = 2 }],
            bonus_score_info = new() { win_value = 1.2f, koikoi_value = 1, variation_value = 1.5f, support_value = 1.2f },
        });
        GlobalStates.networkDataSetting.setting["own"].user_event_id = id;
        // The item named here is the one of which the match brings 15 above, so the offer to
        // double has something to apply to. The end lies as far off as a long can reach, so the
        // festival isn't over.
        OutGameAPIDataManager.instance!.battleInfo = new()
        {
            event_battle = [new() { end = long.MaxValue, event_mode_1_data = new() { enable_bonus = true, remain_bonus_count = 3, bonus_value = 2, bonus_up_item_id = "20110001" } }],
        };
        return scene;
    }

    [TestScene("after-raid", "a match has thinned the rain")]
    public static SceneObject Raid() => Raid(false, (38, 100));

    [TestScene("after-raid-calm", "a match has calmed the great one, and the next one has come")]
    public static SceneObject RaidCalm() => Raid(true, (0, 100), (71, 100));

    /// <summary>
    /// Each pair is what is left and what is full. Three are at 0 of 20, and the fourth, still at
    /// 12, is the one that comes after them.
    /// </summary>
    [TestScene("after-raid-three", "three are calmed at once")]
    public static SceneObject RaidThree() => Raid(true, (0, 20), (0, 20), (0, 20), (12, 20));

    /// <summary>
    /// The pairs are kept until the steps run, so the scene is complete before RaidGameEnd is
    /// looked for.
    /// </summary>
    static SceneObject Raid(bool isWin, params (int Left, int Full)[] great) => ViewStage.Build(false, () => ShowRaid(isWin, great), RaidEndTemplate.Build007());

    static IEnumerator<Wait> ShowRaid(bool isWin, (int Left, int Full)[] great)
    {
        StagedMatch.PlayOut(isWin ? 0 : 1);
        (GlobalStates.networkDataSetting.raid_damega_value, GlobalStates.networkDataSetting.raid_support_damage_value) = (1.6f, 1.2f);
        GlobalStates.gameStates.koikoiTotalCount[0] = 2;
        // Turns each pair into the form in which the server would send it, in the same order.
        Stage.Find<RaidGameEnd>()!.Show(isWin, false, [.. great.Select(static one => new NetworkGame.RaidBattleEndData.HitPoints { remain_hp = one.Left, max_hp = one.Full })], static () => { });
        yield break;
    }

    /// <summary>
    /// Sets up a practice hall match at dan 4, where three wins raise the dan and three defeats
    /// reset it. The manager is created here and then filled, user data before OwnCharms.
    /// </summary>
    static SceneObject Dojo(bool isWin, int wins, int losses)
    {
        var scene = ViewStage.Build(true, () => Show(isWin), PointViewTemplate.Build());
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.NetworkRating;
        var rules = GlobalStates.gameStates.GetRuleSettingKoikoi();
        (rules.roundMode, rules.startMon) = (RuleSettingKoikoi.RoundMode.Competition, [20, 20]);
        OutGameAPIDataManager.CreateInstance();
        OutGameAPIDataManager.instance!.userDataFromServer = new();
        OutGameAPIDataManager.instance.battleInfo = new()
        {
            dojo_battle = new() { end = long.MaxValue, dan = 4, condition = new() { rank_up = 3, rank_reset = 3 }, record = new() { win_count = wins, lose_count = losses } },
        };
        OwnCharms();
        return scene;
    }

    /// <summary>
    /// Replaces all items by two charms. The manager and its user data must be there already; the
    /// marks only silence the compiler.
    /// </summary>
    static void OwnCharms() => OutGameAPIDataManager.instance!.userDataFromServer!.user_data.item = [new() { item_id = Charm, quantity = 2 }];

    static IEnumerator<Wait> Show(bool isWin)
    {
        StagedMatch.PlayOut(isWin ? 1 : 0);
        var view = PointView2.GetInstance()!;
        view.Show(static () => { });
        // The view gets two frames to start before the earnings and the result are handed to it,
        // as an answer that arrives after the view has opened.
        yield return Wait.Frame;
        yield return Wait.Frame;
        view.earnings = new(400, 3, 0, false, [new() { item_id = "20010001", item_name = "お茶", quantity = 2 }]);
        // Only a defeat carries return_info, the offer to take it back for one charm. The gifts
        // for a new dan are filled in either way.
        view.Result = new()
        {
            return_info = isWin ? null : new() { cost_type = Items.Price.Item, cost_value = 1, cost_ticket = Charm },
            dan_up_bonus_item = [new() { item_id = "20030001", item_name = "宝玉", quantity = 20 }, new() { item_id = "20019004", item_name = "金泥", quantity = 2 }],
        };
    }
}
