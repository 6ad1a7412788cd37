/*
 * Carries the cards captured in a turn to the mover's piles, then looks for new yaku.
 * ModeAifudaMoveCoroutine hands over to ModeYakuMatchCoroutine through SetMode, and that returns
 * to Branch. What is new is judged against prevYakuMatch. isYakuMatch outlives the step: Branch
 * reads it to end a round as YakuMatch or as Flow.
 */
namespace Zuvanta.Match;

// Captured cards go home, and what they make is announced.
public sealed partial class GameKoikoi2
{
    public const float AIFUDA_DURATION = 0.3f;
    public const string AIFUDA_EASETYPE = "easeInCubic";

    /// <summary>The last turn made a new yaku.</summary>
    bool isYakuMatch;

    public bool IsNewYakuMatch() => isYakuMatch;

    Steps ModeAifudaMoveCoroutine()
    {
        timerObj.StopTimer();
        timerObj.Hide(true);
        bafudaGroup.ClearActionCardObj();
        yield return Wait.Seconds(Pause);

        // The drawn card's capture flies before the hand card's. A card that took nothing stays on
        // the table, as Captured yields none for it.
        List<CardObj> cards = [.. Captured(moveYamafudaObjList, moveBafudaObjList1), .. Captured(moveTefudaObjList, moveBafudaObjList0)];
        if (cards.Count > 0) yield return Wait.For(BringHomeCoroutine(cards, aifudaGroups[GetSeat(Mover)].aifudaGroups));

        ClearMoves();
        bafudaGroup.RenumberIndex();
        Run(bafudaGroup.OrganizeCoroutine(0.2f));
        yield return Wait.For(tefudaParents[GetSeat(Mover)].OrganizeCoroutine(0.2f));
        SetMode(Mode.YakuMatch);
    }

    /// <summary>The cards of a capture as they lie, from the top; none if the card captured nothing.</summary>
    static IEnumerable<CardObj> Captured(List<CardObj> played, List<CardObj> taken) =>
        taken.Count == 0 ? [] : played.Concat(taken.AsEnumerable().Reverse());

    Steps BringHomeCoroutine(List<CardObj> cards, AifudaGroup[] piles)
    {
        // Places are reckoned beforehand, since a card becomes a child of its pile only on
        // landing. With 3 cards in a pile and 2 to come, next is 3 and length 5: the pile is
        // arranged for 5 at once, and the cards go to places 3 and 4.
        int[] next = [.. piles.Select(static pile => pile.Object.Children.Count)];
        int[] length = [.. next];
        foreach (var card in cards) length[(int)Rule.GetCardType(card.CardID)]++;
        for (int i = 0; i < piles.Length; i++) Run(piles[i].OrganizeCoroutine(length[i], 0.2f));

        float seconds = AIFUDA_DURATION * GlobalStates.GetPlaySpeedRate();
        foreach (var card in cards)
        {
            int type = (int)Rule.GetCardType(card.CardID);
            var pile = piles[type];
            var target = pile.GetPosition(next[type]++, length[type], moveParent);
            card.Object.SetParent(moveParent, keepWorld: true);
            yield return Wait.For(card.MovePositionCoroutine(seconds, target, 0, pile.cardScale, AIFUDA_EASETYPE, true, CardPutSEType.Normal));
            card.Object.SetParent(pile.Object, keepWorld: true);
        }
    }

    Steps ModeYakuMatchCoroutine()
    {
        int player = Mover;
        think().GetStatus();
        RuleExtraCheckYaku(player);
        // A yaku that has grown, say from 1 to 2, is announced again; one that is unchanged is
        // not.
        Yakus[] news = [.. Enumerable.Range(0, (int)Yakus.Yakus).Where(yaku => prevYakuMatch[player, yaku] < think().m_yakuMatch[player, yaku]).Cast<Yakus>()];
        isYakuMatch = news.Length > 0;
        if (isYakuMatch)
        {
            SetMenuButtonEnabled(false);
            yield return Wait.For(ShowCoroutine(YakuAnime2.GetInstance(), (view, closed) => view.Show(player, news, think().m_captured[player], closed)));
        }
        // Has to follow the comparison above, or no yaku would look new.
        NoteYaku(Mover);
        think().GetStatus();
        RenewYakuPanel();
        SetMode(Mode.Branch);
    }

    /// <summary>From now on, only what goes beyond the player's present yaku is new.</summary>
    void NoteYaku(int player)
    {
        for (int yaku = 0; yaku < (int)Yakus.Yakus; yaku++) prevYakuMatch[player, yaku] = think().m_yakuMatch[player, yaku];
    }
}
