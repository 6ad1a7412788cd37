/*
 * Guards the search by play-outs in CMCPlayer. Its fast way of valuing actions is held against the
 * plain one under varied rules, and whole matches are reduced to checksums of their history, so
 * that a single different move shows. This needs repeatable randomness: both searches get the same
 * seed, and Play seeds the player anew before each move.
 */
namespace Zuvanta.Engine.Tests;

public sealed class SearchTests
{
    /// <summary>Rules that bend every part of the fast play-outs, by the fields of the record that they change.</summary>
    public static TheoryData<int[]> RuleChanges =>
    [
        [],
        [7, 3, 8, 20, 9, 20],
        [5, 0, 6, 12, 13, 1],
        [18, 1, 19, 1, 56 + (int)Yakus.Rokutan, 1, 22 + (int)Yakus.Rokutan, 9],
        [1, 10, 2, 4, 56 + (int)Yakus.Matsukiribozu, 1, 22 + (int)Yakus.Matsukiribozu, 4],
    ];

    [Theory, MemberData(nameof(RuleChanges))]
    public void Fast_search_values_every_action_like_the_plain_one(int[] changes)
    {
        // The changes are a flat list of index and value: 7, 3, 8, 20 sets field 7 to 3 and field
        // 8 to 20.
        var rules = TestRules.Match().With([.. changes.Chunk(2).Select(pair => (pair[0], pair[1]))]);
        var player = new CMCPlayer { Playouts = 5, Utility = new(-1, 4, 7) };
        var actions = new ulong[LibBrimwell.MaxActions];
        var states = new HashSet<GameState>();
        for (uint seed = 0; seed < 8; seed++)
        {
            var state = new CFullState(rules, seed);
            while (state.State != GameState.GameOver)
            {
                var legal = actions.AsSpan(0, state.GetActions(actions));
                // Positions that the fast search does not cover are not compared, only played on.
                if (Playout.Covers(in state, legal))
                {
                    int[] fast = new int[legal.Length], plain = new int[legal.Length];
                    player.TryFast(in state, seed, legal, fast);
                    player.TryPlainly(in state, seed, legal, plain);
                    Assert.Equal(plain, fast);
                    states.Add(state.State);
                }
                state.MakeAction(player.ChooseAction(in state));
            }
        }
        // Without this the test would also pass if Covers refused everything. Three different
        // states of the game must have been compared under each set of rules.
        Assert.Equal(3, states.Count);
    }

    /// <summary>A whole match of each computer level against itself; any change here is another opponent for the players.</summary>
    [Theory]
    [InlineData(1, 1, 1000, 1000, 5514832582499188620UL)]
    [InlineData(1, 0, 0, 0, 5514832582499188620UL)]
    [InlineData(5, 7, 8, 100, 2602374734139074356UL)]
    [InlineData(10, 1, 1000, 1000, 2334866264807828581UL)]
    [InlineData(25, -1, 1, 500, 8483951292238287881UL)]
    [InlineData(100, 1, 500, 500, 17522941819995643929UL)]
    [InlineData(1000, 0, 0, 0, 10857520807519085701UL)]
    public void Levels_play_the_same_match_for_ever(int playouts, int minScore, int maxScore, int slope, ulong checksum)
    {
        var game = Play(TestRules.Match(), new() { Playouts = playouts, Utility = new(minScore, maxScore, slope) });
        Assert.Equal(checksum, Checksum.Of(game.History));
    }

    [Fact]
    public void Three_seats_play_hanaawase()
    {
        var game = Play(ReferenceRules.RulesOfHanaAwase(), new() { Playouts = 5, Utility = default });
        Assert.Equal(9994501956549831802UL, Checksum.Of(game.History));
        var totals = game.GetTotals(12);
        // What one seat wins the others lose: -62 + 80 - 18 = 0.
        Assert.Equal((-62, 80, -18), (totals[0], totals[1], totals[2]));
    }

    [Fact]
    public void Plain_card_is_thrown_away_before_a_better_one_of_its_month()
    {
        // Neither 8 nor 11 finds its month on the table, where only 40 lies, so both would be
        // thrown away. With 0 play-outs nothing is simulated, and what remains is the deduction of
        // 1 for the better card.
        var state = new CFullState(TestRules.Match(), 1) { PlayerToMove = 0, State = GameState.HandMove, Table = CardSet.Of(40) };
        state.Hands[0] = CardSet.Of(8, 11);
        ulong[] actions = [1UL << 8, 1UL << 11];
        int[] values = [0, 0];

        new CMCPlayer { Playouts = 0, Utility = default }.GetActionValues(in state, actions, values);
        Assert.Equal([0, -1], values);
    }

    static Brimwell Play(CRules rules, CMCPlayer player)
    {
        var game = new Brimwell(rules, 20);
        while (game.State.State != GameState.GameOver)
        {
            // Makes a choice depend on the position alone, not on how many random numbers the
            // earlier moves used up.
            player.Seed(0);
            game.MakeAction(player.ChooseAction(in game.State));
        }
        return game;
    }
}
