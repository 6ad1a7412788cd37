using Zuvanta.Tests.Story;

namespace Zuvanta.Tests;

/// <summary>A player who goes to festivals, through the real screens and with the server that players get. It is the first week of 花札祭り.</summary>
public abstract class FestivalStage : OnlineStage
{
    readonly DayClock clock;
    readonly StoryReader reader = new() { Skips = true };

    protected FestivalStage() : this(DayClock.AtFestival("16")) { }

    FestivalStage(DayClock clock) : base(clock: clock) => this.clock = clock;

    /// <summary>The festivals in turn, with the story with which each begins.</summary>
    protected static (string Id, string Story)[] Festivals { get; } = [("16", "61300101"), ("7", "61300601"), ("19", "61300301")];

    /// <summary>The player can act at the festival, and sees its ground.</summary>
    protected static bool IsOpen => Stage.Find<BattleEventController>() is { m_mode: ControllerBase.MODE_MAIN } festival && festival.Object.Find("screenBg") != null;

    protected static OutGameAPIDataManager.GetBattleInfoResponse.EventItem Festival => BattleEventController.item!;

    static int Gems => OutGameAPIDataManager.instance!.userDataFromServer!.user_data.savedata.free_gem;

    /// <summary>Weeks pass before the game is started.</summary>
    protected void Wait(int weeks) => clock.Ahead += TimeSpan.FromDays(7 * weeks);

    /// <summary>A week passes while the game is open.</summary>
    protected void PassWeek()
    {
        Wait(weeks: 1);
        OutGameAPIDataManager.instance!.Run(OutGameAPIDataManager.instance.CheckServerStatus());
    }

    /// <summary>Comes home and follows the banner of the festival.</summary>
    protected void Visit()
    {
        TitleScene.GoesOnByItself = true;
        Stage.LoadScene(OutGameAPIDataManager.loginSceneName);
        Assert.True(Arrival.Pass(driver));
        var banner = Stage.Find<HomeBannerAreaController>()!.banners.Children[0].FindDeep("button")!;
        Input.Feed.Tap(Stage.WorldToScreen(banner.Rect.WorldMiddle));
    }

    /// <summary>Reads the story with which the festival begins. What it brings is shown there.</summary>
    protected void Read(string story)
    {
        Await(static () => GameStory.GetInstance() != null);
        Assert.Equal(story, StoryMenuController.info.story_id);
        // Whoever has come by it isn't told of it as something new.
        Assert.Equal(1, SettingsSaveDataManager.LoadLocalSaveData().storyViewedData.db["3"][story]);
        int gems = Gems;
        Await(() => !reader.Act(), limit: 600);
        Tap("main_button_close");
        Await(static () => IsOpen);
        // Help comes up at the first visit.
        Assert.True(Arrival.PassTo(driver, "Event_Button_Start"));
        Assert.Equal((gems + 5, false), (Gems, StoryMenuController.info.active));
        // A page explains the festival.
        driver.Wait(0.5f);
        Assert.True(Arrival.PassTo(driver, "Event_Button_Start"));
    }

    /// <summary>Plays a match of the festival and comes back to it.</summary>
    /// <param name="atResult">What is done there before.</param>
    protected void Play(Action? atResult = null)
    {
        Tap("Event_Button_Start");
        PlayUntil(static () => IsAtResult);
        atResult?.Invoke();
        LeaveResult();
        if (GlobalStates.gameStates.IsRaidBattleGame())
        {
            // Such a match ends with what it has done for the great one.
            Await(static () => Stage.Find<RaidGameEnd>() is { activeMode: RaidGameEnd.Mode.Main }, limit: 200);
            Tap("RaidEvent_GameEnd_Return");
        }
        Await(static () => IsOpen);
    }
}
