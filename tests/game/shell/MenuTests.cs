/*
 * Uses the drawers of the menu as a player would, by taps and keys, and checks what is kept on the
 * machine and by the server. GoToMenu starts a local server, passes the title and whatever a day
 * begins with, and has to come first in a test. Open then opens one drawer and waits until its
 * closing button can be reached. Data and Client look up the present player at each use. Where an
 * answer of the server is needed, a test waits for it before it compares.
 */
namespace Zuvanta.Tests;

/// <summary>The drawers of the menu, with the server that players get.</summary>
public sealed class MenuTests : PlayerStage
{
    /// <summary>Each drawer and the button by which it is closed.</summary>
    static readonly (string Drawer, string Close)[] drawers =
    [
        ("settings", "button_close"), ("profile", "main_button_return"), ("hogyoku", "button_close"), ("itemlist", "button_close"), ("birthday", "button_close"),
        ("stamp", "button_close"), ("account", "button_close"), ("information", "button_close"), ("howto", "button_close"), ("help", "main_button_close"),
    ];

    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    /// <summary>
    /// Looked up at each use, because a test may sign in again or ask for the player anew; a
    /// reference kept from before could be out of date.
    /// </summary>
    static OutGameAPIDataManager.UserDataJSONFormatChild Data => Client.userDataFromServer!.user_data;

    /// <summary>
    /// Each drawer is closed once by its button and once by the back key. The second opening
    /// follows the first closing without a pause, so a drawer that is still leaving has to come
    /// back.
    /// </summary>
    [Fact]
    public void Every_drawer_opens_and_closes_again_and_again()
    {
        GoToMenu();
        foreach (var (drawer, close) in drawers)
        {
            Open(drawer, close);
            driver.Tap(close);
            Open(drawer, close);
            driver.Wait(0.5f);
            GoBack();
            Assert.True(driver.WaitUntil(static () => IsReachable("menu_button_settings")), drawer);
        }
        GoBack();
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance!.lastPanel == "home"));
    }

    /// <summary>The profile closes with the menu, and has no time to.</summary>
    [Fact]
    public void Who_comes_back_at_once_finds_the_menu_without_the_profile()
    {
        GoToMenu();
        Open("profile", "main_button_return");
        driver.Wait(0.5f);
        // Both taps follow each other without a pause, so the menu is asked for again while the
        // profile is still closing.
        driver.Tap("bar_home");
        driver.Tap("bar_menu");
        driver.Wait(1);
        Assert.Null(Driver.Find("ProfilePanelController"));
        Open("settings", "button_close");
    }

    /// <summary>
    /// Volumes move by 0.1 a tap: two taps up take the effects from 0.5 to 0.7, one down takes the
    /// music to 0.4, and the voices, left alone, show the start. The mixer is checked before the
    /// drawer closes, because a setting has to act at once.
    /// </summary>
    [Fact]
    public void Settings_act_at_once_and_last()
    {
        GoToMenu();
        Open("settings", "button_close");
        driver.Tap("se/plus");
        driver.Tap("se/plus");
        driver.Tap("bgm/minus");
        driver.Tap("stamp/toggle");
        Assert.Equal(GameConfig2.GetVolumeDB(7), Mixer.FindGroup("SE")!.Decibels, 0.01f);
        Assert.False(GlobalStates.gameConfig2.dispStamp);
        driver.Tap("button_close");
        driver.Wait(0.5f);
        // Restarts the files and goes in again, so the values below have to come from what was
        // stored and not from memory.
        files.Restart();
        GoToMenu();
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        Assert.Equal((0.4f, 0.7f, 0.5f), (saved.bgmVolume, saved.seVolume, saved.voiceVolume));
        // A config of its own, loaded anew, because the shared one could still hold the value from
        // the tap.
        var config = new GameConfig2();
        config.Load();
        Assert.False(config.dispStamp);
    }

    [Fact]
    public void Things_tell_how_many_there_are()
    {
        GoToMenu();
        // A thing is listed if it is to be displayed and there is at least one of it. The second
        // lacks display and the third a quantity, so just the bell remains.
        Data.item =
        [
            new() { item_id = "20010001", item_name = "鈴", quantity = 12345, display = true }, new() { item_id = "20010002", quantity = 3 },
            new() { item_id = "20010003", display = true },
        ];
        Open("itemlist", "button_close");
        var thing = Assert.Single(Driver.Find("ItemsContentParent")!.Children);
        Assert.Equal("12,345", thing.Find<Label>("item/GatyaIcon/numTMP")!.Text);
        driver.Tap("thing");
        driver.Wait(0.5f);
        Assert.Equal(("鈴", "12,345"), (TextOf("small_window_itemInfo/window/text_title"), TextOf("GatyaIconArea/GatyaIcon/numTMP")));
        var frame = thing.Find("item/GatyaIcon/selected_frame")!;
        // The frame marks the thing as long as its window is open, and has to go when that closes.
        Assert.True(frame.ActiveSelf);
        driver.Tap("main_button_close");
        driver.Wait(0.5f);
        Assert.False(frame.ActiveSelf);
    }

    [Fact]
    public void A_title_and_a_name_are_kept_by_the_server()
    {
        GoToMenu();
        Open("profile", "main_button_return");
        driver.Tap("OpenShogoEditButton");
        Assert.True(driver.WaitUntil(static () => IsReachable("title@10002")));
        driver.Tap("title@10002");
        driver.Tap("Shogo2Button");
        driver.Wait(0.1f);
        driver.Tap("title@20001");
        // Read before confirming, while the buttons show the choice. The plate joins both halves
        // without a space, and so does this.
        string title = TextOf("Shogo1Button/main_text_TMP") + TextOf("Shogo2Button/main_text_TMP");
        driver.Tap("ShogoEditPanel/confirm");
        Assert.True(driver.WaitUntil(() => TextOf("plate/Shogo1Text") == title));

        Tap("OpenNameEditButton");
        driver.Wait(0.2f);
        // A name of blanks can't be confirmed, and blanks around a name are cut off: " さくや "
        // becomes "さくや".
        Driver.Find("nameInput")!.Get<TextField>()!.Text = "  ";
        Assert.False(Driver.Find("NameEditPanel/confirm")!.Get<Button>()!.Interactable);
        Driver.Find("nameInput")!.Get<TextField>()!.Text = " さくや ";
        driver.Tap("NameEditPanel/confirm");
        Assert.True(driver.WaitUntil(static () => TextOf("plate/PlayerNameText") == "さくや"));

        // Asks the server for the player again, so the comparison below tests what it has kept and
        // not what the screen has just set.
        var refresh = Client.Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(Client.GetUserData);
        Assert.True(driver.WaitUntil(() => refresh.finished));
        Assert.Equal((title, "さくや"), (Data.title_name, Data.profile.player_name));
    }

    [Fact]
    public void The_records_can_be_turned_after_another_page_covered_them_in_the_middle_of_a_turn()
    {
        GoToMenu();
        Open("profile", "main_button_return");
        driver.Tap("RecordGroup/right");
        // Covers the cards right after the tap, while they are still turning. The turn must count
        // nevertheless, or page 1 would not be the one shown.
        driver.Tap("OpenNameEditButton");
        driver.Wait(0.5f);
        driver.Tap("editor_button_return");
        driver.Wait(0.5f);
        Assert.Equal([1], Shown());
        driver.Tap("RecordGroup/right");
        driver.Wait(0.5f);
        Assert.Equal([2], Shown());

        // Gives the index of each active page, so two pages left side by side by a broken turn
        // would show as two numbers.
        static int[] Shown() => [.. Driver.Find("recordCardsParent")!.Children.Index().Where(static page => page.Item.ActiveSelf).Select(static page => page.Index)];
    }

    [Fact]
    public void Each_yaku_made_at_the_table_has_its_place_in_the_profile()
    {
        GoToMenu();
        var made = new OutGameAPIDataManager.JSONMissionData();
        // The value is worked out before the entry is added, so the first deed gets 1 and the
        // sixteenth 16. As no two are alike, a counter that is filled from the wrong deed shows up
        // below.
        foreach (var deed in Results.ResultView2.yakuMissionIDs.Where(static deed => deed > 0)) made[$"{(int)deed}"] = new() { ["000"] = made.Count + 1 };
        var report = Client.Ask<OutGameAPIDataManager.MissionUpdateResponseFormat>(status => Client.PostMissionUpdate(made, status));
        Assert.True(driver.WaitUntil(() => report.finished));
        var told = Client.Ask<OutGameAPIDataManager.UserProfileResponseFormat>(status => Client.GetUserProfile("", status));
        Assert.True(driver.WaitUntil(() => told.finished));
        var p = told.returnData!.profile;
        // The counters stand in the order of yakuMissionIDs; whoever changes that order has to
        // change this list too.
        Assert.Equal(Enumerable.Range(1, 16).Cast<int?>(),
        [
            p.goko_cnt, p.siko_cnt, p.amesiko_cnt, p.sanko_cnt, p.hanami_cnt, p.tsukimi_cnt, p.nomi_cnt, p.inosika_cnt,
            p.red_cnt, p.blue_cnt, p.book_cnt, p.tane_cnt, p.tan_cnt, p.kasu_cnt, p.tesi_cnt, p.kuttuki_cnt,
        ]);
    }

    [Fact]
    public void Chosen_stamps_are_at_hand_at_the_table()
    {
        GoToMenu();
        // Both are read before the choice. Giving the second place the stamp of the first makes
        // the two change places, instead of leaving one stamp in both.
        string second = Data.savedata.stamp2, first = Data.savedata.stamp1;
        Open("stamp", "button_close");
        Assert.True(driver.WaitUntil(static () => IsReachable("stampSlot2")));
        driver.Tap("stampSlot2");
        driver.Tap("row/stamp");
        Assert.True(driver.WaitUntil(static () => IsReachable("button_ok")));
        driver.Wait(0.3f);
        driver.Tap("button_ok");
        driver.Wait(0.5f);
        driver.Tap("setting/confirm");
        // Waits instead of comparing at once, since the player's data change some time after the
        // tap.
        Assert.True(driver.WaitUntil(() => Data.savedata.stamp2 == first && Data.savedata.stamp1 == second));
    }

    [Fact]
    public void A_birthday_is_asked_for_until_there_is_one()
    {
        GoToMenu();
        Open("birthday", "button_close");
        Driver.Find("month/field/input")!.Get<TextField>()!.Text = "2";
        Driver.Find("day/field/input")!.Get<TextField>()!.Text = "30";
        // 30 February can't be registered but the 29th can: no year is asked for, so the leap day
        // has to be allowed.
        Assert.False(Driver.Find("registerButton")!.Get<Button>()!.Interactable);
        Driver.Find("day/field/input")!.Get<TextField>()!.Text = "29";
        driver.Tap("registerButton");
        Tap("button1");
        Assert.True(driver.WaitUntil(static () => IsReachable("menu_button_birthday")));
        Assert.Equal((2, 29), (Data.birth.month, Data.birth.day));
        Open("birthday", "button_close");
        // Once there is a birthday, the drawer shows it and has no button to register another.
        Assert.Equal(("2月29日", null), (TextOf("completedPanel/date"), Driver.Find("registerButton")));
    }

    [Fact]
    public void An_account_moves_to_another_machine_with_everything_and_can_be_deleted_there()
    {
        GoToMenu();
        // Kept so that the new folder can be joined to the same server, which alone knows the
        // account there.
        var server = ApiSettings.Current;
        var (user, coins, name) = (Client.userDataFromServer!.user_id, Data.savedata.coin, Data.profile.player_name);
        Open("account", "button_close");
        Assert.True(driver.WaitUntil(static () => IsReachable("userID/cover")));
        driver.Tap("userID/cover");
        driver.Tap("password/cover");
        Assert.True(driver.WaitUntil(static () => TextOf("password/text").Length > 0 && TextOf("userID/text").Length > 0));
        // Both fields are covered until they are tapped, so they can be read only after the wait
        // above.
        var (id, password) = (TextOf("userID/text"), TextOf("password/text"));

        using var elsewhere = new PlayerFolder();
        // An empty folder stands for the other machine: nothing of the old one's files is carried
        // over, and the id and password have to be enough.
        LocalFiles.Open(elsewhere.Path);
        ServerLink.OpenLater(() => server);
        // GoToMenu had let the title go on by itself; here it has to stop, because the taps below
        // choose to restore.
        TitleScene.GoesOnByItself = false;
        TitleScene.RebootScene();
        Tap("CautionObject");
        Tap("Title_tap");
        Tap("button0");
        Tap("restoreButton");
        Assert.True(driver.WaitUntil(static () => IsReachable("restore/window/restoreButton")));
        driver.Wait(0.3f);
        // By keys alone: Tab leads on and back, Enter on and into the game.
        driver.Press(Key.Tab);
        // The password comes first because the first Tab leads from the id to the password, and
        // the next one back.
        Input.Feed.Type(password);
        driver.Press(Key.Tab);
        Input.Feed.Type(id);
        driver.Press(Key.Enter);
        driver.Press(Key.Enter);
        Assert.True(Arrival.Pass(driver));
        Assert.Equal((user, coins, name), (Client.userDataFromServer!.user_id, Data.savedata.coin, Data.profile.player_name));

        Tap("bar_menu");
        Open("account", "button_close");
        Tap("delete");
        Tap("button1");
        driver.Wait(0.3f);
        // Deleting is asked about twice, and the pause lets the second box come up before it is
        // answered.
        Tap("button1");
        Assert.True(driver.WaitUntil(static () => Stage.SceneName == OutGameAPIDataManager.loginSceneName));
        Assert.Equal("", SettingsSaveDataManager.LoadLocalSaveData().fbname);
        Tap("CautionObject");
        Tap("Title_tap");
        Tap("button0");
        // A name is asked for as of a new player, so the title no longer finds the deleted
        // account.
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput") != null));
    }

    /// <summary>Taps a drawer until what is in it can be closed.</summary>
    void Open(string drawer, string close)
    {
        Assert.True(driver.WaitUntil(() => IsReachable("menu_button_" + drawer)), drawer);
        driver.Tap("menu_button_" + drawer);
        Assert.True(driver.WaitUntil(() => IsReachable(close)), drawer);
        // Being reachable is not yet being at rest; the pause lets the drawer finish its way in
        // before a test taps inside it.
        driver.Wait(0.5f);
    }

    /// <summary>
    /// Can be called again in the same test, as after a restart of the files, because it opens the
    /// server link and the title anew.
    /// </summary>
    void GoToMenu()
    {
        ServerLink.Open(LocalServer.Start).Wait();
        TitleScene.GoesOnByItself = true;
        Stage.LoadScene(OutGameAPIDataManager.loginSceneName);
        Assert.True(driver.WaitUntil(static () => Stage.SceneName == OutGameAPIDataManager.loginSceneName));
        Assert.True(Arrival.Pass(driver));
        // What a day begins with may come a moment later.
        driver.Wait(1);
        // Passes once more, since a window that came late would cover the bar and swallow the tap.
        Assert.True(Arrival.PassTo(driver, "bar_menu"));
        driver.Tap("bar_menu");
        Assert.True(driver.WaitUntil(static () => IsReachable("menu_button_settings")));
        driver.Wait(0.5f);
    }

    /// <summary>
    /// False also when there is no such object, so it can be waited on before a screen exists.
    /// </summary>
    static bool IsReachable(string name) => Driver.Find(name) is { } found && Driver.IsReachable(found);
}
