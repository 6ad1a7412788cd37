/*
 * Opens the battle screens by button or by call, on top of the panel handling in TestHome. Prepare
 * fetches the battle information before the scene is shown, and the ranking methods look up their
 * entries in it. A ranking screen is first told which ranking to show and only then opened, so
 * both ways to it go through Require and then changePanel.
 */
using RankingItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.RankingItem;

namespace Zuvanta.Debug;

/// <summary>A home for trying out festivals, the practice hall and rankings.</summary>
public sealed class OutGameBattleForTest : TestHome
{
    /// <summary>
    /// Two screens can also be opened by their short names. TestHome keeps built screens by name,
    /// not by key, so "compe" and "BattleCompeController" each get an object of their own.
    /// </summary>
    protected override Dictionary<string, string> Keys { get; } = new()
    {
        ["BattleCompeController"] = "compe",
        ["compe"] = "compe",
        ["BattleEventController"] = "event",
        ["event"] = "event",
        ["GachaController"] = "gacha",
        ["ShopController"] = "shop",
        ["MissionController"] = "mission",
        ["RankingController"] = "ranking",
        ["RankingSorrinController"] = "ranking-sorrin",
    };

    /// <summary>Opens a screen anew even if it is open.</summary>
    public override void changePanel(string? panelName)
    {
        // The base would return early if the screen were already open; without that check a second
        // ranking can replace the first on the same screen.
        Close();
        Open(panelName);
    }

    public void ChangePanelToShopWithCategory(string category) => Open("ShopController", category);

    public void ChangePanelToMissionWithCategory(string category) => Open("MissionController", category);

    public void ChangePanelToGachaWithGroup(string group_id) => Open("GachaController", group_id);

    /// <summary>If there is no ranking of that type, the player may choose one.</summary>
    public void ChangePanelToRankingWithType(string type)
    {
        // Missing battle information, a missing list and an unknown type all come out as null and
        // lead to the choice.
        if (Find(Client.battleInfo?.ranking, type) is { } chosen) ShowRanking(chosen, RankingController.Kind.none);
        else rankingSelect();
    }

    /// <param name="type">"0" for the girls, "1" for the players.</param>
    public void ChangePanelToRankingCompeWithType(string type)
    {
        // Unlike above, an unknown type does nothing here.
        if (Find(Client.battleInfo?.dojo_ranking, type) is not { } chosen) return;
        if (type == "1") ShowRanking(chosen, RankingController.Kind.dojo);
        if (type != "0") return;
        // Require returns the screen without opening it, so the ranking is set before the screen
        // is switched on.
        Require("RankingSorrinController").Get<RankingSorrinController>()!.changeType(chosen);
        changePanel("RankingSorrinController");
    }

    public void rankingSelect() => Run(Select());

    public override void OnButtonClick(SceneObject button)
    {
        switch (button.Name)
        {
            case "main_button_footer_character":
                LeaveForTitle();
                break;
            case "main_button_footer_home" when m_mode == MODE_MAIN:
                // An empty name is not in Keys, so this only closes the open screen.
                changePanel("");
                break;
            case "battle_button_ranking" when m_mode == MODE_MAIN:
                rankingSelect();
                break;
            case "main_button_footer_gatya":
                changePanel("GachaController");
                break;
            case "main_button_footer_shop":
                changePanel("ShopController");
                break;
            case "battle_button_event":
                changePanel("BattleEventController");
                break;
            case "battle_button_friend":
                changePanel("BattleCompeController");
                break;
        }
    }

    protected override Steps Prepare()
    {
        yield return Client.Ask<OutGameAPIDataManager.GetBattleInfoResponse>(Client.GetBattleInfo);
        // TestHome waits for these steps, so the scene stays hidden as long as battleInfo is null.
        yield return Wait.Until(static () => Client.battleInfo != null);
    }

    static RankingItem? Find(RankingItem[]? rankings, string type) => rankings?.FirstOrDefault(item => item.type == type);

    Steps Select()
    {
        var window = RankingWindowSelect.start();
        yield return window;
        // A window that ends without a result, or with an empty type, leaves the present screen as
        // it is.
        if (window.result is { type.Length: > 0 } chosen) ShowRanking(chosen, RankingController.Kind.none);
    }

    void ShowRanking(RankingItem chosen, RankingController.Kind kind)
    {
        Require("RankingController").Get<RankingController>()!.changeType(chosen, kind);
        changePanel("RankingController");
    }
}
