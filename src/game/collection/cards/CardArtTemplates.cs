namespace Zuvanta.Collection;

/// <summary>Everything about card art by its address.</summary>
static class CardArtTemplates
{
    public static void Register()
    {
        ShineTemplates.Register();
    }
}
