/*
 * Checks which cards make which yaku, at three levels: the matcher of a single yaku, the points a
 * game gives when a better yaku hides a lesser one, and whether a yaku lacks just one card that
 * can still be had. Cards are numbered from 0 with four to a month, so 40 to 43 belong together.
 */
using static Zuvanta.Engine.Yakus;

namespace Zuvanta.Engine.Tests;

public sealed class YakuTests
{
    /// <summary>
    /// Indexes into the rules record: a case that names one has that field set to 1 through With.
    /// </summary>
    const int Wild = 12, MultipleSake = 13, Amenagare = 18, Kirinagare = 19;

    [Theory]
    [InlineData(Goko, "3 11 31 43 47", 1)]
    [InlineData(Goko, "3 11 31 47 40", 1, Wild)]
    [InlineData(Shiko, "3 11 31 47", 1)]
    [InlineData(Shiko, "3 11 31 43 47", 0)]
    [InlineData(Shiko, "3 11 31 47 40", 0, Wild)]
    [InlineData(AmeShiko, "3 11 31 43", 1)]
    [InlineData(AmeShiko, "3 11 31", 0)]
    [InlineData(AmeShiko, "3 11 40", 1, Wild)]
    [InlineData(Sanko, "3 11 31", 1)]
    [InlineData(Sanko, "3 11 31 43", 0)]
    [InlineData(Sanko, "3 11 40", 1, Wild)]
    [InlineData(Matsukiribozu, "3 31 47", 1)]
    [InlineData(Omotesugawara, "3 7 11", 1)]
    [InlineData(Omotesugawara, "3 7 40", 1, Wild)]
    [InlineData(HanamideIppai, "11 35 43", 1)]
    [InlineData(HanamideIppai, "11 35 43", 0, Amenagare)]
    [InlineData(TsukimideIppai, "31 35 47", 0, Kirinagare)]
    [InlineData(TsukimideIppai, "31 40", 1, Wild)]
    [InlineData(Nomi, "11 31 35", 1)]
    [InlineData(Inoshikacho, "23 27 39", 1)]
    [InlineData(Gotori, "7 15 30", 1)]
    [InlineData(Akatan, "2 6 10", 1)]
    [InlineData(Aotan, "22 34 38", 1)]
    [InlineData(Nanatan, "2 6 10 14 18 22 26", 1)]
    [InlineData(Nanatan, "2 6 10 14 18 22 41", 0)]
    [InlineData(Rokutan, "2 6 10 14 18 22 41", 1)]
    [InlineData(Rokutan, "2 6 10 14 18 22 26", 0)]
    [InlineData(Akaaotan, "2 6 10 22 34 38", 1)]
    [InlineData(Kusa, "14 18 26", 1)]
    [InlineData(Shima04, "12 13 14 15", 1, Wild)]
    [InlineData(Shima04, "12 13 14 15 40", 0, Wild)]
    [InlineData(Shima04, "12 13 14 40", 1, Wild)]
    [InlineData(Shima11, "40 41 42 43", 1, Wild)]
    [InlineData(Tane, "7 15 19 23 27 30", 2)]
    [InlineData(Tan, "2 6 10 14 41", 1)]
    [InlineData(Kasu, "0 1 4 5 8 9 12 13 16 17", 1)]
    [InlineData(Kasu, "0 1 4 5 8 9 12 13 16 35", 0)]
    [InlineData(Kasu, "0 1 4 5 8 9 12 13 16 35", 1, MultipleSake)]
    [InlineData(Teshi, "0 5 44 45 46 47", 1)]
    [InlineData(Teshi, "3 4 5 6", 0)]
    [InlineData(Kuttsuki, "0 1 6 7 40 43 44 46", 1)]
    [InlineData(Kuttsuki, "0 1 2", 0)]
    [InlineData(Kuttsuki, "", 1)]
    public void Yaku_are_recognised(Yakus yaku, string cards, int value, int flag = 1)
    {
        // A case without a flag writes 1 into field 1, which is a number and not a switch.
        var rules = new CRules().With((flag, 1));
        // Yaku that count cards can give more than 1: Tan is 1 with five cards, Tane 2 with six.
        // Under Wild, 40 stands in for a missing card, as for 43 in Goko, but added to a complete
        // Shima04 it spoils the match.
        Assert.Equal(value, rules.yc[yaku].Match(CardSet.Parse(cards)));
    }

    [Theory]
    [InlineData(Nomi, HanamideIppai, "11 31 35")]
    [InlineData(Nomi, TsukimideIppai, "11 31 35")]
    [InlineData(Akaaotan, Akatan, "2 6 10 22 34 38")]
    [InlineData(Akaaotan, Aotan, "2 6 10 22 34 38")]
    [InlineData(Matsukiribozu, Sanko, "3 31 47")]
    [InlineData(Shiko, Matsukiribozu, "3 11 31 47")]
    [InlineData(Goko, Matsukiribozu, "3 11 31 43 47")]
    public void Better_yaku_hides_the_lesser_one_when_it_counts(Yakus better, Yakus lesser, string cards)
    {
        // Field 56 plus the yaku is its switch, so the first game lacks the better yaku and the
        // second has both. The points differ, 5 and 7, so that a mix-up of the two would show.
        var without = new Brimwell(TestRules.Match().With((56 + (int)better, 0)).ActivateYaku(lesser, 5), 1);
        var with = new Brimwell(TestRules.Match().ActivateYaku(lesser, 5).ActivateYaku(better, 7), 1);

        Assert.Equal(5, without.YakuMatch(lesser, CardSet.Parse(cards)));
        Assert.Equal(0, with.YakuMatch(lesser, CardSet.Parse(cards)));
        Assert.Equal(7, with.YakuMatch(better, CardSet.Parse(cards)));
    }

    [Fact]
    public void One_card_short_counts_only_cards_that_nobody_has_captured()
    {
        var game = new Brimwell(TestRules.Match(), 1);
        ulong poems = CardSet.Of(2, 6);
        // The third argument holds the cards that can still be had: without 10 the yaku is out of
        // reach. All three cards together are no partial match either, as nothing is missing.
        Assert.True(game.YakuPartialMatch(Akatan, poems, Cards.cardsAll));
        Assert.False(game.YakuPartialMatch(Akatan, poems, Cards.cardsAll & ~CardSet.Of(10)));
        Assert.False(game.YakuPartialMatch(Akatan, CardSet.Of(2, 6, 10), Cards.cardsAll));

        // The last poem lies on the table of this deal until somebody takes it.
        while ((game.State.Table & CardSet.Of(10)) != 0)
            game.MakeAction(new CCleverPlayer { fConsiderKoiKoi = true }.ChooseAction(in game.State));
        // The mask still names all cards, so the refusal comes from the game's own state, in which
        // 10 is now captured.
        Assert.False(game.YakuPartialMatch(Akatan, poems, Cards.cardsAll));
    }
}
