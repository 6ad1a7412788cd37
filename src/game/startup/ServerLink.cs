namespace Zuvanta.Startup;

/// <summary>The way to the game server, which opens while the game itself still starts.</summary>
public static class ServerLink
{
    static Func<ApiSettings> open = static () => ApiSettings.Current;
    static Task<ApiSettings>? opening;

    /// <summary>Begins to open the way, beside everything else.</summary>
    /// <param name="find">Finds out where the server is, or starts it; runs on a worker thread and throws if that can't be.</param>
    public static Task Open(Func<ApiSettings> find)
    {
        open = find;
        return opening = Task.Run(open);
    }

    /// <summary>The same, but only when a server is needed.</summary>
    /// <inheritdoc cref="Open"/>
    public static void OpenLater(Func<ApiSettings> find) => (open, opening) = (find, null);

    /// <summary>Waits for the server. The callback hears why there is none, or nothing if all is well; the next call tries again then.</summary>
    public static Steps Await(Action<string?> callback)
    {
        var task = opening ??= Task.Run(open);
        yield return Wait.Until(() => task.IsCompleted);
        if (task.Exception?.GetBaseException() is { } error)
        {
            opening = null;
            DebugLogger.LogError($"There is no game server: {error.Message}");
            callback(error.Message);
            yield break;
        }
        // Whoever has been sent to another server stays there.
        if (!OutGameAPIDataManager.isTestSvr) ApiSettings.Use(task.Result);
        if (task.Result.ContentAddress is { } content) ContentServer.Find(content);
        OutGameHTTPManager.Instance?.GetID();
        callback(null);
    }
}
