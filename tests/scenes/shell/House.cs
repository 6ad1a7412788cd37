namespace Zuvanta.Scenes.ShellScenes;

/// <summary>Opens a screen of the house as a player finds it who has just begun, with a server and an account of his own.</summary>
public static class House
{
    /// <summary>Finds or starts the server.</summary>
    public static Func<ApiSettings> Server { get; set; } = LocalServer.Start;

    /// <param name="panel">The key with which the navigator shows the screen.</param>
    /// <param name="arrived">What the player does there.</param>
    public static SceneObject At(string panel, Func<IEnumerator<Wait>>? arrived = null)
    {
        MoveIn();
        return new("start") { Components = { new Visitor(panel, arrived) } };
    }

    /// <summary>Gives the game a data folder for this run only.</summary>
    public static void MoveIn()
    {
        string folder = Path.Combine(Path.GetTempPath(), $"zuvanta-house-{Environment.ProcessId}");
        UserFolder.Use(folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Remove(folder);
    }

    /// <summary>Lets the server of this run give things away.</summary>
    public static void TakeDeveloperRequests()
    {
        string folder = Path.Combine(UserFolder.Data, "server");
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "settings.json"), """{ "TakesDeveloperRequests": true }""");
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
    sealed class Visitor(string panel, Func<IEnumerator<Wait>>? arrived) : Component
    {
        protected override void OnStart()
        {
            ServerLink.Open(Server).Wait();
            TitleScene.GoesOnByItself = true;
            Stage.Place(new("guide") { Components = { new Guide(panel, arrived) } }, Stage.Persistent);
            SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true);
        }
    }

    sealed class Guide(string panel, Func<IEnumerator<Wait>>? arrived) : Component
    {
        protected override void OnStart() => Run(Lead());

        IEnumerator<Wait> Lead()
        {
            if (panel != "home")
            {
                // What a day begins with belongs to the home screen. A scene before may have had it already.
                yield return Wait.Until(static () => LoginBonusChecker.loginBonusInfoBase != null || OutGameAPIDataManager.instance is { loginBonusFinished: true });
                LoginBonusChecker.loginBonusInfoBase = null;
                OutGameAPIDataManager.instance!.FinishLoginBonus();
            }
            yield return Wait.Until(static () => SceneMenuButtonsController.instance is { lastPanel: "home" });
            if (arrived != null) Tour.KnowHelp();
            yield return Wait.Until(() =>
            {
                SceneMenuButtonsController.instance!.ChangePanel(panel);
                return SceneMenuButtonsController.instance.lastPanel == panel;
            });
            if (arrived != null) yield return Wait.For(arrived());
            Object.Destroy();
        }
    }
}
