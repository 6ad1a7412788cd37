/*
 * Runs the girls' ranking on top of RankingScreen, telling it what to request and which panel
 * comes before; OnWake binds the buttons that this screen declares itself, and RankingRow fills
 * the rows.
 */
using RankingItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.RankingItem;

namespace Zuvanta.Rewards;

/// <summary>The girls' ranking of the competition: each stands there with the player who has taken her furthest.</summary>
public sealed class RankingSorrinController : RankingScreen
{
    public required Button ranking_button_players { get; init; }

    public required Button main_button_help { get; init; }

    protected override string PanelBefore => "compe";

    /// <inheritdoc cref="RankingController.changeType"/>
    public void changeType(RankingItem ranking) => Choose(ranking);

    protected override void OnWake()
    {
        base.OnWake();
        Let(ranking_button_players, SEType.s_return, () => SceneMenuButtonsController.instance?.ChangePanelToRankingCompeWithType("1"));
        Let(main_button_help, null, static () => Client.OpenHelp(HelpID));
    }

    protected override Steps Request(string type, int day, OutGameAPIRequestStatus<GetRankingResponseFormat> status) => Client.GetDojoRanking(type, day, status);

    /// <summary>
    /// The list that RankingPages.Girls builds calls this for a row that it shows, so index must
    /// lie within data.
    /// </summary>
    internal void FillRow(SceneObject row, int index) => RankingRow.FillGirl(this, row, data[index]);
}
