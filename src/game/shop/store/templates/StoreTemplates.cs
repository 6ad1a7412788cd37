namespace Zuvanta.Shop;

/// <summary>The window of the store, and the offers that come by themselves.</summary>
static class StoreTemplates
{
    public static void Register()
    {
    }
}
