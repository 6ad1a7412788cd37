namespace Zuvanta.Rewards;

/// <summary>The rankings, and who stands in them.</summary>
static class RankingTemplates
{
    public static void Register()
    {
    }
}
