namespace Zuvanta.Framework;

// Loading by address. What a screen has loaded stays until it gives that back, or is destroyed.
public abstract partial class ControllerBase
{
    CAddressableAsset.Pool? m_aap;
    CAsset.Pool? m_ap;

    public CAddressableAsset.Pool aap() => m_aap ??= new();

    /// <summary>Holds pictures from the web.</summary>
    public CAsset.Pool ap() => m_ap ??= new();

    /// <summary>Loads an asset for this screen; the callback gets none if that fails.</summary>
    public Steps loadAssetAsync<T>(string address, Action<T?> completed) where T : class => loadAssetAsync(address, aap(), completed);

    public static Steps loadAssetAsync<T>(string address, CAddressableAsset.Pool pool, Action<T?> completed) where T : class =>
        CAddressableAsset.loadAssetAsync(address, pool, completed);

    /// <summary>Fetches a picture from the web for this screen; the callback gets none if that fails.</summary>
    public Steps loadWebTextureAsync(string url, Action<Sprite?> completed, bool useCache) => CAsset.loadWebTextureAsync(url, ap(), completed, useCache);

    public Steps loadAssetsAsync<T>(string?[] addresses, Action<T?[]> completed) where T : class =>
        loadAssetsAsync(addresses, 0, addresses.Length - 1, completed);

    /// <summary>Loads a range of the addresses side by side, each into the slot of its index. Missing addresses and failed loads leave their slot empty.</summary>
    public Steps loadAssetsAsync<T>(string?[] addresses, int from, int to, Action<T?[]> completed) where T : class
    {
        var assets = new T?[addresses.Length];
        var running = new List<Routine>();
        for (int i = from; i <= to; i++)
        {
            int slot = i;
            if (addresses[i] is { } address) running.Add(Run(loadAssetAsync<T>(address, asset => assets[slot] = asset)));
        }
        foreach (var load in running) yield return load;
        completed(assets);
        yield return Wait.Frame;
    }

    /// <summary>
    /// Shows the template of an address in a place as soon as it has come. What the place is given later takes over, even if it comes
    /// earlier; no address clears it.
    /// </summary>
    public void showTemplate(SceneObject place, string address, Action<SceneObject>? placed = null)
    {
        place.DestroyChildren();
        if (address.Length == 0) return;
        var holder = Stage.Place(new("holder") { Place = Place.Fill(), Components = { new Group { Alpha = 0 } } }, place);
        Run(loadAssetAsync<Template>(address, template =>
        {
            if (template == null || !holder.Exists()) return;
            var shown = template.Place(holder);
            placed?.Invoke(shown);
            holder.Get<Group>()!.FadeTo("fade", 0, 1, FADE_SECONDS);
        }));
    }

    public Steps loadPrefabsAsync(string?[] addresses, SceneObject?[] gameObjects, Action<SceneObject?[]>? completed = null) =>
        loadPrefabsAsync(addresses, gameObjects, 0, addresses.Length - 1, completed);

    /// <summary>Loads templates and puts a copy of each under the root; a failed one leaves its slot as it was.</summary>
    public Steps loadPrefabsAsync(string?[] addresses, SceneObject?[] gameObjects, int from, int to, Action<SceneObject?[]>? completed = null)
    {
        yield return Wait.For(loadAssetsAsync<Template>(addresses, from, to, templates =>
        {
            for (int i = from; i <= to; i++)
                if (templates[i] is { } template) gameObjects[i] = template.Place(m_root);
            completed?.Invoke(gameObjects);
        }));
    }

    /// <summary>Goes on when the server can be reached. Without a network the player may try again, or give up and close the screen.</summary>
    public Steps checkNetworkAsync()
    {
        while (!Reachability.CanReach(Connection.ServerURL))
        {
            var answer = MsgBox3.AskToReconnect();
            yield return answer;
            if (answer.Choice == 1) continue;
            stop();
            yield break;
        }
    }

    protected override void OnDestroy()
    {
        m_aap?.release(true);
        m_ap?.release(true);
    }
}
