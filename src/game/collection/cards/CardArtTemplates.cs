/*
 * Ties the addresses of the card album's panel, rows and windows to the methods that build them.
 * Register passes these methods on without calling them, and has to run before one of the
 * addresses is asked for.
 */
namespace Zuvanta.Collection;

/// <summary>Everything about card art by its address.</summary>
static class CardArtTemplates
{
    /// <summary>
    /// Shines have a registration of their own, called from here so that one call covers both.
    /// </summary>
    public static void Register()
    {
        ShineTemplates.Register();
        Template.Register("FudaeSetting/FudaeSetting_panel", AlbumPanel.Build);
        Template.Register("FudaeSetting/Prefab/Object_Fuda", CardPages.Row);
        Template.Register("FudaeSetting_Front_panel_Back", CardPages.Choice);
        Template.Register("FudaeSetting_Window_FudaLevel_Back", CardPages.Care);
        Template.Register("FudaeSetting_Window_FudaeSet_Back", AlbumWindows.Decks);
        Template.Register("FudaeSetting_Window_SetTypeSelect_Back", AlbumWindows.Series);
        Template.Register("FudaeSetting_Button_SetType", AlbumWindows.SeriesButton);
        Template.Register("FudaeSetting_RewardList_Back", AlbumWindows.Rewards);
    }
}
