namespace Zuvanta.Shell;

/// <summary>The home screen: the player's girl lives here, and everything else is one tap away.</summary>
public sealed partial class HomeCanvas : Component, IPanel
{
    /// <summary>Seconds after which the screen is uncovered, whatever else is missing.</summary>
    const float LongestFade = 3, FadeSeconds = 0.2f;

    MsgBox3? applicationQuitMsgBox;
    FigureView? charaSkill;
    Routine? greeting;
    float fadeWaitTimer = LongestFade;
    bool forcedFadeIn;

    /// <summary>All that is shown. It stays off until everything that a sign-in brings has been seen.</summary>
    public required SceneObject mainPanel { get; init; }

    /// <summary>Where the girl stands.</summary>
    public required SceneObject CharaArea { get; init; }

    /// <summary>What she says, in writing.</summary>
    public required SceneObject voiceDialoguePanel { get; init; }

    /// <inheritdoc cref="voiceDialoguePanel"/>
    public required Label voiceDialogueText { get; init; }

    /// <summary>The buttons and banners, which leave the girl alone when the player only wants to look at her.</summary>
    public required SceneObject homeParts { get; init; }

    /// <summary>Covers the screen while the player only looks at her: any touch leads back, and so does the back key.</summary>
    public required Button closeCharViewButton { get; init; }

    public bool isHideBusy { get; private set; }

    static SceneMenuButtonsController? Navigator => SceneMenuButtonsController.instance;

    public void hide()
    {
        if (!Object.IsActive || isHideBusy) return;
        StopRoutines();
        if (!canPlayIdleVoice)
        {
            Object.ActiveSelf = false;
            return;
        }
        isHideBusy = true;
        EndDialogue();
        HideCharacterView();
        Navigator?.homeEffect?.hide();
        Run(Leave());
    }

    /// <summary>Puts the player's id where it can be pasted from.</summary>
    public void CopyUserID() => Clipboard.Text = Client.userDataFromServer?.user_id ?? "";

    /// <summary>The sound of the way to the table.</summary>
    public void PlayBattleSound() => AudioJingle.Instance.play("SE/39990003");

    protected override void OnStart() => lastPlayedCharacter = Client.GetMainCharacterID();

    protected override void OnEnable()
    {
        isHideBusy = false;
        playedSongIDs.Clear();
        EndDialogue();
        HideCharacterView();
        Navigator?.homeEffect?.show();
        Run(AwaitLoginBonus());
    }

    protected override void OnFrame()
    {
        WatchFade();
        PlayIdleVoice();
    }

    protected override void OnDisable() => isHideBusy = false;

    Steps Leave()
    {
        charaSkill?.Player?.SetAnimation(0, "Normal/SlideIn_end", false);
        yield return Wait.For(PanelMoves.SlideOut(Object));
        Object.ActiveSelf = false;
    }

    Steps LoadChara()
    {
        string outfit = Client.GetFullMainCharacterID();
        CharaArea.DestroyChildren();
        charaSkill = null;
        var status = new OutGameAPIRequestStatus<SceneObject>();
        Client.InstantiateSceneObject($"Chara_{outfit}/Skill_{outfit}_01", CharaArea, 1, status);
        yield return status;
        charaSkill = status.returnData?.GetInChildren<FigureView>();
        if (charaSkill?.Player is { } player) yield return Wait.For(GirlEntry.Play(player, "Normal/Left"));
    }

    /// <summary>Somebody who has got here must not go on looking at the cover.</summary>
    void WatchFade()
    {
        if (forcedFadeIn || Fade3.GetInstance() is not { canvasGroup.Alpha: > 0 } fade || fade.IsBusy) return;
        fadeWaitTimer -= Stage.Delta;
        if (fadeWaitTimer > 0) return;
        forcedFadeIn = true;
        Log.Warning("Forced fade3 (Home panel)");
        fade.StartFadeIn(FadeSeconds, true);
    }

    /// <summary>The back key asks here whether the player wants to leave the game.</summary>
    void CheckBackKey()
    {
        if (!Input.WasPressed(Key.Escape) || BackKeyManager.StackCount > 0 || applicationQuitMsgBox.Exists()) return;
        if (MsgBox3.CreateInstance(MsgBoxType.NonTitle_2Buttons) is not { } box) return;
        applicationQuitMsgBox = box;
        box.SetText("Zuvantaっ！を終了しますか？");
        box.SetButtonText(0, "ゲームに戻る", MsgBoxSEType.cancel);
        box.SetButtonText(1, "終了", MsgBoxSEType.ok);
        box.SetOnSelectListener(button =>
        {
            applicationQuitMsgBox = null;
            if (button == 1) App.Quit();
        });
        box.Show();
    }
}
