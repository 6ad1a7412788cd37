using RankingItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.RankingItem;

namespace Zuvanta.Shell;

// The ways to the rankings.
public sealed partial class SceneMenuButtonsController
{
    /// <summary>Shows a ranking of the players. If there is none of that type, the player may choose one.</summary>
    public void ChangePanelToRankingWithType(string type)
    {
        if (Client?.battleInfo?.ranking.FirstOrDefault(item => item.type == type) is { } chosen) ShowRanking(chosen, RankingController.Kind.none);
        else RankingSelect();
    }

    /// <summary>Shows a ranking of the competition; nothing if there is none of that type.</summary>
    /// <param name="type">"0" for the girls, "1" for the players.</param>
    public void ChangePanelToRankingCompeWithType(string type)
    {
        if (Client?.battleInfo?.dojo_ranking.FirstOrDefault(item => item.type == type) is not { } chosen) return;
        if (type == "1") ShowRanking(chosen, RankingController.Kind.dojo);
        if (type != "0") return;
        Panels?.Require("ranking-sorrin")?.Get<RankingSorrinController>()?.changeType(chosen);
        ChangePanel("ranking-sorrin");
    }

    /// <summary>Lets the player choose among the rankings.</summary>
    public void RankingSelect() => Run(Select());

    Steps Select()
    {
        string place = lastPanel;
        var window = RankingWindowSelect.start();
        // Whoever is quicker than the window may have gone on to another screen.
        yield return Wait.Until(() => !window.Exists() || lastPanel != place);
        if (window.Exists()) window.stop();
        else if (window.result is { type.Length: > 0 } chosen) ShowRanking(chosen, RankingController.Kind.none);
    }

    void ShowRanking(RankingItem chosen, RankingController.Kind kind)
    {
        Panels?.Require("ranking")?.Get<RankingController>()?.changeType(chosen, kind);
        ChangePanel("ranking");
    }
}
