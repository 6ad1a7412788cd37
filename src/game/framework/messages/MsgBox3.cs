namespace Zuvanta.Framework;

/// <summary>
/// The modal message box of the whole game. Create one, set its texts and a listener, and show it;
/// it takes one press, closes, tells the listener which button it was, and is gone.
/// </summary>
public sealed partial class MsgBox3 : Component
{
    public const string SHOW_ANIME_KEY = "viewTrigger";
    public const string HIDE_ANIME_KEY = "hideTrigger";
    public const float FADE_DURATION = 0.16666667f;

    readonly Dictionary<int, MsgBoxSEType> SEAuduoTypes = [];
    Action<int>? onSelect;
    bool isEnterSelect;
    bool isClosing;

    public required Animator coverAnimator { get; init; }

    public required Animator windowAnimator { get; init; }

    /// <summary>Only titled boxes have one.</summary>
    public Label? textTitle { get; init; }

    public required Label text { get; init; }

    public required Button[] buttons { get; init; }

    /// <summary>The button that the back key presses; none if it is negative.</summary>
    public int backKeyButtonIndex { get; private set; }

    /// <summary>True from <see cref="Show"/> until the box begins to close.</summary>
    public bool IsShow { get; private set; }

    public static MsgBox3? Create_0Button() => CreateInstance(MsgBoxType.NonTitle_0Button);
    public static MsgBox3? Create_1Button() => CreateInstance(MsgBoxType.NonTitle_1Button);
    public static MsgBox3? Create_2Buttons() => CreateInstance(MsgBoxType.NonTitle_2Buttons);
    public static MsgBox3? Create_Title_0Button() => CreateInstance(MsgBoxType.Title_0Button);
    public static MsgBox3? Create_Title_1Button() => CreateInstance(MsgBoxType.Title_1Button);
    public static MsgBox3? Create_Title_2Buttons() => CreateInstance(MsgBoxType.Title_2Buttons);

    /// <summary>A new box, which isn't in the way of anything until it is shown. None while no template is loaded.</summary>
    public static MsgBox3? CreateInstance(MsgBoxType type)
    {
        var template = GlobalStates.msgBoxPrefabs[(int)type] ?? msgBoxPrefabs_light[(int)type];
        if (template == null) return null;
        var box = template.Build();
        box.ActiveSelf = false;
        return Stage.Place(box).Get<MsgBox3>();
    }

    public static MsgBox3? GetInstance(SceneObject obj) => obj.Get<MsgBox3>();

    public void SetTitleText(string title)
    {
        if (textTitle != null) textTitle.Text = title;
    }

    public void SetText(string message)
    {
        text.Style = Lettering.ForMessage(message);
        text.Text = message;
    }

    public void SetButtonText(int index, string caption, MsgBoxSEType type)
    {
        if (GetButtonWithIndex(index)?.GetInChildren<Label>() is not { } label) return;
        label.Text = caption;
        SEAuduoTypes[index] = type;
    }

    /// <summary>Sets the one listener that hears the index of the pressed button once the box has closed.</summary>
    public void SetOnSelectListener(Action<int> listener) => onSelect = listener;

    public void SetBackKeyButton(int index) => backKeyButtonIndex = index;

    /// <summary>Makes all buttons react or not; they keep their look.</summary>
    public void SetButtonEnabled(bool enabled) => Object.GetOrAdd<Group>().Interactable = enabled;

    public SceneObject? GetButtonWithIndex(int index) => index >= 0 && index < buttons.Length ? buttons[index].Object : null;

    public int GetButtonIndexWithObject(SceneObject? obj) => Array.FindIndex(buttons, button => button.Object == obj);

    public void Show()
    {
        Object.ActiveSelf = true;
        Run(ShowCoroutine());
    }

    public Steps ShowCoroutine()
    {
        Object.ActiveSelf = true;
        IsShow = true;
        yield return Wait.Frame;
        if (isClosing) yield break;
        if (GetButtonWithIndex(backKeyButtonIndex) is { } backKeyButton) BackKeyManager.Regist(backKeyButton.Get<Button>()!, BackKeyManager.DELAY);
        coverAnimator.SetTrigger(SHOW_ANIME_KEY);
        windowAnimator.SetTrigger(SHOW_ANIME_KEY);
        yield return Wait.Seconds(FADE_DURATION);
        if (!isClosing) SetButtonEnabled(true);
    }

    /// <summary>Closes the box with a result; for boxes without buttons.</summary>
    public void Hide(int result)
    {
        if (Object.IsActive) Run(HideCoroutine(result));
        else End(result);
    }

    public Steps HideCoroutine(int result)
    {
        // A press and a call may come together: the first decides, and the listener hears of one result only.
        if (isClosing) yield break;
        isClosing = true;
        IsShow = false;
        SetButtonEnabled(false);
        coverAnimator.SetTrigger(HIDE_ANIME_KEY);
        windowAnimator.SetTrigger(HIDE_ANIME_KEY);
        yield return Wait.Seconds(FADE_DURATION);
        yield return Wait.Frame;
        End(result);
    }

    public void OnButtonClick(SceneObject obj)
    {
        if (isEnterSelect) return;
        isEnterSelect = true;
        PlaySE(obj);
        Run(HideCoroutine(GetButtonIndexWithObject(obj)));
    }

    public void PlaySE(SceneObject obj)
    {
        int index = GetButtonIndexWithObject(obj);
        if (!SEAuduoTypes.TryGetValue(index, out var type) || type == MsgBoxSEType.None) return;
        if (SEAudioClips[(int)type] is { } clip) MsgBoxAudio.GetInstance()?.Get<SoundSource>()?.PlayOneShot(clip);
    }

    protected override void OnWake() => SetButtonEnabled(false);

    void End(int result)
    {
        // A listener that fails must not leave the box over the screen.
        try { onSelect?.Invoke(result); }
        finally { Object.Destroy(); }
    }
}
