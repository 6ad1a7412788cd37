namespace Zuvanta.Events;

/// <summary>The same at festivals where everything that the match has brought is multiplied.</summary>
public sealed class EventBonusUpWindow2() : EventBonusUpWindow("GameKoikoi/EventBonusUpWindow2")
{
    protected override IEnumerable<(string Icon, int Quantity)> Lines => Rewards.Select(static item => (item.item_id, item.quantity));
}
