/*
 * Exercises the exported BW_ functions, which act on one current game that BW_Initialize sets up
 * and BW_Release drops. The tests play a match forward and undo it, call without a game or with
 * bad arguments, force positions that no legal play reaches, and hold action values against the
 * chosen action. Because the game is shared by the process, the collection keeps these tests from
 * running beside others that use it.
 */
namespace Zuvanta.Engine.Tests;

/// <summary>The interface, which holds one game for the whole process.</summary>
[Collection("current game")]
public sealed class LibBrimwellTests : IDisposable
{
    readonly ulong[] actions = new ulong[LibBrimwell.MaxActions];

    /// <summary>
    /// xUnit makes a new instance for each test and disposes it afterwards. Releasing here lets the
    /// test without a game find none, whichever test ran before it.
    /// </summary>
    public void Dispose() => LibBrimwell.BW_Release();

    [Fact]
    public void Game_is_played_to_its_end_and_taken_back_to_its_beginning()
    {
        byte[] rules = Record(ReferenceRules.RulesOfKoiKoi());
        LibBrimwell.BW_Initialize(rules, 7);
        var snapshots = new List<string>();
        while (LibBrimwell.BW_GetGameState() != (int)GameState.GameOver)
        {
            // Taken before the move, so snapshots[i] is the position after i moves, which the loop
            // below expects once move i is undone.
            snapshots.Add(GameTranscript.Describe());
            LibBrimwell.BW_GetActions(actions);
            LibBrimwell.BW_MakeAction(actions[0]);
        }
        // The twelve rounds of these rules are over and the current round is one past the last:
        // round 12 has a result, round 13 has none.
        Assert.Equal(13, LibBrimwell.BW_GetCurrentRound());
        Assert.NotEqual((0, 0), (LibBrimwell.BW_GetScore(12, 0), LibBrimwell.BW_GetScore(12, 1)));
        Assert.Equal((0, 0), (LibBrimwell.BW_GetScore(13, 0), LibBrimwell.BW_GetScore(13, 1)));

        // An action after the end is still recorded as the last entry of the history. It needs its
        // own Undo, or the comparison below would be one move off.
        LibBrimwell.BW_MakeAction(99);
        Assert.Equal(99UL, LibBrimwell.BW_GetActionHistory(LibBrimwell.BW_GetGameLength() - 1));
        LibBrimwell.BW_Undo();
        for (int i = snapshots.Count - 1; i >= 0; i--)
        {
            LibBrimwell.BW_Undo();
            Assert.Equal(snapshots[i], GameTranscript.Describe());
        }
        LibBrimwell.BW_Undo();
        Assert.Equal(0, LibBrimwell.BW_GetGameLength());

        var back = new byte[LibBrimwell.RulesSize];
        LibBrimwell.BW_GetRules(back);
        Assert.Equal(rules, back);
    }

    [Fact]
    public void Without_a_game_everything_answers_zero()
    {
        Assert.Equal(0, LibBrimwell.BW_GetActions(actions));
        Assert.Equal(0UL, LibBrimwell.BW_SelectAction(10, 0, 0, 0));
        Assert.Equal(0UL, LibBrimwell.BW_SelectAction2(10));
        Assert.Equal(0UL, LibBrimwell.BW_GetHand(0));
        Assert.Equal(0, LibBrimwell.BW_GetScore(0, 0));
        Assert.Equal(0, LibBrimwell.BW_YakuMatch(0, Cards.cardsAll));
        LibBrimwell.BW_MakeAction(1);
        LibBrimwell.BW_Undo();
        var details = new byte[LibBrimwell.ScoreDetailsSize];
        LibBrimwell.BW_GetScoreDetails(details);
        Assert.All(details, b => Assert.Equal(0, b));
    }

    [Fact]
    public void Mistakes_of_the_caller_change_nothing()
    {
        LibBrimwell.BW_Initialize(Record(TestRules.Match()), 7);
        string before = GameTranscript.Describe();
        // No seat has these numbers, and the history of a fresh match has no entry 3. Yaku 34 is
        // likewise one past the last, as the record holds 34 of them, 0 to 33.
        foreach (int index in (int[])[-1, 3, int.MaxValue])
        {
            Assert.Equal(0UL, LibBrimwell.BW_GetHand(index) | LibBrimwell.BW_GetCaptured(index) | LibBrimwell.BW_GetActionHistory(index));
            Assert.Equal(0, LibBrimwell.BW_GetScore(0, index) | LibBrimwell.BW_GetScore(index, 0));
        }
        Assert.Equal(0, LibBrimwell.BW_YakuMatch(34, Cards.cardsAll) | LibBrimwell.BW_DealtYakuMatch(-1, Cards.cardsAll));

        // Rules that need more cards than there are, and no rules at all.
        LibBrimwell.BW_Initialize(Record(TestRules.Match().With((1, 11))), 8);
        LibBrimwell.BW_Initialize([], 8);
        LibBrimwell.BW_GetActionValues([CFullState.ACTION_KOIKOI], 1, new int[1], 10, 0, 0, 0);
        LibBrimwell.BW_GetActionValues(actions, 49, new int[49], 10, 0, 0, 0);
        Assert.Equal(before, GameTranscript.Describe());
    }

    [Fact]
    public void A_caller_may_put_the_game_into_any_position()
    {
        LibBrimwell.BW_Initialize(Record(ReferenceRules.RulesOfKoiKoi()), 1);
        LibBrimwell.BW_MakeAction(CardSet.Of(2, 6, 10, 14, 18, 26));
        LibBrimwell.BW_MakeAction(0);
        Assert.Equal((int)GameState.RoundEnd, LibBrimwell.BW_GetGameState());
        // Red ribbons and a sixth one, doubled.
        LibBrimwell.BW_MakeAction(CFullState.ACTION_SYOBU);
        Assert.Equal((16, 0), (LibBrimwell.BW_GetScore(1, 0), LibBrimwell.BW_GetScore(1, 1)));

        // Whatever is missing or there twice then, the computer player goes on to the end.
        for (uint seed = 0; seed < 50; seed++)
        {
            var chance = new Jsf32(seed);
            LibBrimwell.BW_Initialize(Record(seed % 2 == 0 ? ReferenceRules.RulesOfKoiKoi() : ReferenceRules.RulesOfHanaAwase()), seed);
            // Two random words joined by AND leave a bit set one time in four, so an action names
            // about 12 of the 48 cards.
            for (int i = 0; i < 30; i++) LibBrimwell.BW_MakeAction((ulong)(chance.Next() & chance.Next()) << 32 | chance.Next() & chance.Next());
            // The limit makes a game that no longer advances fail the assertion below instead of
            // looping for ever.
            for (int i = 0; i < 2000 && LibBrimwell.BW_GetGameState() != (int)GameState.GameOver; i++) LibBrimwell.BW_MakeAction(LibBrimwell.BW_SelectAction(1, 0, 0, 0));
            Assert.Equal((int)GameState.GameOver, LibBrimwell.BW_GetGameState());
        }
    }

    [Fact]
    public void Values_come_with_their_actions_best_first()
    {
        LibBrimwell.BW_Initialize(Record(TestRules.Match()), 3);
        int count = LibBrimwell.BW_GetActions(actions);
        var values = new int[count];
        LibBrimwell.BW_GetActionValues(actions, count, values, 50, 0, 0, 0);

        // BW_GetActionValues rearranges actions together with values, so actions[0] is the best
        // one and must be what BW_SelectAction picks with the same settings.
        Assert.Equal(values.OrderDescending(), values);
        Assert.Equal(LibBrimwell.BW_SelectAction(50, 0, 0, 0), actions[0]);
    }

    static byte[] Record(CRules rules)
    {
        var record = new byte[LibBrimwell.RulesSize];
        rules.CopyTo(record);
        return record;
    }
}
