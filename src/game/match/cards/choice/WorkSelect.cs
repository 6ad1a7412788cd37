using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Lets the player choose one of several cards: touching raises a card, letting go over it chooses it. Keys and pads go along the cards.</summary>
public abstract class WorkSelect : InputTargetBase
{
    /// <summary>The countdown of the turn.</summary>
    public required TimerObj2 timerObj;

    protected Mode activeMode = Mode.None;
    protected int selectIndex = -1;
    GameInput? gameInput;

    /// <summary>The raised card has been pointed at, and lies down when the pointer goes.</summary>
    bool isPointed;

    /// <summary>How the last choice ended.</summary>
    public EndState endState { get; protected set; }

    /// <summary>The chosen card.</summary>
    public int SelectCardID { get; protected set; }

    /// <summary>The card for which the choice is made.</summary>
    public int FirstCardID { get; protected set; }

    protected static GameStates2 States => GlobalStates.gameStates;

    protected static bool HasTimer => GameKoikoi2.GetRuleSetting().timerMode != 0;

    public override bool ReadsKeys => activeMode == Mode.Main && gameInput?.IsActiveTarget(inputTarget) == true;

    /// <summary>The number of cards to choose from.</summary>
    protected abstract int Count { get; }

    public static Think think() => GlobalStates.think;

    public static GameKoikoi2? gameMain() => GameKoikoi2.GetInstance();

    public bool IsBusy() => activeMode != Mode.None;

    /// <summary>The card under a point of the screen; −1 for none.</summary>
    public abstract int ContainsCard(Vector2 position);

    /// <summary>Raises a card; numbers beyond the last go on with the first.</summary>
    public void SetSelect(int index, bool isAnime)
    {
        index = Tools.RepeatInt(index, Count);
        if (isAnime && index == selectIndex) return;
        selectIndex = index;
        isPointed = false;
        Raise(index, isAnime);
    }

    /// <summary>Chooses the raised card.</summary>
    public abstract void EnterSelect();

    /// <summary>The time is up: the first card is taken.</summary>
    public abstract void OnTimeout();

    public override bool OnMousePush(Vector2 position) => Touch(position);

    public override bool OnMouseMove(Vector2 position) => Touch(position);

    /// <summary>A drag that ends nowhere chooses nothing.</summary>
    public override bool OnMouseCancel(Vector2 position)
    {
        Lower();
        return true;
    }

    public override bool OnMousePull(Vector2 position)
    {
        if (activeMode != Mode.Main) return true;
        if (ContainsCard(position) is >= 0 and var index) Choose(index);
        else Lower();
        return true;
    }

    public override bool OnMouseHover(Vector2 position)
    {
        if (activeMode != Mode.Main) return true;
        int index = ContainsCard(position);
        if (index < 0) PointElsewhere();
        else if (index != selectIndex)
        {
            SetSelect(index, true);
            isPointed = true;
        }
        return true;
    }

    public override void OnHighrighted(bool on)
    {
        if (!on) PointElsewhere();
    }

    protected override void OnWake()
    {
        base.OnWake();
        gameInput = GameInput.GetInstance();
    }

    protected override void OnFrame()
    {
        if (activeMode == Mode.Start) Begin();
        else if (activeMode == Mode.Main && gameInput != null) FollowPad(gameInput);
    }

    /// <summary>Called in each frame until the choice is set up.</summary>
    protected abstract void Begin();

    protected abstract void Raise(int index, bool isAnime);

    /// <summary>Right mouse button and the pad's way back.</summary>
    protected virtual void GoBack() { }

    /// <summary>Switches the worker on or off, and with it the exchange with the server during the own turn.</summary>
    protected void Switch(bool sw)
    {
        targetEnable = sw;
        activeMode = sw ? Mode.Start : Mode.None;
        if (!States.IsNetworkGame()) return;
        if (sw) gameMain()?.StartPlayerTebanNetworkRecieve();
        else gameMain()?.StopPlayerTebanNetworkRecieve();
    }

    /// <summary>The player may choose from now on.</summary>
    protected void Open()
    {
        gameMain()?.SetMenuButtonEnabled(true);
        if (HasTimer)
        {
            timerObj.SetTimeoutListener(OnTimeout);
            timerObj.StartTimer();
        }
        if (GlobalStates.gameConfig2.dispTebanNotification) CommonSE.PlaySE(SEType.s_teban);
        activeMode = Mode.Main;
    }

    protected void Close(EndState state)
    {
        if (HasTimer) timerObj.StopTimer();
        endState = state;
    }

    protected void CountTimeout() => States.gameTimeoutCount[think().m_playerToMove]++;

    void PointElsewhere()
    {
        if (isPointed) Lower();
    }

    void Lower()
    {
        if (activeMode != Mode.Main) return;
        selectIndex = -1;
        isPointed = false;
        Raise(-1, true);
    }

    bool Touch(Vector2 position)
    {
        if (activeMode == Mode.Main && ContainsCard(position) is >= 0 and var index) SetSelect(index, true);
        return true;
    }

    void Choose(int index)
    {
        SetSelect(index, true);
        States.gameTimeoutCount[think().m_playerToMove] = 0;
        EnterSelect();
    }

    void FollowPad(GameInput input)
    {
        // Cards on the table may lie above one another.
        if (input.GetRightRepeat(inputTarget, 0) || input.GetDownRepeat(inputTarget, 0)) SetSelect(selectIndex + 1, true);
        else if (input.GetLeftRepeat(inputTarget, 0) || input.GetUpRepeat(inputTarget, 0)) SetSelect(selectIndex < 0 ? -1 : selectIndex - 1, true);
        else if (input.GetButtonDown(GameInput.BUTTON_ENTER, inputTarget, 0))
        {
            // Nobody plays a card by a key before having seen which one it is.
            if (selectIndex < 0) SetSelect(0, true);
            else Choose(selectIndex);
        }
        else if (input.GetButtonDown(GameInput.BUTTON_CANCEL, inputTarget, 0) || input.GetMouseRightButtonUp(inputTarget)) GoBack();
    }

    public enum EndState { Done, Cancel, TimeOver, Max }

    public enum Mode
    {
        None = -1,

        /// <summary>Switched on; the choice is being set up.</summary>
        Start,

        /// <summary>Waits for the player.</summary>
        Main,
        Max,
    }
}
