/*
 * Checks Think, which stands between the game and the engine in m_bw and keeps a snapshot of the
 * match in its own fields. The constructor deals a Koikoi match with seed 1 and fills the snapshot
 * with GetStatus, so each test starts from the same deal. A move made through m_bw shows in the
 * snapshot only after the next GetStatus. The Think object is the shared one of GlobalStates,
 * which is why it is set up anew for each test.
 */
using System.Numerics;

namespace Zuvanta.Tests;

public sealed class ThinkTests
{
    readonly Think think = GlobalStates.think;

    public ThinkTests()
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        think.Init(Think.RuleType.Koikoi, 1);
        think.GetStatus();
    }

    /// <summary>One of them stands for none elsewhere.</summary>
    [Theory]
    [InlineData(7)]
    [InlineData(GameStates2.NoSeed)]
    public void A_game_that_others_have_begun_has_their_seed(uint seed)
    {
        GlobalStates.think.Start(Think.RuleType.Koikoi, seed);
        Assert.Equal(seed, GlobalStates.think.m_bw.GetSeed());
    }

    [Fact]
    public void The_snapshot_shows_the_deal()
    {
        Assert.Equal(8, BitOperations.PopCount(think.m_hand[0]));
        Assert.Equal(8, BitOperations.PopCount(think.m_hand[1]));
        Assert.Equal(8, BitOperations.PopCount(think.m_tableCards));
        // 48 cards less 8 in each of the two hands and 8 on the table leave 24 to draw.
        Assert.Equal((1, 24, GameState.HandMove), (think.m_currentRound, think.m_drawSize, think.m_gameState));
        Assert.True(think.m_actionCount >= 8);
    }

    [Fact]
    public void Moves_are_split_into_played_and_captured_cards()
    {
        List<int> played = [], captured = [], actions = [];
        var found = new List<ulong>();
        foreach (int card in Rule.CardsToCardList(think.m_hand[think.m_playerToMove]))
        {
            int count = think.FindActionList(card, found);
            Assert.True(count > 0);
            // If no card on the table matches, the first action is only the bit of the played
            // card; otherwise it differs from that.
            Assert.Equal(think.IsExistAifuda(card), found[0] != Rule.CardToCards(card));
            think.DecodeHandMove(found[0], played, captured);
            Assert.Equal([card], played);
            // Four cards in a row make a month, so cards 40 to 43 all give 10 here.
            Assert.All(captured, taken => Assert.True(taken / 4 == card / 4 && Rule.FindCard(think.m_tableCards, taken)));
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(6)]
    public void The_computer_plays_a_whole_match_legally(int level)
    {
        int computer = Think.GetCharactorIDWithLevel(level);
        while (think.m_gameState != GameState.GameOver)
        {
            // In these two states no move is chosen, and 0 takes the match on.
            ulong action = think.m_gameState is GameState.EarlyRoundEnd or GameState.RoundCancelled ? 0 : think.SelectAction(computer);
            if (!think.IsTeYaku()) Assert.True(think.FindAction(action));
            think.m_bw.MakeAction(action);
            think.GetStatus();
        }
        // The match has three rounds, and the counter ends one past the last.
        Assert.Equal(4, think.m_currentRound);
    }

    [Theory]
    [InlineData(9, 4)]
    [InlineData(-2, 0)]
    [InlineData(2, 5)]
    public void Levels_are_limited(int level, int computer)
    {
        Assert.Equal(computer, Think.GetCharactorIDWithLevel(level));
        Assert.Equal(Math.Clamp(level, 0, 6), Think.GetLevelWithCharactorID(computer));
    }

    [Fact]
    public void The_first_from_the_dealer_holds_the_dealt_yaku()
    {
        // Bits 0 to 3 and bits 4 to 7: each player holds a whole month. The search begins with the
        // dealer in m_oya, so the answer is player 1 and not player 0.
        think.m_oya = 1;
        think.m_hand = [0x0F, 0xF0];
        Assert.Equal(1, think.GetTeshiPlayer());
        Assert.Equal(-1, think.GetKuttukiPlayer());
        think.m_hand = [0x33333, 0x3333];
        Assert.Equal(1, think.GetKuttukiPlayer());
    }

    [Fact]
    public void Seed_policies_find_deals_without_an_early_end()
    {
        var evaluation = new Brimwell.CSeedEvaluation();
        uint seed = Think.GetSeedNetworkBot(1, 50, 0.7f, 0, 0, 20, Think.RuleType.Koikoi);
        Brimwell.GetSeedEvaluation(Think.GetRuleKoikoi(), seed, 50, evaluation);
        Assert.False(evaluation.hasEarlyRoundEnd);
        Assert.True(evaluation.winRate < 0.5f);
        Assert.Equal(3, evaluation.roundValues.Length);
    }
}
