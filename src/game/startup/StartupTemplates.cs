namespace Zuvanta.Startup;

static class StartupTemplates
{
    public static void Register()
    {
        Template.Register("Scenes/" + OutGameAPIDataManager.loginSceneName, TitleTemplate.Title);
        Template.Register("Scenes/" + OutGameAPIDataManager.outGameSceneName, TitleTemplate.Home);
    }
}
