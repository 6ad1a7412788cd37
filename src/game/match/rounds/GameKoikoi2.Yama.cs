using System.Numerics;

namespace Zuvanta.Match;

// The draw pile, and a table that is laid out as the engine knows it.
public sealed partial class GameKoikoi2
{
    float TableScale => bafudaGroup.bafudaGroups[0].cardScale;

    void CreateYama()
    {
        yamaParent.DestroyChildren();
        for (int i = 0; i < (int)Cards_n.Cards; i++)
        {
            var card = CardObj.CreateCard(cardObjPrefab, 0, false, false, think().m_oya, yamaParent, new Vector2(0, i), YAMAFUDA_SCALE);
            card.OnSelect += OnCardObjSelect;
        }
    }

    /// <summary>The n-th card from the top of the pile, which becomes the given one.</summary>
    CardObj GetDrawYamaCard(int cardID, int n = 0)
    {
        var card = yamaParent.Children[yamaParent.Children.Count - 1 - n].Get<CardObj>()!;
        card.SetCard(cardID, false, false, think().m_bw.GetOya());
        return card;
    }

    static void OnCardObjSelect(SceneObject card, bool isSelect, bool isAnime)
    {
        if (isSelect) CommonSE.PlaySE(SEType.s_select01);
    }

    /// <summary>Lays out a round that has already begun, with hands and table as they were last seen.</summary>
    void RebuildTable()
    {
        // What a card of the hand has just made is announced after the one from the pile.
        ulong unannounced = think().m_gameState == GameState.PileMove ? think().m_bw.GetActionHistory(think().m_gameLength - 1) : 0;
        for (int teban = 0; teban < PLAYER_MAX; teban++)
        {
            int seat = GetSeat(teban);
            var hand = tefudaParents[seat];
            foreach (int card in OrderHand(teban)) Lay(card, hand.Object, hand.cardScale, isOpen: seat == 0);
            Run(hand.OrganizeCoroutine(0));

            foreach (int card in Shuffled(think().m_captured[teban]))
            {
                var pile = aifudaGroups[seat].aifudaGroups[(int)Rule.GetCardType(card)];
                Lay(card, pile.Object, pile.cardScale, isOpen: true);
            }
            foreach (var pile in aifudaGroups[seat].aifudaGroups) Run(pile.OrganizeCoroutine(0));
            for (int yaku = 0; yaku < (int)Yakus.Yakus; yaku++)
                prevYakuMatch[teban, yaku] = think().GetYakuMatch(yaku, think().m_captured[teban] & ~unannounced, false);
        }

        var slots = OrderTable();
        foreach (int card in CardsOf(slots)) bafudaGroup.AttachGroup(Lay(card, moveParent, TableScale, isOpen: true), slots.IndexOf(card));
        bafudaGroup.RenumberIndex();
        Run(bafudaGroup.OrganizeCoroutine(0));

        RenewYakuPanel();
        isYakuMatch = Enumerable.Range(0, (int)Yakus.Yakus).Any(yaku => think().m_yakuMatch[think().m_playerToMove, yaku] > 0);
    }

    CardObj Lay(int cardID, SceneObject parent, float scale, bool isOpen)
    {
        var card = GetDrawYamaCard(cardID);
        card.Object.SetParent(parent, keepWorld: true);
        if (isOpen) card.Run(card.FlipCoroutine(true, 0, false));
        card.SetScale(scale);
        return card;
    }

    static List<int> Shuffled(ulong cards)
    {
        var list = new List<int>();
        Rule.SuffleCards(cards, list);
        return list;
    }
}
