namespace Zuvanta.Events;

/// <summary>The practice hall.</summary>
static class DojoTemplates
{
    public static void Register()
    {
    }
}
