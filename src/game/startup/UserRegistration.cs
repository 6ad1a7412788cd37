namespace Zuvanta.Startup;

/// <summary>Where a download leads. The title registers new players by itself, so this only goes on to it.</summary>
sealed class UserRegistration : Component
{
    protected override void OnStart() => SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true);
}
