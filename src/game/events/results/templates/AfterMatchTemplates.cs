namespace Zuvanta.Events;

/// <summary>What follows a match of a festival or of the practice hall.</summary>
static class AfterMatchTemplates
{
    public static void Register()
    {
    }
}
