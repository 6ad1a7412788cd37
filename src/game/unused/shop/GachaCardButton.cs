namespace Zuvanta.Shop;

/// <summary>Marks a card of the earlier menu.</summary>
public sealed class GachaCardButton : Component;
