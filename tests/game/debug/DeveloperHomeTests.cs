namespace Zuvanta.Tests;

/// <summary>The homes in which developers open screens without the house.</summary>
public sealed class DeveloperHomeTests : RewardStage
{
    [Fact]
    public void The_goals_lead_to_the_stall_of_supporters()
    {
        OpenHome<OutGameHomeForTest>().ChangePanelToMissionWithCategory("supporter");
        Tap("mission_button_subscription");
        Await(static () => Stage.Find<ShopController>() is { m_mode: ControllerBase.MODE_MAIN });
        Assert.Equal(ShopController.CategoryGroup.Category.id.supporter, ShopController.CategoryGroup.cid);
    }

    T OpenHome<T>() where T : TestHome
    {
        SceneAssetManager.ChangeScene(typeof(T).Name, true);
        Await(static () => Stage.Find<T>() is { m_mode: ControllerBase.MODE_MAIN });
        return Stage.Find<T>()!;
    }
}
