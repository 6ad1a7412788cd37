namespace Zuvanta.Tests;

/// <summary>Goes through everything that a player sees on coming home.</summary>
static class Arrival
{
    /// <summary>What closes or turns a page, the topmost first.</summary>
    static readonly string[] ways = ["MainCover", "button_close", "button_right", "button0", "cancel"];

    /// <summary>Starts the game with the server that players get, and goes home.</summary>
    public static void Start(Driver driver)
    {
        ServerLink.Open(LocalServer.Start).Wait();
        TitleScene.GoesOnByItself = true;
        Stage.LoadScene(OutGameAPIDataManager.loginSceneName);
        Assert.True(driver.WaitUntil(static () => Stage.SceneName == OutGameAPIDataManager.loginSceneName));
        Assert.True(Pass(driver));
    }

    /// <summary>Lets the server that starts next take the requests of developers, who can give things away.</summary>
    public static void AllowGifts()
    {
        string folder = Path.Combine(UserFolder.Data, "server");
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "settings.json"), """{ "TakesDeveloperRequests": true }""");
    }

    /// <summary>Taps until the way to the table can be tapped; false if that never happens.</summary>
    public static bool Pass(Driver driver)
    {
        const string table = "home_button_battle";
        if (!PassTo(driver, table)) return false;
        // The first page of help comes a moment after it.
        driver.Wait(0.5f);
        return PassTo(driver, table);
    }

    /// <summary>The back key closes whatever is open, and leads home at last.</summary>
    public static bool GoBackHome(Driver driver) => driver.WaitUntil(() =>
    {
        if (SceneMenuButtonsController.instance!.lastPanel == "home") return true;
        driver.Press(Key.Escape);
        driver.Wait(0.5f);
        return false;
    }) && Pass(driver);

    /// <summary>The same until something else can be tapped.</summary>
    public static bool PassTo(Driver driver, string wanted) => driver.WaitUntil(() =>
    {
        if (IsReachable(wanted)) return true;
        foreach (string way in ways)
        {
            if (!IsReachable(way)) continue;
            driver.Tap(way);
            break;
        }
        return false;
    }, 60);

    static bool IsReachable(string name) => Driver.Find(name) is { } found && Driver.IsReachable(found);
}
