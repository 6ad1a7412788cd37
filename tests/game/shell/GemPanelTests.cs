/*
 * Opens the gem panel on a player made by hand, without a server, and checks its three numbers and
 * that the back key ends it.
 */
namespace Zuvanta.Tests;

public sealed class GemPanelTests : GameStage
{
    [Theory]
    [InlineData(0, 0, "0", "0", "0")]
    [InlineData(1200, 34, "1,200", "34", "1,234")]
    public void The_menu_tells_how_many_gems_were_bought_and_how_many_there_are_in_all(int paid, int free, params string[] shown)
    {
        var player = new OutGameAPIDataManager.AuthorizedUserDataJSONFormat { user_data = { savedata = { paid_gem = paid, free_gem = free } } };
        // The player has to be on the stage before the panel starts, which is not handed the
        // numbers itself. With 1200 bought and 34 free it shows 1,200, 34 and 1,234.
        Stage.Place(new SceneObject("api") { Components = { new OutGameAPIDataManager { userDataFromServer = player } } });
        var panel = ControllerBase.start<HogyokuPanelController>();
        Assert.True(driver.WaitUntil(() => panel.m_mode == ControllerBase.MODE_MAIN));
        Assert.Equal(shown, ((string[])["PaidText", "FreeText", "TotalText"]).Select(name => panel.Object.FindDeep(name)!.Get<Label>()!.Text));
        driver.Wait(0.5f);
        GoBack();
        Assert.True(driver.WaitUntil(panel.isDone, 3));
    }
}
