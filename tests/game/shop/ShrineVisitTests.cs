namespace Zuvanta.Tests;

/// <summary>Draws at the shrine as players make them, with the server that they get.</summary>
public sealed class ShrineVisitTests : GameStage, IDisposable
{
    const int Single = 10;

    /// <summary>What closes whatever a player finds on coming home.</summary>
    static readonly string[] ways = ["MainCover", "button_close", "button_right", "button0"];

    readonly LocalFiles files = new();

    public ShrineVisitTests()
    {
        driver.BeforeFrame = AwaitRequests;
        // At midnight there would be a bonus in between, and news.
        LocalServer.Clock = DayClock.AtFestival("16");
    }

    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    static int Gems => Client.userDataFromServer!.user_data.savedata.free_gem;

    public void Dispose()
    {
        Stage.Reset();
        files.Dispose();
        LocalServer.Clock = TimeProvider.System;
    }

    [Fact]
    public void The_first_ten_draws_and_a_wish_bring_a_girl_who_comes_along_to_the_table()
    {
        Arrival.Start(driver);
        Assert.Equal(100, Gems);
        EnterShrine();
        Tap("gacha_button_right");
        Tap("small_window_button_worship");
        // Nobody leaves by the back key before there is something to see.
        for (int i = 0; i < 8; i++)
        {
            driver.Wait(0.4f);
            GoBack();
        }
        Assert.Equal("gacha", SceneMenuButtonsController.instance!.lastPanel);
        Tap("gacha_button_end");
        Assert.Equal(0, Gems);

        Tap("gacha_ogamigauge");
        Assert.True(driver.WaitUntil(() => Reachable("gacha_button_wishes") != null));
        driver.Wait(0.5f);
        var stranger = CharacterTable.Shared.Characters.Last(static girl => girl.Sign.Length > 0 && !Client.HasCharacter(girl.Id));
        var face = Stage.FindAll<Picture>().Single(picture => picture.Object.Name == "girl" && picture.Address == CharacterTable.Shared.FindVariation($"1{stranger.Id}0011")!.IconAddress);
        driver.Tap(face.Object.Parent!);
        driver.Wait(0.5f);
        Tap("gacha_button_left");
        Tap("small_window_button_worship");
        Tap("gacha_button_end");
        Assert.True(Client.HasCharacter(stranger.Id));

        Tap("bar_sorrin");
        Tap("Sorrin_" + stranger.Id);
        Assert.True(driver.WaitUntil(() => Client.GetMainCharacterID() == stranger.Id && Client.RequestIDsEmpty()));
        QuickMatch.Train(0);
        Assert.True(driver.WaitUntil(static () => GameKoikoi2.GetInstance() is { IsInit: true }, 60));
        Assert.Equal($"1{stranger.Id}0011", GameKoikoi2.GetVariationID(GlobalStates.GetPlayerTeban()));
    }

    /// <summary>Where the draw is offered lies what agrees to the price, as soon as the question comes.</summary>
    [Fact]
    public void Two_quick_taps_ask_for_the_price_and_dont_pay_it()
    {
        Arrival.Start(driver);
        EnterShrine();
        Tap("gacha_button_right");
        Assert.True(driver.WaitUntil(() => Reachable("small_window_button_worship") != null));
        Input.Feed.Tap(Input.Pointer);
        driver.Wait(1);
        Assert.Equal(100, Gems);
        Tap("small_window_button_worship");
        Assert.True(driver.WaitUntil(static () => Gems == 0));
    }

    [Fact]
    public void One_draws_again_from_the_results_and_comes_back_to_the_shrine()
    {
        Arrival.Start(driver);
        EnterShrine();
        Tap("main_button_triangleB_toRight");
        driver.Wait(0.5f);
        Tap("gacha_button_left");
        for (int draws = 1; draws <= 3; draws++)
        {
            Tap("small_window_button_worship");
            Assert.True(driver.WaitUntil(() => Gems == 100 - 30 * draws, 10));
            if (draws < 3) Tap("gacha_button_more");
        }
        Tap("gacha_button_end");
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaEffect>() == null));
        Assert.Empty(SettingsSaveDataManager.LoadLocalSaveData().gachaHistoryData.gachas);
        // There isn't enough for a fourth time.
        Tap("gacha_button_left");
        Tap("small_window_button_shop");
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance!.lastPanel == "shop"));
    }

    /// <summary>The program ends so many seconds after the player has decided to draw; at 0 the request is on its way, and its reply is lost.</summary>
    [Fact]
    public void A_draw_costs_and_is_shown_once_whenever_the_program_ends()
    {
        Assert.Equal(0, Return());
        int gems = Gems;
        foreach (float seconds in (float[])[-1, 0, Frame, 0.2f, 0.5f, 1, 2, 3.5f, 5, 30])
        {
            EnterShrine();
            Tap("gacha_button_left");
            Assert.True(driver.WaitUntil(() => Reachable("small_window_button_worship") != null));
            driver.Wait(0.3f);
            if (seconds >= 0)
            {
                driver.Tap("small_window_button_worship");
                // A quick server may have answered already.
                Assert.True(driver.WaitUntil(() => WebRequest.Running > 0 || Gems < gems));
                gems -= Single;
            }
            if (seconds > 0) driver.Wait(seconds);
            AwaitRequests();

            Stage.Reset();
            files.Restart();
            bool wasSeen = seconds is < 0 or > 20;
            Assert.Equal((seconds, wasSeen ? 0 : 1), (seconds, Return()));
            Assert.Equal((seconds, gems), (seconds, Gems));
        }
        files.Restart();
        Assert.Equal(0, Return());
    }

    void EnterShrine()
    {
        Tap("bar_gacha");
        Assert.True(driver.WaitUntil(static () => Stage.Find<GachaController>() is { m_mode: ControllerBase.MODE_MAIN }));
        driver.Wait(0.5f);
    }

    /// <summary>Starts the game and tells how often earlier results were shown on the way home.</summary>
    int Return()
    {
        int shown = 0;
        ServerLink.Open(LocalServer.Start).Wait();
        TitleScene.GoesOnByItself = true;
        Stage.LoadScene(OutGameAPIDataManager.loginSceneName);
        // Help and results come one after the other, each a moment after the way is free.
        for (int free = 0; free < 2; free++)
        {
            Assert.True(driver.WaitUntil(() =>
            {
                if (Stage.Find<SmallWindowReceiveItemController>() is { m_mode: ControllerBase.MODE_MAIN } window)
                {
                    Assert.Equal("前回の「生肖神社」結果", window.Object.FindDeep("text_title")!.Get<Label>()!.Text);
                    shown++;
                    window.stop();
                }
                else if (ways.Select(Driver.Find).FirstOrDefault(static way => way != null && Driver.IsReachable(way)) is { } way) driver.Tap(way);
                return Reachable("home_button_battle") != null;
            }, 60));
            driver.Wait(1.5f);
        }
        return shown;
    }

    /// <summary>Taps the one that can be seen; each page of the shrine has buttons of the same names.</summary>
    void Tap(string name)
    {
        Assert.True(driver.WaitUntil(() =>
        {
            if (Reachable(name) != null) return true;
            if (Reachable("button_close") is { } help) driver.Tap(help);
            return false;
        }, 90), $"{name} can't be reached.");
        driver.Wait(0.3f);
        driver.Tap(Reachable(name)!);
    }

    static SceneObject? Reachable(string name) => Stage.FindAll<Button>().Select(static button => button.Object).FirstOrDefault(button => button.Name == name && Driver.IsReachable(button));
}
