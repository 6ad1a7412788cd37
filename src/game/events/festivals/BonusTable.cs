/*
 * Turns a festival's terms into the rows, the product and the notes of its bonus list, and gives
 * the single factor that stands beside a girl. Of takes ready-made rows where a festival other
 * than a raid brings them, and otherwise lets Reckon multiply the factors. MarkOf goes by rules of
 * its own and doesn't use Reckon. A factor of 1 stands for no bonus. Nothing is kept between
 * calls; names and pictures of girls are looked up in CharacterTable.Shared.
 */
using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Events;

/// <summary>What multiplies the reward of a festival's matches for the girl who plays, and what all of it makes.</summary>
public sealed record BonusTable(IReadOnlyList<BonusTable.Line> Lines, string SumText, string Sum, IReadOnlyList<string> Notes)
{
    /// <summary>The factor for a girl who has none.</summary>
    const float None = 1;

    /// <summary>The factor for supporting one girl. Where more can be had, each girl brings as much.</summary>
    const float OneSupport = 1.1f;

    /// <param name="outfit">Of the girl who plays.</param>
    /// <param name="level">Number of the chosen opponent, for a raid.</param>
    public static BonusTable Of(EventItem item, string outfit, int level)
    {
        // Ready-made rows go before reckoning, and outfit and level are then ignored. A raid
        // doesn't come this way even if it has such a text. A missing sum becomes an empty string.
        if (item is { IsRaid: false, event_mode_1_data.bonus_text: { } told })
            return new([.. told.info.Select(static line => new Line("group", "ui/icon-star", line.text, line.t_value, line.enable))],
                told.sum?.text ?? "", told.sum?.t_value ?? "", told.footer);
        // A mode whose data is null falls to the last arm: no rows and ×1. For a raid, level
        // counts from 0, and one outside the panels gives null and so no row for the opponent. The
        // limited panel is the first with a daily limit, whichever level is chosen.
        return item.event_mode switch
        {
            1 or 3 when item.event_mode_1_data is { } data => Reckon(data, outfit, null, null),
            2 when item.event_mode_2_data is { } data =>
                Reckon(data, outfit, data.battle_select_panel.ElementAtOrDefault(level), Array.Find(data.battle_select_panel, static panel => panel.daily_battle_limit)),
            _ => new([], "いま", Factor(None), []),
        };
    }

    /// <summary>What stands beside the girl who plays, 1 for nothing. Each kind of festival has a rule of its own where no factors are told.</summary>
    public static float MarkOf(EventItem item, string outfit)
    {
        if (item.Terms is not { } data) return None;
        bool isFirst = item.event_mode == 1;
        var (main, sub) = (data.bonus_main_variation.Contains(outfit), data.bonus_sub_variation.Contains(outfit));
        // Mode 1 needs just the main factor to count as told, the other modes need both. With main
        // 2 and sub 0, mode 1 goes on with the told factors, while mode 3 takes the fixed ones
        // below.
        bool hasFactors = data.bonus_main_variation_value > 0 && (isFirst || data.bonus_sub_variation_value > 0);
        if (!hasFactors)
        {
            // Support counts here in mode 1 alone, and the larger one is taken: a sub outfit with
            // support 1.8 gives 1.8, not 1.5 × 1.8.
            float usual = main ? isFirst ? 2.5f : 2 : sub ? 1.5f : None;
            return isFirst ? Math.Max(usual, data.support_bonus_value) : usual;
        }
        // The first list that fits decides. In mode 1 a sub factor of 1 or less is passed over, so
        // that sub2 can still apply; in the other modes sub2 isn't looked at.
        float factor = main ? data.bonus_main_variation_value
            : sub && (!isFirst || data.bonus_sub_variation_value > None) ? data.bonus_sub_variation_value
            : isFirst && data.bonus_sub2_variation_value > None && data.bonus_sub2_variation.Contains(outfit) ? data.bonus_sub2_variation_value
            : None;
        // With 2 for the outfit and 1.5 for support this gives 3 if support_dup is set, and 2 if
        // not.
        return data.support_bonus_value <= None ? factor : data.support_dup ? factor * data.support_bonus_value : Math.Max(factor, data.support_bonus_value);
    }

    /// <summary>
    /// Seven digits hide the noise of float products: 1.1f * 1.1f is written ×1.21.
    /// </summary>
    public static string Factor(float value) => $"×{value:G7}";

    static BonusTable Reckon(EventItem.EventModeData data, string outfit, EventItem.EventMode2Data.BattleSelectPanel? level, EventItem.EventMode2Data.BattleSelectPanel? limited)
    {
        var lines = new List<Line>();
        float sum = None;
        // Index in lines of the one row for a girl, -1 while there is none. The support step needs
        // it to switch that row off.
        int girl = -1;

        // Of the lines for girls only the one that holds is shown, or the best if none does.
        void AddGirl(string name, string[] outfits, float value, bool isOffered)
        {
            bool holds = outfits.Contains(outfit);
            if (value <= None || !holds && !isOffered) return;
            // The earlier row for a girl gives way to this one. Her row is still the last in the
            // list here, so removing it shifts no other.
            if (girl >= 0) lines.RemoveAt(girl);
            girl = lines.Count;
            lines.Add(new(name, outfits.Length > 0 ? FaceOf(outfits[0]) : "ui/icon-heart", "娘の力　" + NameOf(outfits), Factor(value), holds));
            // Sets the sum anew instead of multiplying, as one outfit brings one factor.
            if (holds) sum = value;
        }
        AddGirl("VariationBonus_group1", data.bonus_main_variation, data.bonus_main_variation_value, isOffered: true);
        AddGirl("VariationBonus_group2", data.bonus_sub_variation, data.bonus_sub_variation_value, isOffered: false);
        AddGirl("VariationBonus_group2", data.bonus_sub2_variation, data.bonus_sub2_variation_value, isOffered: false);

        // The maximum decides whether there is a row, so a player without support sees it too,
        // switched off and with no value.
        if (data.max_support_bonus_value > None)
        {
            float support = data.support_bonus_value;
            // Without support_dup the support has to beat the girl's factor, and then takes its
            // place: 1.5 for her and 1.8 for support give 1.8 with her row off, while 2 for her
            // stays 2 with the support row off. With support_dup, 1.5 and 1.8 give 2.7 and both
            // rows stay on.
            bool holds = support > None && (data.support_dup || support > sum);
            if (holds && !data.support_dup && girl >= 0) lines[girl] = lines[girl] with { IsOn = false };
            if (holds) sum = data.support_dup ? sum * support : support;
            // The number of girls is read back from the factor, a tenth for each: 1.3 gives 3. It
            // must be rounded, as (1.3f - 1) * 10 falls just short of 3.
            string name = support > None && data.max_support_bonus_value > OneSupport ? $"応援団加入ボーナス×{MathF.Round((support - None) * 10)}" : "応援団";
            lines.Add(new("OuendanBonus_group", "ui/icon-drum", name, support > None ? Factor(support) : "", holds));
        }
        // Comes after girl and support because it multiplies what they made: 1.5 against a
        // damage_value of 2 gives 3. Exactly 1 still gets a row here.
        if (level is { damage_value: >= 1 })
        {
            sum *= level.damage_value;
            lines.Add(new("LevelBonus_group", "ui/icon-cushions-3", "相手の強さ", Factor(level.damage_value), true));
        }
        // What follows hangs on how the match goes or is added rather than multiplied, so it stays
        // out of the sum.
        if (data.win_bonus_value > None) lines.Add(new("VictoryBonus_group", "ui/icon-battle", "勝ったとき", Factor(data.win_bonus_value), false));
        if (data.koikoi_bonus_value > None)
            lines.Add(new("KoikoiBonus_group", "ui/icon-koikoi", data is EventItem.EventMode2Data ? "こいこいしたとき" : "こいこいで勝ったとき",
                Factor(data.koikoi_bonus_value), false));
        if (limited is { add_koikoi_cnt_bonus: >= 1 }) lines.Add(new("KoikoiPlus_group", "ui/icon-flame", "こいこい一回ごと", $"+{limited.add_koikoi_cnt_bonus}", false));
        // Name and amount are those of the limited panel, but the row is lit by the chosen level's
        // own add_last_bonus.
        if (limited is { add_last_bonus: >= 1 })
            lines.Add(new("LevelPlus_group", "ui/icon-cushions-4", limited.name, $"+{limited.add_last_bonus}", level is { add_last_bonus: > 0 }));
        return new(lines, "いま", Factor(sum), [.. NotesOf(data)]);
    }

    static IEnumerable<string> NotesOf(EventItem.EventModeData data)
    {
        // Above 1.1 the note says that each girl adds a tenth up to this maximum, above 1 that one
        // girl is enough; at 1 or less there is no note.
        string most = data.max_support_bonus_value.ToString("G7");
        if (data.max_support_bonus_value > OneSupport) yield return $"※応援団加入ボーナスは加入数+1毎に+0.1倍され、最大{most}倍となります。";
        else if (data.max_support_bonus_value > None) yield return $"※応援団加入ボーナスは加入数によらず、1つ以上加入していた場合{most}倍となります。";
    }

    static string FaceOf(string outfit) => CharacterTable.Shared.FindVariation(outfit)?.IconAddress ?? "ui/icon-heart";

    /// <summary>
    /// The first outfit speaks for the whole list. An empty list or an outfit the table doesn't
    /// know gives an empty name.
    /// </summary>
    static string NameOf(string[] outfits) => outfits.Length > 0 ? CharacterTable.Shared.FindVariation(outfits[0])?.Character.Name ?? "" : "";

    /// <param name="Name">Of the row's object.</param>
    /// <param name="IsOn">It holds for the next match; the others are shown pale.</param>
    public sealed record Line(string Name, string Icon, string Text, string Value, bool IsOn);
}
