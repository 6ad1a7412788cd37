/*
 * Lets the client load content by its path, put it under a parent and report through a status. The
 * tests cover a missing path and a parent that is emptied during the loading.
 */
namespace Zuvanta.Tests;

public sealed class SharingTests : ServerStage
{
    [Fact]
    public void Content_is_put_into_a_scene_or_fails()
    {
        using var log = new LogCapture();
        var parent = Stage.Place(new("parent"));
        OutGameAPIRequestStatus<SceneObject> good = new(), bad = new();
        client.InstantiateSceneObject("Main/main_icon_stay", parent, 2, good);
        client.InstantiateSceneObject("Main/nothing", parent, 2, bad);
        Assert.True(driver.WaitUntil(() => good.IsOver && bad.IsOver));
        // The third argument, 2, arrives as the scale.
        Assert.Equal((parent, 2f), (good.returnData!.Parent, good.returnData.Rect.Scale.X));
        Assert.True(bad.failed);
    }

    [Fact]
    public void Content_stays_away_from_a_place_that_has_been_emptied_meanwhile()
    {
        // Loaded content is let go and loading slowed, so that the parent is emptied before the
        // content arrives.
        Catalogue.ReleaseUnused();
        Catalogue.Slowness = static _ => 1;
        var parent = Stage.Place(new("parent"));
        var late = new OutGameAPIRequestStatus<SceneObject>();
        client.InstantiateSceneObject("Main/main_icon_stay", parent, 1, late);
        parent.DestroyChildren();
        Assert.True(driver.WaitUntil(() => late.IsOver));
        Assert.Empty(parent.Children);
    }
}
