namespace Zuvanta;

/// <summary>Makes all templates of the game known to the catalogue; called once, before anything is loaded.</summary>
public static class GameContent
{
    static bool isRegistered;

    public static void Register()
    {
        if (isRegistered) return;
        isRegistered = true;
        CharacterTemplates.Register();
        FrameworkTemplates.Register();
        MatchTemplates.Register();
        TableTemplates.Register();
        StartupTemplates.Register();
    }
}
