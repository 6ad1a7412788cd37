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
        Assert.Equal((parent, 2f), (good.returnData!.Parent, good.returnData.Rect.Scale.X));
        Assert.True(bad.failed);
    }
}
