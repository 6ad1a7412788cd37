/*
 * Tests BonusTable, which works out how much a girl's outfit and her supporters multiply what a
 * festival match brings. Make builds a festival with chosen values, and the tests ask either for
 * the single mark beside a girl or for the whole table with its lines and sum. The table's last
 * argument picks the opponent's panel, which matters where a festival has such panels.
 */
using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Tests;

/// <summary>
/// Where bonuses multiply, an outfit of 2 with a support of 1.5 gives 3; where they don't, the
/// larger holds and gives 2. The third outfit's 1.2 counts in mode 1 but not in mode 2. With outfit
/// values of 0, modes 1 and 3 still give marks, such as 2.5 and 2 for Best, which Make doesn't
/// supply.
/// </summary>
public sealed class BonusTableTests
{
    /// <summary>
    /// Make lists the first three as main, sub and second sub outfit. Other is in none of these
    /// lists, so it shows what is left without an outfit bonus.
    /// </summary>
    const string Best = "10030011", Second = "10040011", Third = "10050011", Other = "10060011";

    /// <summary>
    /// xUnit makes a new instance for each case, so Register has to bear being called repeatedly.
    /// </summary>
    public BonusTableTests() => GameContent.Register();

    /// <summary>What stands beside the girl who plays, by the kind of festival.</summary>
    [Theory]
    [InlineData(1, Best, 2, 1.5, 1.5, true, 3)]
    [InlineData(1, Best, 2, 1.5, 1.5, false, 2)]
    [InlineData(1, Third, 2, 1.5, 1, false, 1.2)]
    [InlineData(1, Best, 0, 0, 1, false, 2.5)]
    [InlineData(1, Other, 0, 0, 1.3, false, 1.3)]
    [InlineData(2, Third, 2, 1.5, 1, false, 1)]
    [InlineData(2, Other, 2, 1.5, 1.2, false, 1.2)]
    [InlineData(3, Best, 2, 1.5, 1.3, false, 2)]
    [InlineData(3, Best, 0, 0, 1, false, 2)]
    [InlineData(3, Second, 0, 0, 1, false, 1.5)]
    public void The_girl_who_plays_has_her_mark(int mode, string outfit, float main, float sub, float support, bool multiplies, float mark) =>
        Assert.Equal(mark, BonusTable.MarkOf(Make(mode, main, sub, support, 1.5f, multiplies), outfit), 0.0001f);

    /// <summary>
    /// A bonus that is beaten stays in the table but is off: with 2 against 1.3 the support line is
    /// off and the sum is 2, while with multiplying both are on and make 2.6.
    /// </summary>
    [Theory]
    [InlineData(Best, 2, 1.5, 1, false, "×2", "VariationBonus_group1 ×2, OuendanBonus_group off")]
    [InlineData(Second, 2, 1.5, 1, false, "×1.5", "VariationBonus_group2 ×1.5, OuendanBonus_group off")]
    [InlineData(Other, 2, 1.5, 1, false, "×1", "VariationBonus_group1 ×2 off, OuendanBonus_group off")]
    [InlineData(Best, 2, 1.5, 1.3, false, "×2", "VariationBonus_group1 ×2, OuendanBonus_group ×1.3 off")]
    [InlineData(Other, 2, 1.5, 1.3, false, "×1.3", "VariationBonus_group1 ×2 off, OuendanBonus_group ×1.3")]
    [InlineData(Best, 2, 1.5, 1.3, true, "×2.6", "VariationBonus_group1 ×2, OuendanBonus_group ×1.3")]
    public void The_table_shows_what_holds_and_what_it_makes(string outfit, float main, float sub, float support, bool multiplies, string sum, string lines)
    {
        var table = BonusTable.Of(Make(3, main, sub, support, 1.5f, multiplies), outfit, 0);
        // A line without a value would leave two spaces before "off", which Replace makes one.
        Assert.Equal((sum, lines), (table.Sum, string.Join(", ", table.Lines.Select(static line => $"{line.Name} {line.Value}{(line.IsOn ? "" : " off")}".Replace("  ", " ")))));
    }

    [Fact]
    public void An_opponent_who_is_strong_counts_for_more()
    {
        var item = Make(2, 2, 1.5f, 1, 1, false);
        item.event_mode_2_data!.battle_select_panel = [new() { damage_value = 1.2f }, new() { damage_value = 2, daily_battle_limit = true, add_last_bonus = 5 }];
        // Panel 0 is chosen, so the outfit's 2 times the panel's 1.2 makes 2.4.
        Assert.Equal("×2.4", BonusTable.Of(item, Best, 0).Sum);
        // The +5 belongs to the second panel. It is listed even when panel 0 is chosen, but is on
        // only with panel 1.
        Assert.Contains(BonusTable.Of(item, Best, 0).Lines, static line => line is { Name: "LevelPlus_group", Value: "+5", IsOn: false });
        Assert.Contains(BonusTable.Of(item, Best, 1).Lines, static line => line is { Name: "LevelPlus_group", Value: "+5", IsOn: true });
    }

    /// <summary>
    /// A support of 1.3 is three tenths above 1 and is told as three girls. At 1 there is nobody to
    /// count, and at the ceiling, 1.1 of 1.1, no number is told.
    /// </summary>
    [Theory]
    [InlineData(1.3, 1.5, "応援団加入ボーナス×3")]
    [InlineData(1, 1.5, "応援団")]
    [InlineData(1.1, 1.1, "応援団")]
    public void Supported_girls_are_counted_where_each_brings_as_much(float support, float most, string text) =>
        Assert.Contains(BonusTable.Of(Make(2, 0, 0, support, most, true), Best, 0).Lines, line => line.Text == text);

    /// <summary>
    /// Mode 2 gets its own kind of data and leaves the other null; modes 1 and 3 share the first
    /// kind.
    /// </summary>
    static EventItem Make(int mode, float main, float sub, float support, float mostSupport, bool multiplies)
    {
        return new()
        {
            event_mode = mode,
            event_mode_1_data = mode == 2 ? null : Fill(new EventItem.EventMode1Data()),
            event_mode_2_data = mode == 2 ? Fill(new EventItem.EventMode2Data()) : null,
        };

        // Fills the object it is given and returns it. The second sub value is 1.2 only if main is
        // above 0, so a main and sub of 0 leave no outfit value.
        T Fill<T>(T data) where T : EventItem.EventModeData
        {
            (data.bonus_main_variation, data.bonus_sub_variation, data.bonus_sub2_variation) = ([Best], [Second], [Third]);
            (data.bonus_main_variation_value, data.bonus_sub_variation_value, data.bonus_sub2_variation_value) = (main, sub, main > 0 ? 1.2f : 0);
            (data.support_bonus_value, data.max_support_bonus_value, data.support_dup) = (support, mostSupport, multiplies);
            return data;
        }
    }
}
