/*
 * Sets up rooms of online games without a server and checks what the match makes of them. A test
 * creates the match, calls Enter to take a seat, fills the room and only then lets time pass, so
 * that loading finds the room complete. PlayOn and PlayToPile produce the records of earlier moves
 * by letting an engine play against itself. Where the match waits for the server, Relay puts the
 * answer into the queue. The room and the user are global, so Dispose clears them for the next
 * test.
 */
using System.Text.Json;

namespace Zuvanta.Tests.Match;

/// <summary>Online games as their rooms describe them.</summary>
public sealed class RoomTests : IDisposable
{
    static readonly string[] users = ["first", "second"];

    static NetworkDataRoomObj Room => GlobalStates.networkDataRoomObj;

    /// <summary>
    /// Without this a later test would find the record, rules and seat of this one.
    /// </summary>
    public void Dispose()
    {
        Room.Clear();
        GlobalStates.networkDataUserInfo.Clear();
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
    }

    /// <summary>
    /// The calls belong to player 1, who is the opponent in the third row and the own player in the
    /// fourth. Either way a single call is enough for the other music.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(1, 1, 0)]
    [InlineData(0, 9, 1)]
    [InlineData(1, 30, 2)]
    public void A_game_under_way_is_taken_up_where_it_stood(int own, int moves, int calls)
    {
        var match = new TableMatch(seed: 3);
        Enter(own);
        Room.client_param.kifu = PlayOn(seed: 3, moves, own, out var game);
        Room.client_param.extra.koikoiCount = [0, calls];

        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        Assert.DoesNotContain(GameKoikoi2.Mode.OyaSelect, match.Modes);
        // Compared as sets of cards, so the order in the hand doesn't matter here. Place 0 is the
        // own hand whichever player number the user has.
        Assert.Equal(game.GetHand(own), Rule.CardListToCards(match.Game.tefudaParents[0].Object.GetAllInChildren<CardObj>().Select(static card => card.CardID)));
        Assert.All(match.Game.tefudaParents[1].Object.GetAllInChildren<CardObj>(), static card => Assert.False(card.IsOpen));
        Assert.Equal(users[own], match.Game.gameStateAreas[0].nameText.Text);
        Assert.Equal(calls > 0 ? GameKoikoi2.PlayingBGMType.Koikoi : GameKoikoi2.PlayingBGMType.Normal, match.Game.playingBGMType);
    }

    [Fact]
    public void Cards_lie_again_where_they_lay()
    {
        var match = new TableMatch(seed: 3);
        Enter(0);
        Room.client_param.kifu = PlayOn(seed: 3, 1, 0, out var game);
        List<int> hand = Rule.CardsToCardList(game.GetHand(0)), table = Rule.CardsToCardList(game.GetTableCards());
        Room.client_param.extra.handCardLists = [hand, Rule.CardsToCardList(game.GetHand(1))];
        // The first row gets a gap, written as -1, between two cards; the second takes the rest.
        // The gap has to survive, or cards would move together when the game is taken up.
        Room.client_param.extra.tableCardList = [[table[0], -1, table[1]], table[2..]];

        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        // Lists are compared here, so the order of the hand counts too.
        Assert.Equal(hand, match.Game.tefudaParents[0].Object.Children.Select(static card => card.Get<CardObj>()!.CardID));
        foreach (var (row, cards) in Room.client_param.extra.tableCardList.Index())
        {
            var shown = new List<int>();
            match.Game.bafudaGroup.GetCardListWithGroup(row, shown);
            // A row may report more places than were given, so only as many as the room named are
            // compared.
            Assert.Equal(cards, shown.Take(cards.Count));
        }
    }

    [Fact]
    public void A_yaku_made_just_before_the_game_was_left_is_won_all_the_same()
    {
        var match = new TableMatch(seed: 3);
        Enter(0);
        // Relay needs this instance to queue its answers.
        NetworkGame.CreateInstance();
        Room.client_param.kifu = PlayToPile(HasMadeYaku, out _);

        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.NetworkRecieveWait));
        // The match plays the drawn card but goes on only when the server has confirmed it. Relay
        // names the first user as the one who moved, which fits because the test sits in seat 0.
        Relay(GlobalStates.think.m_actionList[0]);
        Assert.True(match.Driver.WaitUntil(static () => KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.Wait }));
        match.Press("game_button_shobu");
        Relay(Brimwell.ACTION_SYOBU);
        Assert.True(match.Driver.WaitUntil(static () => ResultView2.GetInstance() is { activeMode: ResultView2.Mode.Main }));
        // The yaku came from the hand card, before the game was left. If it were forgotten, the
        // result would show that there is none.
        Assert.False(ResultView2.GetInstance()!.yakuNone.ActiveSelf);
    }

    [Fact]
    public void Koi_koi_called_just_before_the_game_was_left_still_counts()
    {
        var match = new TableMatch(seed: 3);
        Enter(1);
        // The parts are evaluated from left to right, so game is set before it chooses the drawn
        // card's move. Player 0 then calls koi-koi, and the turn passes to player 1, the own
        // player.
        Room.client_param.kifu = [.. PlayToPile(HasMadeYaku, out var game), game.SelectAction(1), Brimwell.ACTION_KOIKOI];

        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        // Counted by player number, not by seat: the caller is player 0, who sits opposite here.
        Assert.Equal([1, 0], GlobalStates.gameStates.koikoiCount);
        Assert.Equal(GameKoikoi2.PlayingBGMType.Koikoi, match.Game.playingBGMType);
    }

    [Fact]
    public void A_choice_before_which_the_game_was_left_waits_for_the_player()
    {
        var match = new TableMatch(seed: 3);
        Enter(0);
        // More than one action means that the drawn card leaves a choice, so the match can't
        // simply play it. GetActions returns the number and needs a buffer that holds the largest
        // possible list.
        Room.client_param.kifu = PlayToPile(static game => game.GetActions(new ulong[LibBrimwell.MaxActions]) > 1, out _);

        Assert.True(match.Driver.WaitUntil(static () => GameKoikoi2.GetInstance() is { activeMode: GameKoikoi2.Mode.BafudaSelect1 }));
        // Time enough for a choice made without the player to show itself.
        match.Driver.Wait(2);
        Assert.True(match.Game.workBafudaSelect.IsBusy());
        // The own area, the first one, is marked as the one to move.
        Assert.Equal([1, 0], match.Game.gameStateAreas.Select(static area => area.tebanImage.Get<Group>()!.Alpha));
    }

    [Fact]
    public void A_task_done_just_before_the_game_was_left_counts()
    {
        var match = new TableMatch(seed: 3);
        Enter(0);
        (Room.rule_extra.rule_type, Room.rule_extra.rule_num, Room.rule_extra.rule_yaku) = (1, 1, Yakus.Tane);
        Room.client_param.kifu = [.. PlayToPile(HasMadeYaku, out var game), game.SelectAction(1)];

        Assert.True(match.Driver.WaitUntil(static () => KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.Wait }));
        Assert.True(Room.client_param.extra.GetRuleExtraComplete());
    }

    [Fact]
    public void The_room_sets_the_rules()
    {
        var match = new TableMatch(seed: 3);
        Enter(0);
        Room.battle_mode = 1;
        Room.rule[Yakus.Kasu] = 4;
        Room.start_mon = [30, 25];
        // Only the seed, no moves: the game starts afresh with the room's rules.
        Room.client_param.kifu = [3];
        Assert.True(match.Driver.WaitUntil(static () => GameKoikoi2.GetInstance() is { activeMode: GameKoikoi2.Mode.LoadStart }));

        var rules = GlobalStates.think.m_bw.rule;
        // The changed Kasu points come from the room's rule table; zero rounds and the rotating
        // dealer go with battle mode 1.
        Assert.Equal((4, 0, CRules.EOya.OyaRotates), (rules.tYakuPoints[(int)Yakus.Kasu], rules.Rounds, rules.Oya));
        // The first number belongs to the dealer.
        Assert.Equal(GlobalStates.think.m_bw.GetOya() == 0 ? (30, 25) : (25, 30), (match.PointsShown(0), match.PointsShown(1)));
    }

    [Fact]
    public void The_room_tells_how_deals_are_chosen()
    {
        // No match is needed, as the method only turns the room's data into engine settings.
        var game = new GameKoikoi2();
        Enter(0);
        var told = Room.engine_rule;
        told.engine_rule_playouts["value0"] = 50;
        told.engine_rule_rank1["value1"] = 7.5f;
        told.com_bias["value0"] = -1;
        told.battle_record[users[1]] = new() { renzoku_win_cnt = 4 };
        game.setEngineRuleServerInfo();
        var info = game.m_engineRlueServerInfo;
        // Entries that the room leaves out get defaults: value0 of rank1 was never told and is
        // 0.7. In the same way the first user, who has no battle record, has a winning streak of
        // 0.
        Assert.Equal((50, 0.7f, 7.5f, -1), (info.engine_rule_playouts_v0, info.engine_rule_rank1_v0, info.engine_rule_rank1_v1, info.com_bias_v0));
        Assert.Equal((0, 4), (info.renzoku_win_cnt_0, info.renzoku_win_cnt_1));

        told.com_bias.Clear();
        game.setEngineRuleServerInfo();
        // An empty bias table alone leaves the earlier value in place.
        Assert.Equal(-1, game.m_engineRlueServerInfo.com_bias_v0);
        told.engine_rule_playouts.Clear();
        game.setEngineRuleServerInfo();
        // Without playouts all settings go back to their defaults. The table for rank1 still says
        // 7.5, yet 10 comes out, and the bias that was kept before is now 0.
        Assert.Equal((200, 10f, 0), (game.m_engineRlueServerInfo.engine_rule_playouts_v0, game.m_engineRlueServerInfo.engine_rule_rank1_v1, game.m_engineRlueServerInfo.com_bias_v0));
    }

    [Fact]
    public void A_result_that_does_not_come_is_asked_for_until_the_player_leaves()
    {
        var match = new TableMatch(seed: 3);
        Enter(0);
        Room.client_param.kifu = PlayOn(seed: 3, 1, 0, out _);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        match.Game.IsNetworkFriendsEndGame = true;
        // Jumps to the point where the match asks the server for the result, without playing to
        // the end.
        match.Game.SetMode(GameKoikoi2.Mode.Branch);

        // There is no server: three times one can only try again, then there is a way out.
        foreach (int buttons in (int[])[1, 1, 1, 2])
        {
            Assert.True(match.Driver.WaitUntil(static () => Stage.Find<MsgBox3>() is { IsShow: true }));
            var box = Stage.Find<MsgBox3>()!;
            Assert.Equal(buttons, box.buttons.Length);
            match.Driver.Wait(0.5f);
            // The last button tries again as long as it is the only one, and leaves when there are
            // two.
            match.Driver.Tap(box.buttons[^1].Object);
            // Lets the tapped box go away, so that the next round doesn't take it for a new
            // message.
            match.Driver.Wait(0.5f);
        }
        Assert.True(match.Driver.WaitUntil(static () => Stage.SceneName != "GameKoikoi"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_room_without_a_seat_for_the_player_can_be_left(bool isEmpty)
    {
        var match = new TableMatch(seed: 3);
        Enter(0);
        // Two ways to have no seat: the room has no players at all, or the user isn't among them.
        if (isEmpty) Room.Clear();
        else GlobalStates.networkDataUserInfo.user_id = "somebody else";
        Assert.True(match.Driver.WaitUntil(static () => Stage.Find<MsgBox3>() is { IsShow: true }));
        match.Driver.Wait(0.5f);
        match.Press("button0");
        Assert.True(match.Driver.WaitUntil(static () => Stage.SceneName != "GameKoikoi"));
    }

    static void Enter(int own)
    {
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.NetworkFriends;
        GlobalStates.networkDataUserInfo.user_id = users[own];
        // The order gives the player numbers, so the own number is the index of the own user. A
        // new collection is made, and clearing the room leaves the shared names alone.
        Room.client_param.teban_uid = [.. users];
        foreach (string user in users) Room.user_data[user] = new() { name = user };
    }

    /// <summary>Says in the server's place what the own player has done.</summary>
    static void Relay(ulong action) => NetworkGame.GetInstance()!.resQueue.Enqueue(
        JsonSerializer.SerializeToElement(new { api = "server_put", put_data = new { coord = new[] { action.ToString() }, now_uid = users[0] } }));

    /// <summary>
    /// The hand must still hold a card, or there would be nothing to play after koi-koi.
    /// </summary>
    static bool HasMadeYaku(Brimwell bw) => bw.GetHand(0) != 0 && bw.YakuMatch((int)Yakus.Tane, bw.GetCaptured(0)) > 0;

    /// <summary>The record of a game that stands as it should between the first player's two cards of a turn, in which nobody has decided anything yet.</summary>
    static List<ulong> PlayToPile(Func<Brimwell, bool> isWanted, out Brimwell bw)
    {
        // Tries one deal after the other and has no upper limit, so the condition must be one that
        // some deal fulfils.
        for (uint seed = 1; ; seed++)
        {
            bw = new Brimwell(Think.GetRuleKoikoi(), seed);
            var record = new List<ulong> { seed };
            // A koi-koi decision or the end of a round leaves the inner loop, and the next seed is
            // tried. That keeps decisions out of the record.
            while (bw.GetGameState() is GameState.HandMove or GameState.PileMove)
            {
                record.Add(bw.SelectAction(1));
                bw.MakeAction(record[^1]);
                if (bw.GetGameState() == GameState.PileMove && bw.GetPlayerToMove() == 0 && isWanted(bw)) return record;
            }
        }
    }

    /// <summary>Plays by the room's rules until a player has to choose a hand card after so many moves. Returns the record, and the game as it stands then.</summary>
    static List<ulong> PlayOn(uint seed, int moves, int player, out Brimwell bw)
    {
        bw = new Brimwell(Think.GetRuleKoikoi(), seed);
        var record = new List<ulong> { seed };
        // The seed is the first entry, so a count above moves means at least that many actions.
        // With moves 1 the record starts at one entry and one action is needed; more follow until
        // the player is to choose a hand card.
        while (record.Count <= moves || bw.GetGameState() != GameState.HandMove || bw.GetPlayerToMove() != player)
        {
            record.Add(bw.SelectAction(1));
            bw.MakeAction(record[^1]);
        }
        return record;
    }
}
