/*
 * Checks how the computer players choose, on positions set up by hand: a CFullState is dealt from
 * the match rules, then its seat, state and the cards that matter are overwritten. The clever
 * player is tested by exact values and by its koikoi decision, the simple ones by the set of
 * actions they pick over many calls, and SortActions on its own.
 */
namespace Zuvanta.Engine.Tests;

public sealed class PlayerTests
{
    /// <summary>The moves of the clever player, one reason after the other.</summary>
    [Theory]
    [InlineData("a bright for a plain card, nothing left of the month", "8", "11", "9 10", "8 11", 2001)]
    [InlineData("the same while others may still take from the month", "8", "11", "9", "8 11", 102001)]
    [InlineData("the same for a new yaku", "8", "11", "9 3 31", "8 11", 1102001)]
    [InlineData("throwing away the sake cup of a finished month", "35", "", "32 33 34", "35", -11)]
    [InlineData("throwing away the rain man of a finished month", "43", "", "40 41 42", "43", -19)]
    [InlineData("throwing away a plain card of an open month", "8", "", "", "8", -100001)]
    [InlineData("throwing away one of two cards of a month", "8 9", "", "", "8", -99991)]
    public void Clever_player_weighs_its_moves(string reason, string hand, string table, string captured, string action, int value)
    {
        // The first three cases show the weights by their differences. Capturing 11 with 8 gives
        // 2001 when 9 and 10 are captured; with 10 still out it gives 100000 more, and completing
        // Sanko with 3 and 31 another 1000000.
        var state = new CFullState(TestRules.Match(), 1) { PlayerToMove = 0, State = GameState.HandMove, Table = CardSet.Parse(table) };
        state.Hands[0] = CardSet.Parse(hand);
        state.Captured[0] = state.Counted[0] = CardSet.Parse(captured);

        int[] values = [0];
        new CCleverPlayer { fConsiderKoiKoi = true }.GetActionValues(in state, [CardSet.Parse(action)], values);
        Assert.True(value == values[0], $"{reason}: {values[0]}");
    }

    [Theory]
    [InlineData("near nothing", "0 1", "2 6 10", true)]
    [InlineData("one card from a yaku", "7 15 19 23", "2 6 10", false)]
    [InlineData("near nothing, but the score has doubled", "0 1", "2 6 10 14 18 26", false)]
    public void Clever_player_calls_koikoi_while_it_is_safe(string opponentIs, string opponent, string captured, bool goesOn)
    {
        // Cards 2, 6 and 10 already make Akatan, so the choice is between stopping and going on.
        // In the second case the opponent's 7 and 15 lack only 30 for Gotori; in the third, six
        // ribbons have passed the threshold that doubles the score.
        var state = new CFullState(TestRules.Match(), 1) { PlayerToMove = 0, Winner = 0, KoiPlayer = 0, State = GameState.RoundEnd };
        state.Captured[0] = state.Counted[0] = CardSet.Parse(captured);
        state.Captured[1] = state.Counted[1] = CardSet.Parse(opponent);

        ulong action = new CCleverPlayer { fConsiderKoiKoi = true }.ChooseAction(in state);
        Assert.True(goesOn == (action == CFullState.ACTION_KOIKOI), opponentIs);
    }

    /// <summary>In a simulation the drawn card may lie in a hand as well, which is then empty a turn too soon.</summary>
    [Fact]
    public void Seat_without_cards_still_draws()
    {
        var state = new CFullState(TestRules.Match(), 1) { PlayerToMove = 0, Winner = 0, KoiPlayer = 0, State = GameState.RoundEnd };
        state.Hands[1] = 0;
        state.MakeAction(CFullState.ACTION_KOIKOI);
        Assert.Equal((1, GameState.HandMove), (state.PlayerToMove, state.State));

        ulong table = state.Table;
        state.MakeAction(new CCleverPlayer { fConsiderKoiKoi = true }.ChooseAction(in state));
        // The action leaves the table as it was and leads on to the draw, so an empty hand costs
        // no turn.
        Assert.Equal((table, GameState.PileMove), (state.Table, state.State));
    }

    /// <summary>The hand holds cards 0, 8 and 12, and on the table lie 1, 2 and 11.</summary>
    [Fact]
    public void Simple_players_differ_in_what_they_consider()
    {
        var state = new CFullState(TestRules.Match(), 1) { PlayerToMove = 0, State = GameState.HandMove, Table = CardSet.Of(1, 2, 11) };
        state.Hands[0] = CardSet.Of(0, 8, 12);
        ulong[] captures = [CardSet.Of(0, 1), CardSet.Of(0, 2), CardSet.Of(8, 11)];

        // 8 can take 11 and 0 can take 1 or 2, while 12 has no partner on the table. The greedy
        // player settles on one capture, the evaluating one varies among the three, and the random
        // one also throws 12 away.
        Assert.Equal([CardSet.Of(8, 11)], Choices(new CGreedyPlayer(), state));
        Assert.Equal(captures.Order(), Choices(new CEvaluationPlayer(), state));
        Assert.Equal(captures.Append(CardSet.Of(12)).Order(), Choices(new CRandomPlayer(), state));

        state.State = GameState.RoundEnd;
        Assert.Equal([CFullState.ACTION_SYOBU], Choices(new CEvaluationPlayer(), state));
        Assert.Equal([CFullState.ACTION_SYOBU, CFullState.ACTION_KOIKOI], Choices(new CRandomPlayer(), state));
    }

    [Theory]
    [InlineData(new[] { 5, 1, 5, 5 }, new[] { 0, 3, 2, 1 })]
    [InlineData(new[] { 1, 2, 3 }, new[] { 2, 1, 0 })]
    public void Actions_are_sorted_best_first(int[] values, int[] order)
    {
        ulong[] actions = [.. Enumerable.Range(0, values.Length).Select(i => (ulong)i)];
        // The actions are numbered by their first positions. Equal values need not keep their
        // order: from 5 1 5 5 the last 5 changes places with the 1, which gives 0 3 2 1.
        CPlayer.SortActions(actions, values);
        Assert.Equal(order.Select(i => (ulong)i), actions);
        Assert.Equal(values.OrderDescending(), values);
    }

    /// <summary>
    /// Repeats the choice so that a player that varies shows its alternatives. Sorting makes the
    /// result independent of the order in which they turned up.
    /// </summary>
    static IEnumerable<ulong> Choices(CPlayer player, CFullState state) =>
        Enumerable.Range(0, 100).Select(_ => player.ChooseAction(in state)).Distinct().Order();
}
