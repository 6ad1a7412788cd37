/*
 * Sends each button, by its name, to a screen through changePanel in TestHome, which builds the
 * screen on first use and keeps it. The buttons for goals, presents and stories work only in
 * MODE_MAIN, while those of the footer work in any mode.
 */
namespace Zuvanta.Debug;

/// <summary>A home for trying out goals, presents, stories, shrine and stalls. The shrine's and the goals' ways to the stalls end here too.</summary>
public sealed class OutGameHomeForTest : TestHome
{
    protected override Dictionary<string, string> Keys { get; } = new()
    {
        ["MissionController"] = "mission",
        ["PresentBoxController"] = "presentbox",
        ["StoryMenuController"] = "story",
        ["GachaController"] = "gacha",
        ["ShopController"] = "shop",
        [nameof(MenuControllerForTest)] = MenuControllerForTest.Key,
    };

    /// <summary>
    /// The category is set first; if the shop is already open, changePanel then returns without
    /// reopening it.
    /// </summary>
    public void ChangePanelToShopWithCategory(string category) => Open("ShopController", category);

    public void ChangePanelToMissionWithCategory(string category) => Open("MissionController", category);

    public override void OnButtonClick(SceneObject button)
    {
        switch (button.Name)
        {
            case "home_button_battle":
                // Needs no condition on the mode, because LeaveForTitle checks it.
                LeaveForTitle();
                break;
            case "home_button_mission" when m_mode == MODE_MAIN:
                changePanel("MissionController");
                break;
            case "home_button_presentbox" when m_mode == MODE_MAIN:
                changePanel("PresentBoxController");
                break;
            case "home_button_story" when m_mode == MODE_MAIN:
                changePanel("StoryMenuController");
                break;
            case "main_button_footer_home":
                // Null closes the open screen; with none open it equals PanelName and nothing
                // happens.
                changePanel(null);
                break;
            case "main_button_footer_character":
                // This name is not in Keys, so the button only closes what is open.
                changePanel(nameof(MsgBox3));
                break;
            case "main_button_footer_gatya":
                changePanel("GachaController");
                break;
            case "main_button_footer_shop":
                changePanel("ShopController");
                break;
            case "main_button_footer_menu":
                changePanel(nameof(MenuControllerForTest));
                break;
        }
    }
}
