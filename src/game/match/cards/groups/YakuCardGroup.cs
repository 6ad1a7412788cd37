using System.Numerics;

namespace Zuvanta.Match;

/// <summary>The row of cards of an announced yaku. Cards that don't fit side by side overlap evenly.</summary>
public sealed class YakuCardGroup : Component
{
    public const float CARD_INTERVAL = 6;

    public static readonly Vector2 cardPivot = new(0.5f, 0.5f);

    public Rect GetRectTransform() => Rect;

    public Vector2 GetPosition(int index, int count, Vector2 cardSize, SceneObject? parent = null)
    {
        float total = (cardSize.X + CARD_INTERVAL) * count - CARD_INTERVAL;
        float span = Math.Min(total, Rect.Width) - cardSize.X;
        float step = count > 1 ? span / (count - 1) : 0;
        return Rect.PointIn(new(count > 1 ? step * index - span / 2 : 0, 0), parent);
    }

    /// <summary>Creates the cards of a set in the order of their numbers and places them side by side.</summary>
    public List<YakuCardObj> LayOut(ulong cards, Func<int, YakuCardObj> create)
    {
        var row = Enumerable.Reverse(Rule.CardsToCardList(cards)).Select(create).ToList();
        for (int i = 0; i < row.Count; i++) row[i].Rect.Position = GetPosition(i, row.Count, row[i].Rect.Size);
        return row;
    }
}
