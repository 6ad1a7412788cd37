extern alias server;

using server::Zuvanta.Server;
using Zuvanta.Tests.Match;

namespace Zuvanta.Tests;

/// <summary>The whole game with a server of its own. A computer player comes soon, but nobody is given up who needs long to come back.</summary>
public abstract class OnlineStage : GameStage, IDisposable
{
    /// <summary>What passes in a frame while something comes from the server.</summary>
    static readonly TimeSpan frameTime = TimeSpan.FromMilliseconds(16);

    /// <summary>For what surely comes, on however busy a machine.</summary>
    protected static readonly TimeSpan patience = TimeSpan.FromSeconds(60);

    readonly LocalFiles files = new();
    readonly Cable cable = new();
    readonly ServerSettings settings;
    readonly MatchPlayer player;
    GameServer? server;
    ServerProcess? process;
    GameKoikoi2? silenced;

    /// <param name="canBeKilled">The server is a program of its own.</param>
    /// <param name="clock">The server's, and by it the game's; none for that of the machine.</param>
    protected OnlineStage(bool canBeKilled = false, TimeProvider? clock = null)
    {
        settings = ServerSettings.Load(Path.Combine(UserFolder.Data, "server"));
        settings.Clock = clock ?? settings.Clock;
        settings.Port = 0;
        settings.TakesDeveloperRequests = true;
        settings.BattleServerUrl = cable.Url;
        settings.Pace = new() { Opponent = TimeSpan.FromSeconds(1), Return = patience * 10, Pong = patience * 10 };
        StartServer(canBeKilled);
        cable.Target = new(Address);
        ApiKey = settings.ApiKey;
        ServerLink.Open(() => new() { Address = Address, ApiKey = settings.ApiKey, DeveloperWord = settings.DeveloperWord, FileKeys = settings.FileKeys }).Wait();
        player = new(driver, Think.GetCharactorIDWithLevel(2));
        driver.BeforeFrame = () =>
        {
            SpinWait.SpinUntil(static () => WebRequest.Running == 0, patience);
            if (IsWaiting && !IsSilent) SpinWait.SpinUntil(static () => Dispatcher.HasWork, frameTime);
        };
    }

    protected string Address => process?.Address ?? server!.Address;

    protected string ApiKey { get; }

    protected static GameKoikoi2? Match => GameKoikoi2.GetInstance();

    /// <summary>The totals of the own game by turn index.</summary>
    protected static int[] Points => [GameKoikoi2.GetScore(false, 0), GameKoikoi2.GetScore(false, 1)];

    protected static bool IsAtResult => PointView2.GetInstance() is { activeMode: PointView2.Mode.Main };

    protected static string? BoxText => Stage.FindAll<MsgBox3>() is [.., { IsShow: true } box] ? box.text.Text : null;

    /// <summary>The game can't go on before the server has said something.</summary>
    static bool IsWaiting => NetworkRecieveEvents.GetInstance() is { IsActive: true } && NetworkGame.GetInstance() is { resQueue.Count: 0 }
        && Match is not { activeMode: GameKoikoi2.Mode.HandSelect or GameKoikoi2.Mode.BafudaSelect0 or GameKoikoi2.Mode.BafudaSelect1 };

    /// <summary>Nothing can come from the server, so that stage time may fly.</summary>
    bool IsSilent => Match is { } match && match == silenced;

    public virtual void Dispose()
    {
        cable.Dispose();
        server?.DisposeAsync().AsTask().Wait();
        process?.Dispose();
        Stage.Reset();
        files.Dispose();
    }

    /// <summary>From now on whoever stays plays on for somebody who has been gone for that long.</summary>
    protected void GiveUpAfter(TimeSpan time) => settings.Pace = settings.Pace with { Return = time };

    /// <summary>Ends the server, as the end of a game does that has brought it, and starts it anew where it was.</summary>
    protected void RestartServer()
    {
        settings.Port = new Uri(Address).Port;
        server!.DisposeAsync().AsTask().Wait();
        StartServer(canBeKilled: false);
    }

    /// <summary>Ends the server in the middle of whatever it does, and starts it anew where it was.</summary>
    protected void KillServer()
    {
        settings.Port = new Uri(Address).Port;
        process!.Dispose();
        StartServer(canBeKilled: true);
    }

    internal Rival NewRival(int habits = 0) => new Rival(Address, ApiKey, habits).Join();

    /// <summary>Starts the game and goes to the battle tab.</summary>
    protected void StartGame()
    {
        TitleScene.GoesOnByItself = true;
        Stage.LoadScene(OutGameAPIDataManager.loginSceneName);
        if (!Arrival.Pass(driver)) Fail("nobody comes home");
        Tap("home_button_battle");
        Await(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
        driver.Wait(0.5f);
        Assert.True(Arrival.PassTo(driver, "tamsuBattleButton"));
    }

    /// <summary>Looks for a match when the other player already waits for one: a little later a computer player would come.</summary>
    private protected void Meet(Rival rival)
    {
        rival.Connect();
        Assert.True(SpinWait.SpinUntil(() => rival.Heard.Contains("response_entry_ex"), patience));
        Tap("tamsuBattleButton");
    }

    /// <summary>Plays to the end, of which the other player may hear a little later.</summary>
    private protected void FinishWith(Rival rival)
    {
        PlayUntil(static () => IsAtResult);
        Assert.True(SpinWait.SpinUntil(() => rival.IsOver, patience));
        Assert.Equal(rival.Points, Points);
    }

    /// <summary>Ends the match past congratulations, which come a moment after the result.</summary>
    protected void LeaveResult()
    {
        driver.Wait(2);
        Assert.True(Arrival.PassTo(driver, "main_button_end"));
        Tap("main_button_end");
    }

    /// <summary>The connection to the battle rooms breaks; a new one can be made.</summary>
    protected void CutCable() => cable.Cut();

    /// <summary>The connection seems to stand, but nothing comes through to this match.</summary>
    protected void SilenceCable()
    {
        cable.Silence();
        silenced = Match;
    }

    /// <summary>The game is killed and started again.</summary>
    protected void Restart()
    {
        cable.Cut();
        Stage.Reset();
        files.Restart();
        Finish(MsgBox3.InitCoroutine());
        TitleScene.GoesOnByItself = true;
        Stage.LoadScene(OutGameAPIDataManager.loginSceneName);
    }

    protected void Tap(string button)
    {
        Await(() => Driver.Find(button) is { } found && found.Get<Button>() is { IsUsable: true } && Driver.IsReachable(found));
        driver.Tap(button);
    }

    protected void Await(Func<bool> condition, float limit = 90)
    {
        if (!driver.WaitUntil(condition, limit)) Fail("nothing happens any more");
    }

    void StartServer(bool canBeKilled)
    {
        if (canBeKilled) process = ServerProcess.Start(typeof(GameServer).Assembly.Location, settings.Folder, settings.Port).Result;
        else server = GameServer.Start(settings).Result;
    }

    /// <summary>Ends the test with a picture of where it has stopped.</summary>
    void Fail(string what)
    {
        string picture = Path.GetFullPath("failed-online.png");
        Driver.SavePicture(picture);
        Assert.Fail($"In {Match?.activeMode}, {PointView2.GetInstance()?.activeMode}, at {Stage.Time}: {what}. Picture: {picture}");
    }

    /// <summary>Plays by tapping cards until something holds.</summary>
    protected void PlayUntil(Func<bool> condition)
    {
        const float longest = 1500;
        double end = Stage.Time + longest;
        while (true)
        {
            if (Stage.Time >= end) Fail("the match doesn't end");
            driver.Frame();
            // She plays as soon as she can, so that her turn would be over.
            if (condition()) return;
            player.Act();
        }
    }
}
