namespace Zuvanta.Results;

/// <summary>A place for an item that the match has earned; a tap explains it.</summary>
public sealed class PointViewItemSlot : Component
{
    /// <summary>None while the place is empty.</summary>
    public NetworkGame.ResutData.BonusItem? bonusItem;

    public Template? gatyaIcon;

    /// <summary>Bound to the slot's own button.</summary>
    public void OnPointerClick()
    {
        if (bonusItem == null) return;
        CommonSE.PlaySE(SEType.s_select01);
        SmallWindowItemInfo.start(bonusItem.CreateItemData(), gatyaIcon);
    }
}
