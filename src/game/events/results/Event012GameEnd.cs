namespace Zuvanta.Events;

/// <summary>The end of a match in a raid with more to add, and whose last great one ends it. No festival is of this kind now.</summary>
public sealed class Event012GameEnd(RaidGameEnd.Pieces pieces) : RaidGameEnd(pieces)
{
    public const string Address = "GameKoikoi/Event012GameEnd";

    static NetworkDataSetting Terms => GlobalStates.networkDataSetting;

    /// <summary>What the calls of koi-koi add.</summary>
    static int CallBonus => Terms.raid_add_koikoi_cnt_bonus * Calls;

    public static int CalcDamagePoint(bool isWin, bool isGiveUp)
    {
        float damage = GameKoikoi2.GetScore(isGiveUp);
        foreach (var (_, factor, holds) in Factors(isWin))
            if (holds) damage *= factor;
        return (int)MathF.Ceiling(damage + Terms.raid_add_last_bonus + CallBonus);
    }

    protected override bool HasNextOne => false;

    protected override int CalcDamage(bool isWin, bool isGiveUp) => CalcDamagePoint(isWin, isGiveUp);

    protected override void FillRows(bool isWin, int score, int damage)
    {
        RaidEventGameAttackValueObj Row(AttackValueType type) => attackValueObjs[(int)type];
        Row(AttackValueType.TableSum).SetText(Write(score));
        foreach (var (type, factor, holds) in Factors(isWin)) Row(type).ShowFactor(factor, holds);
        Row(AttackValueType.LevelPlus).ShowPlus(Terms.raid_add_last_bonus, Terms.raid_add_last_bonus > 0);
        Row(AttackValueType.KoikoiPlus).ShowPlus(CallBonus, CallBonus > 0);
        Row(AttackValueType.Total).SetText(Write(damage));
    }

    /// <summary>In the order in which they are multiplied. No factor makes the damage smaller.</summary>
    static (AttackValueType Type, float Factor, bool Holds)[] Factors(bool isWin) =>
    [
        Factor(AttackValueType.VictoryBonus, Terms.raid_win_bonus_value, isWin),
        Factor(AttackValueType.KoikoiBonus, Terms.raid_koikoi_bonus_value, CallBonus > 0),
        Factor(AttackValueType.LevelBonus, Terms.raid_damega_value, true),
        Factor(AttackValueType.VariationBonus, Terms.raid_variation_bonus_value, true),
        Factor(AttackValueType.OuendanBonus, Terms.raid_support_damage_value, true),
    ];

    static (AttackValueType, float, bool) Factor(AttackValueType type, float factor, bool isEarned) => (type, factor, isEarned && factor > 1);

    public enum AttackValueType { TableSum, VictoryBonus, KoikoiBonus, LevelBonus, VariationBonus, OuendanBonus, LevelPlus, KoikoiPlus, Total }
}
