/*
 * Leads one choice from opening to answer. Show stores the listener, brings the window in and then
 * lets OnFrame read keys. A button that is entered, cancelled to or tapped reaches OnButtonClick,
 * which runs HideCoroutine, and that tells the listener the button's index at the very end. The
 * coroutines set activeMode to Wait once the menu is open, and to None before a choice is played
 * or the window closes. Buttons are known by their order below buttonParent, so the closing one
 * has to stand last.
 */
using System.Numerics;

namespace Zuvanta.Match;

/// <summary>A menu for keys and pads: a frame goes from button to button, and the number of the chosen one is told. The last button closes it.</summary>
public sealed class GameMenuSelect : InputLayer
{
    public const float FADE_DURATION = 0.3f;

    const string CloseButton = "main_button_none";

    /// <summary>The whole menu, with a group.</summary>
    public required SceneObject allParent;

    /// <summary>Grows when the menu opens.</summary>
    public required SceneObject windowObj;

    /// <summary>Its children are the buttons.</summary>
    public required SceneObject buttonParent;

    public required RectCursor cursor;

    /// <summary>Gets the index of the chosen button once the menu has closed.</summary>
    public Action<int>? OnSelect { get; private set; }

    public Mode activeMode { get; private set; } = Mode.None;

    public override bool ReadsKeys => activeMode == Mode.Wait;

    public static GameMenuSelect? GetInstance() => Stage.Find<GameMenuSelect>();

    public void SetMode(Mode mode) => activeMode = mode;

    public void Show(Action<int> listener) => Run(ShowCoroutine(listener));

    public void Hide(SceneObject obj) => Run(HideCoroutine(obj));

    /// <summary>Bound to all buttons.</summary>
    public void OnButtonClick(SceneObject obj)
    {
        // The name alone picks the sound: a closing button called anything else would sound like a
        // confirmation.
        CommonSE.PlaySE(obj.Name == CloseButton ? SEType.s_cancel : SEType.s_ok01);
        Hide(obj);
    }

    public void Up() => Step(-1);

    public void Down() => Step(1);

    /// <summary>The number of a button, −1 for anything else.</summary>
    public int GetButtonIndex(SceneObject? obj) => obj?.Parent == buttonParent ? obj.SiblingIndex : -1;

    public void SetGroupSelect(SceneObject target, bool isAnime) => cursor.MoveCursor(target, isAnime);

    protected override void OnWake()
    {
        base.OnWake();
        // Until Show runs, the menu stays transparent and takes no taps, though its object isn't
        // switched off.
        allParent.GetOrAdd<Group>().Alpha = 0;
        SetCatching(false);
    }

    protected override void OnStart()
    {
        cursor.offsetMinShift = new(-5, -7);
        cursor.offsetMaxShift = new(12, 0);
    }

    protected override void OnFrame()
    {
        // Keys count only in Wait, so none are taken while the window moves or a choice is being
        // played.
        if (activeMode != Mode.Wait || gameInput == null) return;
        // At most one branch runs in a frame, and entering goes before cancelling. Cancelling
        // presses the last button, and left and right do the same as up and down.
        if (gameInput.GetButtonDown(GameInput.BUTTON_ENTER, Object, 0)) Choose(cursor.TargetObject!);
        else if (gameInput.GetButtonDown(GameInput.BUTTON_CANCEL, Object, 0)) Choose(buttonParent.Children[^1]);
        else if (gameInput.GetUpRepeat(Object, 0) || gameInput.GetLeftRepeat(Object, 0)) Up();
        else if (gameInput.GetDownRepeat(Object, 0) || gameInput.GetRightRepeat(Object, 0)) Down();
    }

    void Step(int by)
    {
        // RepeatInt has to bring the sum back among the children: with four buttons, Up from 0
        // passes −1 and Down from 3 passes 4. A cursor on no button counts as −1, so Down leads to
        // 0.
        int next = Tools.RepeatInt(GetButtonIndex(cursor.TargetObject) + by, buttonParent.Children.Count);
        CommonSE.PlaySE(SEType.s_select01);
        SetGroupSelect(buttonParent.Children[next], true);
    }

    void Choose(SceneObject button) => Run(EnterSelectCoroutine(button));

    /// <summary>Presses a button as a finger would.</summary>
    Steps EnterSelectCoroutine(SceneObject obj)
    {
        // Leaving Wait before the press is played keeps the next frames from choosing a second
        // time.
        SetMode(Mode.None);
        Claim(true, false);
        // Nothing here hides the menu; that is left to the button's click, which has to be bound
        // to OnButtonClick.
        if (obj.Get<CustomButtonBase>() is { } button) yield return Wait.For(button.SetButtonClickCoroutine());
    }

    Steps ShowCoroutine(Action<int> listener)
    {
        OnSelect = listener;
        Claim(true, false);
        SetCatching(true);
        SetGroupSelect(buttonParent.Children[0], false);
        Move(0, 1, Ease.OutBack);
        // Lasts as long as both tweens in Move, so keys are read only when the window has its full
        // size.
        yield return Wait.Seconds(FADE_DURATION);
        Claim(true, true);
        SetMode(Mode.Wait);
    }

    Steps HideCoroutine(SceneObject obj)
    {
        SetMode(Mode.None);
        Claim(true, false);
        Move(1, 0, Ease.InBack);
        yield return Wait.Seconds(FADE_DURATION);
        SetCatching(false);
        Claim(false, false);
        // Told last, when taps are off and the claim is given up, so the listener may open
        // something else at once.
        OnSelect?.Invoke(GetButtonIndex(obj));
    }

    void Move(float from, float to, Func<float, float> ease)
    {
        Tween.Value(windowObj, "scale", from, to, FADE_DURATION, scale => windowObj.Rect.Scale = new Vector2(scale), ease);
        allParent.GetOrAdd<Group>().FadeTo("alpha", from, to, FADE_DURATION);
    }

    void SetCatching(bool on)
    {
        var group = allParent.GetOrAdd<Group>();
        group.Interactable = group.CatchesTaps = on;
    }

    public enum Mode { None = -1, Wait, Max }
}
