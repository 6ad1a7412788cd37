/*
 * Builds the window that shows announcements as pictures, with a frame around them and a button to
 * go on or to close.
 */
namespace Zuvanta.Shell;

/// <summary>The window of announcements.</summary>
static class ModalBannerTemplate
{
    /// <summary>
    /// The frame comes after the pictures and reaches 9 beyond them on each side, so it covers
    /// their edges. "next" and "close" have exactly the same place, so only one of them should be
    /// shown at a time.
    /// </summary>
    public static SceneObject Build() => new("Common_Window_ModalBanner")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window("お知らせ", Place.Centre(940, 740),
                new SceneObject("pictures") { Place = Place.Box(47, 171, 846, 338) },
                Kit.Piece("frame", "ui/banner-frame", Place.Box(38, 162, 864, 356)),
                Kit.PrimaryButton("next", "つぎへ", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 118)),
                Kit.PrimaryButton("close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 118))),
        },
    };
}
