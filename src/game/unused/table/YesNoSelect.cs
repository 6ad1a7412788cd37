/*
 * Shows a message with two buttons and hands the answer to a listener as true or false. Show sets
 * the text and puts the cursor on the default button before the window opens. A click, or a key
 * that presses a button, leads to Hide, which closes the window before it calls OnSelect.
 */
using System.Numerics;

namespace Zuvanta.Table;

/// <summary>Asks a question that is answered with yes or no. Nothing on the present table asks this way.</summary>
public sealed class YesNoSelect : PopWindow
{
    const string YesButton = "YesButton";

    public required Label textObj;

    /// <summary>Yes, then no.</summary>
    public required CustomButtonBase[] buttons;

    public required RectCursor cursor;

    public Action<bool>? OnSelect { get; private set; }

    public static YesNoSelect? GetInstance() => Stage.Find<YesNoSelect>();

    public void Show(string msg, Action<bool> listener) => Show(msg, false, listener);

    public void Show(string msg, bool defaultNo, Action<bool> listener) => Run(ShowCoroutine(msg, defaultNo, listener));

    /// <summary>
    /// sw is the answer passed on to the listener.
    /// </summary>
    public void Hide(bool sw) => Run(HideCoroutine(sw));

    /// <summary>Bound to both buttons.</summary>
    public void OnButtonClick(SceneObject obj) => Hide(obj.Name == YesButton);

    public void SetGroupSelect(SceneObject target, bool isAnime) => cursor.MoveCursor(target, isAnime);

    protected override void OnStart()
    {
        cursor.offsetMinShift = new Vector2(-5, -7);
        cursor.offsetMaxShift = new Vector2(12, 0);
    }

    protected override void OnFrame()
    {
        if (activeMode != Mode.Wait || gameInput == null) return;
        // -1 when the cursor is on neither button; enter then takes the first one, yes. Cancel
        // presses the last one, no, wherever the cursor is.
        int selected = Array.FindIndex(buttons, button => button.Object == cursor.TargetObject);
        if (IsDown(GameInput.BUTTON_ENTER)) Press(buttons[Math.Max(0, selected)]);
        else if (IsDown(GameInput.BUTTON_CANCEL)) Press(buttons[^1]);
        else if (gameInput.GetUpRepeat(Object, 0) || gameInput.GetLeftRepeat(Object, 0)) Select(selected - 1);
        else if (gameInput.GetDownRepeat(Object, 0) || gameInput.GetRightRepeat(Object, 0)) Select(selected + 1);
    }

    void Select(int index)
    {
        // The index may be one past either end, -1 or 2 with two buttons; RepeatInt brings it back
        // into the array.
        CommonSE.PlaySE(SEType.s_select01);
        SetGroupSelect(buttons[Tools.RepeatInt(index, buttons.Length)].Object, true);
    }

    Steps ShowCoroutine(string msg, bool defaultNo, Action<bool> listener)
    {
        OnSelect = listener;
        Claim(true);
        textObj.Text = msg;
        // Moved without animation, so the cursor is in its place when the window opens.
        SetGroupSelect(buttons[defaultNo ? 1 : 0].Object, false);
        yield return Wait.For(OpenCoroutine());
    }

    Steps HideCoroutine(bool sw)
    {
        yield return Wait.For(CloseCoroutine());
        Claim(false);
        OnSelect?.Invoke(sw);
    }
}
