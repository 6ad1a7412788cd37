/*
 * Goes through festivals as a player does: the clock is set to a week, the game is opened at the
 * festival's banner, the opening story is read and a match is played. Wait, Visit, Read and Play
 * have to come in that order, since each leaves the screen that the next expects. Afterwards the
 * tests compare what the festival holds, such as medals or hit points, with what the match
 * brought.
 */
namespace Zuvanta.Tests;

public sealed class FestivalTests : FestivalStage
{
    const string Medal = "20110001";

    /// <summary>
    /// The week is also the index into Festivals, so 0 leads to festival 16 and 2 to 19. Matches
    /// differ, so the medals are held to a range.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 36)]
    [InlineData(2, 5, 54)]
    public void A_player_reads_and_plays_there_and_wins_medals(int week, int least, int most)
    {
        // The clock is moved before the game starts, so the first thing it learns is that week's
        // festival.
        Wait(week);
        Visit();
        Read(Festivals[week].Story);
        Play();
        Assert.Equal(Festivals[week].Id, Festival.event_id);
        Assert.InRange(Festival.event_mode_1_data!.event_ticket_num, least, most);
        Tap("Event_Button_Story");
        Await(static () => Stage.Find<StoryMenuController>() is { m_mode: ControllerBase.MODE_MAIN });
        Tap("below/main_button_return");
        Await(static () => IsOpen);
        Tap("Event_Button_Gacha");
        Await(static () => Stage.Find<GachaController>() is { m_mode: ControllerBase.MODE_MAIN });
        // A page explains the shrine.
        driver.Wait(0.5f);
        Assert.True(Arrival.PassTo(driver, "main_button_return"));
        Tap("main_button_return");
        Await(static () => IsOpen);
    }

    [Fact]
    public void A_supporter_doubles_the_medals_of_a_match()
    {
        Visit();
        Read(Festivals[0].Story);
        var client = OutGameAPIDataManager.instance!;
        // Sent straight through the client, without the screen for it, so the open festival must
        // be left and entered again.
        var support = client.Ask<bool>(status => client.PostAddCharSupport("001", status));
        Await(() => support.finished);
        // The festival tells of it when she enters it anew.
        Tap("main_button_return");
        Await(static () => Stage.Find<Online.BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
        driver.Wait(0.5f);
        Assert.True(Arrival.PassTo(driver, "flag_event"));
        Tap("flag_event");
        Await(static () => IsOpen);
        int medals = 0;
        Play(() =>
        {
            // Kept while the result is on screen, before the bonus is claimed; it is the match's
            // own share.
            medals = PointView2.GetInstance()!.Result!.bonus_item[0].quantity;
            Tap("Event_Final_Button_Bonus");
            Tap("button_ok");
            // Two slots with the medal: what the match gave and as much again from the supporter.
            // With 9 medals the festival then holds 18.
            Await(static () => PointView2.GetInstance()!.itemParents.Count(static slot => slot.Get<PointViewItemSlot>()!.bonusItem is { item_id: Medal }) == 2);
        });
        Assert.Equal(2 * medals, Festival.event_mode_1_data!.event_ticket_num);
    }

    [Fact]
    public void A_great_one_is_calmed_by_a_match()
    {
        Wait(weeks: 1);
        Visit();
        Read(Festivals[1].Story);
        Tap("levelButton_2");
        Play();
        // All damage so far is the great ones already calmed, at full hit points, plus what the
        // present one has lost. With 100 each, one calmed and 70 left, that is 130. After a single
        // match it equals the best match.
        var data = Festival.event_mode_2_data!;
        // A player without a point has done nothing unless she has said koi-koi.
        Assert.Equal(data.max_damage, data.total_subjugation * data.max_hp + data.max_hp - data.remain_hp);
        // The index counts from 0 and the button names from 1, so levelButton_2 must still be
        // chosen as 1 after the match.
        Assert.Equal(1, BattleEventController.LevelArea.index);
    }

    [Fact]
    public void A_price_is_asked_before_the_match()
    {
        Visit();
        Read(Festivals[0].Story);
        var terms = Festival.event_mode_1_data!;
        // With no matches remaining, the price is asked. Cancelling comes first because it leaves
        // the player at the festival, where the button can be tapped again; accepting opens the
        // matching window.
        foreach (var (price, choice, isWaiting) in new[] { (300, "main_button_cancel", false), (300, "Event_Small_Button_Battle", true) })
        {
            (terms.remain_battle_count, terms.cost_type, terms.cost_value) = (0, Items.Price.Coins, price);
            Tap("Event_Button_Start");
            Tap(choice);
            driver.Wait(0.5f);
            Assert.Equal(isWaiting, Online.BattleMatchingWindow.GetInstance().IsShow);
        }
    }
}
