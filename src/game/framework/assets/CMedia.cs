using System.Text;

namespace Zuvanta.Framework;

/// <summary>
/// Something loaded that many may use at once. It is loaded once, belongs to the <see cref="Pool"/>s of its users, and is
/// freed when the last of them has been released.
/// </summary>
public abstract class CMedia<TSelf> where TSelf : CMedia<TSelf>
{
    static readonly Dictionary<(Type Type, string Address), TSelf> m_adb = [];

    readonly (Type Type, string Address) key;

    /// <summary>One for the cache, one for each pool, and one for each that waits for the load.</summary>
    public int m_refCnt { get; private set; } = 1;

    public string m_filename => key.Address;

    /// <summary>None until it is loaded and after a failure.</summary>
    public abstract object? m_data { get; }

    /// <summary>The load has ended, well or badly.</summary>
    protected abstract bool IsDone { get; }

    protected CMedia(Type type, string address) => m_adb[key = (type, address)] = (TSelf)this;

    /// <summary>What is loaded or being loaded; a load that has failed is tried again, so it doesn't count.</summary>
    public static TSelf? findAsset(Type type, string address) =>
        m_adb.GetValueOrDefault((type, address)) is { } asset && (asset.m_data != null || !asset.IsDone) ? asset : null;

    /// <summary>Frees everything that no pool holds.</summary>
    public static void gcAssets()
    {
        foreach (var asset in m_adb.Values.ToArray()) asset.unload();
    }

    /// <summary>Lists what is loaded, grouped by the last part of the address.</summary>
    public static string dumpADB()
    {
        var text = new StringBuilder("{\n");
        foreach (var group in m_adb.Values.GroupBy(static asset => Path.GetFileNameWithoutExtension(asset.m_filename)))
        {
            text.Append($"\t'{group.Key}': {{\n");
            foreach (var asset in group) text.Append($"\t\t'{asset.m_filename}': {asset}\n");
            text.Append("\t}\n");
        }
        return text.Append('}').ToString();
    }

    public void addRef() => m_refCnt++;

    public void release()
    {
        if (m_refCnt == 1) dispose();
        m_refCnt--;
    }

    /// <summary>Frees it if nobody but the cache holds it.</summary>
    public bool unload()
    {
        if (m_refCnt != 1) return false;
        if (m_adb.GetValueOrDefault(key) == this) m_adb.Remove(key);
        release();
        return true;
    }

    /// <summary>Shares the load that is there, or begins one, and charges the result to the pool. The callback gets none after a failure.</summary>
    protected static Steps load<T>(string address, Func<TSelf> begin, Pool pool, Action<T?> callback) where T : class
    {
        var asset = findAsset(typeof(T), address) ?? begin();
        asset.addRef();
        try
        {
            yield return Wait.Until(() => asset.IsDone);
            if (asset.m_data != null) pool.addToPool(asset);
        }
        finally
        {
            asset.release();
            if (asset.IsDone && asset.m_data == null) asset.unload();
        }
        callback((T?)asset.m_data);
    }

    protected abstract void dispose();

    /// <summary>What one user holds; it is released as a whole.</summary>
    public sealed class Pool
    {
        readonly List<TSelf> m_assets = [];

        internal void addToPool(TSelf asset)
        {
            MemoryManager.init();
            if (m_assets.Contains(asset)) return;
            m_assets.Add(asset);
            asset.addRef();
        }

        /// <param name="unload">Whether what nobody else holds is freed now rather than with the next sweep.</param>
        public void release(bool unload)
        {
            foreach (var asset in m_assets)
            {
                asset.release();
                if (unload) asset.unload();
            }
            m_assets.Clear();
        }

        public string dumpPool()
        {
            var text = new StringBuilder("[\n");
            for (int i = 0; i < m_assets.Count; i++) text.Append($"\t{i,3}: {m_assets[i]}\n");
            return text.Append(']').ToString();
        }
    }
}
