/*
 * Drives dialogs, help pages and small displays as a player would, by keys, by taps or by only
 * waiting. Most tests place or open a window, give it half a second to appear, act, and then check
 * both what was reported to the callback and that the table is free again. Windows are reached
 * through their GetInstance, so they have to be on the stage before that is called. The last tests
 * look at displays that need no input: digits, the month and typed speech.
 */
namespace Zuvanta.Tests;

public sealed class EarlierWidgetTests : TableStage
{
    /// <summary>
    /// Enter gives the default answer, whichever that is; Backspace says no even where yes is the
    /// default.
    /// </summary>
    [Theory]
    [InlineData(Key.Enter, false, true)]
    [InlineData(Key.Enter, true, false)]
    [InlineData(Key.Backspace, false, false)]
    public void A_question_can_be_answered_by_key(Key key, bool defaultNo, bool answer)
    {
        Stage.Place(EarlierWindows.BuildQuestion());
        // A list rather than a single value, so that an answer reported twice fails the test too.
        List<bool> answers = [];
        YesNoSelect.GetInstance()!.Show("?", defaultNo, answers.Add);
        driver.Wait(0.5f);
        Assert.False(IsTableFree());
        driver.Press(key);
        driver.Wait(1);
        Assert.Equal([answer], answers);
        Assert.True(IsTableFree());
    }

    [Fact]
    public void A_question_can_be_answered_by_a_tap()
    {
        Stage.Place(EarlierWindows.BuildQuestion());
        List<bool> answers = [];
        YesNoSelect.GetInstance()!.Show("?", answers.Add);
        driver.Wait(0.5f);
        driver.Tap("NoButton");
        driver.Wait(0.5f);
        Assert.Equal([false], answers);
    }

    [Fact]
    public void Help_leads_to_a_page_and_back_and_closes_by_keys()
    {
        bool isClosed = false;
        Finish(HelpView.ShowAsync(() => isClosed = true));
        driver.Wait(0.5f);
        var view = HelpView.GetInstance()!;
        driver.Press(Key.Down);
        driver.Wait(0.3f);
        driver.Press(Key.Enter);
        // Waiting for the other page alone isn't enough: the next key is pressed at once and needs
        // a view that reads keys again.
        Assert.True(driver.WaitUntil(() => view.currentPage != view.startPage && view.ReadsKeys));
        Assert.Equal("こいこい", view.currentPage!.Name);
        driver.Press(Key.Backspace);
        Assert.True(driver.WaitUntil(() => view.currentPage == view.startPage && view.ReadsKeys));
        // Back on the start page, the cursor is on the entry chapter1, not lost with the change of
        // pages.
        Assert.Equal("chapter1", view.startPage.cursor!.TargetObject!.Name);
        driver.Press(Key.Backspace);
        Assert.True(driver.WaitUntil(() => isClosed));
        Assert.True(IsTableFree());
    }

    [Fact]
    public void Licences_scroll_by_keys_and_close()
    {
        bool isClosed = false;
        Finish(LicenseView.ShowAsync(() => isClosed = true));
        driver.Wait(0.5f);
        var page = LicenseView.GetInstance()!.scrollRect!;
        driver.Press(Key.Down);
        driver.Wait(0.3f);
        // One press of Down moves the page by 80 within 0.3 s, give or take 1.
        Assert.Equal(80, page.Offset.Y, 1f);
        driver.Press(Key.Enter);
        Assert.True(driver.WaitUntil(() => isClosed));
        Assert.True(IsTableFree());
    }

    [Fact]
    public void The_rules_are_shown_for_every_mode_there_is()
    {
        Stage.Place(EarlierWindows.BuildRules(Think.RuleType.Koikoi));
        var view = RuleView.GetInstance()!;
        // The modes are static and are set before Show, whose pictures depend on them.
        Rules.roundMode = RuleSettingKoikoi.RoundMode.Competition;
        Rules.timerMode = RuleSettingKoikoi.TimerMode.Timer30;
        int closed = 0;
        view.Show(() => closed++);
        driver.Wait(0.5f);
        // Of the first three values, the second has no picture in this combination of modes, and
        // the view must cope with that.
        Assert.Equal([true, false, true], view.valueImages.Take(3).Select(static image => image.Sprite != null));
        driver.Press(Key.Enter);
        driver.Wait(1);
        Assert.Equal(1, closed);
        Assert.True(IsTableFree());
    }

    [Theory]
    [InlineData(0, "0")]
    [InlineData(7, "7")]
    [InlineData(105, "105")]
    [InlineData(-5, "-5")]
    [InlineData(-40, "-40")]
    public void Digits_stand_for_a_number(int value, string shown)
    {
        // Loads eleven pictures, numbered 10 to 20: indexes 0 to 9 are the digits and index 10 is
        // the minus sign.
        Sprite[] digits = [.. Enumerable.Range(10, 11).Select(static i => Catalogue.LoadNow<Sprite>($"yaku/kasu_b_{i}").Result!)];
        var number = Stage.Place(new SceneObject("number") { Components = { new NumObj() }, Children = { new SceneObject(), new SceneObject(), new SceneObject() } }).Get<NumObj>()!;
        // The first child is the place of the ones, so the children are read backwards and hidden
        // places are left out. For -40 they hold 0, 4 and the minus, which reads as "-40".
        string Read() => string.Concat(number.Object.Children.Reverse().Where(static place => place.ActiveSelf)
            .Select(place => "0123456789-"[Array.FindIndex(digits, digit => ReferenceEquals(digit, place.Get<Picture>()!.Sprite))]));

        number.SetValue(value, digits);
        Assert.Equal(shown, Read());
        // An unknown number is a single minus, so places used by the value before must be hidden
        // again.
        number.SetUnknown(digits);
        Assert.Equal("-", Read());
    }

    [Fact]
    public void A_month_without_pictures_goes_by_itself()
    {
        var all = new SceneObject("all") { Place = Place.Fill(), Components = { new Group() } };
        // No pictures are given to the month, only its parent group; Show must still reach its
        // callback, and just once.
        Stage.Place(new SceneObject("month") { Place = Place.Fill(), Components = { new GameInputTarget { inputOrder = 30 }, new MonthAnime { allParent = all } }, Children = { all } });
        int closed = 0;
        MonthAnime.GetInstance()!.Show(3, () => closed++);
        driver.Wait(3);
        Assert.Equal(1, closed);
        Assert.True(IsTableFree());
    }

    [Fact]
    public void Speech_is_typed_with_rests_and_goes_by_itself()
    {
        var text = new Label("はい、どうぞ。また", Lettering.Message);
        var bubble = new SceneObject("bubble") { Children = { new SceneObject("text") { Components = { text } } } };
        Stage.Place(new SceneObject("speech") { Components = { new textValue1char { _text = text, _commentArea = bubble } }, Children = { bubble } });
        double start = Stage.Time;
        // Waits for a time counted from the start and not from the last look, so that the length
        // of frames doesn't add up to an error. The times have to ascend.
        int LettersAt(float seconds)
        {
            driver.WaitUntil(() => Stage.Time >= start + seconds);
            return text.Layout.VisibleGlyphs;
        }

        // The comma is the third letter and the full stop the seventh. The count therefore rests
        // at 3 from 0.52 to 0.72 s and at 7 from 1.2 to 1.4 s.
        Assert.Equal([0, 2, 3, 3, 4, 7, 7], new[] { 0.1f, 0.4f, 0.52f, 0.72f, 0.82f, 1.2f, 1.4f }.Select(LettersAt));
        // The bubble is still there about 6.9 s after the start and gone by about 7.6 s.
        driver.Wait(5.5f);
        Assert.True(bubble.ActiveSelf);
        driver.Wait(0.7f);
        Assert.False(bubble.ActiveSelf);
    }
}
