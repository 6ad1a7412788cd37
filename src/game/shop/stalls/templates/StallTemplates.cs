namespace Zuvanta.Shop;

/// <summary>The stalls with their windows.</summary>
static class StallTemplates
{
    public static void Register()
    {
    }
}
