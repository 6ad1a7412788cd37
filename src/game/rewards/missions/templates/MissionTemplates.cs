namespace Zuvanta.Rewards;

/// <summary>The goals and their rows.</summary>
static class MissionTemplates
{
    public static void Register()
    {
    }
}
