namespace Zuvanta.Shell;

/// <summary>The menu: a chest of drawers, each of which opens a window or a page of its own.</summary>
public sealed class MenuController : PanelScreen
{
    /// <summary>The drawers by their keys. Those that aren't here open something that belongs to the whole house.</summary>
    static readonly Dictionary<string, Func<ControllerBase>> drawers = new()
    {
        ["settings"] = static () => start<SettingsPanelController>(),
    };

    /// <summary>What has come out of a drawer.</summary>
    ControllerBase? page;

    /// <summary>The girl behind the chest. She makes room for the one who speaks in the settings.</summary>
    public required SceneObject behind { get; init; }

    public required Label lineText { get; init; }

    /// <summary>What she may say.</summary>
    public required string[] lines { get; init; }

    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    /// <summary>Opens a drawer; nothing happens while another one is open.</summary>
    public void ChangePanel(string key)
    {
        if (m_mode != MODE_MAIN || page.Exists()) return;
        OutGameAPIDataManager.PlayMoveSE();
        if (key == "fuda_setting") Client.Run(Client.ConnectFudaeDataAsync());
        else if (drawers.TryGetValue(key, out var open)) page = open();
    }

    public void CloseAllSubpanels() => stopController(ref page);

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
        Run(Object.Require<TransitionalScene>().StartFadeOut(OutGameAPIDataManager.loginSceneName));
    }

    public override void ResetDisplay() => CloseAllSubpanels();

    public override void hide()
    {
        CloseAllSubpanels();
        base.hide();
    }

    protected override void OnFrame() => behind.ActiveSelf = !(page is SettingsPanelController && page.Exists());

    protected override Steps Open()
    {
        lineText.Text = lines[Random.Shared.Next(lines.Length)];
        yield break;
    }
}
