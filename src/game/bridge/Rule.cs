namespace Zuvanta.Bridge;

/// <summary>What the table and its views ask about cards and sets of cards.</summary>
public static partial class Rule
{
    /// <summary>Card points that each of three players owns at the start of a hana-awase round.</summary>
    public const int HANAAWASE_BASE_POINT = -88;

    public static ulong CardToCards(int card) => 1UL << (card & 63);

    public static ulong CardListToCards(IEnumerable<int> list)
    {
        ulong cards = 0;
        foreach (int card in list)
            if (card >= 0) cards |= CardToCards(card);
        return cards;
    }

    /// <summary>The cards of a set, the highest number first.</summary>
    public static List<int> CardsToCardList(ulong cards)
    {
        var list = new List<int>();
        for (int card = (int)Cards_n.Cards - 1; card >= 0; card--)
            if (FindCard(cards, card)) list.Add(card);
        return list;
    }

    public static bool FindCard(ulong cards, int card) => (cards & CardToCards(card)) != 0;

    public static int GetCardCount(ulong cards) => PopCount(cards & Cards.cardsAll);

    public static string DumpCards(ulong cards) => (cards & Cards.cardsAll).ToString("b48");

    public static CardType GetCardType(int card) =>
        FindCard(Cards.cardsTwentyPoints, card) ? CardType.Type20
        : FindCard(Cards.cardsTenPoints, card) ? CardType.Type10
        : FindCard(Cards.cardsFivePoints, card) ? CardType.Type5
        : CardType.Type1;

    /// <summary>Puts the cards of a set into the list in a random order, for show only.</summary>
    public static void SuffleCards(ulong cards, List<int> list)
    {
        list.Clear();
        list.AddRange(CardsToCardList(cards));
        for (int i = 0; i < list.Count; i++)
        {
            int j = Random.Shared.Next(list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    public static int PopCount(ulong cards) => LibBrimwell.BWE_PopCount(cards);

    public static int CountPoints(ulong cards) => LibBrimwell.BWE_CountPoints(cards);

    public enum CardType { Type1, Type5, Type10, Type20, Max }
}
