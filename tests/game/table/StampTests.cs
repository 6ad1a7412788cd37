/*
 * Covers the stamps players send each other: the slots that show them at the seats and the window
 * in which one is chosen. The slot tests call Show directly and go by its result, while the window
 * tests tap, press keys or wait and then look at whether the window is shown and the table free.
 */
namespace Zuvanta.Tests;

public sealed class StampTests : TableStage
{
    static GameStampSelect Window => GameStampSelect.GetInstance()!;

    [Fact]
    public void A_seat_shows_one_stamp_at_a_time_and_none_while_silenced()
    {
        var slot = views.Stamps[1];
        slot.IsMute = true;
        Assert.False(slot.Show("50010001", false));
        slot.IsMute = false;
        Assert.True(slot.Show("50010001", false));
        driver.Wait(0.5f);
        // The first stamp is still up after 0.5 s, so the second is refused, not queued. It is
        // accepted once the balloon has gone.
        Assert.False(slot.Show("50010002", false));
        Assert.NotNull(Driver.Find("stamp_other/balloon/stamp"));
        driver.Wait(2);
        Assert.Null(Driver.Find("stamp_other/balloon"));
        Assert.True(slot.Show("50010002", false));
    }

    [Fact]
    public void A_stamp_that_is_missing_leaves_the_seat_free()
    {
        using var log = new LogCapture();
        for (int i = 0; i < 2; i++)
        {
            // Show accepts the stamp before its picture is found to be missing, and the slot is
            // free again within 0.1 s.
            Assert.True(views.Stamps[0].Show("../secret", true));
            driver.Wait(0.1f);
            Assert.False(views.Stamps[0].IsShow);
        }
        // Two attempts leave a single line, so a missing picture is reported once.
        Assert.Equal("Asset Load Error: Stamp/Character_stamp_../secret", Assert.Single(log.Lines));
    }

    [Fact]
    public void Without_settings_there_are_four_stamps()
    {
        Finish(Window.InitCoroutine());
        Assert.Equal([true, true, true, true, false], Window.buttons.Select(static button => button.Interactable));
        Window.Show(GameStampSelect.Type.Normal);
        driver.Wait(0.3f);
        Assert.True(Driver.IsReachable(Driver.Find("stamp3")!));
        driver.Tap("stamp0");
        driver.Wait(0.3f);
        Assert.False(Window.IsShow);
        Assert.True(IsTableFree());
    }

    [Theory]
    [InlineData("50040002", "50040002")]
    [InlineData("-1", "50210003")]
    [InlineData("", "50210003")]
    public void An_empty_slot_holds_the_girls_own_stamp(string saved, string expected)
    {
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.Training;
        var player = new OutGameAPIDataManager.AuthorizedUserDataJSONFormat();
        player.user_data.savedata.stamp3 = saved;
        Stage.Place(new SceneObject("api") { Components = { new OutGameAPIDataManager { userDataFromServer = player } } });
        // The index counts from 0, so 2 reads stamp3. A saved 50040002 is returned as it is, while
        // -1 falls back to 50210003.
        Assert.Equal(expected, Window.GetStampID(2));
    }

    [Fact]
    public void Two_quick_presses_open_and_close_the_window()
    {
        Window.Show(GameStampSelect.Type.Result);
        driver.Wait(0.05f);
        // The window is still opening at 0.05 s, and closing it then must not leave it busy or
        // half built.
        Window.Hide();
        driver.Wait(0.5f);
        Assert.False(Window.IsShow || Window.IsBusy);
        Assert.Null(Driver.Find("parent/frame/window"));
    }

    [Fact]
    public void A_press_between_the_stamps_leaves_the_cards_alone()
    {
        var cards = new Cards();
        // As the first sibling the cards lie below the rest and count only presses that nothing
        // above them has taken.
        Stage.Place(new SceneObject("cards") { Place = Place.Fill(), Components = { cards } }).SetAsFirstSibling();
        Window.Show(GameStampSelect.Type.Normal);
        driver.Wait(0.3f);
        var strip = Driver.Find("parent/frame/window")!.Rect;
        void Tap(float y)
        {
            // The height is given in the strip's own coordinates and has to pass through the world
            // to the screen before it can be tapped.
            Input.Feed.Tap(Stage.WorldToScreen(strip.PointToWorld(new(0, y))));
            driver.Wait(0.1f);
        }

        // Ten units inside the upper edge the strip keeps the press. Sixty above it, the press
        // below reaches the cards and closes the window too.
        Tap(strip.Max.Y - 10);
        Assert.Equal(0, cards.Presses);
        Assert.True(Window.IsShow);
        Tap(strip.Max.Y + 60);
        Assert.Equal(1, cards.Presses);
        Assert.False(Window.IsShow);
    }

    [Fact]
    public void The_back_key_closes_the_window()
    {
        Window.Show(GameStampSelect.Type.Normal);
        driver.Wait(1);
        driver.Press(Key.Escape);
        driver.Wait(0.5f);
        Assert.False(Window.IsShow);
    }

    [Fact]
    public void The_announcement_of_a_yaku_is_not_covered()
    {
        table.Children.Add(Announcements.Yaku());
        Window.Show(GameStampSelect.Type.Normal);
        driver.Wait(0.3f);
        YakuAnime2.GetInstance()!.Show(0, Yakus.Akatan, 0, static () => { });
        driver.Wait(0.3f);
        // Nobody closed the window here: showing the yaku did.
        Assert.False(Window.IsShow);
    }

    sealed class Cards : InputTargetBase
    {
        public int Presses { get; private set; }

        public override bool OnMousePush(System.Numerics.Vector2 position)
        {
            Presses++;
            return true;
        }
    }
}
