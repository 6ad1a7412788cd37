extern alias server;

using server::Zuvanta.Server;
using server::Zuvanta.Server.Hosting;
using server::Zuvanta.Server.Players;

namespace Zuvanta.Tests;

/// <summary>The house of a new player, whose server can be told what she has done and got.</summary>
public abstract class RewardStage : GameStage, IDisposable
{
    readonly LocalFiles files = new();
    readonly GameServer server;

    protected RewardStage()
    {
        var settings = ServerSettings.Load(Path.Combine(UserFolder.Data, "server"));
        server = GameServer.Start(settings).Result;
        ServerLink.Open(() => new() { Address = server.Address, ApiKey = settings.ApiKey, DeveloperWord = settings.DeveloperWord, FileKeys = settings.FileKeys }).Wait();
        driver.BeforeFrame = AwaitRequests;
        TitleScene.GoesOnByItself = true;
        Stage.LoadScene(OutGameAPIDataManager.loginSceneName);
        Assert.True(Arrival.Pass(driver));
        // No page of help opens any more.
        foreach (int page in Enumerable.Range(100001, 50)) SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp[$"{page}"] = int.MaxValue;
    }

    public void Dispose()
    {
        Stage.Reset();
        server.DisposeAsync().AsTask().Wait();
        files.Dispose();
    }

    /// <summary>Changes what the server keeps of the player.</summary>
    private protected void Change(Action<Work, Player> change) => ((PlayerData)server.Services.GetService(typeof(PlayerData))!).Change(work =>
    {
        change(work, work.Find(server.FindLastPlayer()!.Value.User));
        return true;
    }).Wait();

    /// <summary>Goes to a screen of the house and waits until it is open.</summary>
    private protected T Open<T>(string panel) where T : PanelScreen
    {
        SceneMenuButtonsController.instance!.ChangePanel(panel);
        Await(static () => Stage.Find<T>() is { m_mode: ControllerBase.MODE_MAIN });
        return Stage.Find<T>()!;
    }

    protected void Await(Func<bool> condition)
    {
        if (driver.WaitUntil(condition, 20)) return;
        string picture = Path.GetFullPath("failed-reward.png");
        Driver.SavePicture(picture);
        Assert.Fail($"Nothing happens any more. Picture: {picture}");
    }

    /// <summary>Taps a button as soon as it can be reached.</summary>
    protected void Tap(string button)
    {
        Await(() => Driver.Find(button) is { } found && Driver.IsReachable(found));
        driver.Tap(button);
    }
}
