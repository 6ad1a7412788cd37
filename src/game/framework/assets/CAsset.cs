namespace Zuvanta.Framework;

/// <summary>A picture from the web, shared by all who show it.</summary>
public sealed class CAsset : CMedia<CAsset>
{
    Sprite? picture;
    bool isDone;

    public override object? m_data => picture;

    protected override bool IsDone => isDone;

    CAsset(string url, bool useCache) : base(typeof(Sprite), url)
    {
        MemoryManager.init();
        MemoryManager.instance!.Run(CUtil.getWebTextureAsync(url, loaded => (picture, isDone) = (loaded, true), useCache));
    }

    /// <summary>Fetches a picture into a pool; the callback gets none if that fails.</summary>
    /// <param name="useCache">Whether the picture is kept on this computer for the next time.</param>
    public static Steps loadWebTextureAsync(string url, Pool pool, Action<Sprite?> callback, bool useCache) =>
        load(url, () => new CAsset(url, useCache), pool, callback);

    public override string ToString() => m_filename;

    protected override void dispose() => picture = null;
}
