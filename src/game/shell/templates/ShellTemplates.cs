/*
 * Registers the templates of the scene outside of matches under the names by which they are asked
 * for. Register passes on builders and not finished objects, so a house, a home screen or a page
 * is made only when its template is used. It has to run before the first of these names is needed.
 */
namespace Zuvanta.Shell;

/// <summary>The house outside of matches and its own screens.</summary>
static class ShellTemplates
{
    public static void Register()
    {
        Template.Register("Scenes/" + OutGameAPIDataManager.outGameSceneName, HouseTemplate.Build);
        Template.Register("Panels/home", HomeTemplate.Build);
        Template.Register("Panels/news", NewsTemplate.Build);
        MenuTemplates.Register();
        Template.Register("Main/page", static () => new("page")
        {
            Place = Place.Fill(),
            Components = { new Animator(WindowMoves.Window) },
            Children =
            {
                Kit.Window("", Place.Centre(960, 1420),
                    new SceneObject("webViewSpace") { Place = Place.Fill(40, 150, 40, 190), Components = { new setWebView() } },
                    Kit.SecondaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100))),
            },
        });
        Template.Register("Common/Prefab/Window/Common_Window_ModalBanner", ModalBannerTemplate.Build);
        SeasonEffects.Register();
        // The part of the name in {id} arrives in values and chooses the picture: "screenBg_3"
        // shows "Home/homeBG/ground_3". A new ground thus needs only a picture, no further
        // template.
        Template.Register("Home/homeBG/screenBg_{id}", static values => new("screenBg")
        {
            Place = Place.Fill(),
            Components = { new Picture($"Home/homeBG/ground_{values["id"]}") },
        });
    }
}
