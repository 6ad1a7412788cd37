/*
 * Checks how the rule settings in GlobalStates.gameStates become the CRules record that a match is
 * played by. Init chooses the rule type, a test may then change the setting, and
 * Think.GetRuleKoikoi or Think.GetRuleHanaawase makes the record from what is set at that moment.
 * The settings are shared, so a test begins with Init unless it makes a RuleSettingKoikoi of its
 * own.
 */
namespace Zuvanta.Tests;

public sealed class RuleSettingTests
{
    [Fact]
    public void Default_settings_make_the_usual_rules()
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        var rules = Think.GetRuleKoikoi();
        Assert.Equal((2, 8, 8, 3, 7), (rules.Players, rules.PlayerCards, rules.TableCards, rules.Rounds, rules.DoubleThreshold));
        Assert.True(rules is { fKoiKoi: true, fDoubleKoiKoi: true, fTeshiOnTable: true, fWildLightning: false });
        Assert.Equal(5, rules.tYakuPoints[(int)Yakus.Sanko]);
        // IsYaku and tYakuActive answer different questions: Kuttsuki is a yaku of these rules
        // although its active flag is off.
        Assert.True(rules.IsYaku(Yakus.Kuttsuki) && !rules.tYakuActive[(int)Yakus.Kuttsuki]);
        Assert.False(rules.IsYaku(Yakus.Kusa));
    }

    [Fact]
    public void A_competition_pays_between_the_players_and_rotates_the_dealer()
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        var setting = GlobalStates.gameStates.GetRuleSettingKoikoi();
        setting.roundMode = RuleSettingKoikoi.GetRoundMode(0);
        Assert.True(setting.IsCompetition);
        Assert.Equal(8, setting.GetRounds(isMax: true));
        Assert.Equal([20, 20, 0], Think.GetRuleKoikoi().tInitialPoints);
        // A record that was made before doesn't serve here: the change shows in the one that the
        // next GetRuleKoikoi returns. The third seat stays at 0.
        setting.startMon = [25, 15];
        var rules = Think.GetRuleKoikoi();
        Assert.Equal([25, 15, 0], rules.tInitialPoints);
        Assert.Equal(CRules.EOya.OyaRotates, rules.Oya);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(4)]
    public void The_cards_of_a_counting_yaku_follow_from_its_points(int written)
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        var setting = GlobalStates.gameStates.GetRuleSettingKoikoi();
        setting.yakuPointsOverrides[Yakus.Tan] = written;
        // The points are written before Init, so that the match is set up with them.
        GlobalStates.think.Init(Think.RuleType.Koikoi, 1);
        ulong ribbons = Rule.CardListToCards(Rule.CardsToCardList(Rule.GetYakuCards(Yakus.Tan)).Take(7));
        Assert.Equal(7, setting.CountCards(Yakus.Tan, GlobalStates.think.GetYakuMatch((int)Yakus.Tan, ribbons, false)));
        // The setting is shared, so it is cleared for whoever comes next.
        setting.Clear();
    }

    /// <summary>
    /// -1 stands for the usual points, here 5, while 0 is a real value. With ippai off the yaku is
    /// worth 0 even if 8 is written.
    /// </summary>
    [Theory]
    [InlineData(true, -1, 5)]
    [InlineData(true, 8, 8)]
    [InlineData(true, 0, 0)]
    [InlineData(false, 8, 0)]
    public void Overrides_and_switches_decide_the_points_of_a_yaku(bool ippai, int written, int points)
    {
        var setting = new RuleSettingKoikoi(false) { ippai = ippai };
        setting.yakuPointsOverrides[Yakus.HanamideIppai] = written;
        Assert.Equal(points, setting.GetYakuPoints(Yakus.HanamideIppai));
        Assert.Equal(6, setting.GetYakuPoints(Yakus.Akatan));
        // The copy has a dictionary of its own: emptying it leaves the entry in the first setting.
        var copy = new RuleSettingKoikoi(setting);
        copy.yakuPointsOverrides.Clear();
        Assert.Single(setting.yakuPointsOverrides);
    }

    [Fact]
    public void Hanaawase_rules_seat_three()
    {
        GlobalStates.gameStates.Init(Think.RuleType.HanaAawase, false);
        Assert.Equal([0, 0, 1], GlobalStates.gameStates.playerCharactorIDs);
        var rules = Think.GetRuleHanaawase();
        Assert.Equal((3, 7, 6, 12, 30), (rules.Players, rules.PlayerCards, rules.TableCards, rules.Rounds, rules.OyaNakaHacchoBikiJyucchoPoints));
        Assert.True(rules.fAmeShimaNoYaku && rules.IsYaku(Yakus.Shima11));
    }

    [Fact]
    public void The_record_survives_the_way_through_bytes()
    {
        GlobalStates.gameStates.Init(Think.RuleType.HanaAawase, false);
        byte[] bytes = Think.GetRuleHanaawase().GetBytes();
        Assert.Equal(632, bytes.Length);
        var read = new CRules();
        read.SetBytes(bytes);
        Assert.Equal(bytes, read.GetBytes());
        Assert.All(new CRules().GetBytes(), value => Assert.Equal(0, value));
    }
}
