namespace Zuvanta.Bridge;

/// <summary>The settings of a Koi-Koi game.</summary>
public sealed partial class RuleSettingKoikoi : RuleSetting
{
    public const string SAVE_FILENAME = "rule_koikoi";
    public const string SAVE_FILENAME_WINS = "rule_koikoi_wins";
    public const string HEAD_STRING = "TORVESK_SETTING_KOIKOI";
    public const int VERSION = 1;
    public const int PLAYERS = 2;

    /// <summary>By <see cref="RoundMode"/>; a competition has no limit of its own and ends after its greatest number.</summary>
    public static readonly int[] Rounds = [1, 3, 6, 12, 0];

    /// <inheritdoc cref="Rounds"/>
    public static readonly int[] MaxRounds = [1, 3, 6, 12, 8];

    /// <summary>Seconds for a turn, by <see cref="TimerMode"/>.</summary>
    public static readonly float[] Timer = [0, 5, 10, 20, 30];

    /// <summary>Cards that the counting yaku need; every other needs just its own.</summary>
    public static readonly IReadOnlyDictionary<Yakus, int> yakuMinNums = new Dictionary<Yakus, int>
    {
        [Yakus.Tane] = 5, [Yakus.Tan] = 5, [Yakus.Kasu] = 10,
    };

    public RoundMode roundMode;
    public TimerMode timerMode;

    /// <summary>Whether the three yaku with the sake cup count.</summary>
    public bool ippai;

    /// <summary>Whether winning after another's koi-koi doubles.</summary>
    public bool after;

    /// <summary>Whether 7 points or more double.</summary>
    public bool over7;

    /// <summary>Whether yaku in a dealt hand count.</summary>
    public bool teyaku;

    public Dictionary<Yakus, int> yakuPointsOverrides = [];
    public List<int> startMon = [];

    public bool IsCompetition => roundMode == RoundMode.Competition;

    public RuleSettingKoikoi(bool isWins)
    {
        Clear();
        this.isWins = isWins;
    }

    public RuleSettingKoikoi(RuleSettingKoikoi src) => src.Copy(this);

    public void Copy(RuleSettingKoikoi dest)
    {
        dest.isWins = isWins;
        dest.roundMode = roundMode;
        dest.timerMode = timerMode;
        dest.ippai = ippai;
        dest.after = after;
        dest.over7 = over7;
        dest.teyaku = teyaku;
        dest.yakuPointsOverrides = new(yakuPointsOverrides);
        dest.startMon = [.. startMon];
    }

    public override void Clear()
    {
        roundMode = RoundMode.Month3;
        timerMode = TimerMode.None;
        ippai = after = over7 = teyaku = true;
        yakuPointsOverrides.Clear();
        startMon.Clear();
    }

    public int GetRounds(bool isMax) => (isMax ? MaxRounds : Rounds)[(int)roundMode];

    public static int GetRounds(RoundMode mode) => Rounds[(int)mode];

    /// <summary>The mode with a number of rounds; three where there is none.</summary>
    public static RoundMode GetRoundMode(int month) =>
        Array.IndexOf(Rounds, month) is >= 0 and var mode ? (RoundMode)mode : RoundMode.Month3;

    public float GetTimer() => Timer[(int)timerMode];

    public int GetDoubleThreshold() => over7 ? 7 : 0;

    public int GetYakuPoints(Yakus yaku) => GetYakuPoints(yaku, out _);

    /// <summary>Points of a yaku by these settings; 0 for one that is switched off.</summary>
    public int GetYakuPoints(Yakus yaku, out bool isOverride)
    {
        isOverride = false;
        if (!ippai && yaku is (Yakus.HanamideIppai or Yakus.TsukimideIppai or Yakus.Nomi)) return 0;
        if (!teyaku && yaku is (Yakus.Teshi or Yakus.Kuttsuki)) return 0;
        isOverride = yakuPointsOverrides.TryGetValue(yaku, out int points) && points >= 0;
        return isOverride ? points : defaultYakuPoints.GetValueOrDefault(yaku);
    }

    public static int GetYakuMinNum(Yakus yaku) => yakuMinNums.GetValueOrDefault(yaku, 1);

    /// <summary>Whether a yaku grows with each further card.</summary>
    public static bool IsCounting(Yakus yaku) => yakuMinNums.ContainsKey(yaku);

    /// <summary>The cards of a counting yaku by its points: beyond the fewest, each is worth one.</summary>
    public int CountCards(Yakus yaku, int points) => GetYakuMinNum(yaku) + points - GetYakuPoints(yaku);

    public override string GetFileName() => isWins ? SAVE_FILENAME_WINS : SAVE_FILENAME;

    public override string ToString() =>
        $"isWins={isWins}, roundMode={roundMode}, timerMode={timerMode}, enableIppai={ippai}, enableAfter={after}, enableOver7={over7}, enableTeyaku={teyaku}";

    public enum RoundMode { Month1, Month3, Month6, Month12, Competition, Length }

    public enum TimerMode { None, Timer5, Timer10, Timer20, Timer30 }
}
