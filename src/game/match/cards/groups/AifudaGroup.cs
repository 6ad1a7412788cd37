using System.Numerics;

namespace Zuvanta.Match;

/// <summary>A pile of captured cards of one class. The more there are, the closer they lie.</summary>
public sealed class AifudaGroup : Component
{
    public const float DEFAULT_ANIME_DURATION = 0.2f;

    /// <summary>Distance of neighbours in a pile of up to <see cref="shortLength"/> cards; its sign is the side to which the pile grows.</summary>
    public float shortIntrerval = -52;

    public int shortLength = 3;

    /// <summary>The same for up to <see cref="longLength"/> cards.</summary>
    public float longIntrerval = -26;

    public int longLength = 13;

    /// <summary>The width into which all larger piles are fitted.</summary>
    public float overLenghtWidth = 517;

    public float cardScale = 0.2617188f;

    /// <summary>The place of a card in a pile of so many, in the space of this pile or of another object.</summary>
    public Vector2 GetPosition(int index, int length, SceneObject? parent = null)
    {
        float interval = length <= shortLength ? shortIntrerval
            : length <= longLength ? longIntrerval
            : (overLenghtWidth - cardScale * CardObj.CARD_SIZE_BASE_W) / (length - 1);
        return Rect.PointIn(new(interval * index, 0), parent);
    }

    public Steps OrganizeCoroutine(float duration) => OrganizeCoroutine(Object.Children.Count, duration);

    /// <summary>Spreads the cards as if there were so many, which leaves room for those that are on their way.</summary>
    public Steps OrganizeCoroutine(int length, float duration)
    {
        var cards = Object.Children;
        for (int i = 0; i < cards.Count; i++) CardMotion.Slide(cards[i].Get<CardObj>()!, GetPosition(i, length), duration);
        if (duration <= float.Epsilon || cards.Count == 0) yield break;
        yield return Wait.Seconds(duration);
        yield return Wait.Frame;
    }

    public void Clear() => Object.DestroyChildren();
}
