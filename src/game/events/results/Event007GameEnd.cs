/*
 * Reckons the damage of a raid match and shows how it came about. CalcDamagePoint is static, so
 * the damage can be had without this object, and CalcDamage hands on to it.
 */
namespace Zuvanta.Events;

/// <summary>The end of a match at the festival of the great one who weeps.</summary>
public sealed class Event007GameEnd(RaidGameEnd.Pieces pieces) : RaidGameEnd(pieces)
{
    public const string Address = "GameKoikoi/Event007GameEnd";

    static NetworkDataSetting Terms => GlobalStates.networkDataSetting;

    public static int CalcDamagePoint(bool isWin, bool isGiveUp) =>
        RaidDamage.Of(GameKoikoi2.GetScore(isGiveUp), isWin, Calls, Terms.raid_damega_value, Terms.raid_support_damage_value);

    protected override int CalcDamage(bool isWin, bool isGiveUp) => CalcDamagePoint(isWin, isGiveUp);

    /// <summary>
    /// Nothing is reckoned here. The factors shown must be those that CalcDamagePoint gives to
    /// RaidDamage.Of, or the rows won't explain the total. Rows go by position, so the order of the
    /// pieces matters.
    /// </summary>
    protected override void FillRows(bool isWin, int score, int damage)
    {
        var rows = attackValueObjs;
        rows[0].SetText(Write(score));
        rows[1].ShowFactor(RaidDamage.Won, isWin);
        rows[2].ShowFactor(RaidDamage.Koikoi, Calls > 0);
        rows[3].ShowFactor(Terms.raid_damega_value, true);
        rows[4].ShowFactor(Terms.raid_support_damage_value, Terms.raid_support_damage_value > 0);
        rows[5].ShowPlus(Calls, true);
        rows[6].SetText(Write(damage));
    }
}
