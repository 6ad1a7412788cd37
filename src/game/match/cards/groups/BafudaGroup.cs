using System.Numerics;

namespace Zuvanta.Match;

/// <summary>One row of table cards with fixed slots. It is laid out for four cards and squeezes together for more.</summary>
public sealed class BafudaGroup : Component
{
    public const float DEFAULT_ANIME_DURATION = 0.2f;
    public const int CARD_CAPACITY_MIN = 4;
    public const int INDEX_MAX = 16;

    public static readonly Vector2 cardSize = new(CardObj.CARD_SIZE_BASE_W, CardObj.CARD_SIZE_BASE_H);
    public static readonly Vector2 cardPivot = new(0.5f, 0.5f);

    /// <summary>Holds a card of this row while others land on it, above all other table cards.</summary>
    public required SceneObject aifudsParent;

    public float cardScale = 0.515625f;

    readonly CardObj?[] cardObjs = new CardObj?[INDEX_MAX];

    /// <summary>The number of cards that the row is laid out for.</summary>
    public int CardCapacity { get; set => field = Math.Max(CARD_CAPACITY_MIN, value); } = CARD_CAPACITY_MIN;

    public Rect GetRectTransform() => Rect;

    public Vector2 GetPosition(int index, SceneObject? parent = null) => GetPosition(index, CardCapacity, parent);

    /// <summary>The middle of a slot, in the space of this row or of another object.</summary>
    public Vector2 GetPosition(int index, int capacity, SceneObject? parent)
    {
        float width = cardSize.X * cardScale;
        float step = capacity > 1 ? (Rect.Width - width) / (capacity - 1) : 0;
        return Rect.PointIn(new(Rect.Min.X + width * cardPivot.X + step * index, 0), parent);
    }

    /// <summary>Draws the cards in the order of their slots.</summary>
    public void SortCardWithIndex()
    {
        for (int i = 0; i < INDEX_MAX; i++) FindCardWithIndex(i)?.Object.SetAsLastSibling();
    }

    /// <summary>Closes the gaps.</summary>
    public void RenumberIndex()
    {
        SortCardWithIndex();
        int next = 0;
        for (int i = 0; i < INDEX_MAX; i++)
        {
            var card = FindCardWithIndex(i);
            cardObjs[i] = null;
            if (card != null) cardObjs[next++] = card;
        }
    }

    public CardObj? FindCardWithCardID(int cardID)
    {
        for (int i = 0; i < INDEX_MAX; i++)
            if (FindCardWithIndex(i) is { } card && card.CardID == cardID) return card;
        return null;
    }

    public CardObj? FindCardWithIndex(int index) =>
        index is >= 0 and < INDEX_MAX && cardObjs[index] is { IsDestroyed: false } card ? card : null;

    public int FindIndexWithObj(SceneObject obj)
    {
        for (int i = 0; i < INDEX_MAX; i++)
            if (FindCardWithIndex(i)?.Object == obj) return i;
        return -1;
    }

    public int GetObjCount()
    {
        int count = 0;
        for (int i = 0; i < INDEX_MAX; i++)
            if (FindCardWithIndex(i) != null) count++;
        return count;
    }

    /// <summary>The lowest free slot but one; −1 when the row is full.</summary>
    public int GetEmptyIndex(int exclusionIndex)
    {
        for (int i = 0; i < INDEX_MAX; i++)
            if (i != exclusionIndex && FindCardWithIndex(i) == null) return i;
        Log.Error("No Empty!");
        return -1;
    }

    public int GetMaxIndex()
    {
        int index = INDEX_MAX - 1;
        while (index >= 0 && FindCardWithIndex(index) == null) index--;
        return index;
    }

    public Steps OrganizeCoroutine(float duration)
    {
        SortCardWithIndex();
        for (int i = 0; i < INDEX_MAX; i++)
            if (FindCardWithIndex(i) is { } card) CardMotion.Slide(card, GetPosition(i, card.Object.Parent), duration);
        if (duration <= float.Epsilon || Object.Children.Count + aifudsParent.Children.Count == 0) yield break;
        yield return Wait.Seconds(duration);
        yield return Wait.Frame;
    }

    /// <summary>Takes a card into a free slot; it stays where it is seen.</summary>
    public void AttachGroup(CardObj cardObj, int index)
    {
        if (FindCardWithIndex(index) != null)
        {
            Log.Error($"Not Empty! index = {index}");
            return;
        }
        cardObj.Object.SetParent(Object, keepWorld: true);
        cardObjs[index] = cardObj;
    }

    public void Clear()
    {
        Array.Clear(cardObjs);
        Object.DestroyChildren();
        aifudsParent.DestroyChildren();
        CardCapacity = CARD_CAPACITY_MIN;
    }

    public void StopCardGuideBlinkAll()
    {
        for (int i = 0; i < INDEX_MAX; i++) FindCardWithIndex(i)?.SetFaceDefault(true);
    }

    /// <summary>Lifts a card into the layer for captures, or back.</summary>
    public void SetAifudaCardObj(CardObj cardObj, bool sw) => cardObj.Object.SetParent(sw ? aifudsParent : Object, keepWorld: true);

    protected override void OnFrame()
    {
        // A card that somebody has taken away leaves its slot.
        for (int i = 0; i < INDEX_MAX; i++)
            if (cardObjs[i] is { } card && (card.IsDestroyed || card.Object.Parent != Object && card.Object.Parent != aifudsParent)) cardObjs[i] = null;
    }
}
