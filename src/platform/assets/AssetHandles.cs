namespace Zuvanta.Platform;

/// <summary>What somebody has loaded for as long as they live, to be given back together.</summary>
public sealed class AssetHandles
{
    readonly List<AssetHandle> handles = [];

    public bool AreDone => handles.TrueForAll(static handle => handle.IsDone);

    public AssetHandle<T> Load<T>(string address) => Keep(Catalogue.Load<T>(address));

    /// <summary>Takes over a hold that was got elsewhere.</summary>
    public T Keep<T>(T handle) where T : AssetHandle
    {
        handles.Add(handle);
        return handle;
    }

    public void Release()
    {
        foreach (var handle in handles) handle.Release();
        handles.Clear();
    }
}
