namespace Zuvanta.Collection;

/// <summary>A window over the album. Only one of its kind is open at a time; its button and the back key close it.</summary>
/// <param name="owner">Under whose object it opens.</param>
/// <param name="panel">The part of the template that moves and holds everything.</param>
/// <param name="returnButton">The path of the button that closes it, from there on.</param>
sealed class AlbumWindow(Component owner, string address, string panel, string returnButton)
{
    const float HideSeconds = 0.15f;

    AssetHandle<Template>? template;
    SceneObject? window;

    /// <summary>None while the window isn't open.</summary>
    public SceneObject? Panel => window.Exists() ? window.Find(panel) : null;

    /// <summary>Opens the window instead of one that is open. Without its template nothing happens.</summary>
    public Steps Open(Action<SceneObject> fill)
    {
        template ??= Catalogue.Load<Template>(address);
        yield return Wait.For(template);
        if (template?.Result is not { } loaded) yield break;
        Drop();
        window = loaded.Place(owner.Object);
        Move(window, "view");
        fill(Panel!);
        var button = Panel!.Find<Button>(returnButton)!;
        button.Bound = _ =>
        {
            OutGameAPIDataManager.PlayBackSE();
            Close();
        };
        BackKeyManager.Regist(button, BackKeyManager.DELAY);
    }

    public void Close()
    {
        if (!window.Exists()) return;
        Move(window, "hide");
        owner.Run(DestroyLater(window));
        window = null;
    }

    /// <summary>Takes the window away at once.</summary>
    public void Drop()
    {
        if (window.Exists()) window.Destroy();
        window = null;
    }

    /// <summary>Gives back what the window was made from.</summary>
    public void Release()
    {
        template?.Release();
        template = null;
    }

    static void Move(SceneObject window, string way)
    {
        foreach (var part in window.Children) part.Get<Animator>()?.Play(way);
    }

    static Steps DestroyLater(SceneObject window)
    {
        try
        {
            yield return Wait.Seconds(HideSeconds);
        }
        finally
        {
            if (window.Exists()) window.Destroy();
        }
    }
}
