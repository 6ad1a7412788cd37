namespace Zuvanta.Results;

/// <summary>The end of a battle in raid event 7.</summary>
public static class Event007GameEnd
{
    public static int CalcDamagePoint(bool isWin, bool isGiveUp)
    {
        var terms = GlobalStates.networkDataSetting;
        int calls = GlobalStates.gameStates.koikoiTotalCount[GlobalStates.GetPlayerTeban()];
        return CalcDamagePoint(GameKoikoi2.GetScore(isGiveUp), isWin, calls, terms.raid_damega_value, terms.raid_support_damage_value);
    }

    /// <param name="koikoiValue">Calls of koi-koi in the match.</param>
    /// <param name="damageValue">Factor of the girl; 0 for none.</param>
    /// <param name="supportDamageValue">Factor of her supporters; 0 for none.</param>
    public static int CalcDamagePoint(int score, bool isWin, int koikoiValue, float damageValue, float supportDamageValue) =>
        RaidDamage.Of(score, isWin, koikoiValue, damageValue, supportDamageValue);
}
