namespace Zuvanta.Shell;

/// <summary>The house outside of matches and its own screens.</summary>
static class ShellTemplates
{
    public static void Register()
    {
        Template.Register("Scenes/" + OutGameAPIDataManager.outGameSceneName, HouseTemplate.Build);
        Template.Register("Panels/home", HomeTemplate.Build);
        Template.Register("Panels/{key}", SoonPage.Build);
        Template.Register("Panels/news", NewsTemplate.Build);
        Template.Register("Common/Prefab/Window/Common_Window_ModalBanner", ModalBannerTemplate.Build);
        SeasonEffects.Register();
        Template.Register("Home/homeBG/screenBg_{id}", static values => new("screenBg")
        {
            Place = Place.Fill(),
            Components = { new Picture($"Home/homeBG/ground_{values["id"]}") },
        });
    }
}
