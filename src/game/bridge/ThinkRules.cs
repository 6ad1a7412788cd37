/*
 * Turns the rule settings held by GlobalStates.gameStates into a CRules for the engine. GetRules
 * picks the builder by rule type, and whatever isn't koi-koi gets the hanaawase rules. Koi-koi
 * takes the points of its yaku from the setting, while hanaawase takes them from a fixed table.
 * Each call builds a new object, which callers rely on: GetSeedSettingCompetition changes the
 * rounds of the one it gets.
 */
namespace Zuvanta.Bridge;

// How rule settings become the engine's rules.
public sealed partial class Think
{
    /// <summary>Points that each seat starts with where the loser pays the winner.</summary>
    const int UsualStartPoints = 20;

    /// <summary>
    /// Holds no points, since those come from the setting. Teshi and Kuttsuki are absent because
    /// GetRuleKoikoi activates them through ActivateDealtYaku.
    /// </summary>
    static readonly Yakus[] KoikoiYaku =
    [
        Yakus.Goko, Yakus.Shiko, Yakus.AmeShiko, Yakus.Sanko, Yakus.HanamideIppai, Yakus.TsukimideIppai, Yakus.Nomi,
        Yakus.Inoshikacho, Yakus.Akatan, Yakus.Aotan, Yakus.Akaaotan, Yakus.Tane, Yakus.Tan, Yakus.Kasu,
    ];

    /// <summary>
    /// Shima11 is absent because it depends on the ameshima setting; GetRuleHanaawase adds it by
    /// itself.
    /// </summary>
    static readonly (Yakus Yaku, int Points)[] HanaawaseYaku =
    [
        (Yakus.Goko, 200), (Yakus.Shiko, 60), (Yakus.Matsukiribozu, 20), (Yakus.Omotesugawara, 30),
        (Yakus.HanamideIppai, 20), (Yakus.TsukimideIppai, 20), (Yakus.Nomi, 30), (Yakus.Inoshikacho, 20),
        (Yakus.Akatan, 40), (Yakus.Aotan, 40), (Yakus.Akaaotan, 80), (Yakus.Rokutan, 30), (Yakus.Nanatan, 40),
        (Yakus.Kusa, 20), (Yakus.Shima04, 20), (Yakus.Shima12, 20),
    ];

    public static CRules GetRules(RuleType ruleType) => ruleType == RuleType.Koikoi ? GetRuleKoikoi() : GetRuleHanaawase();

    public static CRules GetRuleKoikoi()
    {
        var setting = GlobalStates.gameStates.GetRuleSettingKoikoi();
        var rules = new CRules
        {
            Players = RuleSettingKoikoi.PLAYERS,
            PlayerCards = 8,
            TableCards = 8,
            Rounds = setting.isWins ? 0 : setting.GetRounds(false),
            fKoiKoi = true,
            fDoubleKoiKoi = setting.after,
            DoubleThreshold = setting.GetDoubleThreshold(),
            fTeshiOnTable = true,
        };
        // Zero rounds come about in two ways: isWins forces them, or GetRounds(false) returns 0.
        // Both need points to start with.
        if (rules.Rounds == 0)
        {
            var start = setting.startMon;
            // A list too short for both seats is ignored as a whole: with one entry, each seat
            // starts with 20.
            if (start.Count >= rules.Players) rules.SetInitialPoints(start[0], start[1]);
            else rules.SetInitialPoints(UsualStartPoints, UsualStartPoints);
            if (!setting.isWins) rules.Oya = CRules.EOya.OyaRotates;
        }
        // A yaku worth 0 or less in the setting is never activated, so 0 switches it off.
        foreach (var yaku in KoikoiYaku)
            if (setting.GetYakuPoints(yaku) is > 0 and var points) rules.ActivateYaku(yaku, points);
        foreach (var yaku in new[] { Yakus.Teshi, Yakus.Kuttsuki })
            if (setting.GetYakuPoints(yaku) is > 0 and var points) rules.ActivateDealtYaku(yaku, points);
        return rules;
    }

    public static CRules GetRuleHanaawase()
    {
        var setting = GlobalStates.gameStates.GetRuleSettingHanaawase();
        var rules = new CRules
        {
            Players = GameStates2.PLAYER_MAX_HANAAWASE,
            PlayerCards = 7,
            TableCards = 6,
            Rounds = setting.isWins ? 0 : setting.GetRounds(),
            Oya = setting.oyaMode,
            fFuke = setting.fuke,
            fOyaNakaHacchoBikiJyuccho = setting.ON8B10,
            OyaNakaHacchoBikiJyucchoPoints = setting.ON8B10 ? 30 : 0,
            fAmeShimaNoYaku = setting.ameshima == RuleSettingHanaawase.AmeshimaMode.Nagare,
            fAmenagare = setting.amenagare,
            fTeshiOnTable = true,
        };
        // Nagare both sets fAmeShimaNoYaku above and activates Shima11 here; None does neither.
        if (setting.ameshima != RuleSettingHanaawase.AmeshimaMode.None) rules.ActivateYaku(Yakus.Shima11, 20);
        foreach (var (yaku, points) in HanaawaseYaku) rules.ActivateYaku(yaku, points);
        return rules;
    }
}
