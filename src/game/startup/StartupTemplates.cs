namespace Zuvanta.Startup;

/// <summary>The scenes outside of matches.</summary>
static class StartupTemplates
{
    public static void Register()
    {
        Template.Register("Scenes/" + OutGameAPIDataManager.loginSceneName, TitleTemplate.Title);
        Template.Register("Scenes/" + Download.NextScene, static () => new("registration") { Components = { new UserRegistration() } });
    }
}
