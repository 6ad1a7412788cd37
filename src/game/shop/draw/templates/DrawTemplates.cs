namespace Zuvanta.Shop;

/// <summary>What a draw at the shrine is shown with.</summary>
static class DrawTemplates
{
    public static void Register()
    {
    }
}
