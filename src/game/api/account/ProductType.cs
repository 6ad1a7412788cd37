namespace Zuvanta.Api;

/// <summary>How often something from a store can be bought.</summary>
public enum ProductType { Consumable, NonConsumable, Subscription }
