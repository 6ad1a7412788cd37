namespace Zuvanta.Debug;

/// <summary>Base of developers' scenes that open screens of the house by the names of their classes, without the house around them.</summary>
public abstract class TestHome : ControllerBase
{
    readonly Dictionary<string, SceneObject> panels = [];

    /// <summary>The screen that is open.</summary>
    SceneObject? m_panel;

    /// <summary>Holds everything that is seen, and is hidden until the player's data are there.</summary>
    public required SceneObject safeArea;

    /// <summary>For the screens, below the buttons.</summary>
    public required SceneObject place;

    /// <summary>Show the player's coins and gems; a scene may do without.</summary>
    public Label? zeni_main_coins_TMP, fuda_main_coins_TMP;

    /// <summary>The class of the open screen.</summary>
    string? PanelName => m_panel.Exists() ? m_panel.Get<ControllerBase>()?.GetType().Name : null;

    /// <summary>Keys of the screens of the house by the names of their classes.</summary>
    protected abstract Dictionary<string, string> Keys { get; }

    /// <summary>Bound to every button.</summary>
    public abstract void OnButtonClick(SceneObject button);

    /// <summary>Closes the open screen and opens another; a name that stands for none only closes.</summary>
    public virtual void changePanel(string? panelName)
    {
        if (panelName == PanelName) return;
        Close();
        Open(panelName);
    }

    /// <summary>Brings the currencies up to date.</summary>
    public void updateView()
    {
        if (Client.userDataFromServer?.user_data.savedata is not { } money) return;
        Write(zeni_main_coins_TMP, money.coin);
        Write(fuda_main_coins_TMP, (long)money.paid_gem + money.free_gem);

        static void Write(Label? label, long number)
        {
            if (label != null) label.Text = $"{number:N0}";
        }
    }

    protected override void OnStart() => Run(Begin());

    protected override void OnFrame()
    {
        if (m_mode == MODE_MAIN) updateView();
    }

    /// <summary>Fetches what the scene needs besides the player's data.</summary>
    protected virtual Steps Prepare()
    {
        yield break;
    }

    /// <summary>A screen of the house, before it is opened.</summary>
    protected SceneObject Require(string name)
    {
        if (panels.TryGetValue(name, out var panel)) return panel;
        panel = Catalogue.LoadNow<Template>("Panels/" + Keys[name]).Result!.Build();
        panel.ActiveSelf = false;
        panel.Parent = place;
        return panels[name] = panel;
    }

    protected void Close()
    {
        if (m_panel.Exists() && m_panel.Get<ControllerBase>() is { } screen) screen.stop();
        else if (m_panel.Exists()) m_panel.ActiveSelf = false;
        m_panel = null;
    }

    protected void Open(string? name)
    {
        if (name == null || !Keys.ContainsKey(name)) return;
        m_panel = Require(name);
        // One that is just leaving begins anew.
        m_panel.ActiveSelf = false;
        m_panel.ActiveSelf = true;
    }

    /// <summary>Chooses the page on which a screen opens, and opens it.</summary>
    protected void Open(string name, string category)
    {
        Require(name).Get<IPanel>()?.changeCategory(category);
        changePanel(name);
    }

    protected void LeaveForTitle()
    {
        if (m_mode == MODE_MAIN) Run(Leave());
    }

    Steps Begin()
    {
        safeArea.ActiveSelf = false;
        yield return Wait.Until(static () => Client.userDataFromServer != null && BGM.instance != null);
        yield return Wait.For(Prepare());
        safeArea.ActiveSelf = true;
        setMode(MODE_IN);
        SceneAssetManager.UnloadOtherSceneBundle(Object.Name);
        Fade3.GetInstance()?.StartFadeIn(Fade3.DURATION, true);
        yield return Wait.Until(static () => Fade3.GetInstance() is not { IsBusy: true });
        setMode(MODE_MAIN);
    }

    Steps Leave()
    {
        setMode(MODE_OUT);
        yield return SceneAssetManager.Leave(OutGameAPIDataManager.loginSceneName, Stage.SceneName);
        setMode(MODE_MAIN);
    }
}
