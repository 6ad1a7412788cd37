using System.Numerics;
using System.Text.Json;

namespace Zuvanta.Tests;

/// <summary>
/// A player without a plan: taps what can be tapped and what can't, types, drags, goes back, and starts the game again, while requests fail or come late.
/// All that it does follows from its seed.
/// </summary>
sealed class Wanderer : IDisposable
{
    /// <summary>Seconds of stage time without anything that can be pressed, after which a player would give up.</summary>
    const double LongestWait = 45;

    /// <summary>Seconds of stage time after which whoever waits does so by the clock: stage time flies here, and the battle rooms answer in their own.</summary>
    const double ShortWait = 5;

    const double LongestMatch = 40;

    /// <summary>Seconds that a slow machine takes at most for whatever it loads or asks the server.</summary>
    const float LongestLoad = 3;

    /// <summary>How many objects may outlive their scenes: the services, and a box or two.</summary>
    const int MostPersistent = 150;

    const int Remembered = 25;

    static readonly Key[] keys = [Key.Enter, Key.Escape, Key.Escape, Key.Left, Key.Right, Key.Up, Key.Down, Key.Backspace, Key.Space];

    /// <summary>The key of a screen that is to be tried above all; empty for none.</summary>
    readonly string place = Environment.GetEnvironmentVariable("WANDER_PLACE") ?? "";

    readonly int seed;
    readonly Random random;

    /// <summary>Every other pair of players has a slow machine, and doesn't wait for it.</summary>
    readonly bool isSlow;

    readonly Driver driver;
    readonly Queue<string> actions = new();
    readonly List<(double Until, TaskCompletionSource Gate)> late = [];
    readonly LocalFiles files = new();
    readonly Action<LogLevel, string> sink = Log.Sink;
    string? fault;
    double lastPressable, matchBegan;
    int held;

    /// <summary>Seconds that something takes at most just now.</summary>
    float slowest;

    public Wanderer(int seed)
    {
        this.seed = seed;
        random = new Random(seed);
        isSlow = seed / 2 % 2 == 1;
        // Each festival is visited.
        LocalServer.Clock = DayClock.AtFestival(new[] { "16", "7", "19" }[seed % 3]);
        GameStage.ForgetOthers();
        driver = new Driver { BeforeFrame = AwaitServer };
        Stage.ErrorHandler = (error, source) => fault ??= $"{source}: {error}";
        Log.Sink = (level, text) =>
        {
            if (level == LogLevel.Error && !IsWeather(text)) fault ??= text;
        };
        StartGame();
    }

    /// <summary>Wanders for some seconds of stage time. The result tells what is wrong, or nothing.</summary>
    public string? Wander(double seconds)
    {
        for (double end = Stage.Time + seconds; Stage.Time < end && fault == null;)
        {
            slowest = LongestLoad * random.NextSingle();
            Act();
            LeaveLongMatch();
            ComeBack();
            float pause = random.NextSingle() * random.NextSingle() * 1.5f;
            driver.Wait(pause);
            if (IsAnythingPressable()) lastPressable = Stage.Time;
            else if (Stage.Time - lastPressable > ShortWait) Thread.Sleep(TimeSpan.FromSeconds(pause));
            if (Stage.Time - lastPressable > LongestWait) fault ??= $"nothing can be pressed for {LongestWait} seconds in {Stage.SceneName}";
        }
        if (fault == null && CountObjects(Stage.Persistent) is var count and > MostPersistent) fault = $"{count} objects outlive their scenes";
        if (fault == null) return null;
        string picture = Path.Combine(AppContext.BaseDirectory, $"wander-{seed}.png");
        Driver.SavePicture(picture);
        return $"seed {seed}, second {Stage.Time:F1}, scene {Stage.SceneName}:\n{fault}\n{picture}\nlast: {string.Join(", ", actions)}";
    }

    public void Dispose()
    {
        WebRequest.Weather = null;
        foreach (var (_, gate) in late) gate.TrySetResult();
        Catalogue.Slowness = null;
        // The next player's time begins anew, so that they would be late for ever.
        Catalogue.FinishLoads();
        Log.Sink = sink;
        LocalServer.Clock = TimeProvider.System;
        Stage.Reset();
        files.Dispose();
    }

    static int CountObjects(SceneObject parent) => 1 + parent.Children.Sum(CountObjects);

    /// <summary>Every other player is new; the others have been here for long.</summary>
    void StartGame()
    {
        if (seed % 2 == 0)
        {
            ServerLink.Open(LocalServer.Start).Wait();
            TitleScene.GoesOnByItself = random.Next(2) == 0;
            TitleScene.RebootScene();
        }
        else
        {
            Arrival.AllowGifts();
            Arrival.Start(driver);
            GetPlenty(OutGameAPIDataManager.instance!);
        }
        WebRequest.Weather = Blow;
        if (isSlow) Catalogue.Slowness = _ => slowest * random.NextSingle();
        lastPressable = Stage.Time;
    }

    /// <summary>There is more to wear, to give and to spend.</summary>
    void GetPlenty(OutGameAPIDataManager client)
    {
        client.Run(client.PostAddGem(3000, 3000, 300000, null));
        client.Run(client.PostDevelop(developLevel: 30, null));
        using var items = JsonDocument.Parse(File.ReadAllText(ProjectFolder.PathOf("content/tables/items.json")));
        foreach (var item in items.RootElement.EnumerateObject()) client.AddItem(item.Name, 50);
        foreach (var outfit in CharacterTable.Shared.Variations) client.Run(client.PostAddVariation(outfit.Id, null));
        driver.Wait(1);
        var refresh = client.Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(client.GetUserData);
        Assert.True(driver.WaitUntil(() => refresh.finished));
        Assert.True(refresh.returnData!.savedata.coin > 300000);
    }

    void Act()
    {
        int choice = random.Next(100);
        if (choice < 62 && Pressable() is { Count: > 0 } buttons)
        {
            var button = buttons[random.Next(buttons.Count)];
            Note("tap " + button.Name);
            Input.Feed.Tap(MiddleOf(button.Object));
        }
        else if (choice < 74)
        {
            var point = new Vector2(random.NextSingle(), random.NextSingle()) * Stage.ScreenSize;
            Note($"tap {point.X:F0},{point.Y:F0}");
            Input.Feed.Tap(point);
        }
        else if (choice < 90)
        {
            var key = keys[random.Next(keys.Length)];
            Note(key.ToString());
            driver.Press(key);
        }
        else if (choice < 94)
        {
            Note("type");
            Input.Feed.Type(random.Next(3) == 0 ? "<b>札" : "はな");
        }
        else if (choice < 99) Drag();
        else if (random.Next(3) == 0)
        {
            Note("restart");
            TitleScene.RebootScene();
        }
    }

    /// <summary>There is more to see than the table.</summary>
    void LeaveLongMatch()
    {
        if (Stage.SceneName != "GameKoikoi") matchBegan = Stage.Time;
        if (Stage.Time - matchBegan < LongestMatch) return;
        Note("leave the match");
        TitleScene.RebootScene();
        matchBegan = Stage.Time;
    }

    /// <summary>Somebody who is to try one screen of the house doesn't stay away from it for long.</summary>
    void ComeBack()
    {
        if (place.Length == 0 || SceneMenuButtonsController.instance is not { } house || house.lastPanel == place || random.Next(4) > 0) return;
        // Nobody gets there past whatever covers the house.
        if (Driver.Find("bar_home") is not { } bar || !Driver.IsReachable(bar)) return;
        Note("to " + place);
        house.ChangePanel(place);
    }

    void Drag()
    {
        Vector2 from = new Vector2(random.NextSingle(), random.NextSingle()) * Stage.ScreenSize, to = new Vector2(random.NextSingle(), random.NextSingle()) * Stage.ScreenSize;
        Note("drag");
        Input.Feed.Move(from);
        Input.Feed.Press(PointerButton.Left);
        for (int step = 1; step <= 5; step++)
        {
            Input.Feed.Move(Vector2.Lerp(from, to, step / 5f));
            driver.Frame();
        }
        Input.Feed.Release(PointerButton.Left);
        driver.Frame();
    }

    static List<Button> Pressable() => [.. Stage.FindAll<Button>().Where(static button => button.IsUsable && button.Name != "quit" && Driver.IsReachable(button.Object))];

    static bool IsAnythingPressable() => Stage.FindAll<Button>().Any(static button => button.IsUsable && Driver.IsReachable(button.Object));

    static Vector2 MiddleOf(SceneObject subject) => Stage.WorldToScreen(subject.Rect.WorldMiddle);

    void Note(string action)
    {
        actions.Enqueue($"{Stage.Time:F1} {action}");
        if (actions.Count > Remembered) actions.Dequeue();
    }

    /// <summary>One request in twenty never arrives, and one in ten takes some seconds.</summary>
    Task Blow(WebRequest request)
    {
        lock (late)
        {
            int luck = random.Next(100);
            if (luck < 5) throw new HttpRequestException("The wind has taken it.");
            if (luck >= 15 && !isSlow) return Task.CompletedTask;
            var gate = new TaskCompletionSource();
            late.Add((Stage.Time + (luck < 15 ? random.Next(1, 8) : slowest * random.NextSingle()), gate));
            Interlocked.Increment(ref held);
            return gate.Task;
        }
    }

    /// <summary>Stage time stands still until the server has answered, except to those who have to wait.</summary>
    void AwaitServer()
    {
        lock (late)
        {
            foreach (var (until, gate) in late.Where(one => one.Until <= Stage.Time).ToArray())
            {
                Interlocked.Decrement(ref held);
                gate.TrySetResult();
            }
            late.RemoveAll(static one => one.Gate.Task.IsCompleted);
        }
        SpinWait.SpinUntil(() => WebRequest.Running <= Volatile.Read(ref held), TimeSpan.FromSeconds(20));
    }

    /// <summary>What fails because of the weather is told in the log too.</summary>
    static bool IsWeather(string text) => text.Contains("The wind has taken it.", StringComparison.Ordinal);
}
