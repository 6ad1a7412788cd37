/*
 * Checks the views that come before the first move: GameVS, where the players greet each other,
 * and OyaSelect2, where two cards decide who deals. Each test stages the players first, then
 * builds the view and runs its coroutines, as the views take names, voices and seats from the
 * global state. A view holds the table while it is shown and has to free it by the end, when its
 * callback adds to the inherited list.
 */
namespace Zuvanta.Tests;

public sealed class MatchStartTests : ResultStage
{
    const string LongLine = "39971010";

    /// <summary>
    /// 8000 samples at 8000 per second make a clip of exactly one second, on which the expected
    /// duration of the greeting rests. It is registered before any test asks for the address.
    /// </summary>
    static MatchStartTests() => Catalogue.Register("Voice_997/" + LongLine, static () => new SoundClip(new short[8000], 1, 8000));

    [Fact]
    public void The_players_meet_and_greet_each_other_before_the_table_is_theirs()
    {
        StagedMatch.SitSecond();
        // Both players get the line before their voices are loaded below.
        foreach (var settings in GlobalStates.networkDataSetting.setting.Values) settings.voice["match"] = [LongLine];
        table.Children.Add(VersusTemplate.Build());
        var view = GameVS.GetInstance()!;
        // Shown before InitCoroutine has run, the view ends without calling back.
        Finish(view.ShowCoroutine(() => calls.Add("closed")));
        Assert.Empty(calls);
        for (int player = 0; player < 2; player++) Finish(GameVoice.OfSeat(player)!.LoadCoroutine(player));

        Finish(view.InitCoroutine());
        Assert.False(IsTableFree());
        var voices = Stage.FindAll<GameVoice>().Select(static voice => voice.audioSource!).ToArray();
        var heard = new List<int>();
        // Looks at both voices before each frame and notes a seat only if it differs from the last
        // one noted. A line that lasts many frames thus counts once, whereas two that overlap
        // would alternate and give more than [0, 1].
        driver.BeforeFrame = () =>
        {
            for (int seat = 0; seat < voices.Length; seat++)
                if (voices[seat].IsPlaying && heard.LastOrDefault(-1) != seat) heard.Add(seat);
        };
        double start = Stage.Time;
        view.Run(view.ShowCoroutine(() => calls.Add("closed")));
        driver.Wait(1.2f);
        Assert.Equal(("こはる", "ねね", "月待ち"), (TextOf("name_own/plate/name"), TextOf("name_other/plate/name"), TextOf("name_other/plate/title")));
        Assert.Null(Driver.Find("name_own/plate/title"));
        Assert.True(driver.WaitUntil(() => calls.Count > 0, 10));
        // The entry, two lines of a second each, and the flash.
        Assert.Equal(0.6 + 2 + 1.2, Stage.Time - start, 0.2);
        Assert.Equal([0, 1], heard);
        Assert.True(IsTableFree());
        Assert.False(IsVisible("GameVS/screen"));
    }

    [Fact]
    public void A_girl_who_is_missing_keeps_nobody_from_playing()
    {
        using var log = new LogCapture();
        StagedMatch.SitSecond(NoOutfit);
        // A badge without an icon, which makes the second of the two load errors expected below.
        GlobalStates.networkDataSetting.setting["own"].badge_info["999"] = 1;
        table.Children.Add(VersusTemplate.Build());
        var view = GameVS.GetInstance()!;
        Finish(view.InitCoroutine());
        Assert.Equal(("こはる", "ねね"), (TextOf("name_own/plate/name"), TextOf("name_other/plate/name")));
        Finish(view.ShowCoroutine(() => calls.Add("closed")));
        Assert.Equal(["closed"], calls);
        Assert.True(IsTableFree());
        // Both lists are sorted, so the order in which the loads fail doesn't matter.
        string[] missing = [$"Chara_{NoOutfit}/Skill_{NoOutfit}_01", "Chara_999/Chara_999_icon_subscription"];
        Assert.Equal(missing.Select(static address => "Asset Load Error: " + address).Order(), log.Lines.Order());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_player_with_the_earlier_month_deals(bool isSecond)
    {
        if (isSecond) StagedMatch.SitSecond();
        table.Children.Add(OyaSelectTemplate.Build());
        var view = OyaSelect2.GetInstance()!;
        // One view serves all three seeds, so it must also be able to start again after it has
        // closed.
        for (uint seed = 1; seed < 4; seed++)
        {
            GlobalStates.think.Init(Think.RuleType.Koikoi, seed);
            // Turns the dealer's player number into a seat: player 1 is seat 0 if the own player
            // sits second.
            int dealerSeat = GlobalStates.think.m_bw.GetOya() ^ (isSecond ? 1 : 0);
            var routine = view.Run(view.ShowCoroutine(() => calls.Add("closed")));
            driver.Wait(1);
            Assert.False(IsTableFree());
            driver.Wait(2.5f);
            // Four cards in a row make a month, so dividing by 4 compares months: cards 7 and 12
            // are in months 1 and 3, counted from 0.
            Assert.True(view.cardObjs[dealerSeat].CardID / 4 < view.cardObjs[1 - dealerSeat].CardID / 4);
            Assert.All(view.cardObjs, static card => Assert.True(card.IsOpen));
            var call = Catalogue.LoadNow<Sprite>(OyaSelect2.resultFileNames[dealerSeat]);
            Assert.Same(call.Result, view.resultImage.Sprite);
            Assert.True(driver.WaitUntil(() => routine.IsDone, 5));
            Assert.True(IsTableFree());
        }
        Assert.Equal(3, calls.Count);
    }

    [Fact]
    public void Online_both_players_see_the_cards_of_the_room_even_if_one_is_unknown()
    {
        StagedMatch.SitSecond();
        // The room lists cards by player, so someone who sits second sees them swapped, as 200 and
        // 7. With 48 cards in the deck, 200 is none of them, yet the view has to finish.
        GlobalStates.networkDataRoomObj.client_param.extra.oyaSelect = [7, 200];
        table.Children.Add(OyaSelectTemplate.Build());
        var view = OyaSelect2.GetInstance()!;
        Finish(view.ShowCoroutine(() => calls.Add("closed")));
        Assert.Equal([200, 7], view.cardObjs.Select(static card => card.CardID));
        Assert.Equal(["closed"], calls);
        Assert.True(IsTableFree());
    }

    [Fact]
    public void Every_pair_of_months_can_be_drawn()
    {
        var pairs = new HashSet<(int, int)>();
        for (int i = 0; i < 3000; i++)
        {
            // With 1 as its first argument, the card at index 1 has to be of the earlier month,
            // never of the same one.
            int[] cards = OyaSelect2.DrawCards(1, 2);
            Assert.True(cards[1] / 4 < cards[0] / 4);
            pairs.Add((cards[1] / 4, cards[0] / 4));
        }
        // Twelve months make 12 * 11 / 2 = 66 pairs. 3000 draws are about 45 for each if they are
        // even, so a pair that is possible is hardly ever missed.
        Assert.Equal(66, pairs.Count);
    }
}
