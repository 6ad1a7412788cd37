/*
 * Holds the shown cards against the engine's position, with each group as a set of bits.
 * Differences goes through both players' piles and hands, then the table, the cards in motion and
 * the draw pile. It is evaluated lazily, so the position is read while the caller enumerates, not
 * when it calls.
 */
namespace Zuvanta.Tests.Match;

/// <summary>Compares the cards on the table with the engine's.</summary>
static class TableCheck
{
    /// <summary>What differs, group by group; nothing if all cards are where the engine has them.</summary>
    public static IEnumerable<string> Differences(GameKoikoi2 game)
    {
        var bw = GlobalStates.think.m_bw;
        ulong allCaptured = 0, allPiles = 0;
        for (int teban = 0; teban < GameKoikoi2.PLAYER_MAX; teban++)
        {
            // The engine counts by player, the table by seat.
            int seat = GameKoikoi2.GetSeat(teban);
            ulong piles = 0;
            foreach (var pile in game.aifudaGroups[seat].aifudaGroups)
            {
                ulong cards = CardsIn(pile.Object);
                // Piles are ordered by card type, so a card's type must lead back to the pile it
                // lies in.
                if (cards != 0 && Rule.CardsToCardList(cards).Any(card => game.aifudaGroups[seat].aifudaGroups[(int)Rule.GetCardType(card)] != pile))
                    yield return $"a pile of seat {seat} holds cards of another kind: {List(cards)}";
                piles |= cards;
            }
            allPiles |= piles;
            allCaptured |= bw.GetCaptured(teban);
            // What a hand card has captured stays on the table until the drawn card has been played.
            if (bw.GetGameState() != GameState.PileMove && piles != bw.GetCaptured(teban)) yield return Different($"captured by {teban}", piles, bw.GetCaptured(teban));
            ulong hand = CardsIn(game.tefudaParents[seat].Object);
            if (hand != bw.GetHand(teban)) yield return Different($"hand of {teban}", hand, bw.GetHand(teban));
        }

        ulong table = 0;
        foreach (var row in game.bafudaGroup.bafudaGroups) table |= CardsIn(row.Object) | CardsIn(row.aifudsParent);
        // Captured cards that aren't in a pile yet must still lie on the table. If the engine
        // counts 3 and 7 as captured and the piles are empty, both are expected here.
        ulong expected = bw.GetTableCards() | allCaptured & ~allPiles;
        if (table != expected) yield return Different("table", table, expected);
        if (CardsIn(game.moveParent) is not 0 and var flying) yield return $"still in the air: {List(flying)}";
        if (game.yamaParent.Children.Count != bw.GetDrawSize()) yield return $"{game.yamaParent.Children.Count} cards in the pile instead of {bw.GetDrawSize()}";
    }

    static ulong CardsIn(SceneObject parent) => Rule.CardListToCards(parent.GetAllInChildren<CardObj>().Select(static card => card.CardID));

    /// <summary>
    /// With 1 and 2 shown but 2 and 3 in the engine, 1 is too much and 3 too little.
    /// </summary>
    static string Different(string what, ulong shown, ulong engine) => $"{what}: shown {List(shown & ~engine)} too much, {List(engine & ~shown)} too little";

    static string List(ulong cards) => $"[{string.Join(' ', Rule.CardsToCardList(cards))}]";
}
