/*
 * Checks that the developers' homes lead to the goals and the supporters' stall as the house does.
 * OpenHome changes to the scene named after the type and returns its home only in main mode, when
 * it takes calls and taps.
 */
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

    [Fact]
    public void The_menu_opens_the_goals_anew_each_time()
    {
        OpenHome<OutGamePresentForTest>();
        for (int time = 0; time < 2; time++)
        {
            Tap("main_button_footer_menu");
            // Checked straight after the tap: a page left over from the first round would still be
            // in main mode.
            Assert.Equal(ControllerBase.MODE_IN, Stage.Find<MissionController>()!.m_mode);
            Await(static () => Stage.Find<MissionController>() is { m_mode: ControllerBase.MODE_MAIN });
        }
    }

    T OpenHome<T>() where T : TestHome
    {
        SceneAssetManager.ChangeScene(typeof(T).Name, true);
        Await(static () => Stage.Find<T>() is { m_mode: ControllerBase.MODE_MAIN });
        return Stage.Find<T>()!;
    }
}
