using System.Numerics;
using HelpData = Zuvanta.Api.OutGameAPIDataManager.GetHelpResponse.HelpData;

namespace Zuvanta.Shell;

/// <summary>
/// Explains a screen on pages that are turned by arrows, keys or a flick, each with a title, a picture and a text.
/// A help that has opened by itself can be closed when its last page has been seen.
/// </summary>
public sealed partial class HelpManager : Component
{
    const float Gap = 100;

    readonly CAsset.Pool ap = new();
    readonly List<SceneObject> pages = [];
    int m_page;
    bool m_isFirst, m_bHide = true;

    public static HelpManager? instance => Only<HelpManager>.Current;

    /// <summary>The window in its frame.</summary>
    public required SceneObject mainHelp { get; init; }

    public required SceneObject cover { get; init; }

    /// <summary>Holds the pages side by side and takes flicks.</summary>
    public required SceneObject swipeArea { get; init; }

    public required Button closeButton { get; init; }
    public required Button leftButton { get; init; }
    public required Button rightButton { get; init; }

    /// <summary>Marks for the pages, each with a child "now"; pages beyond them have none.</summary>
    public required SceneObject[] dots { get; init; }

    /// <summary>Builds a page with the place of its picture, an object named "shot".</summary>
    public required Func<HelpData, SceneObject> buildPage { get; init; }

    /// <param name="isFirst">The help opens by itself.</param>
    public void StartHelpMOD(string helpID, bool isFirst)
    {
        var player = Client.userDataFromServer!;
        Run(PrepareHelpPanel(player.user_id, player.user_data.profile.battle_rank, helpID, isFirst));
    }

    public void PageLeft() => Turn(m_page - 1);

    public void PageRight() => Turn(m_page + 1);

    public void hideHelp()
    {
        if (m_bHide) return;
        m_bHide = true;
        Client.ClearHelpPanelStatus();
        CommonSE.PlaySE(SEType.s_cancel);
        Run(Leave());
    }

    protected override void OnWake()
    {
        if (!Only<HelpManager>.Enter(this)) return;
        closeButton.Bound = _ => hideHelp();
        leftButton.Bound = _ => PageLeft();
        rightButton.Bound = _ => PageRight();
        swipeArea.Add(new FlickHandler(way => Turn(m_page + way)));
    }

    protected override void OnDestroy()
    {
        ap.release(true);
        Only<HelpManager>.Leave(this);
    }

    /// <summary>Whoever waits for an automatic help goes on if there is nothing to show.</summary>
    Steps PrepareHelpPanel(string userID, int rank, string helpID, bool isFirst)
    {
        bool isShown = false;
        try
        {
            var status = Client.Ask<OutGameAPIDataManager.GetHelpResponse>(status => Client.GetHelps(userID, rank, helpID, isFirst, status));
            yield return status;
            if (status.returnData is not { err: 0, help_page.Length: > 0 } reply) yield break;
            m_isFirst = isFirst;
            InitHelp(reply.help_page);
            showHelp();
            isShown = true;
        }
        finally
        {
            if (!isShown) Client.ClearHelpPanelStatus();
        }
    }

    void InitHelp(HelpData[] contents)
    {
        swipeArea.DestroyChildren();
        pages.Clear();
        m_page = 0;
        foreach (var content in contents)
        {
            var page = Stage.Place(buildPage(content), swipeArea);
            page.Rect.Position = PlaceOf(pages.Count);
            pages.Add(page);
            if (content.imgUrl is { Length: > 0 } url && page.FindDeep("shot")?.Get<Picture>() is { } shot)
                Run(CAsset.loadWebTextureAsync(url, ap, picture => ShowPicture(shot, picture), true));
        }
        CanClose(!m_isFirst || pages.Count <= 1);
        ShowPlace();
    }

    void ShowPicture(Picture shot, Sprite? picture)
    {
        if (picture == null || !shot.Exists()) return;
        shot.Sprite = picture;
        Run(ControllerBase.fadeAnimAsync(shot.Object, 0, 1, ControllerBase.FADE_SECONDS));
    }

    void showHelp()
    {
        m_bHide = false;
        cover.ActiveSelf = mainHelp.ActiveSelf = true;
        cover.Get<Animator>()!.SetTrigger("viewTrigger");
        mainHelp.Get<Animator>()!.SetTrigger("viewTrigger");
    }

    Steps Leave()
    {
        cover.Get<Animator>()!.SetTrigger("hideTrigger");
        mainHelp.Get<Animator>()!.SetTrigger("hideTrigger");
        yield return Wait.Seconds(WindowMoves.Seconds);
        // Another help may have opened meanwhile.
        if (!m_bHide) yield break;
        cover.ActiveSelf = mainHelp.ActiveSelf = false;
        ap.release(true);
    }

    void Turn(int page)
    {
        if (page < 0 || page >= pages.Count || m_bHide) return;
        CommonSE.PlaySE(SEType.s_select01);
        m_page = page;
        if (m_page == pages.Count - 1) CanClose(true);
        ShowPlace();
        for (int i = 0; i < pages.Count; i++)
        {
            Run(ControllerBase.moveAnimAsync(pages[i], null, PlaceOf(i), ControllerBase.FADE_SECONDS));
            Run(ControllerBase.fadeAnimAsync(pages[i], i == m_page ? 0 : -1, i == m_page ? 1 : 0, ControllerBase.FADE_SECONDS));
        }
    }

    /// <summary>Shows the close button, or keeps it back until the last page has been seen.</summary>
    void CanClose(bool can)
    {
        closeButton.Object.ActiveSelf = can;
        if (can) BackKeyManager.Regist(closeButton, BackKeyManager.DELAY);
    }

    /// <summary>Arrows and dots for the present page.</summary>
    void ShowPlace()
    {
        leftButton.Object.ActiveSelf = m_page > 0;
        rightButton.Object.ActiveSelf = m_page < pages.Count - 1;
        for (int i = 0; i < dots.Length; i++)
        {
            dots[i].ActiveSelf = pages.Count > 1 && i < pages.Count;
            dots[i].Find("now")!.ActiveSelf = i == m_page;
        }
    }

    Vector2 PlaceOf(int page) => new((swipeArea.Rect.Width + Gap) * (page - m_page), 0);
}
