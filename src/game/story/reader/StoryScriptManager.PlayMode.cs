namespace Zuvanta.Story;

// How fast the story is read, and what the player taps.
public sealed partial class StoryScriptManager
{
    const string AutoButton = "autoButton", FastButton = "fastButton", MenuButton = "menuButton";

    /// <summary>Seconds for which a message stands by itself.</summary>
    const float AutoWait = 1;

    /// <summary>Points to the next message; its switch "Play" shows it.</summary>
    public required Animator waitAnime { get; init; }

    /// <summary>By play mode; an empty place has no button. Their switch "Checked" tells which is on.</summary>
    public required SceneObject?[] playModeButtonObjs { get; init; }

    public PlayModeState PlayMode { get; set; }

    /// <summary>The player has tapped: what is under way may be completed.</summary>
    public bool IsInputWaitSkip { get; set; }

    long lastTap;

    bool IsSkipping => PlayMode == PlayModeState.Skip;

    /// <summary>Plates and texts take their time.</summary>
    bool IsAnimated => PlayMode is PlayModeState.Normal or PlayModeState.Auto;

    /// <summary>Bound to the three buttons below the message.</summary>
    public void OnButtonClick(SceneObject button)
    {
        switch (button.Name)
        {
            case AutoButton:
                CommonSE.PlaySE(SEType.s_select01);
                Toggle(PlayModeState.Auto);
                break;
            case FastButton:
                CommonSE.PlaySE(SEType.s_select01);
                Toggle(PlayModeState.Skip);
                break;
            case MenuButton:
                CommonSE.PlaySE(SEType.s_ok01);
                if (PlayMode != PlayModeState.Normal) SetPlayMode(PlayModeState.Normal);
                StoryMenuSelect.GetInstance()?.Show(OnMenuSelect);
                break;
        }
    }

    /// <summary>A tap anywhere on the story goes on, or stops reading by itself.</summary>
    public void OnScreenClicked()
    {
        if (PlayMode != PlayModeState.Normal)
        {
            SetPlayMode(PlayModeState.Normal);
            CommonSE.PlaySE(SEType.s_select02);
        }
        IsInputWaitSkip = true;
        lastTap = Stage.Frame;
    }

    public void RenewPlayModeButtonState()
    {
        for (int i = 0; i < Math.Min(playModeButtonObjs.Length, (int)PlayModeState.Max); i++)
            playModeButtonObjs[i]?.Get<Animator>()?.SetSwitch("Checked", i == (int)PlayMode);
    }

    /// <summary>Waits until the player has read, as the play mode has it.</summary>
    Steps InputWaitCoroutine()
    {
        if (IsSkipping) yield break;
        if (PlayMode != PlayModeState.Normal)
        {
            yield return Wait.Seconds(AutoWait);
            yield break;
        }
        waitAnime.SetSwitch("Play", true);
        IsInputWaitSkip = false;
        yield return Wait.Until(() => IsInputWaitSkip || PlayMode != PlayModeState.Normal);
        if (IsInputWaitSkip) CommonSE.PlaySE(SEType.s_select02);
        waitAnime.SetSwitch("Play", false);
    }

    void OnMenuSelect(string button)
    {
        if (button == StoryMenuSelect.SkipButton) Toggle(PlayModeState.Skip);
        else if (button == StoryMenuSelect.EndButton) GameStory.GetInstance()?.ScriptEnd();
    }

    void Toggle(PlayModeState mode) => SetPlayMode(PlayMode == mode ? PlayModeState.Normal : mode);

    void SetPlayMode(PlayModeState mode)
    {
        PlayMode = mode;
        RenewPlayModeButtonState();
    }

    /// <summary>Nothing leads to <see cref="Fast"/>, but what compares the modes knows it.</summary>
    public enum PlayModeState { Normal, Auto, Fast, Skip, Max }
}
