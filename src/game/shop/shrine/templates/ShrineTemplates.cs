namespace Zuvanta.Shop;

/// <summary>The shrine before its box, and its windows.</summary>
static class ShrineTemplates
{
    public static void Register()
    {
    }
}
