/*
 * Lays the pictures named in the player's appeal list over each other in one window and leads
 * through them by crossfades. Build places them in list order, all but the first transparent, and
 * hands the close button to the base window. From then on next moves page forward, and adjustViews
 * derives from page which of the two buttons is seen.
 */
namespace Zuvanta.Shell;

/// <summary>Shows announcements after the login bonus, one picture after another. It can be closed on the last one.</summary>
public sealed class CommonWindowModalBanner() : SmallWindow("Common/Prefab/Window/Common_Window_ModalBanner")
{
    readonly List<SceneObject> items = [];
    SceneObject go_close = null!, go_next = null!;
    int page;

    static string[] Appeal => OutGameAPIDataManager.instance?.userDataFromServer?.user_data.appeal ?? [];

    /// <summary>None if there is nothing to announce.</summary>
    public static CommonWindowModalBanner? start() => Appeal.Length > 0 ? start<CommonWindowModalBanner>() : null;

    public void next()
    {
        // On the last picture nothing fades and page stays, so it can't run past the list.
        if (page + 1 < items.Count)
        {
            Run(Fade(items[page], 0));
            Run(Fade(items[++page], 1));
        }
        adjustViews();
    }

    protected override Button Build(SceneObject window)
    {
        (go_close, go_next) = (window.Find("close")!, window.Find("next")!);
        Let(go_next.Get<Button>()!, SEType.s_select01, next);
        var pictures = window.Find("pictures")!;
        foreach (string url in Appeal)
        {
            var picture = new Picture { KeepsAspect = true, TakesTaps = false };
            // Only the first item finds the list still empty and starts opaque.
            var item = Stage.Place(new SceneObject("banner") { Place = Place.Fill(), Components = { picture, new Group { Alpha = items.Count == 0 ? 1 : 0 } } }, pictures);
            items.Add(item);
            // Each callback holds its own picture, so the loads may end in any order.
            Run(loadWebTextureAsync(url, loaded => picture.Sprite = loaded, useCache: true));
        }
        adjustViews();
        return go_close.Get<Button>()!;
    }

    void adjustViews()
    {
        // With two pictures, page 0 shows the next button and page 1 the close button.
        bool isLast = page + 1 >= items.Count;
        go_next.ActiveSelf = !isLast;
        go_close.ActiveSelf = isLast;
    }

    static Steps Fade(SceneObject item, float alpha) => fadeAnimAsync(item, -1, alpha, FADE_SECONDS);
}
