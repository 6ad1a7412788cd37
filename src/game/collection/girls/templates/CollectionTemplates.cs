namespace Zuvanta.Collection;

/// <summary>The screens of what the player collects.</summary>
static class CollectionTemplates
{
    public static void Register()
    {
        Template.Register("Panels/sorrin", CharacterPanel.Build);
        PresentEffects.Register();
    }
}
