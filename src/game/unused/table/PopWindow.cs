namespace Zuvanta.Table;

/// <summary>A window of the earlier table: it pops up over everything and can be used by keys and pad.</summary>
public abstract class PopWindow : InputLayer
{
    const string FadeName = "alpha", ScaleName = "scale";

    /// <summary>The whole window, with a group.</summary>
    public required SceneObject allParent;

    /// <summary>What grows and shrinks; none for a window that only fades.</summary>
    public SceneObject? windowObj;

    public Mode activeMode { get; private set; } = Mode.None;

    public override bool ReadsKeys => activeMode == Mode.Wait;

    protected virtual float FadeSeconds => 0.3f;

    Group Parts => allParent.GetOrAdd<Group>();

    protected override void OnWake()
    {
        base.OnWake();
        Parts.Alpha = 0;
        Claim(false);
    }

    /// <summary>Keeps the pointer from everything below, or gives it back.</summary>
    protected void Claim(bool sw)
    {
        Parts.Interactable = sw;
        Parts.CatchesTaps = sw;
        Claim(sw, false);
    }

    protected Steps OpenCoroutine()
    {
        yield return Wait.For(PopCoroutine(0, 1, Ease.OutBack));
        SetMode(Mode.Wait);
    }

    protected Steps CloseCoroutine()
    {
        SetMode(Mode.None);
        yield return Wait.For(PopCoroutine(1, 0, Ease.InBack));
    }

    /// <summary>Takes input in mode <see cref="Mode.Wait"/> only.</summary>
    protected void SetMode(Mode mode)
    {
        activeMode = mode;
        if (gameInputTarget != null) gameInputTarget.inputEnable = mode == Mode.Wait;
    }

    protected bool IsDown(string button) => gameInput?.GetButtonDown(button, Object, 0) == true;

    /// <summary>Presses a button for the player, who then can't press another.</summary>
    protected void Press(CustomButtonBase button)
    {
        SetMode(Mode.None);
        Run(button.SetButtonClickCoroutine());
    }

    Steps PopCoroutine(float from, float to, Func<float, float> ease)
    {
        if (windowObj != null)
        {
            Tween.Stop(windowObj, ScaleName);
            Tween.Value(windowObj, ScaleName, from, to, FadeSeconds, scale => windowObj.Rect.Scale = new(scale), ease);
        }
        Parts.FadeTo(FadeName, from, to, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
    }

    public enum Mode { None = -1, Wait, Max }
}
