/*
 * Checks how CAddressableAsset shares one loaded asset between pools: two pools ask for the same
 * address, and the count and the lookup in Find show how long it stays. A pool gives up its hold
 * through release, and MemoryManager.gc sweeps what is held no longer.
 */
namespace Zuvanta.Tests;

public sealed class AssetPoolTests : GameStage
{
    const string Address = "ui/icon-gem";

    readonly CAddressableAsset.Pool one = new(), other = new();

    [Fact]
    public void An_asset_is_loaded_once_and_freed_with_its_last_pool()
    {
        Sprite? first = null, second = null;
        MemoryManager.init();
        var host = MemoryManager.instance!;
        host.Run(CAddressableAsset.loadAssetAsync<Sprite>(Address, one, sprite => first = sprite));
        host.Run(CAddressableAsset.loadAssetAsync<Sprite>(Address, other, sprite => second = sprite));
        driver.Frame();
        Finish(CAddressableAsset.loadAssetAsync<Sprite>(Address, one, _ => { }));
        Assert.NotNull(first);
        Assert.Same(first, second);
        // The third load repeats one that the pool already had. Releasing that pool lowers the
        // count only from 3 to 2, so two loads by one pool are given back as one.
        Assert.Equal(3, Find()!.m_refCnt);
        Assert.Contains($"'icon-gem': {{\n\t\t'{Address}': ", CAddressableAsset.dumpADB());
        Assert.StartsWith($"[\n\t  0: {Address}", one.dumpPool());

        one.release(true);
        MemoryManager.gc();
        Assert.Equal(2, Find()!.m_refCnt);
        other.release(true);
        Assert.Null(Find());
    }

    [Fact]
    public void A_failed_load_tells_all_who_wait_and_is_tried_again()
    {
        using var log = new LogCapture();
        int answers = 0;
        for (int i = 0; i < 2; i++)
            Finish(CAddressableAsset.loadAssetAsync<Sprite>("no/such", one, sprite => answers += sprite == null ? 1 : 0));
        Assert.Equal(2, answers);
        Assert.Equal(2, log.Lines.Count(line => line == "Asset Load Error: no/such"));
    }

    [Fact]
    public void What_nobody_holds_goes_with_the_next_sweep()
    {
        Finish(CAddressableAsset.loadAssetAsync<Sprite>(Address, one, _ => { }));
        // Unlike release(true), this leaves the asset to be found until gc runs.
        one.release(false);
        Assert.NotNull(Find());
        MemoryManager.gc();
        Assert.Null(Find());
    }

    static CAddressableAsset? Find() => CAddressableAsset.findAsset(typeof(Sprite), Address);
}
