namespace Zuvanta.Startup;

static class StartupTemplates
{
    public static void Register()
    {
        Template.Register("Scenes/" + OutGameAPIDataManager.loginSceneName, TitleTemplate.Build);
        Template.Register("Scenes/" + OutGameAPIDataManager.outGameSceneName, static () => new("home") { Components = { new Leaving() } });
    }
}
