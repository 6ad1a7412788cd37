namespace Zuvanta.Shell;

/// <summary>The menu: a chest of drawers, each of which opens a window or a page of its own.</summary>
public sealed class MenuController : PanelScreen
{
    const string ContactPage = "/contact/";

    /// <summary>What has come out of a drawer.</summary>
    ControllerBase? page;

    /// <summary>The girl behind the chest. She makes room for the one who speaks in the settings.</summary>
    public required SceneObject behind { get; init; }

    public required SceneObject chest { get; init; }

    public required Label lineText { get; init; }

    /// <summary>What she may say.</summary>
    public required string[] lines { get; init; }

    /// <summary>Opens a drawer; nothing happens while another one is open.</summary>
    public void ChangePanel(string key)
    {
        if (m_mode != MODE_MAIN || page.Exists()) return;
        OutGameAPIDataManager.PlayMoveSE();
        // The album belongs to the whole house.
        if (key == "fuda_setting") Client.Run(Client.ConnectFudaeDataAsync());
        else page = Open(key);
    }

    public void CloseAllSubpanels()
    {
        if (page.Exists()) page.stop();
    }

    public void ReturnToTitle()
    {
        if (m_mode != MODE_MAIN || page.Exists()) return;
        OutGameAPIDataManager.PlayBackSE();
        LeaveForTitle();
    }

    /// <summary>Leads out of the house, also for somebody who has no account any more.</summary>
    public void LeaveForTitle()
    {
        Client.StopMusic();
        // This screen may be switched off on the way.
        var house = SceneMenuButtonsController.instance!.Object.GetOrAdd<TransitionalScene>();
        house.Run(house.StartFadeOut(OutGameAPIDataManager.loginSceneName));
    }

    public override void ResetDisplay() => CloseAllSubpanels();

    public override void hide()
    {
        CloseAllSubpanels();
        base.hide();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // A page that lies on this screen can't finish closing without it, and would lie there for ever.
        if (page.Exists()) page.done();
    }

    protected override void OnFrame()
    {
        // What is still being fetched takes no room yet.
        var seen = page.Exists() && page.m_root is { ActiveSelf: true } ? page : null;
        behind.ActiveSelf = seen is not (SettingsPanelController or ProfilePanelController);
        chest.ActiveSelf = seen is not ProfilePanelController;
    }

    protected override Steps Open()
    {
        lineText.Text = lines[Random.Shared.Next(lines.Length)];
        yield break;
    }

    /// <summary>None if there is no such drawer.</summary>
    ControllerBase? Open(string key) => key switch
    {
        "settings" => start<SettingsPanelController>(),
        "profile" => start<ProfilePanelController>(Object),
        "hogyoku" => start<HogyokuPanelController>(),
        "itemlist" => start<ItemListController>(),
        "birthday" => start<BirthdayPanelController>(),
        "account" => OpenAccount(),
        "stamp" => start<StampPanelController>(),
        "information" => start<InformationPanelController>(),
        "howto" => start<HowToPanelController>(),
        "help" => PageWindow.start("お問い合わせ", $"{ContactPage}?usp=pp_url&entry.88409646={Uri.EscapeDataString(SettingsSaveDataManager.LoadLocalSaveData().fbname)}"),
        _ => null,
    };

    AccountPanelController OpenAccount()
    {
        var window = start<AccountPanelController>();
        window.Menu = this;
        return window;
    }
}
