/*
 * Ties addresses to the code that builds what they stand for. DownloadScreen.Build and
 * HeartBurst.Build are handed over as methods, not called here, and an address must match the text
 * by which it is loaded.
 */
namespace Zuvanta.Framework;

/// <summary>All windows and services of the framework by their addresses.</summary>
static class FrameworkTemplates
{
    public static void Register()
    {
        MessageBoxes.Register();
        SoundTemplates.Register();
        Template.Register("Fade/Fade_Image", ServiceTemplates.Fade);
        Template.Register("Scenes/Download", DownloadScreen.Build);
        Template.Register("Prefab/WaitIcon", ServiceTemplates.Busy);
        Template.Register("Main/main_icon_stay", ServiceTemplates.Connecting);
        Template.Register("Main/main_cover_stay", ServiceTemplates.ConnectingCover);
        Template.Register("Present/Present_Effect_heart&square", HeartBurst.Build);
    }
}
