namespace Zuvanta.Framework;

/// <summary>Frees what nobody uses whenever the game is put aside or memory runs low.</summary>
public sealed class MemoryManager : Component
{
    public static MemoryManager? instance { get; private set; }

    public static void init()
    {
        if (instance == null) Stage.Place(new(nameof(MemoryManager)) { Components = { new MemoryManager() } }, Stage.Persistent);
    }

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
        instance = this;
        App.Paused += OnPaused;
    }

    protected override void OnDestroy()
    {
        App.Paused -= OnPaused;
        if (instance == this) instance = null;
    }

    static void OnPaused(bool isPaused)
    {
        if (isPaused) gc();
    }
}
