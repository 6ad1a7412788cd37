/*
 * Ties the addresses of scenes and windows outside a match to the methods that build them. The
 * methods are handed over uncalled, so nothing is built here.
 */
namespace Zuvanta.Startup;

/// <summary>The scenes outside of matches.</summary>
static class StartupTemplates
{
    public static void Register()
    {
        Template.Register("Scenes/" + OutGameAPIDataManager.loginSceneName, TitleTemplate.Build);
        Template.Register("Scenes/" + FirstRun.SceneName, FirstRun.Build);
        Template.Register("Title/view", TitleTemplate.View);
        Template.Register("Title/prologue", Prelude.Prologue);
        Template.Register("Title/menu", TitleWindows.Menu);
        Template.Register("Title/logout", TitleWindows.Logout);
        Template.Register("First/restore", FirstRun.Restore);
        // Shows nothing: its component changes to the login scene when it starts.
        Template.Register("Scenes/" + Download.NextScene, static () => new("registration") { Components = { new UserRegistration() } });
    }
}
