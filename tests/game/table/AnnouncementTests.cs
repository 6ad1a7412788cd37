/*
 * Checks the announcements over the table: yaku, calls, messages and the figure that comes on with
 * them. The constructor puts the announcements and their sounds on a bare table; a test shows one
 * with Closed as its callback and measures stage time until it is called. Meanwhile the table must
 * not be free, and afterwards it must be. Speak writes the staging of the own player into the
 * shared network settings and has to run before LoadCoroutine, which in turn has to finish before
 * a yaku with pictures is shown.
 */
namespace Zuvanta.Tests;

public sealed class AnnouncementTests : BareTable
{
    /// <summary>A girl whose only line, for the red ribbons, lasts longer than a yaku is shown.</summary>
    const string LongLine = "39981150";
    const float LongLineSeconds = 3.5f;

    /// <summary>
    /// Sets of cards are bit masks, so two sets are joined with |.
    /// </summary>
    static readonly ulong brights = Rule.GetYakuCards(Yakus.Goko), ribbons = Rule.GetYakuCards(Yakus.Akatan);

    /// <summary>What is seen of each call and message; the last two stand for what must not be mixed up with them.</summary>
    static readonly Dictionary<string, string> calls = new()
    {
        ["koikoi"] = "KoikoiAnime/all/other", ["shobu"] = "ShobuAnime/all/call", ["cancel"] = "SpecialYaku", ["own koikoi"] = "KoikoiAnime/all/own", ["same month"] = "SameMonth",
    };

    readonly NetworkDataSetting settings = GlobalStates.networkDataSetting;
    /// <summary>
    /// Counts the callbacks instead of noting that one came, so that a second call for the same
    /// announcement is noticed.
    /// </summary>
    int closed;

    static YakuAnime2 View => YakuAnime2.GetInstance()!;

    /// <summary>
    /// The clip is silence: 3.5 times 8000 gives 28000 samples, which last 3.5 seconds at 8000 a
    /// second.
    /// </summary>
    static AnnouncementTests() =>
        Catalogue.Register("Voice_998/" + LongLine, static () => new SoundClip(new short[(int)(LongLineSeconds * 8000)], 1, 8000));

    public AnnouncementTests()
    {
        table.Children.Add([.. TableSounds.BuildVoices(), TableSounds.BuildJingle(), .. Announcements.Build()]);
        driver.Frame();
    }

    [Fact]
    public void A_yaku_is_shown_for_its_time_card_by_card_and_keeps_the_table_from_the_player()
    {
        Finish(View.LoadCoroutine());
        // The player holds the brights too, but only the cards that make up this yaku may appear.
        View.Show(0, Yakus.Akatan, brights | ribbons, Closed);
        Assert.True(driver.WaitUntil(static () => Driver.Find("yaku_akatan") != null));
        double shown = Stage.Time;
        var appeared = new SortedDictionary<int, double>();
        // Looks at the cards before each frame and keeps the first moment at which each can be
        // seen. The dictionary is sorted by card number, so keys and times can be compared in that
        // order.
        driver.BeforeFrame = () =>
        {
            foreach (var card in Stage.FindAll<YakuCardObj>())
                if (Group.AlphaOf(card.Object) > 0) appeared.TryAdd(card.CardID, Stage.Time - shown);
        };
        driver.Wait(1);
        Assert.Equal(Rule.CardsToCardList(ribbons).Order(), appeared.Keys);
        // The cards follow each other by 0.05 seconds. The tolerance of 0.04 is smaller than that,
        // so two cards that swap places or come together are noticed.
        Assert.Equal([0.2, 0.25, 0.3], appeared.Values.Select(static time => time), static (expected, time) => Math.Abs(expected - time) < 0.04);
        Assert.False(IsTableFree());
        Assert.True(driver.WaitUntil(static () => View.activeMode == YakuAnime2.Mode.None));
        Assert.Equal(2.5666666, Stage.Time - shown, 0.05);
        // The view is already idle here but has not called back yet; that may take up to a second
        // more.
        Assert.Equal(0, closed);
        Assert.True(driver.WaitUntil(() => closed > 0, 1));
        Assert.True(IsTableFree());
        Assert.Null(Driver.Find("yaku_akatan"));
    }

    [Fact]
    public void The_next_yaku_waits_until_the_line_of_the_one_before_has_been_said()
    {
        Speak(LongLine, "0033", "1464");
        Finish(View.LoadCoroutine());
        View.Show(0, [Yakus.Akatan, Yakus.Gotori, Yakus.Goko], brights | ribbons, Closed);
        Assert.True(driver.WaitUntil(static () => Driver.Find("yaku_akatan") != null));
        double shown = Stage.Time;
        Assert.True(driver.WaitUntil(static () => Driver.Find("yaku_akatan") == null));
        // The line of 3.5 seconds outlasts the usual 2.57, so the line sets the time and the fade
        // comes on top.
        Assert.Equal(LongLineSeconds + YakuAnime2.FADE_DURATION, Stage.Time - shown, 0.1);
        shown = Stage.Time;
        // A yaku without a name still has its time.
        Assert.True(driver.WaitUntil(static () => Driver.Find("yaku_gokou") != null));
        // The yaku in between has no line that holds it longer, so the usual time passes before
        // the third appears.
        Assert.Equal(2.5666666, Stage.Time - shown, 0.1);
        Assert.True(driver.WaitUntil(() => closed > 0));
    }

    /// <summary>
    /// The first five cases each spoil one of the four ids, the voice once by leaving it empty and
    /// once by an id without a sound. The last has a voice and nothing to look at.
    /// </summary>
    [Theory]
    [InlineData("", "0033", "1464", "10020011")]
    [InlineData("39990001", "0033", "1464", "10020011")]
    [InlineData(LongLine, "9999", "1464", "10020011")]
    [InlineData(LongLine, "0033", "9999", "10020011")]
    [InlineData(LongLine, "0033", "1464", "19990001")]
    [InlineData(LongLine, "", "", "")]
    public void The_match_goes_on_whatever_is_missing(string voice, string cutin, string effect, string variation)
    {
        Speak(voice, cutin, effect, variation);
        Finish(View.LoadCoroutine());
        View.Show(0, Yakus.Akatan, ribbons, Closed);
        Assert.True(driver.WaitUntil(() => closed > 0, 10));
        // Waits on after the first callback, so that a second one would be counted.
        driver.Wait(1);
        Assert.Equal(1, closed);
        Assert.True(IsTableFree());
    }

    [Fact]
    public void Counting_yaku_tell_the_number_of_their_cards()
    {
        Finish(View.LoadCoroutine());
        // The label takes its number from this count and not from the cards passed to Show. Ten
        // cards make the first match and each further card adds one, so 3 stands for 12 cards.
        GlobalStates.think.m_yakuMatch[GlobalStates.think.m_playerToMove, (int)Yakus.Kasu] = 3;
        View.Show(0, Yakus.Kasu, Rule.GetYakuCards(Yakus.Kasu), Closed);
        Assert.True(driver.WaitUntil(static () => Driver.Find(YakuAnime2.CountName) != null));
        Assert.Equal("12枚", Driver.Find(YakuAnime2.CountName)!.Get<Label>()!.Text);
    }

    [Fact]
    public void No_yaku_is_no_announcement()
    {
        View.Show(0, [], 0, Closed);
        // No frame is driven in between, so the callback has to come from within Show. Without it
        // the match would wait for ever.
        Assert.Equal(1, closed);
    }

    [Theory]
    [InlineData("koikoi", 1.8)]
    [InlineData("shobu", 1.9)]
    [InlineData("cancel", 2.8)]
    public void Calls_and_messages_keep_the_table_for_their_time(string call, double seconds)
    {
        double start = Stage.Time;
        if (call == "koikoi") KoikoiAnime.GetInstance()!.Show(1, Closed);
        else if (call == "shobu") ShobuAnime.GetInstance()!.Show(1, Closed);
        else CancelMessage.GetInstance()!.Show(CancelMessage.MessageType.SpecialYaku, Closed);
        // Each of the three lasts longer than this second, so it must still be visible and hold
        // the table.
        driver.Wait(1);
        Assert.False(IsTableFree());
        // All the entries are checked, not just the one called. Player 1 is the other one, so the
        // own koikoi must stay hidden.
        Assert.Equal([call], calls.Where(static item => IsVisible(item.Value)).Select(static item => item.Key));
        Assert.True(driver.WaitUntil(() => closed > 0));
        Assert.Equal(seconds, Stage.Time - start, 0.06);
        Assert.True(IsTableFree());
        driver.Wait(1);
        Assert.Equal(1, closed);
    }

    [Theory]
    [InlineData(Yakus.Kasu, false, 2.35)]
    [InlineData(Yakus.Shima01, false, 2.5)]
    [InlineData(Yakus.Kasu, true, 0.9)]
    public void The_earlier_announcement_ends_by_itself_or_by_a_key(Yakus yaku, bool press, double seconds)
    {
        var view = Stage.Place(EarlierAnnouncement.Build(), table).Get<YakuAnime>()!;
        double start = Stage.Time;
        view.Show(yaku, 2, ribbons, Closed);
        driver.Wait(0.5f);
        Assert.False(IsTableFree());
        // The key comes after half a second and the end is expected at 0.9, so closing takes about
        // 0.4 seconds more.
        if (press) driver.Press(Key.Enter);
        Assert.True(driver.WaitUntil(() => closed > 0));
        Assert.Equal(seconds, Stage.Time - start, 0.1);
        Assert.True(IsTableFree());
    }

    [Fact]
    public void A_girl_who_is_sent_away_while_she_comes_on_never_begins_to_wait()
    {
        var girl = Stage.Place(Announcements.Cutin(), table).Get<CharaCutinObj>()!;
        driver.Frame();
        Finish(girl.LoadCoroutine("10020011", "0035"));
        var figure = girl.charaParent.Children[0].Get<FigureView>()!.Player!;
        var played = new List<string>();
        // Notes the animation on track 0 each time its name changes, which gives the order of play
        // without repeats.
        driver.BeforeFrame = () =>
        {
            if (figure.Current(0) is { } entry && played.LastOrDefault() != entry.Name) played.Add(entry.Name);
        };
        girl.Play();
        driver.Wait(0.2f);
        // She is stopped after 0.2 seconds, while her entrance still runs. Only entrance and exit
        // may be in the list; a waiting animation between them would mean that it was queued and
        // not taken back.
        Finish(girl.StopCoroutine());
        Assert.Equal(["Smile3/BustUp_Left", "Smile3/BustUp_Left_end"], played);
        Assert.False(girl.charaParent.ActiveSelf);
    }

    [Fact]
    public void Each_round_has_its_line_and_the_last_one_serves_all_later_rounds()
    {
        // The first number is how many lines there are, the second the round from 1. Round 2 of 3
        // lines gives index 1, and round 4 stays at the last index, 2. Without lines the result is
        // -1, which must not be used as an index.
        Assert.Equal([0, 1, 2, 2], Enumerable.Range(1, 4).Select(static round => NetworkDataSetting.GetSettingValueIndex(3, round)));
        Assert.Equal(-1, NetworkDataSetting.GetSettingValueIndex(0, 1));
    }

    void Closed() => closed++;

    /// <summary>Gives the own player a staging as a server would.</summary>
    void Speak(string voice, string cutin, string effect, string variation = "10020011")
    {
        // The settings are shared by the whole game and are looked up by the id of the player in
        // seat 0. The red ribbons read their staging under the key red, and lists with one entry
        // serve every round.
        settings.IsRead = true;
        settings.setting[GameKoikoi2.GetUIDWithTeban(0)] = new()
        {
            main_character = variation,
            voice = { ["red"] = [voice] },
            effect = { ["red"] = new() { move = [cutin], addon = [effect] } },
        };
    }
}
