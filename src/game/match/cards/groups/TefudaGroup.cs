using System.Numerics;

namespace Zuvanta.Match;

/// <summary>A hand on the table, held as a fan: the own one below, the opponent's above.</summary>
public sealed partial class TefudaGroup : HandCards
{
    public const int CARD_MAX = 8;

    const float ShowingDrop = 180;

    /// <summary>The seat on the screen: 0 below, 1 above.</summary>
    public int seatNo;

    /// <summary>The place of a card in a fan of so many, in the space of this hand or of another object.</summary>
    public Vector2 GetPosition(int index, int cardMax, SceneObject? parent = null) =>
        cardMax < 1 ? Vector2.Zero : Rect.PointIn(posList[seatNo][cardMax][index].pos, parent);

    public float GetRotZ(int index, int cardMax) => cardMax < 1 ? 0 : posList[seatNo][cardMax][index].rotZ;

    public override Steps OrganizeCoroutine(float duration)
    {
        int count = Count;
        for (int i = 0; i < count; i++)
        {
            CardMotion.Slide(this[i], GetPosition(i, count), duration);
            CardMotion.Lean(this[i], GetRotZ(i, count), duration);
        }
        if (duration <= float.Epsilon || count == 0) yield break;
        yield return Wait.Seconds(duration);
        yield return Wait.Frame;
    }

    public Steps FlipAllCoroutine(bool open, bool isMoveDown) => FlipAllCoroutine(open, DEFAULT_ANIME_DURATION, true, isMoveDown);

    /// <summary>Turns the whole hand over, with one sound for all; the opponent's comes down into sight with it.</summary>
    public Steps FlipAllCoroutine(bool open, float duration, bool isPlaySE, bool isMoveDown)
    {
        Routine? last = null;
        for (int i = 0; i < Count; i++)
        {
            var card = this[i];
            last = Run(card.FlipCoroutine(open, duration, false));
            if (isMoveDown)
            {
                var down = card.Rect.Position - new Vector2(0, ShowingDrop);
                Run(card.MovePositionCoroutine(DEFAULT_ANIME_DURATION, down, 180, cardScale, "easeInCubic", false, CardPutSEType.Normal));
            }
        }
        if (isPlaySE) CommonSE.PlaySE(SEType.s_fuda02);
        if (last != null) yield return last;
    }

    /// <summary>Where one card of a fan lies, and how far it leans.</summary>
    public readonly record struct CardPosition(float X, float Y, float rotZ)
    {
        public Vector2 pos => new(X, Y);
    }
}
