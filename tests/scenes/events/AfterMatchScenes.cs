using Zuvanta.Api;
using Zuvanta.Bridge;
using Zuvanta.Online;
using Zuvanta.Platform;
using Zuvanta.Results;
using Zuvanta.Scenes.ResultScenes;
using Zuvanta.Tests;

namespace Zuvanta.Scenes.EventScenes;

/// <summary>What follows a match of the practice hall, a festival or a ranked one that was lost. What the server would say is made up.</summary>
public static class AfterMatchScenes
{
    const string Charm = "20100001";

    [TestScene("after-dojo-won", "a further win in the practice hall")]
    public static SceneObject Won() => Dojo(isWin: true, wins: 1, losses: 1);

    [TestScene("after-dojo-dan", "the third win: the dan turns over")]
    public static SceneObject Dan() => Dojo(isWin: true, wins: 2, losses: 2);

    [TestScene("after-dojo-lost", "the third defeat, which a charm may take back")]
    public static SceneObject Lost() => Dojo(isWin: false, wins: 2, losses: 2);

    [TestScene("after-guard", "a ranked match was lost, and a charm is at hand")]
    public static SceneObject Guard()
    {
        var scene = MatchEndScenes.Ranked(from: 350, to: 340, new() { guard_info = new() { cost_type = Items.Price.Item, cost_value = 1, cost_ticket = Charm } });
        OwnCharms();
        return scene;
    }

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

    static void OwnCharms() => OutGameAPIDataManager.instance!.userDataFromServer!.user_data.item = [new() { item_id = Charm, quantity = 2 }];

    static IEnumerator<Wait> Show(bool isWin)
    {
        StagedMatch.PlayOut(isWin ? 1 : 0);
        var view = PointView2.GetInstance()!;
        view.Show(static () => { });
        yield return Wait.Frame;
        yield return Wait.Frame;
        view.earnings = new(400, 3, 0, false, [new() { item_id = "20010001", item_name = "お茶", quantity = 2 }]);
        view.Result = new()
        {
            return_info = isWin ? null : new() { cost_type = Items.Price.Item, cost_value = 1, cost_ticket = Charm },
            dan_up_bonus_item = [new() { item_id = "20030001", item_name = "宝玉", quantity = 20 }, new() { item_id = "20019004", item_name = "金泥", quantity = 2 }],
        };
    }
}
