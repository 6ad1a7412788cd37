namespace Zuvanta.Match;

// What comes next, and the own player's choices.
public sealed partial class GameKoikoi2
{
    readonly List<CardObj> moveTefudaObjList = [], moveBafudaObjList0 = [], moveYamafudaObjList = [], moveBafudaObjList1 = [];

    /// <summary>The card that the own player has chosen or drawn; −1 at the start of a turn.</summary>
    int firstCardID;

    ulong actionHandMove, actionPileMove;

    int Mover => think().m_playerToMove;

    /// <summary>Follows the engine to the next step of the round.</summary>
    void Branch()
    {
        if (IsNetworkFriendsEndGame)
        {
            EndByServer(NetworkGame.GameEndStatus.GiveUp, GlobalStates.GetPlayerTeban());
            return;
        }
        if (IsGameEnd) return;
        think().GetStatus();
        bool isFirst = isRoundStart;
        isRoundStart = false;
        switch (think().m_gameState)
        {
            case GameState.HandMove:
            case GameState.RoundEnd when isFirst:
                BeginTurn();
                break;
            case GameState.PileMove:
                SetMode(Mode.PileOpen);
                break;
            case GameState.RoundEnd:
                SetRoundEnd(isYakuMatch ? RouneEndType.YakuMatch : RouneEndType.Flow);
                break;
            case GameState.EarlyRoundEnd:
                SetMode(Mode.EarlyRoundEnd);
                break;
            case GameState.RoundCancelled:
                SetMode(Mode.RoundCancelled);
                break;
        }
    }

    void BeginTurn()
    {
        SetMenuButtonEnabled(true);
        ClearMoves();
        SetPlayerActive(Mover);
        if (GlobalStates.IsPlayerMove())
        {
            firstCardID = -1;
            SetMode(Mode.HandSelect);
        }
        else if (GetGameStates().IsNetworkGame()) Exchange.AwaitOther(NETWORK_PUT_TYPE.RecieveActionHandMove);
        else modeRoutine = Run(ComputerHandMoveCoroutine());
    }

    void ClearMoves()
    {
        moveTefudaObjList.Clear();
        moveBafudaObjList0.Clear();
        moveYamafudaObjList.Clear();
        moveBafudaObjList1.Clear();
    }

    Steps ModeHandSelectCoroutine()
    {
        // Coming back from the choice of a table card goes on with the time that is left.
        if (firstCardID < 0) ResetTimer();
        workHandSelect.SetActive(true, firstCardID);
        yield return Wait.Until(() => !workHandSelect.IsBusy());

        firstCardID = workHandSelect.SelectCardID;
        var actions = new List<ulong>();
        int count = think().FindActionList(firstCardID, actions);
        if (count == 0) Log.Error($"action not found: card = {firstCardID}");
        else if (count > 1) SetMode(Mode.BafudaSelect0);
        else PlayHand(actions[0]);
    }

    /// <summary>Gives the own player the time for a whole turn, if that has a limit.</summary>
    void ResetTimer()
    {
        if (GetRuleSetting().timerMode == RuleSettingKoikoi.TimerMode.None) return;
        timerObj.ResetTimer(GetTimerSec(Mover), 0);
        timerObj.Show(true);
    }

    /// <summary>Which of two table cards the chosen hand card takes.</summary>
    Steps ModeBafudaSelect0Coroutine()
    {
        var hand = tefudaParents[GetSeat(Mover)];
        hand.SetActionCardObj(firstCardID);
        workBafudaSelect.SetActive(true, firstCardID, true);
        yield return Wait.Until(() => !workBafudaSelect.IsBusy());

        hand.StopCardGuideBlinkAll();
        if (workBafudaSelect.endState == WorkBafudaSelect.EndState.Cancel)
        {
            bafudaGroup.ClearActionCardObj();
            SetMode(Mode.HandSelect);
        }
        else if (FindPair(1) is { } action) PlayHand(action);
    }

    /// <summary>Which of two table cards the drawn card takes.</summary>
    Steps ModeBafudaSelect1Coroutine()
    {
        workBafudaSelect.SetActive(true, firstCardID, false);
        yield return Wait.Until(() => !workBafudaSelect.IsBusy());
        if (FindPair(2) is { } action) PlayPile(action);
    }

    /// <summary>The action that takes the chosen table card; none, with a message, if the engine doesn't know it.</summary>
    ulong? FindPair(int errorCode)
    {
        int secondCardID = workBafudaSelect.SelectCardID;
        ulong action = Rule.CardToCards(firstCardID) | Rule.CardToCards(secondCardID);
        if (think().FindAction(action)) return action;
        Log.Error($"action not found: card={secondCardID}");
        if (GetGameStates().IsNetworkGame()) ReconnectAfterError(errorCode);
        return null;
    }

    void PlayHand(ulong action)
    {
        actionHandMove = action;
        if (GetGameStates().IsNetworkGame()) Exchange.Send(NETWORK_PUT_TYPE.ActionHandMove, action);
        else SetMode(Mode.HandMove);
    }

    void PlayPile(ulong action)
    {
        actionPileMove = action;
        if (GetGameStates().IsNetworkGame()) Exchange.Send(NETWORK_PUT_TYPE.ActionPileMove, action);
        else SetMode(Mode.PileMove);
    }
}
