namespace Zuvanta.Bridge;

/// <summary>
/// The game's one session with the engine: starts its games, keeps a picture of their state for the views,
/// looks moves up and asks for the computer's. What the fields show is as fresh as the last <see cref="GetStatus"/>.
/// </summary>
public sealed partial class Think
{
    public const int HANAAWASEWINS_WIN_MAX = 3;

    /// <summary>By computer player's id.</summary>
    public static readonly CharactorData[] charactorDatas =
    [
        new(1, 1, 1000, 1000), new(1, 0, 0, 0), new(10, 1, 1000, 1000), new(100, 1, 500, 500), new(1000, 0, 0, 0), new(5, 7, 8, 100), new(25, -1, 1, 500),
    ];

    /// <summary>The computer player of each level, from the easiest up. Tables name them by their places here.</summary>
    public static readonly int[] charactorLevelIDs = [0, 1, 5, 2, 6, 3, 4];

    public Brimwell m_bw = null!;
    public GameState m_gameState;
    public int m_gameLength;
    public int m_playerToMove;
    public int m_oya;
    public int m_koiPlayer;
    public int m_drawSize;
    public int m_drawTop;
    public ulong m_tableCards;
    public ulong[] m_hand = [];
    public ulong[] m_captured = [];
    public int m_currentRound;

    /// <summary>Points of each yaku in each captured pile, by seat and yaku.</summary>
    public int[,] m_yakuMatch = new int[0, 0];

    public int[,] m_dealtYakuMatch = new int[0, 0];

    /// <summary>Whether one card is missing for a yaku, by seat and yaku.</summary>
    public bool[,] m_yakuPartialMatch = new bool[0, 0];

    public ulong[] m_actionList = [];
    public int m_actionCount;

    int Players => m_bw.rule.Players;

    /// <summary>Has the computer player ready for its first move, without keeping the frames waiting.</summary>
    public static void Rehearse(RuleType ruleType)
    {
        byte[] rules = GetRules(ruleType).GetBytes();
        Task.Run(() => LibBrimwell.Rehearse(rules));
    }

    /// <summary>Starts the game of a match from the session's rule settings.</summary>
    /// <param name="seed">Any seed is drawn for <see cref="GameStates2.NoSeed"/>.</param>
    public void Init(RuleType ruleType, uint seed) => Start(ruleType, seed == GameStates2.NoSeed ? GetSeed() : seed);

    /// <summary>Starts the game that somebody else has begun with this very seed.</summary>
    public void Start(RuleType ruleType, uint seed)
    {
        var rules = GetRules(ruleType);
        m_bw = new Brimwell(rules, seed);
        if (isRuleSettingCompetition(ruleType) && m_bw.GetOya() != 0) ExchangeStartPoints(rules, seed);

        m_hand = new ulong[Players];
        m_captured = new ulong[Players];
        m_yakuMatch = new int[Players, (int)Yakus.Yakus];
        m_dealtYakuMatch = new int[Players, (int)Yakus.Yakus];
        m_yakuPartialMatch = new bool[Players, (int)Yakus.Yakus];
        m_actionList = new ulong[LibBrimwell.MaxActions];
    }

    /// <summary>Takes over the engine's present state into the fields.</summary>
    public void GetStatus()
    {
        m_gameState = m_bw.GetGameState();
        m_gameLength = m_bw.GetGameLength();
        m_playerToMove = m_bw.GetPlayerToMove();
        m_oya = m_bw.GetOya();
        m_koiPlayer = m_bw.GetKoiPlayer();
        m_drawSize = m_bw.GetDrawSize();
        m_drawTop = m_bw.GetDrawTop();
        m_tableCards = m_bw.GetTableCards();
        for (int seat = 0; seat < Players; seat++)
        {
            m_hand[seat] = m_bw.GetHand(seat);
            m_captured[seat] = m_bw.GetCaptured(seat);
        }
        m_currentRound = m_bw.GetCurrentRound();
        m_actionCount = m_bw.GetActions(m_actionList);
        for (int seat = 0; seat < Players; seat++)
        {
            for (int yaku = 0; yaku < (int)Yakus.Yakus; yaku++)
            {
                m_yakuMatch[seat, yaku] = GetYakuMatch(yaku, m_captured[seat], false);
                m_dealtYakuMatch[seat, yaku] = GetYakuMatch(yaku, m_captured[seat], true);
                m_yakuPartialMatch[seat, yaku] = GetYakuPartialMatch(yaku, m_captured[seat], Cards.cardsAll);
            }
        }
    }

    /// <summary>The move of a computer player for the seat to move.</summary>
    public ulong SelectAction(int charactorID)
    {
        var data = charactorDatas[charactorID];
        return m_bw.SelectAction(data.Playouts, data.MinScore, data.MaxScore, data.Slope);
    }

    /// <inheritdoc cref="SelectAction"/>
    public Task<ulong> BeginSelectAction(int charactorID)
    {
        var data = charactorDatas[charactorID];
        return m_bw.BeginSelectAction(data.Playouts, data.MinScore, data.MaxScore, data.Slope);
    }

    /// <summary>Collects the legal actions that play a card and returns their number.</summary>
    public int FindActionList(int card, List<ulong> outActionList)
    {
        outActionList.Clear();
        for (int i = 0; i < m_actionCount; i++)
            if (Rule.FindCard(m_actionList[i], card)) outActionList.Add(m_actionList[i]);
        return outActionList.Count;
    }

    public bool FindAction(ulong action) => FindAction(action, m_actionList, m_actionCount);

    public static bool FindAction(ulong action, ulong[] actionList, int actionCount) => actionList.AsSpan(0, actionCount).Contains(action);

    /// <summary>Whether a hand card can capture something.</summary>
    public bool IsExistAifuda(int card)
    {
        for (int i = 0; i < m_actionCount; i++)
            if (Rule.FindCard(m_actionList[i], card)) return m_actionList[i] != Rule.CardToCards(card);
        return false;
    }

    /// <summary>Whether the deal ended the round.</summary>
    public bool IsTeYaku() => m_gameState is GameState.EarlyRoundEnd or GameState.RoundCancelled;

    /// <summary>The first seat from the dealer on that was dealt a whole month; −1 for none.</summary>
    public int GetTeshiPlayer() => FindFromOya(Rule.CheckTeshi);

    /// <summary>The first seat from the dealer on that was dealt four pairs; −1 for none.</summary>
    public int GetKuttukiPlayer() => FindFromOya(Rule.CheckKuttuki);

    /// <summary>The seat with the highest total after a round; the lower one of equals.</summary>
    public int GetTotalWinPlayer(int round)
    {
        int best = 0;
        for (int seat = 1; seat < Players; seat++)
            if (m_bw.GetScore(round, seat) > m_bw.GetScore(round, best)) best = seat;
        return best;
    }

    public int GetTotalWinPlayer() => GetTotalWinPlayer(m_currentRound);

    /// <summary>Points of a yaku in a set of cards; 0 if the rules don't have it.</summary>
    public int GetYakuMatch(int yaku, ulong cards, bool isTeyaku)
    {
        var rule = m_bw.rule;
        if (!rule.IsYaku((Yakus)yaku)) return 0;
        if (isTeyaku) return rule.tDealtYakuActive[yaku] ? m_bw.DealtYakuMatch(yaku, cards) : 0;
        return rule.tYakuActive[yaku] ? m_bw.YakuMatch(yaku, cards) : 0;
    }

    public bool GetYakuPartialMatch(int yaku, ulong cards, ulong cardsExtra) =>
        m_bw.rule.IsYaku((Yakus)yaku) && m_bw.YakuPartialMatch(yaku, cards, cardsExtra);

    /// <summary>Splits a hand move into the cards played and those they capture, by the table as it is now.</summary>
    public void DecodeHandMove(ulong action, List<int> tefuda, List<int> bafuda) =>
        DecodeHandMove(action, m_bw.GetTableCards(), m_bw.GetHand(m_bw.GetPlayerToMove()), tefuda, bafuda);

    /// <summary>Splits a pile move in the same way.</summary>
    public void DecodePileMove(ulong action, List<int> yamafuda, List<int> bafuda) =>
        DecodePileMove(action, m_bw.GetTableCards(), yamafuda, bafuda);

    public static void DecodeHandMove(ulong action, ulong tableCards, ulong handCards, List<int> tefuda, List<int> bafuda)
    {
        DecodeAction(action, handCards, tefuda);
        DecodeAction(action, tableCards & ~handCards, bafuda);
    }

    public static void DecodePileMove(ulong action, ulong tableCards, List<int> yamafuda, List<int> bafuda)
    {
        DecodeAction(action, ~tableCards, yamafuda);
        DecodeAction(action, tableCards, bafuda);
    }

    /// <summary>The cards that are in both sets, the lowest first.</summary>
    public static void DecodeAction(ulong action, ulong cards, List<int> outCardList)
    {
        outCardList.Clear();
        for (int card = 0; card < (int)Cards_n.Cards; card++)
            if (Rule.FindCard(action & cards, card)) outCardList.Add(card);
    }

    public static int GetCharactorIDWithLevel(int level) => charactorLevelIDs[Math.Clamp(level, 0, charactorLevelIDs.Length - 1)];

    public static int GetLevelWithCharactorID(int charactorID) => Array.IndexOf(charactorLevelIDs, charactorID);

    int FindFromOya(Func<ulong, bool> holds)
    {
        for (int i = 0; i < Players; i++)
        {
            int seat = (m_oya + i) % Players;
            if (holds(m_hand[seat])) return seat;
        }
        return -1;
    }

    /// <summary>A room counts its starting points from the dealer, the engine from seat 0.</summary>
    void ExchangeStartPoints(CRules rules, uint seed)
    {
        var startMon = GlobalStates.gameStates.GetRuleSettingKoikoi().startMon;
        var room = GlobalStates.networkDataRoomObj.start_mon;
        if (startMon.Count < rules.Players || room.Count < rules.Players) return;
        (startMon[0], startMon[1]) = (room[1], room[0]);
        rules.SetInitialPoints(startMon[0], startMon[1]);
        m_bw = new Brimwell(rules, seed);
    }

    public enum RuleType { Koikoi, HanaAawase }

    /// <summary>How a computer player searches.</summary>
    public readonly record struct CharactorData(int Playouts, int MinScore, int MaxScore, int Slope);
}
