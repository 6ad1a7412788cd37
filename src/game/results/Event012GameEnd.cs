/*
 * Works out the raid damage of event 12 from the player's score: factors first, then the flat
 * bonuses, then rounding up.
 */
namespace Zuvanta.Results;

/// <summary>The end of a battle in raid event 12.</summary>
public static class Event012GameEnd
{
    public static int CalcDamagePoint(bool isWin, bool isGiveUp)
    {
        var terms = GlobalStates.networkDataSetting;
        int calls = terms.raid_add_koikoi_cnt_bonus * GlobalStates.gameStates.koikoiTotalCount[GlobalStates.GetPlayerTeban()];
        // No factor makes the damage smaller.
        float damage = GameKoikoi2.GetScore(isGiveUp);
        if (isWin) damage *= Math.Max(1, terms.raid_win_bonus_value);
        if (calls > 0) damage *= Math.Max(1, terms.raid_koikoi_bonus_value);
        damage *= Math.Max(1, terms.raid_damega_value);
        damage *= Math.Max(1, terms.raid_variation_bonus_value);
        damage *= Math.Max(1, terms.raid_support_damage_value);
        // The flat bonuses aren't multiplied: a score of 10 with factors that make 1.25, a last
        // bonus of 3 and 2 for calls gives 17.5, so 18.
        return (int)MathF.Ceiling(damage + terms.raid_add_last_bonus + calls);
    }
}
