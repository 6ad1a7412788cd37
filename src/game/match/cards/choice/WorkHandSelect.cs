/*
 * Runs one choice from the hand of the player to move: SetActive starts it, Begin marks the cards
 * and opens it, and EnterSelect stores the CardID and switches off. Pointer, pad and countdown
 * reach it through WorkSelect; selectIndex is a place in Hand, −1 while no card is raised.
 */
using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Lets the player choose a card of the own hand.</summary>
public sealed class WorkHandSelect : WorkSelect
{
    /// <summary>The hands by seat.</summary>
    public required TefudaGroup[] tefudaParents;

    public required BafudaGroupManager bafudaGroup;

    /// <summary>
    /// Looked up at each use, so it follows m_playerToMove.
    /// </summary>
    TefudaGroup Hand => tefudaParents[GameKoikoi2.GetSeat(think().m_playerToMove)];

    protected override int Count => Hand.Count;

    public static WorkHandSelect? GetInstance() => Stage.Find<WorkHandSelect>();

    public void SetActive(bool sw, int firstCardID)
    {
        if (sw) FirstCardID = firstCardID;
        Switch(sw);
    }

    public void Unselect(bool isAnime)
    {
        selectIndex = -1;
        Hand.SetSelectWithIndex(-1, isAnime);
    }

    public override int ContainsCard(Vector2 position) => Hand.ContainsCard(position);

    public override void EnterSelect()
    {
        selectIndex = Math.Max(0, selectIndex);
        int card = Hand[selectIndex].CardID;
        // With no action found for the card, the choice stays open and the timer is not stopped.
        if (think().FindActionList(card, []) == 0) return;
        Close(EndState.Done);
        SelectCardID = card;
        Hand.SetSelectWithIndex(-1, true);
        CommonSE.PlaySE(SEType.s_battle_ok);
        Hand.StopCardGuideBlinkAll();
        SetActive(false, -1);
    }

    public override void OnTimeout()
    {
        selectIndex = 0;
        CountTimeout();
        EnterSelect();
    }

    protected override void OnWake()
    {
        base.OnWake();
        SetActive(false, -1);
    }

    protected override void Begin()
    {
        if (Count == 1)
        {
            // There is nothing to choose: the last card plays itself.
            SetSelect(0, true);
            // Switching off from here takes the mode from Start to None, so Open never starts the
            // timer.
            EnterSelect();
            return;
        }
        Unselect(false);
        Hand.StartCardGuideBlink();
        Open();
    }

    protected override void Raise(int index, bool isAnime)
    {
        Hand.SetSelectWithIndex(index, isAnime);
        // −1 is passed on as it is, because Hand has no card at that index.
        bafudaGroup.MarkTakable(index < 0 ? -1 : Hand[index].CardID);
    }
}
