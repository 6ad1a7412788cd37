using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>A button of the table: normal, pressed or disabled, each also checked. A click is a press released over it.</summary>
public abstract class CustomButtonBase : InputTargetBase
{
    /// <summary>Seconds of the pressed look in a click without a finger.</summary>
    public const float QUICKPRESS_DURATION_DEFAULT = 0.2f;

    const float PauseBeforeClick = 0.1f;

    public bool IsPlayClickSE = true;

    /// <summary>Whether the look tells checked states apart.</summary>
    protected bool checkedStateEnable;

    public State ButtonState { get; private set; }
    public bool Disabled { get; private set; }
    public bool Checked { get; private set; }
    public bool Pressed { get; private set; }
    public bool Highrighted { get; private set; }

    /// <summary>Called at each click with the button's own object.</summary>
    public Action<SceneObject>? OnClick;

    /// <summary>Shows a state.</summary>
    protected abstract void OnChangeState(State state);

    public virtual State GetState()
    {
        var state = Disabled ? State.Disabled : Pressed ? State.Pressed : State.Normal;
        return Checked ? state + (int)State.Checked : state;
    }

    public void SetState(State state, bool renew)
    {
        if (state == ButtonState && !renew) return;
        ButtonState = state;
        OnChangeState(checkedStateEnable || state <= State.Checked ? state : state & State.STATE_MASK);
    }

    /// <summary>Shows the present state again.</summary>
    public void RenewState() => SetState(GetState(), true);

    public void UpdateState()
    {
        ButtonState = State.None;
        Refresh();
    }

    public void SetPressed(bool sw)
    {
        Pressed = sw;
        Refresh();
    }

    public void SetDisabled(bool sw)
    {
        Disabled = sw;
        Refresh();
    }

    public void SetEnabled(bool sw) => SetDisabled(!sw);

    public bool GetEnabled() => !Disabled;

    public void SetChecked(bool sw)
    {
        Checked = sw;
        Refresh();
    }

    public void SetHighrighted(bool sw)
    {
        Highrighted = sw;
        Refresh();
    }

    public override void OnHighrighted(bool on) => SetHighrighted(on);

    public override bool OnMousePush(Vector2 position)
    {
        if (Disabled) return false;
        PlayClickSE();
        SetPressed(true);
        return true;
    }

    public override bool OnMouseMove(Vector2 position)
    {
        if (Disabled) return false;
        SetPressed(InputTargetManager.GetInstance()?.IsHitTarget(Object) == true);
        return true;
    }

    public override bool OnMousePull(Vector2 position)
    {
        if (Disabled) return false;
        SetPressed(false);
        OnClick?.Invoke(Object);
        return true;
    }

    public override bool OnMouseCancel(Vector2 position)
    {
        if (Disabled) return false;
        SetPressed(false);
        return true;
    }

    /// <summary>Looks pressed for a while.</summary>
    public Steps QuickPressedCoroutine(float duration)
    {
        PlayClickSE();
        SetPressed(true);
        yield return Wait.Seconds(duration);
        SetPressed(false);
    }

    /// <summary>A click by key or pad that looks and sounds like a tap.</summary>
    public Steps SetButtonClickCoroutine()
    {
        yield return Wait.For(QuickPressedCoroutine(QUICKPRESS_DURATION_DEFAULT));
        yield return Wait.Seconds(PauseBeforeClick);
        OnClick?.Invoke(Object);
    }

    protected override void OnStart()
    {
        if (!targetEnable) Disabled = true;
        Refresh();
    }

    void Refresh() => SetState(GetState(), false);

    void PlayClickSE()
    {
        if (IsPlayClickSE) CommonSE.PlaySE(SEType.s_ok01, 1);
    }

    public enum State
    {
        None = -1, Normal, Highrighted, Pressed, Disabled,
        Checked = 16, CheckedHighrighted, CheckedPressed, CheckedDisabled,
        STATE_MASK = 15,
    }
}
