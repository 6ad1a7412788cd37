namespace Zuvanta.Events;

/// <summary>At this festival a win and koi-koi count with whatever factor they have, and it is said when nobody is supported.</summary>
public sealed class Event008FinalWindow() : EventFinalWindow("GameKoikoi/Event008FinalWindow")
{
    protected override bool HasBoth => false;

    protected override bool CanTell => true;

    protected override float SetBonusValue(AttackValueType row, float value, bool isAllowed)
    {
        bool isOwnDoing = row is AttackValueType.VictoryBonus or AttackValueType.KoikoiBonus;
        bool holds = isAllowed && value > (isOwnDoing ? 0 : 1);
        Row(row).ShowFactor(value, holds);
        // Of the outfit and the supporters one is always told.
        if (row == AttackValueType.OuendanBonus && !holds && !Row(AttackValueType.VariationBonus).Object.ActiveSelf)
        {
            Row(row).Object.ActiveSelf = true;
            Row(row).SetText("なし");
        }
        return holds ? value : 1;
    }
}
