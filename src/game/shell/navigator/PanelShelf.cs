namespace Zuvanta.Shell;

/// <summary>
/// The screens of the house by their keys. Each is fetched when the player first goes there and stays until the house is left.
/// The template of a screen has the address "Panels/" and its key.
/// </summary>
public sealed class PanelShelf : Component
{
    const string Folder = "Panels/";

    /// <summary>Seconds for which what a screen has shown is kept at most, for whoever comes back at once.</summary>
    const float Keeping = 5;

    readonly Dictionary<string, SceneObject> panels = [];
    readonly Dictionary<string, AssetHandle<Template>> fetched = [];
    readonly HashSet<string> wanted = [];
    Routine? tidying;
    bool isUntidy;

    /// <summary>A screen that the player has asked for is still being fetched.</summary>
    public bool IsFetching => wanted.Any(key => !panels.ContainsKey(key) && fetched.GetValueOrDefault(key) is not { IsDone: true });

    /// <summary>The screen if it has been fetched.</summary>
    public SceneObject? Find(string key) => panels.GetValueOrDefault(key);

    /// <summary>The screen, for whoever has to tell it something before it is seen. Blocks while it is fetched.</summary>
    public SceneObject? Require(string key)
    {
        Fetch(key).Wait();
        return Put(key);
    }

    /// <summary>Switches a screen on, over those that are open.</summary>
    public void Show(string key)
    {
        wanted.Add(key);
        if (panels.ContainsKey(key)) Open(key);
        else Run(FetchAndOpen(key));
    }

    /// <summary>Lets a screen leave; nothing while it isn't open.</summary>
    public void Hide(string key)
    {
        wanted.Remove(key);
        if (Find(key) is not { ActiveSelf: true } panel) return;
        if (panel.Get<IPanel>() is { } screen) screen.hide();
        else panel.ActiveSelf = false;
    }

    /// <summary>Switches a screen off without its way out.</summary>
    public void SwitchOff(string key)
    {
        wanted.Remove(key);
        if (Find(key) is { } panel) panel.ActiveSelf = false;
    }

    /// <summary>Something that was shown has made room for something else: soon it won't take memory any more.</summary>
    public void TidyUp()
    {
        isUntidy = true;
        if (tidying is not { IsDone: false }) tidying = Run(Tidy());
    }

    /// <summary>What was asked for before the house could be seen.</summary>
    protected override void OnEnable()
    {
        foreach (string key in wanted) Run(FetchAndOpen(key));
    }

    protected override void OnDestroy()
    {
        foreach (var load in fetched.Values) load.Release();
    }

    Steps Tidy()
    {
        while (isUntidy)
        {
            isUntidy = false;
            yield return Wait.Seconds(Keeping);
            OutGameAPIDataManager.instance?.ReleaseCatalogAssets();
            MemoryManager.gc();
        }
    }

    Steps FetchAndOpen(string key)
    {
        yield return Wait.For(Fetch(key));
        Put(key);
        if (wanted.Contains(key)) Open(key);
    }

    AssetHandle<Template> Fetch(string key)
    {
        if (fetched.TryGetValue(key, out var load) && load is not { IsDone: true, Result: null }) return load;
        load?.Release();
        return fetched[key] = Catalogue.Load<Template>(Folder + key);
    }

    /// <summary>None if there is no such screen; the log has told why.</summary>
    SceneObject? Put(string key)
    {
        if (panels.TryGetValue(key, out var known)) return known;
        if (fetched[key].Result is not { } template) return null;
        var panel = template.Build();
        panel.ActiveSelf = false;
        panel.Parent = Object;
        return panels[key] = panel;
    }

    void Open(string key)
    {
        if (Find(key) is not { } panel) return;
        // One that is just leaving begins anew.
        if (panel.Get<IPanel>() is { isHideBusy: true }) panel.ActiveSelf = false;
        panel.Get<IPanel>()?.ResetDisplay();
        if (panel.ActiveSelf) return;
        panel.SetAsLastSibling();
        panel.ActiveSelf = true;
        TidyUp();
    }
}
