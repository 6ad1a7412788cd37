namespace Zuvanta.Collection;

/// <summary>The three buttons of a row, each with a picture of what is chosen. They lead to what else there is.</summary>
public sealed class StagingSelectionIcons : Component
{
    /// <summary>So many marks stand below one another here that each is only a dot.</summary>
    const float MarkScale = 0.42f;

    public required Button VoiceButton { get; init; }

    public required Button AppearanceButton { get; init; }

    public required Button BGButton { get; init; }

    StagingSelectionRowController Row => Object.Parent!.Get<StagingSelectionRowController>()!;

    public void OpenVoicePanel() => Row.OpenVoiceSubPanel();

    public void OpenAppearancePanel() => Row.OpenAppearanceSubPanel();

    public void OpenBGPanel() => Row.OpenBGSubPanel();

    public Steps ShowVoice(string icon, bool hasNew) => Show(VoiceButton, icon, hasNew);

    public Steps ShowMotion(string icon, bool hasNew) => Show(AppearanceButton, icon, hasNew);

    public Steps ShowBackground(string icon, bool hasNew) => Show(BGButton, icon, hasNew);

    protected override void OnWake()
    {
        VoiceButton.Bound = _ => OpenVoicePanel();
        AppearanceButton.Bound = _ => OpenAppearancePanel();
        BGButton.Bound = _ => OpenBGPanel();
    }

    /// <summary>The place stays empty if there is no such picture.</summary>
    static Steps Show(Button button, string address, bool hasNew)
    {
        var place = button.Object.Find("prefabDest")!;
        place.DestroyChildren();
        var icon = new OutGameAPIRequestStatus<SceneObject>();
        Client.InstantiateSceneObject(address, place, 1, icon);
        yield return icon;
        if (icon.returnData is not { IsDestroyed: false } shown) yield break;
        shown.Find("main_icon_chara")!.ActiveSelf = false;
        var mark = shown.Find("main_iconDecoration_new")!;
        mark.ActiveSelf = hasNew;
        mark.Rect.Scale = new(MarkScale);
        mark.Get<Picture>()!.Address = "ui/badge-number";
    }
}
