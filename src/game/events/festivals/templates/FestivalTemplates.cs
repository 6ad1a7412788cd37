namespace Zuvanta.Events;

/// <summary>The screens of the festivals.</summary>
static class FestivalTemplates
{
    public static void Register()
    {
    }
}
