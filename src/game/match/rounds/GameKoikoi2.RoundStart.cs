namespace Zuvanta.Match;

// The start of a round: points, the deal, and the table of a game that is taken up again.
public sealed partial class GameKoikoi2
{
    public const float YAMAFUDA_SCALE = 0.515625f;
    public const float HANDOUT_DURATION = 0.5f;
    public const string HANDOUT_EASETYPE = "easeOutCubic";

    /// <summary>Seconds between two dealt cards, more or less, and what a hand needs besides to reach for the next four.</summary>
    const float HandoutInterval = 0.09f, HandoutStray = 0.02f, HandoutReach = 0.04f;

    /// <summary>Seconds after which the sound of a moving card lets it lie down.</summary>
    const float LandingInSound = 0.3f;

    const int CardsInHand = 8, CardsAtOnce = 4;

    /// <summary>Counts as the third player when cards are dealt.</summary>
    const int Table = PLAYER_MAX;

    const float LayerFadeSeconds = 1;

    /// <summary>The round has just been dealt.</summary>
    bool isRoundStart;

    /// <summary>Points of each player's yaku as last announced; what rises above them is new.</summary>
    readonly int[,] prevYakuMatch = new int[PLAYER_MAX, (int)Yakus.Yakus];

    Steps ModeRoundStartCoroutine(bool isLoad)
    {
        yield return Wait.Until(static () => CardManager.GetInstance()!.IsLoaded);
        if (playingBGMType == PlayingBGMType.None) yield return Wait.For(PlayBGMCoroutine(PlayingBGMType.Normal));
        // What the last round has announced and shown at its end.
        Catalogue.ReleaseUnused();
        yield return Wait.Seconds(Pause);

        think().GetStatus();
        SetMonthImage(think().m_currentRound);
        ShowOya();
        CreateYama();
        if (isLoad) RebuildTable();
        else
        {
            Array.Clear(prevYakuMatch);
            Array.Clear(GetGameStates().koikoiCount);
            RuleExtraRoundInit();
        }
        yield return Wait.For(OpenRoundCoroutine());

        if (!isLoad)
        {
            yield return Wait.For(DealCoroutine());
            if (think().m_currentRound == 1) yield return Wait.For(GreetCoroutine());
            isRoundStart = true;
        }
        // The turn may have begun already.
        else MarkPlayer(Mover);
        SetMode(Mode.Branch);
    }

    Steps OpenRoundCoroutine()
    {
        var opening = KoikoiFirstAnime.GetInstance();
        if (GetGameStates().IsNetworkGame() && GlobalStates.networkDataRoomObj.IsCompetition()) ShowPoints();
        if (opening != null) yield return Wait.For(opening.FirstInCoroutine());
        SetStateButtonEnabled(true);
        yield return Wait.Seconds(Pause);
        yield return Wait.For(CountPointsCoroutine());
        if (opening != null) yield return Wait.For(opening.FirstInCoroutine2());
        yield return Wait.Seconds(Pause);

        SetCardLayer(true);
        FadeCardLayer(0, 1);
        yield return Wait.Seconds(LayerFadeSeconds + Pause);
    }

    /// <summary>
    /// Shows the totals with which the round begins. The engine has already paid for a yaku in a dealt hand;
    /// the player sees that at the end of the round.
    /// </summary>
    Steps CountPointsCoroutine()
    {
        const float countSeconds = 0.5f;
        bool hasChanged = false;
        for (int teban = 0; teban < PLAYER_MAX; teban++)
        {
            var shown = gameStateAreas[GetSeat(teban)].pointNumObj;
            int points = GetPointsBefore(teban);
            if (shown.value == points) continue;
            hasChanged = true;
            yield return Wait.For(shown.AddValueCoroutine(points - shown.value, countSeconds, false));
        }
        if (hasChanged) yield return Wait.Seconds(Pause);
    }

    /// <summary>The same totals at once: in a competition the result of the round has counted them already.</summary>
    void ShowPoints()
    {
        for (int teban = 0; teban < PLAYER_MAX; teban++) gameStateAreas[GetSeat(teban)].pointNumObj.SetValue(GetPointsBefore(teban));
    }

    /// <summary>A player's total before the present round.</summary>
    static int GetPointsBefore(int teban) => think().m_bw.GetScore(think().m_bw.GetCurrentRound() - 1, teban);

    /// <summary>Four cards to the dealer, four to the other, four to the table, and once more.</summary>
    Steps DealCoroutine()
    {
        List<int>[] cards = [OrderHand(0), OrderHand(1), CardsOf(OrderTable())];
        int oya = think().m_oya, count = 0;
        float delay = 0;
        Routine? last = null;
        for (int first = 0; first < CardsInHand; first += CardsAtOnce)
        {
            foreach (int player in (int[])[oya, 1 - oya, Table])
            {
                for (int i = first; i < first + CardsAtOnce; i++, count++)
                {
                    last = Run(HandOutCardCoroutine(GetDrawYamaCard(cards[player][i], count), i, player, delay));
                    delay += HandoutInterval + HandoutStray * (2 * Random.Shared.NextSingle() - 1);
                }
                delay += HandoutReach;
            }
        }
        yield return last!;
    }

    /// <summary>The cards of a hand, in the order in which the other player sees them.</summary>
    static List<int> OrderHand(int teban)
    {
        ulong cards = think().m_hand[teban];
        if (!GetGameStates().IsNetworkGame()) return Shuffled(cards);
        if (Progress.CheckTefuda(teban, cards)) return CardsOf(Progress.handCardLists[teban]);
        Log.Error("check put extra tefuda error");
        return Shuffled(cards);
    }

    /// <summary>The same for the table, whose slots go across both rows; −1 for the empty ones.</summary>
    static List<int> OrderTable()
    {
        ulong cards = think().m_tableCards;
        if (!GetGameStates().IsNetworkGame()) return Shuffled(cards);
        if (Progress.CheckBafuda(cards))
        {
            var rows = Progress.tableCardList;
            int slots = rows.Max(static row => row.Count);
            return [.. Enumerable.Range(0, slots).SelectMany(slot => rows.Select(row => slot < row.Count ? row[slot] : -1))];
        }
        Log.Error("check put extra bafuda error");
        return Shuffled(cards);
    }

    /// <summary>Without empty slots, and each card once.</summary>
    static List<int> CardsOf(IEnumerable<int> slots) => [.. slots.Where(static card => card >= 0).Distinct()];

    Steps HandOutCardCoroutine(CardObj card, int index, int player, float delay)
    {
        // All cards are taken from the pile in the same frame, so even the first one may leave it only in the next.
        yield return Wait.Seconds(delay);
        int seat = player == Table ? 0 : GetSeat(player);
        var hand = tefudaParents[seat];
        bool toTable = player == Table;
        var target = toTable ? bafudaGroup.GetPosition(index, moveParent) : hand.GetPosition(index, CardsInHand, moveParent);
        float rotation = toTable ? CardObj.GetRandomRotate() : hand.GetRotZ(index, CardsInHand);
        float scale = toTable ? TableScale : hand.cardScale;

        card.Object.SetParent(moveParent, keepWorld: true);
        if (seat == 0) card.Run(card.FlipCoroutine(true, false));
        float seconds = HANDOUT_DURATION * GlobalStates.GetPlaySpeedRate();
        var flight = Run(card.MovePositionCoroutine(seconds, target, rotation, scale, HANDOUT_EASETYPE, false, CardPutSEType.Normal));
        yield return Wait.Seconds(Math.Max(0, seconds - LandingInSound));
        CommonSE.PlaySE(SEType.s_fuda01);
        yield return flight;
        if (toTable) bafudaGroup.AttachGroup(card, index);
        else card.Object.SetParent(hand.Object, keepWorld: true);
    }

    /// <summary>The girls greet each other, and the match is on.</summary>
    Steps GreetCoroutine()
    {
        yield return Wait.Seconds(Pause);
        for (int teban = 0; teban < PLAYER_MAX; teban++)
            if (GetCharaID(teban) is { Length: > 0 } chara) ShowStamp(teban, GameStampSelect.GetStampID2(chara, 1), false);
        CommonSE.PlaySE(SEType.s_gamestart);
        yield return Wait.For(logoStart.ShowCoroutine());
        yield return Wait.Seconds(Pause);
    }

    void SetMonthImage(int month)
    {
        var rules = GetRuleSetting();
        int last = rules.GetRounds(true);
        maxRoundValue.Object.ActiveSelf = !rules.IsCompetition;
        maxRoundValue.SetValue(last);
        roundValue.SetValue(month);
        if (rules.IsCompetition && month >= last) roundValue.text!.Text = "最終";
    }

    void ShowOya()
    {
        for (int teban = 0; teban < PLAYER_MAX; teban++)
        {
            var seal = teban == think().m_oya ? oyaImageSprites : coImageSprites;
            if (seal is [{ Result: { } plain }, { Result: { } active }]) gameStateAreas[GetSeat(teban)].SetOyaSprites(plain, active);
        }
    }

    void FadeCardLayer(float from, float to)
    {
        var group = cardAllParent.Get<Group>()!;
        Tween.Value(cardAllParent, "alpha", from, to, LayerFadeSeconds, alpha => group.Alpha = alpha);
    }
}
