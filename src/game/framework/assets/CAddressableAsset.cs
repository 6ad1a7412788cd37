namespace Zuvanta.Framework;

/// <summary>Content of the catalogue, shared by all who use it.</summary>
public sealed class CAddressableAsset : CMedia<CAddressableAsset>
{
    readonly AssetHandle m_op;
    readonly Func<object?> result;

    public override object? m_data => result();

    protected override bool IsDone => m_op.IsDone;

    CAddressableAsset(Type type, AssetHandle load, Func<object?> result) : base(type, load.Address)
    {
        m_op = load;
        this.result = result;
    }

    /// <summary>Loads an asset into a pool; the callback gets none if that fails.</summary>
    public static Steps loadAssetAsync<T>(string address, Pool pool, Action<T?> callback) where T : class =>
        load(address, () => Begin<T>(address), pool, callback);

    /// <summary>Loads an asset into a pool and blocks until it is there.</summary>
    public static T? loadAsset<T>(string address, Pool pool) where T : class
    {
        var asset = findAsset(typeof(T), address) ?? Begin<T>(address);
        asset.m_op.Wait();
        if (asset.m_data != null) pool.addToPool(asset);
        else asset.unload();
        return (T?)asset.m_data;
    }

    public override string ToString() => $"{m_op}";

    protected override void dispose() => m_op.Release();

    static CAddressableAsset Begin<T>(string address) where T : class
    {
        var load = Catalogue.Load<T>(address);
        return new CAddressableAsset(typeof(T), load, () => load.Result);
    }
}
