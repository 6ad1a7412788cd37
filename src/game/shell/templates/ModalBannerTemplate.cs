namespace Zuvanta.Shell;

/// <summary>The window of announcements.</summary>
static class ModalBannerTemplate
{
    public static SceneObject Build() => new("Common_Window_ModalBanner")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.PlainWindow(Place.Centre(900, 1000),
                new SceneObject("pictures") { Place = Place.Fill(50, 60, 50, 220) },
                Kit.PrimaryButton("next", "つぎへ", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 120)),
                Kit.PrimaryButton("close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 120))),
        },
    };
}
