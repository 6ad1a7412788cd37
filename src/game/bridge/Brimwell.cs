namespace Zuvanta.Bridge;

/// <summary>The engine's current game. There is only one: a new instance takes the place of the game before.</summary>
public sealed class Brimwell
{
    /// <summary>The action that calls koi-koi.</summary>
    public const ulong ACTION_KOIKOI = ulong.MaxValue;

    /// <summary>The action that ends the round with the yaku made.</summary>
    public const ulong ACTION_SYOBU = 0;

    public readonly CRules rule;

    public Brimwell(CRules rule, uint Seed)
    {
        this.rule = rule;
        LibBrimwell.BW_Initialize(rule.GetBytes(), Seed);
    }

    public void Release() => LibBrimwell.BW_Release();

    public GameState GetGameState() => (GameState)LibBrimwell.BW_GetGameState();

    /// <summary>Writes the legal actions into an array of 48 and returns their number.</summary>
    public int GetActions(ulong[] paction) => LibBrimwell.BW_GetActions(paction);

    public ulong SelectAction(int Playouts, int MinScore, int MaxScore, int Slope) =>
        LibBrimwell.BW_SelectAction(Playouts, MinScore, MaxScore, Slope);

    /// <summary>The same without making the screen wait.</summary>
    public Task<ulong> BeginSelectAction(int Playouts, int MinScore, int MaxScore, int Slope) =>
        LibBrimwell.BeginSelectAction(Playouts, MinScore, MaxScore, Slope);

    public ulong SelectAction(int Playouts) => LibBrimwell.BW_SelectAction2(Playouts);

    public void MakeAction(ulong action) => LibBrimwell.BW_MakeAction(action);

    public void Undo() => LibBrimwell.BW_Undo();

    public CRules GetRules() => rule;

    public uint GetSeed() => LibBrimwell.BW_GetSeed();

    public int GetGameLength() => LibBrimwell.BW_GetGameLength();

    public ulong GetActionHistory(int i) => LibBrimwell.BW_GetActionHistory(i);

    public int GetPlayerToMove() => LibBrimwell.BW_GetPlayerToMove();

    public int GetOya() => LibBrimwell.BW_GetOya();

    public int GetKoiPlayer() => LibBrimwell.BW_GetKoiPlayer();

    public int GetDrawSize() => LibBrimwell.BW_GetDrawSize();

    public int GetDrawTop() => LibBrimwell.BW_GetDrawTop();

    public ulong GetTableCards() => LibBrimwell.BW_GetTableCards();

    public ulong GetHand(int Player) => LibBrimwell.BW_GetHand(Player);

    public ulong GetCaptured(int Player) => LibBrimwell.BW_GetCaptured(Player);

    public int YakuMatch(int Yaku, ulong cards) => LibBrimwell.BW_YakuMatch(Yaku, cards);

    public int DealtYakuMatch(int Yaku, ulong cards) => LibBrimwell.BW_DealtYakuMatch(Yaku, cards);

    public bool YakuPartialMatch(int Yaku, ulong cards, ulong cardsExtra) => LibBrimwell.BW_YakuPartialMatch(Yaku, cards, cardsExtra);

    public int GetCurrentRound() => LibBrimwell.BW_GetCurrentRound();

    public int GetScore(int Round, int Player) => LibBrimwell.BW_GetScore(Round, Player);

    /// <summary>Fills in the points that the round would have if it ended now.</summary>
    public void GetScoreDetails(CScoreDetails sd)
    {
        var bytes = new byte[CScoreDetails.BUFFER_SIZE];
        LibBrimwell.BW_GetScoreDetails(bytes);
        sd.SetBytes(bytes);
    }

    /// <summary>Measures how a seed's deals favour seat 0, without touching the current game.</summary>
    public static void GetSeedEvaluation(CRules rule, uint seed, int playouts, CSeedEvaluation se)
    {
        var bytes = new byte[CSeedEvaluation.BUFFER_SIZE];
        LibBrimwell.BW_GetSeedEvaluation(rule.GetBytes(), seed, playouts, bytes);
        se.SetBytes(bytes);
    }

    public void GetCurrentSeedEvaluation(int playouts, CSeedEvaluation se) => GetSeedEvaluation(rule, GetSeed(), playouts, se);

    /// <summary>What many random games on one seed's deals came to.</summary>
    public sealed class CSeedEvaluation
    {
        public const int BUFFER_SIZE = 512;

        public uint seed;

        /// <summary>Share of games that seat 0 won.</summary>
        public float winRate;

        /// <summary>Seat 0's average balance in each round.</summary>
        public float[] roundValues = [];

        public float finalScore;
        public bool hasEarlyRoundEnd;

        public void SetBytes(byte[] bytes)
        {
            using var reader = new BinaryReader(new MemoryStream(bytes));
            seed = reader.ReadUInt32();
            winRate = reader.ReadSingle();
            roundValues = new float[reader.ReadInt32()];
            for (int i = 0; i < roundValues.Length; i++) roundValues[i] = reader.ReadSingle();
            finalScore = reader.ReadSingle();
            hasEarlyRoundEnd = reader.ReadInt32() > 0;
        }

        public override string ToString() =>
            $"CSeedEvaluation: seed={seed}, winRate={winRate}, roundValues=[{string.Concat(roundValues.Select(static value => value + ","))}], "
            + $"finalScore={finalScore}, hasEarlyRoundEnd={hasEarlyRoundEnd}";
    }
}
