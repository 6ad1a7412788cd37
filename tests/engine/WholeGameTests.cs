/*
 * Plays 200 games under each set of rules with a random player and checks before each move that
 * the 48 cards are all there once. Play drives the game and hands the states to the check; the
 * finished state is not among them.
 */
using System.Numerics;

namespace Zuvanta.Engine.Tests;

/// <summary>Games from the first deal to the last round, as a caller of the interface sees them.</summary>
[Collection("current game")]
public class WholeGameTests
{
    public static TheoryData<string> Games => ["koi-koi", "hana-awase", "competition"];

    [Theory, MemberData(nameof(Games))]
    public void EveryCardStaysInExactlyOnePlace(string name)
    {
        var rules = RulesOf(name);
        for (uint seed = 0; seed < 200; seed++)
            Play(rules, seed, state =>
            {
                // Two measures are needed: the union shows a missing card, the count one that lies
                // in two places. A card that is there twice leaves the union complete but makes
                // the sum 49.
                ulong all = state.Table, sum = (ulong)BitOperations.PopCount(state.Table);
                for (int i = 0; i < state.DrawSize; i++, sum++) all |= 1UL << state.DrawPile[i];
                for (int seat = 0; seat < rules.Players; seat++)
                {
                    all |= state.Hands[seat] | state.Captured[seat];
                    sum += (ulong)(BitOperations.PopCount(state.Hands[seat]) + BitOperations.PopCount(state.Captured[seat]));
                }
                Assert.Equal((Cards.cardsAll, 48UL), (all, sum));
            });
    }

    /// <summary>
    /// A name without an arm of its own, such as "competition", gets the competition rules.
    /// </summary>
    static CRules RulesOf(string name) => name switch
    {
        "koi-koi" => ReferenceRules.RulesOfKoiKoi(),
        "hana-awase" => ReferenceRules.RulesOfHanaAwase(),
        _ => TestRules.Competition(),
    };

    static void Play(CRules rules, uint seed, Action<CFullState> check)
    {
        var state = new CFullState(rules, seed);
        var player = new CRandomPlayer();
        while (state.State != GameState.GameOver)
        {
            if (state.State != GameState.GameOver) check(state);
            state.MakeAction(player.ChooseAction(in state));
        }
    }
}
