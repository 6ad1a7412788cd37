/*
 * Drives the choice of a hand card and of a table card with fed pointer moves, taps, keys and
 * elapsed time. The constructor deals a fixed hand and table onto the scene, and each test then
 * activates workHandSelect or workBafudaSelect and feeds input. Input takes effect only as frames
 * run, so every step is followed by frames or a wait before the outcome is read from IsBusy,
 * SelectCardID and the state of the cards. Tests of the table choice first call Ambiguous, which
 * replaces the deal and the table cards.
 */
using System.Numerics;

namespace Zuvanta.Tests.Match;

/// <summary>Choosing cards as a player does, by pointer and keys.</summary>
public sealed class CardChoiceTests : CardTable
{
    readonly Think think = GlobalStates.think;

    public CardChoiceTests()
    {
        think.Init(Think.RuleType.Koikoi, 1);
        think.GetStatus();
        // The hand of whoever begins in this deal is laid into seat 0's group. m_playerToMove must
        // keep its dealt value until this is read, so it is set to 0 only at the end.
        foreach (int card in Rule.CardsToCardList(think.m_hand[think.m_playerToMove])) Add(card, Hand.Object).SetScale(Hand.cardScale);
        Finish(Hand.OrganizeCoroutine(0));
        int slot = 0;
        foreach (int card in Rule.CardsToCardList(think.m_tableCards)) Lay(card, slot++).SetScale(0.515625f);
        Finish(Table.OrganizeCoroutine(0));
        think.m_playerToMove = 0;
    }

    /// <summary>
    /// Aims 60 units left of the card's middle, in the card's own coordinates, because the next
    /// card in the fan covers its right part.
    /// </summary>
    void Point(CardObj card) => Input.Feed.Move(Stage.WorldToScreen(card.Rect.PointToWorld(new(-60, 0))));

    void Frames()
    {
        for (int i = 0; i < 3; i++) driver.Frame();
    }

    [Fact]
    public void The_card_under_the_finger_at_its_release_is_played()
    {
        // Starts the count at 2 so that the 0 expected at the end proves that playing a card
        // oneself resets it.
        GlobalStates.gameStates.gameTimeoutCount[0] = 2;
        parts.workHandSelect.SetActive(true, -1);
        Frames();
        Point(Hand[1]);
        Frames();
        Input.Feed.Press(PointerButton.Left);
        Frames();
        Assert.True(Hand[1].IsSelect);
        // With the button still held, moving on lowers card 1 and raises card 4, and nothing is
        // played until the release.
        Point(Hand[4]);
        Frames();
        Assert.True(Hand[4].IsSelect && !Hand[1].IsSelect && parts.workHandSelect.IsBusy());
        int card = Hand[4].CardID;
        Input.Feed.Release(PointerButton.Left);
        Frames();
        Assert.Equal((false, card, 0), (parts.workHandSelect.IsBusy(), parts.workHandSelect.SelectCardID, GlobalStates.gameStates.gameTimeoutCount[0]));
    }

    [Fact]
    public void A_release_beside_the_cards_plays_nothing_and_leaves_none_raised()
    {
        parts.workHandSelect.SetActive(true, -1);
        Frames();
        Point(Hand[2]);
        Input.Feed.Press(PointerButton.Left);
        Frames();
        // Both ends lie clear of the hand. The choice has to stay open after each, so a player who
        // lets go there can try again.
        foreach (var end in (Vector2[])[new(0, -690), new(0, 300)])
        {
            Input.Feed.Move(Stage.WorldToScreen(end));
            Frames();
            Input.Feed.Release(PointerButton.Left);
            Frames();
            Assert.True(parts.workHandSelect.IsBusy());
            Assert.DoesNotContain(Enumerable.Range(0, Hand.Count), index => Hand[index].IsSelect);
        }
    }

    [Fact]
    public void A_card_rises_while_the_mouse_is_over_it_and_shows_what_it_takes()
    {
        CardObj[] table = [.. Enumerable.Range(0, 8).Select(slot => Table.FindCardWithIndex(slot)!)];
        parts.workHandSelect.SetActive(true, -1);
        Frames();
        for (int index = 0; index < Hand.Count; index++)
        {
            Point(Hand[index]);
            Frames();
            // Compares the whole list of raised cards, so the card pointed at before must have
            // been lowered too.
            Assert.Equal([index], Enumerable.Range(0, Hand.Count).Where(card => Hand[card].IsSelect));
            // Cards that take each other share the quotient of their number and 4: cards 12 to 15
            // all give 3. Comparing the two filtered lists also proves that no other table card
            // blinks.
            Assert.Equal(table.Where(card => card.CardID / 4 == Hand[index].CardID / 4), table.Where(static card => card.faceAnimeState == FaceAnimeState.Blink));
        }
        Input.Feed.Move(Stage.WorldToScreen(new(0, 300)));
        Frames();
        Assert.DoesNotContain(Enumerable.Range(0, Hand.Count), index => Hand[index].IsSelect);
        Assert.DoesNotContain(table, static card => card.faceAnimeState == FaceAnimeState.Blink);
    }

    [Fact]
    public void Keys_go_along_the_cards()
    {
        parts.workHandSelect.SetActive(true, -1);
        Frames();
        // With no card raised, Enter only raises the first one. It takes a second Enter, on a
        // raised card, to play.
        driver.Press(Key.Enter);
        Assert.True(Hand[0].IsSelect && parts.workHandSelect.IsBusy());
        // The keys wrap round the hand of eight: Left goes from 0 to 7 and then to 6. Right then
        // leads back to 7, and Down, which steps forward like Right, to 0.
        driver.Press(Key.Left);
        driver.Press(Key.Left);
        Assert.True(Hand[6].IsSelect);
        driver.Press(Key.Right);
        driver.Press(Key.Down);
        Assert.True(Hand[0].IsSelect);
        int card = Hand[0].CardID;
        driver.Press(Key.Enter);
        Assert.Equal((false, card), (parts.workHandSelect.IsBusy(), parts.workHandSelect.SelectCardID));
    }

    /// <summary>
    /// The cards after the first are destroyed until one is left, which relies on Count falling
    /// with each Destroy. No input is fed afterwards, so the choice has to close by itself with
    /// that card.
    /// </summary>
    [Fact]
    public void The_last_card_plays_itself()
    {
        while (Hand.Count > 1) Hand[1].Object.Destroy();
        parts.workHandSelect.SetActive(true, -1);
        Frames();
        Assert.Equal((false, Hand[0].CardID), (parts.workHandSelect.IsBusy(), parts.workHandSelect.SelectCardID));
    }

    [Fact]
    public void When_time_is_up_the_first_card_is_played_and_counted()
    {
        GameKoikoi2.GetRuleSetting().timerMode = RuleSettingKoikoi.TimerMode.Timer5;
        parts.timerObj.ResetTimer(5, 0);
        parts.workHandSelect.SetActive(true, -1);
        int card = Hand[0].CardID;
        // The timer holds 5 seconds: at 4.8 the choice is still open, and at 5.1 it has ended with
        // the first card and one timeout counted.
        driver.Wait(4.8f);
        Assert.True(parts.workHandSelect.IsBusy());
        driver.Wait(0.3f);
        Assert.Equal((false, card, 1), (parts.workHandSelect.IsBusy(), parts.workHandSelect.SelectCardID, GlobalStates.gameStates.gameTimeoutCount[0]));

        // No time is left for the table card either, which isn't counted again.
        parts.workBafudaSelect.SetActive(true, Ambiguous().Hand, true);
        driver.Wait(0.3f);
        Assert.Equal((false, 1), (parts.workBafudaSelect.IsBusy(), GlobalStates.gameStates.gameTimeoutCount[0]));
    }

    [Fact]
    public void Only_cards_that_can_be_taken_are_chosen_on_the_table()
    {
        var (hand, targets) = Ambiguous();
        parts.workBafudaSelect.SetActive(true, hand, true);
        driver.Wait(0.3f);
        // Both sides are sorted, so only the set of cards counts and not the order in which the
        // table lists them.
        Assert.Equal(targets, Table.actionCardObjs.Select(static card => card.CardID).Order());
        // Any table card outside the targets will do. The lookup expects all eight slots to be
        // filled, as they are after a deal.
        var other = Table.FindCardWithIndex(Enumerable.Range(0, 8).First(slot => !targets.Contains(Table.FindCardWithIndex(slot)!.CardID)))!;
        Assert.Equal(FaceAnimeState.Black, other.faceAnimeState);
        Input.Feed.Tap(Stage.WorldToScreen(other.Rect.WorldPosition));
        Frames();
        Assert.True(parts.workBafudaSelect.IsBusy());
        // Takes the second target, so a choice that merely fell back on the first one would fail
        // here.
        var chosen = Table.FindCardWithCardID(targets[1])!;
        Input.Feed.Tap(Stage.WorldToScreen(chosen.Rect.WorldPosition));
        Frames();
        Assert.Equal((false, targets[1]), (parts.workBafudaSelect.IsBusy(), parts.workBafudaSelect.SelectCardID));
    }

    [Theory]
    [InlineData(true, Key.Backspace), InlineData(true, Key.Escape), InlineData(false, Key.Backspace), InlineData(false, Key.Escape)]
    public void The_way_back_is_open_for_hand_cards_only(bool canCancel, Key back)
    {
        parts.workBafudaSelect.SetActive(true, Ambiguous().Hand, canCancel);
        driver.Wait(0.5f);
        // The back button exists only when cancelling is allowed. Without it both keys must leave
        // the choice open.
        Assert.Equal(canCancel, Driver.Find("cancel/back") != null);
        driver.Press(back);
        Assert.Equal(!canCancel, parts.workBafudaSelect.IsBusy());
        if (canCancel) Assert.Equal(WorkSelect.EndState.Cancel, parts.workBafudaSelect.endState);
    }

    [Fact]
    public void Giving_up_stops_a_choice_that_is_being_set_up()
    {
        parts.workBafudaSelect.SetActive(true, Ambiguous().Hand, true);
        // 0.1 seconds is still within the set-up, which the other tests give 0.3 seconds. The wait
        // after switching off is long enough for a set-up that kept running to show its cards.
        driver.Wait(0.1f);
        parts.workBafudaSelect.SetActive(false, 0, false);
        driver.Wait(0.3f);
        Assert.Empty(Table.actionCardObjs);
        Assert.False(parts.workBafudaSelect.IsBusy());
    }

    /// <summary>A hand card that can take one of two table cards, in a deal that has one.</summary>
    (int Hand, int[] Targets) Ambiguous()
    {
        // Tries seeds from 1 upwards and returns at the first deal that fits, so the result is the
        // same on each run. There is no upper limit: the loop ends only because such a deal turns
        // up.
        for (uint seed = 1; ; seed++)
        {
            think.Init(Think.RuleType.Koikoi, seed);
            think.GetStatus();
            var actions = new List<ulong>();
            // FirstOrDefault stops at the first card with two actions, so the list still holds
            // that card's actions when the targets are taken from it. If no card fits, -1 leads to
            // the next seed.
            int card = Rule.CardsToCardList(think.m_hand[think.m_playerToMove]).FirstOrDefault(card => think.FindActionList(card, actions) == 2, -1);
            if (card < 0) continue;
            // The cards of the earlier deal must go first, since a taken slot keeps its card and
            // the new one would not be attached. The hand on the scene is not laid anew; callers
            // use only the returned number.
            Table.Clear();
            int slot = 0;
            foreach (int laid in Rule.CardsToCardList(think.m_tableCards)) Lay(laid, slot++).SetScale(0.515625f);
            Finish(Table.OrganizeCoroutine(0));
            think.m_playerToMove = 0;
            // The actions are sets of cards, one bit each. Joining both and keeping only bits of
            // table cards leaves the cards that can be taken, without the hand card.
            ulong taken = (actions[0] | actions[1]) & think.m_tableCards;
            return (card, [.. Rule.CardsToCardList(taken).Order()]);
        }
    }
}
