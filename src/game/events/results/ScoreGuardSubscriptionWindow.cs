/*
 * Writes free_cnt into both texts of the free window, while the inherited Price stays null as long
 * as free_cnt is above zero.
 */
namespace Zuvanta.Events;

/// <summary>The same offer for supporters, who have some for nothing.</summary>
public sealed class ScoreGuardSubscriptionWindow() : ScoreGuardConfirmWindow("GameKoikoi/ScoreGuardSubscriptionWindow")
{
    public const string TEXT_SENTENCE_BASE = "応援団 加入特典として、\n1日{0}回無料で神気スコアの減少を防ぐことができます。", TEXT_BALLOON_BASE = "あと{0}回";

    protected override void Fill(SceneObject paper)
    {
        paper.Find<Label>("textSentence")!.Text = string.Format(TEXT_SENTENCE_BASE, Offer.free_cnt);
        // A path: the child "text" inside "balloon", nested that way by OfferTemplates.FreeGuard.
        paper.Find<Label>("balloon/text")!.Text = string.Format(TEXT_BALLOON_BASE, Offer.free_cnt);
    }
}
