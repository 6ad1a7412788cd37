using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Lets the player choose which of the marked table cards to take.</summary>
public sealed class WorkBafudaSelect : WorkSelect
{
    public const int INPUT_ORDER = 10;

    /// <summary>Time for the cards to come to rest before the marks appear.</summary>
    const float StartDelay = 0.2f;

    /// <summary>Shown while the choice can be taken back; a touch on it does so.</summary>
    public required SceneObject cancelEventArea;

    /// <summary>Asks for the choice that a card from the pile has brought.</summary>
    public required SceneObject question;

    public required BafudaGroupManager bafudaGroup;

    bool cancelEnable;
    bool isTimeNone;
    Routine? starting;

    protected override int Count => bafudaGroup.actionCardObjs.Count;

    public static WorkBafudaSelect? GetInstance() => Stage.Find<WorkBafudaSelect>();

    public void SetActive(bool sw, int firstCardID, bool cancelEnable)
    {
        starting?.Stop();
        starting = null;
        if (sw)
        {
            FirstCardID = firstCardID;
            this.cancelEnable = cancelEnable;
            selectIndex = -1;
        }
        cancelEventArea.ActiveSelf = sw && cancelEnable;
        question.ActiveSelf = sw && !cancelEnable;
        Switch(sw);
    }

    public void Cancel()
    {
        if (!cancelEnable || activeMode != Mode.Main) return;
        Close(EndState.Cancel);
        bafudaGroup.SetSelectWithActionCardObjIndex(-1, true);
        SetActive(false, 0, false);
    }

    public void OnCancelAreaClicked() => Cancel();

    public override int ContainsCard(Vector2 position) => bafudaGroup.actionCardObjs.FindIndex(card => card.Contains(position));

    public override void EnterSelect()
    {
        Close(EndState.Done);
        SelectCardID = bafudaGroup.actionCardObjs[selectIndex].CardID;
        bafudaGroup.SetSelectWithActionCardObjIndex(-1, true);
        CommonSE.PlaySE(SEType.s_battle_ok);
        SetActive(false, 0, false);
    }

    public override void OnTimeout()
    {
        selectIndex = 0;
        // What ran out while the hand card was chosen has been counted there.
        if (!isTimeNone) CountTimeout();
        EnterSelect();
    }

    protected override void OnWake()
    {
        base.OnWake();
        SetActive(false, 0, false);
    }

    protected override void Begin() => starting ??= Run(Tools.DelayMethodCoroutine(StartDelay, MarkCards));

    protected override void Raise(int index, bool isAnime) => bafudaGroup.SetSelectWithActionCardObjIndex(index, isAnime);

    protected override void GoBack() => Cancel();

    void MarkCards()
    {
        bafudaGroup.SetActionCardObj(FirstCardID);
        isTimeNone = HasTimer && timerObj.GetTimeLeft() <= float.Epsilon;
        if (isTimeNone) OnTimeout();
        else Open();
    }
}
