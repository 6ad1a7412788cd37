namespace Zuvanta.Shell;

/// <summary>The home screen: the player's girl lives here, and everything else is one tap away.</summary>
public sealed partial class HomeCanvas : Component, IPanel
{
    /// <summary>All that is shown, switched off until everything that a sign-in brings has been seen.</summary>
    public required SceneObject mainPanel { get; init; }

    /// <summary>Where the girl stands.</summary>
    public required SceneObject CharaArea { get; init; }

    public bool isHideBusy { get; private set; }

    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    public void hide()
    {
        if (!Object.IsActive || isHideBusy) return;
        StopRoutines();
        isHideBusy = true;
        SceneMenuButtonsController.instance?.homeEffect?.hide();
        Run(Leave());
    }

    protected override void OnEnable()
    {
        isHideBusy = false;
        SceneMenuButtonsController.instance?.homeEffect?.show();
        Run(LoadChara());
    }

    protected override void OnDisable() => isHideBusy = false;

    Steps Leave()
    {
        yield return Wait.For(PanelMoves.SlideOut(Object));
        Object.ActiveSelf = false;
    }

    Steps LoadChara()
    {
        CharaArea.DestroyChildren();
        var status = new OutGameAPIRequestStatus<SceneObject>();
        Client.InstantiateSceneObject($"Chara_{Client.GetFullMainCharacterID()}/Skill_{Client.GetFullMainCharacterID()}_01", CharaArea, 1, status);
        yield return Wait.Until(() => status.IsOver);
    }
}
