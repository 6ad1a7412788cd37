using RankingItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.RankingItem;

namespace Zuvanta.Shell;

// The ways to the rankings, and which of them was chosen. Nothing happens for one of which the server hasn't told.
public sealed partial class SceneMenuButtonsController
{
    /// <summary>The ranking that was chosen last.</summary>
    public RankingItem? ranking { get; private set; }

    /// <summary>That ranking is one of the competition.</summary>
    public bool isCompeRanking { get; private set; }

    public void ChangePanelToRankingWithType(string type) => ShowRanking("ranking", type, isCompe: false);

    /// <param name="type">"0" for the girls, "1" for the players.</param>
    public void ChangePanelToRankingCompeWithType(string type)
    {
        if (type is "0" or "1") ShowRanking(type == "0" ? "ranking-sorrin" : "ranking", type, isCompe: true);
    }

    void ShowRanking(string key, string type, bool isCompe)
    {
        var told = isCompe ? Client?.battleInfo?.dojo_ranking : Client?.battleInfo?.ranking;
        if (told?.FirstOrDefault(item => item.type == type) is not { } chosen) return;
        (ranking, isCompeRanking) = (chosen, isCompe);
        ChangePanel(key);
    }
}
