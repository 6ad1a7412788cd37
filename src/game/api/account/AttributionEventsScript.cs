namespace Zuvanta.Api;

/// <summary>Reports how far players come to whoever advertises the game. Nobody does, so that it only goes into the log of developers.</summary>
public static class AttributionEventsScript
{
    public static void SendEventForPurchase(StoreProduct product) => Send("af_purchase", ValuesOf(product));

    /// <param name="is_new">The player has just bought it, and it isn't one from before that was found again.</param>
    public static void SendEventForSubscribe(bool is_new, StoreProduct product) => Send("af_subscribe", [("new_subscription", is_new ? "True" : "False"), .. ValuesOf(product)]);

    public static void SendEventForHome() => Send("af_tutorial_completion");

    public static void SendEventForRank2() => Send("af_level_achieved", ("af_level", "2"));

    static (string, string)[] ValuesOf(StoreProduct product) =>
    [
        ("af_revenue", product.Amount.ToString()), ("af_currency", product.Currency), ("af_content_id", product.StoreId),
    ];

    static void Send(string name, params (string Key, string Value)[] values) =>
        DebugLogger.Log($"Event: {name} {string.Join(", ", values.Select(static value => $"{value.Key}={value.Value}"))}".TrimEnd());
}
