namespace Zuvanta.Framework;

/// <summary>Base of the screens that end by changing the scene behind the fade, if need be after the player has been signed in.</summary>
public class TransitionalScene : Component
{
    /// <summary>Set by the first press; later ones are ignored.</summary>
    protected bool clicked;

    /// <summary>Shown while the sign-in is awaited.</summary>
    public SceneObject? transmittingDisplay { get; init; }

    public SceneObject[] delayedActivationButtons { get; init; } = [];

    /// <summary>True while a scene is being loaded.</summary>
    public bool loadingScene { get; private set; }

    /// <summary>The scene to come back to from the next one, if there is one.</summary>
    protected virtual string? BackScene => null;

    /// <summary>Changes the scene as soon as the player is signed in.</summary>
    public void BeginAuthorization(string nextScene)
    {
        if (clicked) return;
        clicked = true;
        if (transmittingDisplay != null) transmittingDisplay.ActiveSelf = true;
        Run(AwaitAuthorization(nextScene));
    }

    public Steps AwaitAuthorization(string nextScene)
    {
        var connecting = ConnectEffect.start(ConnectEffect.Type.None);
        try
        {
            yield return Wait.Until(static () => !Connection.IsSigningIn);
        }
        finally
        {
            connecting.stop();
        }
        Run(StartFadeOut(nextScene));
        yield return Wait.Frame;
    }

    /// <summary>Uncovers the scene.</summary>
    public Steps StartFadeIn()
    {
        yield return Patience.Until(static () => Fade3.GetInstance() != null);
        Fade3.GetInstance()?.StartFadeIn(Fade3.DURATION, true);
        yield return Wait.Frame;
    }

    /// <summary>Covers the scene and loads another, which uncovers itself. Without a fade the change is just seen.</summary>
    public Steps StartFadeOut(string sceneName)
    {
        if (loadingScene) yield break;
        Log.Info("Checking Fade3...");
        yield return Patience.Until(static () => Fade3.GetInstance() != null);
        Log.Info("Fade3 loaded.");
        Fade3.GetInstance()?.StartFadeOut(Fade3.DURATION, true);
        yield return Wait.Until(static () => Fade3.GetInstance() is not { IsBusy: true });
        Log.Info("Fade3 OK. Loading scene: " + sceneName);
        yield return Run(LoadSceneAsync(sceneName));
    }

    public Steps LoadSceneAsync(string sceneName)
    {
        if (loadingScene)
        {
            yield return Wait.Frame;
            yield break;
        }
        loadingScene = true;
        yield return SceneAssetManager.ChangeScene(sceneName, BackScene, false);
        loadingScene = false;
        yield return Wait.For(SceneAssetManager.SetAllowSceneActivationCoroutine(sceneName));
        // Whoever is still here may try again.
        clicked = false;
        if (transmittingDisplay != null) transmittingDisplay.ActiveSelf = false;
        yield return Wait.Frame;
        SceneAssetManager.UnloadOtherSceneBundle(sceneName);
    }
}
