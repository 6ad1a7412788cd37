/*
 * Shows the wins and defeats of a lost run and offers to take the last defeat back at the price
 * named in the ReturnInfo. The base window asks this class for price, contents, request and error
 * code. The price is read from offer, so start must have set it before.
 */
using static Zuvanta.Online.NetworkGame;

namespace Zuvanta.Events;

/// <summary>Offers to take back the defeat by which a run in the practice hall was lost.</summary>
public sealed class CompetitionFailedConfirmWindow() : OfferWindow<ReturnDojoResultData>("GameKoikoi/CompetitionFailedConfirmWindow")
{
    ResutData.ReturnInfo offer = null!;

    protected override Price Price => new(offer.cost_type, offer.cost_value, offer.cost_ticket);

    public static CompetitionFailedConfirmWindow start(ResutData.ReturnInfo offer)
    {
        var window = start<CompetitionFailedConfirmWindow>();
        window.offer = offer;
        return window;
    }

    protected override void Fill(SceneObject paper)
    {
        // Without a current hall the marks stay as the template made them, and the offer itself is
        // untouched.
        if (BattleButtonCompetitionController.GetCurrentItem() is not { } dojo) return;
        paper.Find<RunMarks>("wins")!.Show(dojo.record.win_count, dojo.condition.rank_up);
        // Both numbers are rank_reset because the run is lost when that many defeats are reached:
        // with 3 it shows 3 of 3.
        paper.Find<RunMarks>("losses")!.Show(dojo.condition.rank_reset, dojo.condition.rank_reset);
    }

    protected override Steps Ask(string room, string user, Action failed, Action<ReturnDojoResultData> answered) => ServerAPI_PostReturnDojoCoroutine(room, user, failed, answered);

    protected override int ErrorOf(ReturnDojoResultData reply) => reply.err;
}
