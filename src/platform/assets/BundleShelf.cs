namespace Zuvanta.Platform;

/// <summary>The bundles in use: each is opened once, through the provider, for all that is loaded from it.</summary>
sealed class BundleShelf
{
    readonly Dictionary<string, ProvideHandle> handles = [];
    IBundleProvider provider = new LocalBundleProvider();
    bool isPushing;

    public IBundleProvider Provider
    {
        get => provider;
        set
        {
            CloseIdle();
            if (handles.Count > 0) throw new InvalidOperationException("The provider can't change while something is being loaded.");
            provider = value;
        }
    }

    /// <summary>Opens the bundle if need be and reads from it on a worker thread.</summary>
    public async Task<T> Read<T>(BundleLocation location, Func<BundleFile, T> read)
    {
        var handle = Open(location);
        handle.AddReader();
        try
        {
            var bundle = await handle.Opened.ConfigureAwait(false);
            return await Task.Run(() => read(bundle)).ConfigureAwait(false);
        }
        catch (Exception e) when (!location.IsRemote && e is (IOException or InvalidDataException))
        {
            ContentDamage.Report(location, e);
            throw;
        }
        finally
        {
            handle.RemoveReader();
        }
    }

    public ProvideHandle Open(BundleLocation location)
    {
        if (handles.TryGetValue(location.Path, out var handle))
        {
            if (!handle.Opened.IsFaulted) return handle;
            provider.Release(location, handle.Resource);
        }
        handle = handles[location.Path] = new ProvideHandle(location);
        provider.Provide(handle);
        return handle;
    }

    /// <summary>Lets providers that need the main thread go on while it is blocked by a load.</summary>
    public void Push()
    {
        // A provider may itself wait for a load while it is being pushed.
        if (isPushing) return;
        isPushing = true;
        try
        {
            foreach (var handle in handles.Values.ToArray())
                if (!handle.Opened.IsCompleted) handle.WaitForCompletionCallback?.Invoke();
        }
        finally
        {
            isPushing = false;
        }
    }

    /// <summary>Closes the bundles from which nothing is being read; the next load opens its bundle again.</summary>
    public void CloseIdle()
    {
        foreach (var (path, handle) in handles)
        {
            if (handle.IsBusy) continue;
            provider.Release(handle.Location, handle.Resource);
            handles.Remove(path);
        }
    }
}
