using System.Numerics;

namespace Zuvanta.Match;

/// <summary>A hand in a straight row. The match uses fans.</summary>
public sealed class CardGroup : HandCards
{
    /// <summary>Distance of neighbours.</summary>
    public float cardInterval = 60;

    public Vector2 GetPosition(int index, SceneObject? parent = null) => Rect.PointIn(new(cardInterval * index, 0), parent);

    public override Steps OrganizeCoroutine(float duration) => SlideCoroutine(0, static index => index, duration);

    /// <summary>Puts all cards on the first place.</summary>
    public Steps GatherCoroutine(float duration) => SlideCoroutine(0, static _ => 0, duration);

    /// <summary>Makes room for a card that is to come in at an index.</summary>
    public Steps InsertPreMoveCoroutine(int index, float duration) => SlideCoroutine(index, static index => index + 1, duration);

    public Steps FlipAllCoroutine(bool open) => FlipAllCoroutine(open, DEFAULT_ANIME_DURATION, true);

    public Steps FlipAllCoroutine(bool open, float duration, bool isPlaySE)
    {
        Routine? last = null;
        for (int i = 0; i < Count; i++) last = Run(this[i].FlipCoroutine(open, duration, isPlaySE));
        if (last != null) yield return last;
    }

    Steps SlideCoroutine(int first, Func<int, int> place, float duration)
    {
        for (int i = first; i < Count; i++) CardMotion.Slide(this[i], GetPosition(place(i)), duration);
        if (duration <= float.Epsilon || first >= Count) yield break;
        yield return Wait.Seconds(duration);
        yield return Wait.Frame;
    }
}
