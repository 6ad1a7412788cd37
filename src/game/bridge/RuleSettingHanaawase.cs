/*
 * Keeps the options of a hana-awase game, either for ordinary play or for consecutive wins. Modes
 * are stored as enums, and the getters turn them into numbers by using them as indexes into the
 * static tables, so enum order and table order must agree. A match takes its own copy through the
 * copy constructor, so changes to it leave the source alone.
 */
namespace Zuvanta.Bridge;

/// <summary>The settings of a hana-awase game.</summary>
public sealed class RuleSettingHanaawase : RuleSetting
{
    public const string SAVE_FILENAME = "rule_hanaawase";
    public const string SAVE_FILENAME_WINS = "rule_hanaawase_wins";
    public const string HEAD_STRING = "TORVESK_SETTING_HANAAWASE";
    public const int VERSION = 1;

    /// <summary>
    /// Indexed by RoundMode: Month6 is 1 and gives 6 rounds. The last entry, 0, belongs to Length.
    /// </summary>
    public static readonly int[] Rounds = [3, 6, 12, 0];

    /// <summary>Seconds for a turn, by <see cref="TimerMode"/>.</summary>
    public static readonly float[] Timer = [0, 5, 10, 20];

    public RoundMode roundMode;
    public TimerMode timerMode;
    public bool fuke;

    /// <summary>Whether few captured cards earn a bonus.</summary>
    public bool ON8B10;

    public AmeshimaMode ameshima;
    public bool amenagare;
    public CRules.EOya oyaMode;

    public RuleSettingHanaawase(bool isWins)
    {
        Clear();
        this.isWins = isWins;
    }

    /// <summary>
    /// Skips Clear, so a field that Copy leaves out would start at its type's default, not at the
    /// one set there.
    /// </summary>
    public RuleSettingHanaawase(RuleSettingHanaawase src) => src.Copy(this);

    public void Copy(RuleSettingHanaawase dest)
    {
        // IsLoaded isn't carried over; the target keeps its own.
        dest.isWins = isWins;
        dest.roundMode = roundMode;
        dest.timerMode = timerMode;
        dest.fuke = fuke;
        dest.ON8B10 = ON8B10;
        dest.ameshima = ameshima;
        dest.amenagare = amenagare;
        dest.oyaMode = oyaMode;
    }

    public override void Clear()
    {
        // Leaves isWins alone, so resetting the options doesn't change which name GetFileName
        // returns.
        roundMode = RoundMode.Month12;
        timerMode = TimerMode.None;
        fuke = ON8B10 = amenagare = true;
        ameshima = AmeshimaMode.Nagare;
        oyaMode = CRules.EOya.OyaIsRoundWinner;
    }

    public int GetRounds() => Rounds[(int)roundMode];

    /// <summary>
    /// 0 for None, the mode set by Clear.
    /// </summary>
    public float GetTimer() => Timer[(int)timerMode];

    public override string GetFileName() => isWins ? SAVE_FILENAME_WINS : SAVE_FILENAME;

    public override string ToString() =>
        $"isWins={isWins}, roundMode={roundMode}, timerMode={timerMode}, enableFuke={fuke}, enableON8B10={ON8B10}, ameshima={ameshima}, enableAmenagare={amenagare}, oyaMoveMode={oyaMode}";

    public enum RoundMode { Month3, Month6, Month12, Length }

    public enum TimerMode { None, Timer5, Timer10, Timer20 }

    /// <summary>What all four November cards in one pile do: void the other yaku, count as a yaku, or nothing.</summary>
    public enum AmeshimaMode { Nagare, Point20, None }
}
