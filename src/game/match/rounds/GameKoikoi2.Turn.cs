/*
 * Plays the two halves of a turn as coroutines. ModeHandMoveCoroutine decodes the chosen hand
 * action and moves the card; ModePileOpenCoroutine turns up the top of the pile and finds or
 * awaits the action for it, which ModePileMoveCoroutine then carries out. Both moves go through
 * CardMoveCoroutine, which either lays a card at a free place or stacks it on what it captures.
 * Between the modes of the second half, moveYamafudaObjList holds the drawn card and
 * IsPileOpenInited tells that it has been drawn. Each move ends by setting the next mode.
 */
using System.Numerics;

namespace Zuvanta.Match;

// The two halves of a turn: a card from the hand, then the top card of the pile.
public sealed partial class GameKoikoi2
{
    public const float HANDMOVE_DURATION = 0.3f;
    public const string HANDMOVE_EASETYPE = "easeInCubic";

    /// <summary>How far from the captured card a capturing one comes to lie.</summary>
    public static readonly Vector2 CARD_GET_OFFSET = new(15, -15);

    /// <summary>For so long, the frames of two cards show that they belong together.</summary>
    const float MatchedSeconds = 0.6f;

    /// <summary>The drawn card of this turn lies open already.</summary>
    bool IsPileOpenInited;

    Steps ModeHandMoveCoroutine()
    {
        bafudaGroup.ClearActionCardObj();
        int seat = GetSeat(Mover);
        List<int> tefuda = [], bafuda = [];
        Think.DecodeHandMove(actionHandMove, think().m_tableCards, think().m_hand[Mover], tefuda, bafuda);
        tefudaParents[seat].FindCardObjs(tefuda, moveTefudaObjList);
        foreach (var card in moveTefudaObjList) card.PickUp();
        yield return Wait.Seconds(Mover == 0 ? 0.3f : 0.2f);
        // Only a local game enters the action into the engine here. It has to be entered before
        // IsHitYaku is asked below, since that reads the captured cards from m_bw.
        if (!GetGameStates().IsNetworkGame()) think().m_bw.MakeAction(actionHandMove);
        bafudaGroup.FindCardObjs(bafuda, moveBafudaObjList0);
        if (!IsHitYaku(Mover)) gameVoices[seat].PlayFudaDashi();
        yield return Wait.For(CardMoveCoroutine(moveTefudaObjList, moveBafudaObjList0, isMoveDown: seat == 1));
        SetMode(Mode.Branch);
    }

    Steps ModePileOpenCoroutine()
    {
        // Where a match is taken up again in the middle of a turn, no time is left over from its first half.
        if (GlobalStates.IsPlayerMove() && !timerObj.IsShow) ResetTimer();
        // While the flag is set, entering this mode again draws no second card and adds none to
        // moveYamafudaObjList. ModePileMoveCoroutine clears it for the next draw.
        if (!IsPileOpenInited)
        {
            yield return Wait.For(OpenPileCardCoroutine());
            yield return Wait.Seconds(GlobalStates.GetPlaySpeedInterval());
            IsPileOpenInited = true;
        }

        // When it is not the player's move, the action comes from the network or from the search,
        // which hands its choice to PlayPile. Nothing below, where the player's own choice is
        // prepared, may then run.
        if (!GlobalStates.IsPlayerMove())
        {
            if (GetGameStates().IsNetworkGame()) Exchange.AwaitOther(NETWORK_PUT_TYPE.RecieveActionPileMove);
            else
            {
                yield return Wait.For(ThinkCoroutine());
                yield return Wait.For(SelectActionCoroutine(PlayPile));
            }
            yield break;
        }
        firstCardID = moveYamafudaObjList[0].CardID;
        var actions = new List<ulong>();
        // A single possible action is played without asking. With two or more, the player has to
        // pick a table card first, so the mode changes and PlayPile is not called here.
        int count = think().FindActionList(firstCardID, actions);
        if (count == 0) Log.Error($"action not found: card = {firstCardID}");
        else if (count > 1) SetMode(Mode.BafudaSelect1);
        else PlayPile(actions[0]);
    }

    Steps OpenPileCardCoroutine()
    {
        const float raise = 50, raiseSeconds = 0.2f;
        List<int> yamafuda = [], bafuda = [];
        // The first action serves only to learn which card is drawn; the table cards decoded with
        // it are not used, as the choice among the actions comes later.
        Think.DecodePileMove(think().m_actionList[0], think().m_tableCards, yamafuda, bafuda);
        var card = GetDrawYamaCard(yamafuda[0]);
        moveYamafudaObjList.Add(card);
        // Without a running timer the card is turned over where it lies. With one it is raised by
        // 50 as well, over 0.2 seconds times the play speed rate.
        if (!timerObj.IsShow)
        {
            yield return Wait.For(card.FlipCoroutine(true, true));
            yield break;
        }
        CommonSE.PlaySE(SEType.s_fuda02);
        var target = card.Rect.Position + new Vector2(0, raise);
        float seconds = raiseSeconds * GlobalStates.GetPlaySpeedRate();
        yield return Wait.For(card.MovePositionCoroutine(seconds, target, true, 0, YAMAFUDA_SCALE, "linear", false, CardPutSEType.Normal));
    }

    /// <summary>
    /// Needs the card that OpenPileCardCoroutine has put into moveYamafudaObjList; the decoded pile
    /// card is not looked up again, only the table cards are.
    /// </summary>
    Steps ModePileMoveCoroutine()
    {
        IsPileOpenInited = false;
        if (!GetGameStates().IsNetworkGame()) think().m_bw.MakeAction(actionPileMove);
        List<int> yamafuda = [], bafuda = [];
        Think.DecodePileMove(actionPileMove, think().m_tableCards, yamafuda, bafuda);
        bafudaGroup.FindCardObjs(bafuda, moveBafudaObjList1);
        foreach (var card in moveYamafudaObjList) card.PickUp();
        yield return Wait.For(CardMoveCoroutine(moveYamafudaObjList, moveBafudaObjList1, isMoveDown: false));
        SetMode(Mode.AifudaMove);
    }

    /// <summary>Turns the moving cards up, then lays them on the cards they capture or at a free place of the table.</summary>
    Steps CardMoveCoroutine(List<CardObj> moveCardObjList, List<CardObj> moveBafudaObjList, bool isMoveDown)
    {
        const float drop = 180, dropSeconds = 0.2f;
        Routine? turning = null;
        foreach (var card in moveCardObjList)
        {
            turning = card.Run(card.FlipCoroutine(true, false));
            if (!isMoveDown) continue;
            var below = card.Rect.Position - new Vector2(0, drop);
            card.Run(card.MovePositionCoroutine(dropSeconds, below, 180, TableScale, HANDMOVE_EASETYPE, false, CardPutSEType.Normal));
        }
        // All cards turn at the same time, so waiting for the last one started is enough. With no
        // card to move, sound and pause are left out too.
        if (turning != null)
        {
            CommonSE.PlaySE(SEType.s_fuda02);
            yield return turning;
            yield return Wait.Seconds(GlobalStates.GetPlaySpeedInterval());
        }

        // Nothing is captured: each card gets a free index, the group makes room for it and
        // rearranges itself while the card is already on its way.
        if (moveBafudaObjList.Count == 0)
        {
            foreach (var card in moveCardObjList)
            {
                int index = bafudaGroup.GetEmptyIndex(-1);
                bafudaGroup.AdjustCapacityJoinIndex(index);
                Run(bafudaGroup.OrganizeCoroutine(0.2f));
                yield return Wait.For(CardMoveBafudaCoroutine(card, index));
            }
            yield break;
        }
        bool isHitYaku = IsHitYaku(Mover);
        var captured = moveBafudaObjList[0];
        // The target is converted into the coordinates of moveParent, because every card becomes
        // its child before it flies.
        var target = moveParent.Rect.FromWorld(captured.Rect.WorldPosition) + CARD_GET_OFFSET;
        bafudaGroup.SetAifudaCardObj(captured, true);
        // The first captured card stays where it is and carries the stack. If a hand card takes
        // three table cards, the other two fly to it one after the other, then the hand card,
        // three flights in all. Only the played card may get the special effect for a yaku.
        foreach (var card in moveBafudaObjList.Skip(1)) yield return Wait.For(CardMoveOverCoroutine(card, target, captured, false));
        foreach (var card in moveCardObjList) yield return Wait.For(CardMoveOverCoroutine(card, target, captured, isHitYaku));
    }

    Steps CardMoveOverCoroutine(CardObj card, Vector2 target, CardObj overParent, bool isYakuMatch)
    {
        float seconds = HANDMOVE_DURATION * GlobalStates.GetPlaySpeedRate();
        card.Object.SetParent(moveParent, keepWorld: true);
        var sound = isYakuMatch ? CardPutSEType.CardGetSpecial : CardPutSEType.CardGet;
        var flight = card.Run(card.MovePositionCoroutine(seconds, target, 0, TableScale, HANDMOVE_EASETYPE, true, sound));
        if (isYakuMatch)
        {
            // The warning runs beside the animation and waits for the length of the flight, so
            // that the voice is heard when the card arrives.
            Run(WarnCoroutine(seconds));
            yield return Wait.For(card.YakuMatchAnimeCoroutine(seconds, seconds));
        }
        else yield return flight;
        card.GetGuide().Gleam(MatchedSeconds);
        overParent.GetGuide().Gleam(MatchedSeconds);
        // Once it has landed, the card becomes a child of the captured one, so that the whole
        // stack can be moved by moving that card.
        card.Object.SetParent(overParent.Object, keepWorld: true);
    }

    /// <summary>
    /// For a card that captures nothing. It flies under moveParent and joins the table group at its
    /// index only after landing.
    /// </summary>
    Steps CardMoveBafudaCoroutine(CardObj card, int index)
    {
        var target = bafudaGroup.GetPosition(index, moveParent);
        card.Object.SetParent(moveParent, keepWorld: true);
        float seconds = HANDMOVE_DURATION * GlobalStates.GetPlaySpeedRate();
        yield return Wait.For(card.MovePositionCoroutine(seconds, target, CardObj.GetRandomRotate(), TableScale, HANDMOVE_EASETYPE, true, CardPutSEType.Normal));
        bafudaGroup.AttachGroup(card, index);
    }

    /// <summary>The other girl sees what is coming.</summary>
    Steps WarnCoroutine(float delay)
    {
        // The voice is picked before the wait, so a change of Mover in the meantime cannot give
        // the warning to the wrong side.
        var voice = gameVoices[GetSeat(1 - Mover)];
        yield return Wait.Seconds(delay);
        voice.PlayKiken();
    }

    /// <summary>Whether the move just made completes or raises a yaku of the player.</summary>
    bool IsHitYaku(int player)
    {
        // Compares the engine's captured cards, which must include the move, with the points in
        // m_yakuMatch, which must still be those from before it. A yaku rising from 1 to 2 counts,
        // one that stays at 2 does not.
        ulong captured = think().m_bw.GetCaptured(player);
        for (int yaku = 0; yaku < (int)Yakus.Yakus; yaku++)
            if (think().GetYakuMatch(yaku, captured, false) > think().m_yakuMatch[player, yaku]) return true;
        return false;
    }
}
