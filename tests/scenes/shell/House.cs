using Zuvanta.Api;
using Zuvanta.Framework;
using Zuvanta.Platform;
using Zuvanta.Shell;
using Zuvanta.Startup;

namespace Zuvanta.Scenes.ShellScenes;

/// <summary>Opens a screen of the house as a player finds it who has just begun, with a server and an account of his own.</summary>
public static class House
{
    /// <param name="panel">The key with which the navigator shows the screen.</param>
    public static SceneObject At(string panel)
    {
        string folder = Path.Combine(Path.GetTempPath(), $"zuvanta-house-{Environment.ProcessId}");
        UserFolder.Use(folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Remove(folder);
        return new("start") { Components = { new Visitor(panel) } };
    }

    static void Remove(string folder)
    {
        try
        {
            Directory.Delete(folder, recursive: true);
        }
        catch (IOException)
        {
            // The system clears its folder for passing things by itself.
        }
    }

    /// <summary>Signs in and goes to the screen.</summary>
    sealed class Visitor(string panel) : Component
    {
        protected override void OnStart()
        {
            ServerLink.Open(LocalServer.Start).Wait();
            TitleEntrance.GoesOnByItself = true;
            Stage.Place(new("guide") { Components = { new Guide(panel) } }, Stage.Persistent);
            SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true);
        }
    }

    sealed class Guide(string panel) : Component
    {
        protected override void OnFrame()
        {
            if (SceneMenuButtonsController.instance is not { lastPanel: "home" } navigator) return;
            navigator.ChangePanel(panel);
            if (navigator.lastPanel == panel) Object.Destroy();
        }
    }
}
