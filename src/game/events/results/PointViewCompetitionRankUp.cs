/*
 * Plays a card flip from one dan to another, with a single tween driving both the angle and which
 * label is seen.
 */
namespace Zuvanta.Events;

/// <summary>The dan turns over to the next one.</summary>
public sealed class PointViewCompetitionRankUp : Component
{
    public const string TEXT_DAN_BASE = "{0}<size=45%>段</size>";

    const float TurnSeconds = 0.33333334f;

    public required Label textBefore { get; init; }

    public required Label textAfter { get; init; }

    /// <summary>Holds both sides and turns like a card.</summary>
    public required SceneObject Card { get; init; }

    public Steps ShowCoroutine(int before, int after)
    {
        textBefore.Text = string.Format(TEXT_DAN_BASE, before);
        textAfter.Text = string.Format(TEXT_DAN_BASE, after);
        Object.ActiveSelf = true;
        CommonSE.PlaySE(SEType.s_koikoi);
        Tween.Value(Card, "turn", 0, 180, TurnSeconds, angle =>
        {
            // From 90 on, half a turn is taken off, so 120 becomes -60 and the second side ends at
            // 0, not back to front at 180.
            Card.Rect.Turn = angle < 90 ? angle : angle - 180;
            textBefore.Object.ActiveSelf = angle < 90;
            textAfter.Object.ActiveSelf = angle >= 90;
        }, Ease.InOutSine);
        // Lasts as long as the tween, so a waiting caller goes on only after the turn.
        yield return Wait.Seconds(TurnSeconds);
    }
}
