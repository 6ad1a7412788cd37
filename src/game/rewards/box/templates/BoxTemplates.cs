namespace Zuvanta.Rewards;

/// <summary>The present box and its rows.</summary>
static class BoxTemplates
{
    public static void Register()
    {
    }
}
