/*
 * Plays through the girls' room in the running client: presents, levels, outfits, staging,
 * stories, the back key and fades that are cut short. Each test begins with Start, and those that
 * put something into the account call Arrival.AllowGifts before it, then Ask for the addition and
 * for the user data again. After that they act through Tap, Hold or the room's own methods and
 * wait on what the client holds or shows. GiveAll builds on Hold and also sees the new level
 * through, while HearAtTheTable leaves for a match and comes back home.
 */
namespace Zuvanta.Tests;

/// <summary>A girl's way from the first present to her own call at the table, with the server that players get.</summary>
public sealed class GirlsRoomTests : GameStage, IDisposable
{
    const string Outfit = "10010012", OwnCall = "30011101";

    readonly LocalFiles files = new();

    public GirlsRoomTests() => driver.BeforeFrame = AwaitRequests;

    /// <summary>
    /// Read anew at each use, so that after a restart the checks see the instance that is current
    /// then and not one kept from before.
    /// </summary>
    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    static OutGameAPIDataManager.JSONEffects Effects => Client.userDataFromServer!.user_data.effects;

    public void Dispose()
    {
        Stage.Reset();
        files.Dispose();
    }

    [Fact]
    public void A_girl_rises_dresses_and_calls_a_yaku_in_her_own_words_also_after_a_restart()
    {
        Arrival.AllowGifts();
        Start();
        Ask<OutGameAPIDataManager.AddVariationResponseFormat>(static status => Client.PostAddVariation(Outfit, status));
        // The later steps read the client's copy of the user data, so it is loaded again after the
        // outfit has been added.
        Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(Client.GetUserData);

        Tap("bar_sorrin");
        Tap("tab_present");
        // GiveAll waits for a higher level in each of the three rounds, and the third must end at
        // level 4.
        for (int present = 0; present < 3; present++) GiveAll(present);
        Assert.Equal(4, Effects.char_level);

        Tap("tab_outfit");
        Tap("ClickableGatyaIcon_" + Outfit);
        Assert.True(driver.WaitUntil(static () => Client.GetFullMainCharacterID() == Outfit));
        Assert.True(driver.WaitUntil(static () => Driver.Find("characterInfoArea/names/variation")?.Get<Label>()!.Text == "商い日和"));

        Tap("tab_staging");
        // The row alone is not enough: open requests could still change the page while the test
        // scrolls to it.
        Assert.True(driver.WaitUntil(static () => Driver.Find("StagingRow_1100") != null && Client.RequestIDsEmpty()));
        ScrollTo("StagingRow_1100");
        Tap("StagingRow_1100/EffectSubPanelSelectionIcons/VoiceButton");
        Tap(OwnCall + "/InvisibleButton");
        Tap("main_button_ok");
        Assert.True(driver.WaitUntil(static () => Client.RequestIDsEmpty() && Driver.Find("main_button_ok") == null));
        Assert.Equal(OwnCall, Effects.ef_setting.sanko.voice);

        HearAtTheTable();
        // The level, outfit and call are compared again after the restart, so they must have been
        // kept outside the running client.
        files.Restart();
        Start();
        Assert.Equal((4, Outfit, OwnCall), (Effects.char_level, Client.GetFullMainCharacterID(), Effects.ef_setting.sanko.voice));
        Tap("bar_sorrin");
        // The label may not be there yet; then the whole chain is null and counts as not ready.
        Assert.True(driver.WaitUntil(static () => Driver.Find("characterInfoArea/level")?.Get<Label>()!.Text.EndsWith('4') ?? false));
        HearAtTheTable();
    }

    [Fact]
    public void Whoever_only_looks_in_reads_about_the_room_another_time()
    {
        Start();
        var house = SceneMenuButtonsController.instance!;
        var read = SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp;
        // Without its entry the help page counts as unread, and the entry's return shows that it
        // has been opened.
        read.Remove("100002");
        house.ChangePanel("sorrin");
        Assert.True(driver.WaitUntil(static () => MainTamsuCanvasController.instance is { mainPanel.ActiveSelf: true }));
        house.ChangePanel("menu");
        // Two seconds are left for the help to come by mistake. It must neither be marked as read
        // nor pull the player out of the menu.
        driver.Wait(2);
        Assert.Equal(("menu", false), (house.lastPanel, read.ContainsKey("100002")));
        house.ChangePanel("sorrin");
        Assert.True(driver.WaitUntil(() => read.ContainsKey("100002")));
    }

    [Fact]
    public void At_her_limit_a_girl_breaks_through_and_rises_on()
    {
        Arrival.AllowGifts();
        Start();
        Ask<OutGameAPIDataManager.AddItemResponseJSON>(static status => Client.PostAddItem("20010005", 30, status));
        Ask<int>(static status => Client.PostDevelop(39, status));
        Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(Client.GetUserData);

        Tap("bar_sorrin");
        Tap("tab_present");
        // Places count from zero, so this is the fifth present. It brings her to level 40, where
        // level and limit meet and the way to the limit page opens.
        GiveAll(4);
        Assert.Equal((40, 40), (Effects.char_level, Effects.cap_level));
        Tap("main_button_limit");
        driver.Wait(1);
        // Hold finds the presents by the name of their row, so it serves here too: the first hold
        // lifts the limit from 40 to 60, and only then can the second lift the level above 40.
        Hold(4);
        Assert.True(driver.WaitUntil(static () => Effects.cap_level == 60));
        driver.Wait(1);
        Hold(4);
        Assert.True(driver.WaitUntil(static () => Effects.char_level > 40));
    }

    [Fact]
    public void The_back_key_leads_from_a_page_to_all_girls_and_then_home()
    {
        Start();
        Tap("bar_sorrin");
        // The second round shows that the page can be entered and left again. Escape stays within
        // the room here, so lastPanel is still sorrin; only the Escape after the loop, pressed
        // among all girls, leads home.
        for (int time = 0; time < 2; time++)
        {
            Tap("tab_outfit");
            Assert.True(driver.WaitUntil(static () => Driver.Find("changeCharButton") is { IsActive: true }));
            driver.Wait(1);
            driver.Press(Key.Escape);
            Assert.True(driver.WaitUntil(static () => Driver.Find("changeCharButton") is not { IsActive: true }, 2));
            driver.Wait(1);
            Assert.Equal("sorrin", SceneMenuButtonsController.instance!.lastPanel);
        }
        driver.Press(Key.Escape);
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance!.lastPanel == "home", 2));
    }

    [Fact]
    public void A_girl_who_has_not_been_met_stays_away_and_tells_where_she_is()
    {
        Start();
        string main = Client.GetMainCharacterID();
        // She needs a sign and must not be owned yet. First throws if the table has nobody like
        // that, so the test can't pass without a stranger.
        var stranger = CharacterTable.Shared.Characters.First(static girl => girl.Sign.Length > 0 && !Client.HasCharacter(girl.Id));
        Tap("bar_sorrin");
        Tap("Sorrin_" + stranger.Id);
        Assert.True(driver.WaitUntil(() => Stage.FindAll<Label>().Any(label => label.Object.IsActive && label.Text.Contains(stranger.Name + "とは、生肖神社で", StringComparison.Ordinal))));
        Assert.Equal(main, Client.GetMainCharacterID());
    }

    [Fact]
    public void Who_leaves_before_the_chosen_girl_has_come_finds_her_alone()
    {
        Arrival.AllowGifts();
        Start();
        Ask<OutGameAPIDataManager.AddVariationResponseFormat>(static status => Client.PostAddVariation("10020011", status));
        Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(Client.GetUserData);
        Tap("bar_sorrin");
        driver.Wait(1);
        // Set only when the room is open, so that it is the girl chosen next who comes late. The
        // test goes home as soon as her id is the main one, without waiting for her figure.
        Catalogue.Slowness = static _ => 2;
        Tap("Sorrin_002");
        Assert.True(driver.WaitUntil(static () => Client.GetMainCharacterID() == "002"));
        Tap("bar_home");
        driver.Wait(3);
        Tap("bar_sorrin");
        driver.Wait(3);
        // A figure that arrived late must not stand beside the one built on return, so the parent
        // has exactly one child.
        Assert.Single(Driver.Find("CharacterAnimationFullBodyParent")!.Children);
    }

    [Fact]
    public void However_quickly_the_player_goes_on_she_is_seen_again()
    {
        Arrival.AllowGifts();
        Start();
        Tap("bar_sorrin");
        driver.Wait(1);
        var room = MainTamsuCanvasController.instance!;
        var place = Driver.Find("CharacterAnimationFullBodyParent")!;
        room.ShowFullCharacterBody();
        driver.Wait(0.5f);
        room.CloseFullCharacter();
        // The next panel is asked for a tenth of a second after closing, while she may still be
        // fading. Whatever was cut short, her group must end at full alpha.
        driver.Wait(0.1f);
        room.ShowPresentPanel();
        driver.Wait(1);
        Assert.Equal(1, place.Get<Group>()!.Alpha);
        room.ShowFullCharacterBody();
        driver.Wait(0.1f);
        // Switching the whole room off in the middle of the change is the harder case, as what was
        // running there is interrupted and she must still be fully visible afterwards.
        room.Object.ActiveSelf = false;
        driver.Wait(0.1f);
        room.Object.ActiveSelf = true;
        driver.Wait(1);
        Assert.Equal(1, place.Get<Group>()!.Alpha);
    }

    [Fact]
    public void Her_stories_lead_back_to_her()
    {
        Start();
        Tap("bar_sorrin");
        Tap("tab_story");
        // The list takes taps when it is there.
        Assert.True(driver.WaitUntil(() =>
        {
            if (SceneMenuButtonsController.instance!.lastPanel == "sorrin") return true;
            if (Driver.Find("main_button_return") is { } back && Driver.IsReachable(back)) driver.Tap(back);
            return false;
        }));
        Tap("tab_profile");
        Assert.Equal("Normal/Right", Driver.Find("CharacterAnimationFullBodyParent")!.GetInChildren<FigureView>()!.Player!.Current(0)!.Name);
    }

    /// <summary>Whatever is tapped and however soon, nothing breaks and nothing gets stuck.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_room_takes_any_taps(int seed)
    {
        Start();
        Tap("bar_sorrin");
        Tap("tab_profile");
        // A fixed seed gives the same row of numbers in each run, which helps to repeat a failure.
        var random = new Random(seed);
        for (int i = 0; i < 150; i++)
        {
            // Gathered afresh in each round, because the last tap may have changed the page.
            // Buttons that are covered, unusable or lead out of the room are left out.
            Button[] buttons = [.. Stage.FindAll<Button>().Where(static button => button.IsUsable && Driver.IsReachable(button.Object) && !LeadsAway(button.Object))];
            if (buttons.Length > 0)
            {
                Input.Feed.Move(Stage.WorldToScreen(buttons[random.Next(buttons.Length)].Rect.PointToWorld(default)));
                Input.Feed.Press(PointerButton.Left);
                // About one press in eight is held for 0.8 seconds, so that long presses are mixed
                // in among the taps.
                driver.Wait(random.Next(8) == 0 ? 0.8f : 0);
                Input.Feed.Release(PointerButton.Left);
            }
            driver.Wait(random.NextSingle() * 0.7f);
        }
        driver.Wait(10);
        // Being able to get home after ten quiet seconds is the proof that nothing is stuck.
        Assert.True(Arrival.GoBackHome(driver));

        static bool LeadsAway(SceneObject button) => button.Name == "tab_story" || button.Name.StartsWith("bar_", StringComparison.Ordinal) || button.Parent!.Name == "Sorrin_Button_Mission";
    }

    /// <summary>Plays against the computer: both sides show how she is staged, and her line is what sounds.</summary>
    void HearAtTheTable()
    {
        QuickMatch.Train(0);
        Assert.True(driver.WaitUntil(static () => GameKoikoi2.GetInstance() is { IsInit: true }, 60));
        int own = GlobalStates.GetPlayerTeban();
        Assert.Equal(Outfit, GameKoikoi2.GetVariationID(own));
        // The clip is loaded by its address to compare it with the one that sounds. The yaku is
        // shown directly, so no round has to be played until one is made.
        var call = Catalogue.LoadNow<SoundClip>("Voice_001/" + OwnCall).Result!;
        YakuAnime2.GetInstance()!.Show(own, Yakus.Sanko, 0, static () => { });
        Assert.True(driver.WaitUntil(() => GameVoice.OfSeat(0)!.audioSource is { IsPlaying: true } voice && voice.Clip == call));
        GameKoikoi2.GetInstance()!.SceneBack();
        Tap("bar_home");
        // Ends at home with whatever opens there passed, so the caller can go on with Start or the
        // next tap.
        Assert.True(Arrival.Pass(driver));
    }

    /// <summary>Holds a present until there is none left or needed, and goes through everything that comes of a new level.</summary>
    void GiveAll(int place)
    {
        // Kept in a local, because Effects reads the current data at each use and would otherwise
        // be compared with itself. A missing level counts as 0.
        int level = Effects.char_level ?? 0;
        Hold(place);
        Assert.True(driver.WaitUntil(() => Effects.char_level > level));
        Tap("main_button_close");
        // The presents are laid out anew.
        driver.Wait(0.5f);
        Assert.True(driver.WaitUntil(static () => Client.RequestIDsEmpty()));
    }

    void Hold(int place)
    {
        // Help opens a moment after the page.
        driver.Wait(0.5f);
        Assert.True(Arrival.PassTo(driver, "present1Area/GatyaIcon"));
        // The row fades in and can be laid out anew, so the press waits until the icon is there,
        // uncovered and fully opaque.
        Assert.True(driver.WaitUntil(() => Present() is { } present && Driver.IsReachable(present) && Group.AlphaOf(present) == 1));
        Input.Feed.Move(Stage.WorldToScreen(Present()!.Rect.WorldPosition));
        Input.Feed.Press(PointerButton.Left);
        // Long enough for the half second before holding counts and the further second in which
        // the presents are given.
        driver.Wait(1.8f);
        Input.Feed.Release(PointerButton.Left);
        driver.Frame();

        // Null unless the row has its five places and this one holds an icon, which keeps the wait
        // going while the row is being built.
        SceneObject? Present() => Driver.Find("present1Area") is { Children.Count: 5 } row && row.Children[place].Name == "GatyaIcon" ? row.Children[place] : null;
    }

    /// <summary>Asks the server for something and waits for it.</summary>
    void Ask<T>(Func<OutGameAPIRequestStatus<T>, Steps> ask)
    {
        var request = Client.Ask(ask);
        // Waits for the end of the request, not for its success; the callers see the outcome in
        // the data they check later.
        Assert.True(driver.WaitUntil(() => request.finished));
    }

    void ScrollTo(string row)
    {
        var found = Driver.Find(row)!;
        var list = found.GetInParents<ScrollView>()!;
        // Puts the row in the middle of the list: one at -600 in a list 400 high gives 600 - 200 =
        // 400. The frame after it lets the list move before anything is tapped.
        list.Offset = new(0, -found.Rect.LocalPosition.Y - list.Rect.Height / 2);
        driver.Frame();
    }

    void Tap(string name)
    {
        Assert.True(Arrival.PassTo(driver, name), $"{name} can't be reached.");
        driver.Tap(name);
    }

    void Start() => Arrival.Start(driver);
}
