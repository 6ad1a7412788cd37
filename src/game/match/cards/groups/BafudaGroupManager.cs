using System.Numerics;

namespace Zuvanta.Match;

/// <summary>
/// The cards on the table. Their slots are numbered across the rows: with two rows, 0 and 1 are the first slots of both,
/// 2 and 3 the second ones.
/// </summary>
public sealed class BafudaGroupManager : Component
{
    public required BafudaGroup[] bafudaGroups;

    /// <summary>The cards that the chosen card can take, in the order of their slots.</summary>
    public readonly List<CardObj> actionCardObjs = [];

    /// <summary>Which of them was last raised; −1 for none.</summary>
    public int SelectActionCardObjIndex { get; private set; }

    int Rows => bafudaGroups.Length;

    public int GetGroupID(int index) => index % Rows;

    public int GetGroupIndex(int index) => index / Rows;

    public int CalcIndexWithGroup(int groupID, int groupIndex) => groupID + groupIndex * Rows;

    public Vector2 GetPosition(int index, SceneObject? parent) => RowOf(index).GetPosition(GetGroupIndex(index), parent);

    public void AttachGroup(CardObj cardObj, int index) => RowOf(index).AttachGroup(cardObj, GetGroupIndex(index));

    public CardObj? FindCardWithIndex(int index) => index < 0 ? null : RowOf(index).FindCardWithIndex(GetGroupIndex(index));

    public CardObj? FindCardWithCardID(int cardID)
    {
        foreach (var row in bafudaGroups)
            if (row.FindCardWithCardID(cardID) is { } card) return card;
        return null;
    }

    public int FindIndexWithObj(SceneObject obj)
    {
        for (int row = 0; row < Rows; row++)
            if (bafudaGroups[row].FindIndexWithObj(obj) is >= 0 and var slot) return CalcIndexWithGroup(row, slot);
        return -1;
    }

    /// <summary>Collects the objects of cards; those that aren't on the table are left out.</summary>
    public int FindCardObjs(List<int> cardList, List<CardObj> outCardObjList)
    {
        outCardObjList.Clear();
        foreach (int card in cardList)
            if (FindCardWithCardID(card) is { } found) outCardObjList.Add(found);
        return outCardObjList.Count;
    }

    /// <summary>The slot for the next card that is laid on the table: the lowest one that is free in any row.</summary>
    public int GetEmptyIndex(int exclusionIndex)
    {
        int best = -1;
        for (int row = 0; row < Rows; row++)
        {
            bool isExcluded = exclusionIndex >= 0 && GetGroupID(exclusionIndex) == row;
            int slot = bafudaGroups[row].GetEmptyIndex(isExcluded ? GetGroupIndex(exclusionIndex) : -1);
            if (slot >= 0 && (best < 0 || slot < GetGroupIndex(best))) best = CalcIndexWithGroup(row, slot);
        }
        return best;
    }

    /// <summary>Lays the rows out for the cards that they have.</summary>
    public void CalcCardCapacity() => Spread(bafudaGroups.Max(static row => row.GetObjCount()));

    /// <summary>Makes room for a card beyond the last place of its row.</summary>
    public void AdjustCapacityJoinIndex(int index) => Spread(Math.Max(RowOf(index).CardCapacity, GetGroupIndex(index) + 1));

    /// <summary>Closes the gaps in rows that are longer than usual; the others keep their cards where they are.</summary>
    public void RenumberIndex()
    {
        foreach (var row in bafudaGroups)
            if (row.GetMaxIndex() >= BafudaGroup.CARD_CAPACITY_MIN) row.RenumberIndex();
        CalcCardCapacity();
    }

    public Steps OrganizeCoroutine(float duration)
    {
        Routine? last = null;
        foreach (var row in bafudaGroups) last = Run(row.OrganizeCoroutine(duration));
        if (last != null) yield return last;
    }

    public void StopCardGuideBlinkAll()
    {
        foreach (var row in bafudaGroups) row.StopCardGuideBlinkAll();
    }

    /// <summary>Frames the cards that a card of the hand would take; none for −1.</summary>
    public void MarkTakable(int handCardID)
    {
        StopCardGuideBlinkAll();
        if (handCardID < 0) return;
        List<CardObj> takable = [];
        FindActionCardObjs(handCardID, takable);
        foreach (var card in takable) card.SetFaceBlink();
    }

    /// <summary>Marks the cards that a card can take and darkens all others.</summary>
    public void SetActionCardObj(int firstCardID)
    {
        FindActionCardObjs(firstCardID, actionCardObjs);
        for (int index = 0; index < BafudaGroup.INDEX_MAX * Rows; index++)
        {
            if (FindCardWithIndex(index) is not { } card) continue;
            if (actionCardObjs.Contains(card)) card.SetFaceUpDown();
            else card.SetFaceBlack(true);
        }
    }

    public int FindActionCardObjs(int firstCardID, List<CardObj> outCardObjList)
    {
        outCardObjList.Clear();
        var actions = new List<ulong>();
        GlobalStates.think.FindActionList(firstCardID, actions);
        for (int index = 0; index < BafudaGroup.INDEX_MAX * Rows; index++)
            if (FindCardWithIndex(index) is { } card && actions.Exists(action => Rule.FindCard(action, card.CardID))) outCardObjList.Add(card);
        return outCardObjList.Count;
    }

    public void ClearActionCardObj()
    {
        StopCardGuideBlinkAll();
        actionCardObjs.Clear();
    }

    /// <summary>Raises one of the marked cards and lowers the others; −1 lowers all.</summary>
    public void SetSelectWithActionCardObjIndex(int index, bool isAnime)
    {
        SelectActionCardObjIndex = index;
        for (int i = 0; i < actionCardObjs.Count; i++) actionCardObjs[i].SetSelect(i == index, isAnime);
    }

    /// <summary>Lifts a card above the others while it is captured, or back.</summary>
    public void SetAifudaCardObj(CardObj cardObj, bool sw) =>
        Array.Find(bafudaGroups, row => row.FindCardWithCardID(cardObj.CardID) != null)?.SetAifudaCardObj(cardObj, sw);

    /// <summary>Appends the numbers of all cards in the order of their slots.</summary>
    public void GetCardList(List<int> outList)
    {
        for (int index = 0; index < BafudaGroup.INDEX_MAX * Rows; index++)
            if (FindCardWithIndex(index) is { } card) outList.Add(card.CardID);
    }

    /// <summary>Appends an entry for each slot of a row, −1 for the empty ones.</summary>
    public void GetCardListWithGroup(int groupID, List<int> outList)
    {
        for (int slot = 0; slot < BafudaGroup.INDEX_MAX; slot++) outList.Add(bafudaGroups[groupID].FindCardWithIndex(slot)?.CardID ?? -1);
    }

    public void Clear()
    {
        foreach (var row in bafudaGroups) row.Clear();
    }

    /// <summary>All rows have their cards at the same distance, so that they stand in columns.</summary>
    void Spread(int capacity)
    {
        foreach (var row in bafudaGroups) row.CardCapacity = capacity;
    }

    BafudaGroup RowOf(int index) => bafudaGroups[GetGroupID(index)];
}
