using RankingItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.RankingItem;

namespace Zuvanta.Rewards;

/// <summary>Lets the player choose one of the rankings that there are.</summary>
public sealed class RankingWindowSelect() : SmallWindow("Ranking/Prefab/Window/ranking_window_select_flexible")
{
    /// <summary>What was chosen; none until then, or if the window was closed.</summary>
    public RankingItem? result { get; private set; }

    protected override SEType CloseSound => SEType.s_cancel;

    public static RankingWindowSelect start()
    {
        var window = start<RankingWindowSelect>();
        // Help that opens by itself lies over it.
        if (window.Object.Parent?.Find("HelpManager") is { } help) window.Object.SiblingIndex = help.SiblingIndex;
        return window;
    }

    /// <summary>Some can be chosen for a time only, the last moment included.</summary>
    public static bool checkPeriod(bool disp_period, long start, long end) =>
        !disp_period || OutGameAPIDataManager.UnixNow is var now && start <= now && now <= end;

    protected override Button Build(SceneObject window)
    {
        var list = window.Find("rankings")!;
        foreach (var ranking in Client.battleInfo?.ranking ?? [])
        {
            var button = Stage.Place(RankingTemplates.Choice(ranking.text), list);
            button.Get<Button>()!.Bound = _ => Choose(button, ranking);
        }
        Let(window.Find<Button>("main_button_help")!, null, static () => Client.OpenHelp(RankingScreen.HelpID));
        Client.OpenAutoHelp(RankingScreen.HelpID);
        return window.Find<Button>("main_button_none")!;
    }

    void Choose(SceneObject button, RankingItem ranking)
    {
        if (m_mode != MODE_MAIN) return;
        if (!checkPeriod(ranking.disp_period, ranking.start, ranking.end))
        {
            button.ActiveSelf = false;
            return;
        }
        CommonSE.PlaySE(SEType.s_ok01);
        result = ranking;
        stop();
    }
}
