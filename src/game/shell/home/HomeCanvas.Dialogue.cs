namespace Zuvanta.Shell;

// The balloon with what she says, and the view of her alone.
public sealed partial class HomeCanvas
{
    /// <summary>Seconds that the balloon stays after her voice, and in which it fades.</summary>
    const float AfterVoice = 2.5f, BalloonFade = 1, ViewFade = 0.5f;

    /// <summary>A line is on display; another one has to wait.</summary>
    bool dialogueLocked;

    bool closeDialogueText, isViewing;

    /// <summary>Closes the balloon before its time.</summary>
    public void CloseDialogueText() => closeDialogueText = true;

    /// <summary>Leaves the girl alone on the screen, without buttons and banners, until the next touch.</summary>
    public void ShowCharacterView()
    {
        if (isViewing || isHideBusy || !canPlayIdleVoice) return;
        CommonSE.PlaySE(SEType.s_select02);
        isViewing = true;
        closeCharViewButton.Object.ActiveSelf = true;
        BackKeyManager.Regist(closeCharViewButton, BackKeyManager.DELAY);
        CloseDialogueText();
        SetParts(0);
    }

    public void HideCharacterView()
    {
        if (!isViewing) return;
        CommonSE.PlaySE(SEType.s_return);
        isViewing = false;
        closeCharViewButton.Object.ActiveSelf = false;
        SetParts(1);
    }

    /// <summary>She has been touched, and answers.</summary>
    public void OnCharacterTouched(SceneObject sender)
    {
        if (!dialogueLocked) PlayHomeVoice(forcePlay: true);
        else if (!closeDialogueText) Run(SayMoreCoroutine());
    }

    /// <summary>She breaks off and says something else.</summary>
    Steps SayMoreCoroutine()
    {
        CloseDialogueText();
        yield return Wait.Until(() => !dialogueLocked);
        PlayHomeVoice(forcePlay: true);
    }

    /// <summary>Shows a line as long as her voice lasts, and a little longer.</summary>
    Steps DisplayDialogueText(string text, string gesture)
    {
        if (dialogueLocked) yield break;
        if (text.Length == 0)
        {
            DebugLogger.Log("ホーム画面セリフ=Null");
            yield break;
        }
        var voice = AudioVoice.Instance;
        yield return Patience.Until(() => voice.audioSource is { IsPlaying: true } || !voice.isPlaying, 3);
        dialogueLocked = true;
        closeDialogueText = false;
        charaSkill?.Player?.SetAnimation(0, gesture, false);
        voiceDialogueText.Text = text;
        var balloon = voiceDialoguePanel.GetOrAdd<Group>();
        balloon.Alpha = 1;
        // Whoever only looks at her hears her.
        voiceDialoguePanel.ActiveSelf = !isViewing;
        for (float left = (voice.audioSource?.Clip?.Length ?? 0) + AfterVoice; left > 0 && !closeDialogueText; left -= Stage.Delta)
        {
            if (voice.isPlaying) left = Math.Max(left, AfterVoice);
            yield return Wait.Frame;
        }
        charaSkill?.Player?.SetAnimation(0, "Normal/Neutral", true);
        // Whoever touches her or only looks at her doesn't wait for it.
        for (float alpha = 1; alpha > 0; alpha -= Stage.Delta / (closeDialogueText ? ViewFade : BalloonFade))
        {
            balloon.Alpha = alpha;
            yield return Wait.Frame;
        }
        EndDialogue();
    }

    void EndDialogue()
    {
        dialogueLocked = closeDialogueText = false;
        voiceDialoguePanel.ActiveSelf = false;
    }

    /// <summary>The bars go with the buttons, as they aren't hers.</summary>
    void SetParts(float alpha)
    {
        foreach (var part in (SceneObject[])[homeParts, .. Navigator?.Bars ?? []])
        {
            var group = part.GetOrAdd<Group>();
            group.CatchesTaps = group.Interactable = alpha > 0;
            group.FadeTo("view", group.Alpha, alpha, ViewFade);
        }
    }
}
