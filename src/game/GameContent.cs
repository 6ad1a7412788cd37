/*
 * Connects the catalogue, the damage report and the stage's wings to the game, then has each group
 * of templates register itself. Both loading routines of GlobalStates call Register first, ahead
 * of Catalogue.Preload, and whichever comes second finds the work done.
 */
namespace Zuvanta;

/// <summary>Opens the game's content to the catalogue and makes all templates known to it; called before anything is loaded.</summary>
public static class GameContent
{
    static bool isRegistered;

    public static void Register()
    {
        if (isRegistered) return;
        // Set before the work, so a call from within one of these steps returns at once; if a step
        // throws, later calls don't start again.
        isRegistered = true;
        Catalogue.BundleProvider = new CustomAssetBundleProvider();
        ContentDamage.Found = DamageNotice.Place;
        Stage.Wings.Post = "ui/post";
        CharacterTemplates.Register();
        FrameworkTemplates.Register();
        ItemTemplates.Register();
        MatchTemplates.Register();
        TableTemplates.Register();
        StoryTemplates.Register();
        StartupTemplates.Register();
        CollectionTemplates.Register();
        OnlineTemplates.Register();
        ShellTemplates.Register();
        CardArtTemplates.Register();
        DebugTemplates.Register();
        ShrineTemplates.Register();
        DrawTemplates.Register();
        StallTemplates.Register();
        StoreTemplates.Register();
        MissionTemplates.Register();
        BoxTemplates.Register();
        RankingTemplates.Register();
        FestivalTemplates.Register();
        DojoTemplates.Register();
        AfterMatchTemplates.Register();
        EarlierPages.Register();
        EarlierReading.Register();
    }
}
