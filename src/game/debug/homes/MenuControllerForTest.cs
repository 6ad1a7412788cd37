/*
 * Puts up a panel that bears only its class's name, built through the address that DebugTemplates
 * registers.
 */
namespace Zuvanta.Debug;

/// <summary>A screen with nothing on it, which comes and goes like any other.</summary>
public sealed class MenuControllerForTest : PanelScreen
{
    /// <summary>
    /// Shared by that address and by the Keys of OutGameHomeForTest, so both change together.
    /// </summary>
    public const string Key = "menu-for-test";

    public required SceneObject menu_panel;

    protected override SceneObject Content => menu_panel;

    public static SceneObject Build()
    {
        var panel = Kit.Panel("menu_panel", Place.Centre(900, 900), Kit.Text("name", nameof(MenuControllerForTest), Lettering.Message, Place.Fill()));
        panel.Add(PanelMoves.FromBelow());
        return new(nameof(MenuControllerForTest)) { Place = Place.Fill(), Components = { new MenuControllerForTest { menu_panel = panel } }, Children = { panel } };
    }

    protected override Steps Open()
    {
        menu_panel.ActiveSelf = true;
        // Nothing has to be loaded, so opening ends in the same step.
        yield break;
    }
}
