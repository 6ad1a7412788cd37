namespace Zuvanta.Framework;

/// <summary>Frees what nobody uses whenever the game is put aside or memory runs low.</summary>
public sealed class MemoryManager : Component
{
    public static MemoryManager? instance => Only<MemoryManager>.Current;

    public static void init() => Only.Get<MemoryManager>(Stage.Persistent);

    public static void gc()
    {
        CAddressableAsset.gcAssets();
        CAsset.gcAssets();
        Catalogue.ReleaseUnused();
    }

    /// <summary>For platforms that tell when memory runs low.</summary>
    public void onLowMemory() => gc();

    protected override void OnWake()
    {
        Only<MemoryManager>.Enter(this);
        App.Paused += OnPaused;
    }

    protected override void OnDestroy()
    {
        App.Paused -= OnPaused;
        Only<MemoryManager>.Leave(this);
    }

    static void OnPaused(bool isPaused)
    {
        if (isPaused) gc();
    }
}
