/*
 * Asks whether a lost match's score loss should be taken back: start picks the free or the paid
 * window by free_cnt and hands it the offer, and Ask sends the request to the server.
 */
using static Zuvanta.Online.NetworkGame;

namespace Zuvanta.Events;

/// <summary>Offers to take back what a lost match has cost of the rank score.</summary>
public class ScoreGuardConfirmWindow(string address) : OfferWindow<ScoreGuardResultData>(address)
{
    public ScoreGuardConfirmWindow() : this("GameKoikoi/ScoreGuardConfirmWindow")
    {
    }

    protected ResutData.GuardInfo Offer { get; private set; } = null!;

    protected override Price? Price => Offer.free_cnt > 0 ? null : new(Offer.cost_type, Offer.cost_value, Offer.cost_ticket);

    public static ScoreGuardConfirmWindow start(ResutData.GuardInfo offer)
    {
        var window = offer.free_cnt > 0 ? start<ScoreGuardSubscriptionWindow>() : start<ScoreGuardConfirmWindow>();
        // Offer is null until here, so nothing that start<T>() runs may read Offer or Price.
        window.Offer = offer;
        return window;
    }

    protected override void Fill(SceneObject paper)
    {
    }

    protected override Steps Ask(string room, string user, Action failed, Action<ScoreGuardResultData> answered) => ServerAPI_PostScoreGuardCoroutine(room, user, failed, answered);

    protected override int ErrorOf(ScoreGuardResultData reply) => reply.err;
}
