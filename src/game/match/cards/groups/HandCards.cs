using System.Numerics;

namespace Zuvanta.Match;

/// <summary>The cards of one hand, which are the children of its object from left to right. How they lie is left to the kinds of hands.</summary>
public abstract class HandCards : Component
{
    public const float DEFAULT_ANIME_DURATION = 0.2f;

    public float cardScale = 0.703125f;

    /// <summary>The child last raised; −1 for none.</summary>
    public int selectIndex { get; private set; } = -1;

    public int Count => Object.Children.Count;

    public CardObj this[int index] => Object.Children[index].Get<CardObj>()!;

    public static Think think() => GlobalStates.think;

    public abstract Steps OrganizeCoroutine(float duration);

    /// <summary>Orders the cards by number.</summary>
    public void SortCard()
    {
        var cards = Object.GetAllInChildren<CardObj>();
        cards.Sort(static (a, b) => a.CardID - b.CardID);
        foreach (var card in cards) card.Object.SetAsLastSibling();
    }

    public Steps SortCoroutine(float duration)
    {
        SortCard();
        yield return Wait.For(OrganizeCoroutine(duration));
    }

    public CardObj? FindCard(int cardID) => FindCardIndex(cardID) is >= 0 and var index ? this[index] : null;

    public int FindCardIndex(int cardID)
    {
        for (int i = 0; i < Count; i++)
            if (this[i].CardID == cardID) return i;
        return -1;
    }

    /// <summary>Collects the objects of cards; one that isn't here is logged and left out.</summary>
    public int FindCardObjs(List<int> cardList, List<CardObj> outCardObjList)
    {
        outCardObjList.Clear();
        foreach (int card in cardList)
        {
            if (FindCard(card) is { } found) outCardObjList.Add(found);
            else Log.Error($"card not found.: card = {card}");
        }
        return outCardObjList.Count;
    }

    /// <summary>The topmost card under a point of the screen; −1 for none.</summary>
    public int ContainsCard(Vector2 screenPoint)
    {
        for (int i = Count - 1; i >= 0; i--)
            if (this[i].Contains(screenPoint)) return i;
        return -1;
    }

    /// <summary>Raises one card and lowers all others; −1 lowers all.</summary>
    public void SetSelectWithIndex(int index, bool isAnime)
    {
        selectIndex = index;
        for (int i = 0; i < Count; i++) this[i].SetSelect(i == index, isAnime);
    }

    public void SetSelectWithCardID(int cardID, bool isAnime) => SetSelectWithIndex(FindCardIndex(cardID), isAnime);

    /// <summary>Marks the cards that can capture something.</summary>
    public void StartCardGuideBlink()
    {
        for (int i = 0; i < Count; i++)
        {
            if (think().IsExistAifuda(this[i].CardID)) this[i].SetFaceBlink();
            else this[i].SetFaceDefault(true);
        }
    }

    public void StopCardGuideBlinkAll()
    {
        for (int i = 0; i < Count; i++) this[i].SetFaceDefault(true);
    }

    /// <summary>Leaves only the chosen card bright while the player looks for what it shall take.</summary>
    public void SetActionCardObj(int firstCardID)
    {
        for (int i = 0; i < Count; i++)
        {
            if (this[i].CardID == firstCardID) this[i].SetFaceDefault(true);
            else this[i].SetFaceBlack(true);
        }
    }

    public void Clear() => Object.DestroyChildren();
}
