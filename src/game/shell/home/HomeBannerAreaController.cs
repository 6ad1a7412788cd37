using System.Globalization;
using System.Numerics;

namespace Zuvanta.Shell;

/// <summary>The banners at home: they go round by themselves or by a flick, and a tap leads to what they show.</summary>
public sealed class HomeBannerAreaController : ControllerBase
{
    public const int MODE_HIDE = 10, MODE_MOVE = 20;

    /// <summary>Seconds that each is seen.</summary>
    const float AutoScroll = 5;

    const float Gap = 100;

    readonly List<SceneObject> items = [], dots = [];
    int page;
    float waited;

    /// <summary>When the first banner is over; what has taken its place is fetched then.</summary>
    long nextEnd = long.MaxValue;

    bool isHeld;

    /// <summary>The last good reply.</summary>
    public static GetUsersHomeBannerResponse? info { get; private set; }

    /// <summary>All of it, which slides in when there is something to show.</summary>
    public required SceneObject Home_Banner_Area { get; init; }

    /// <summary>Holds the banners side by side.</summary>
    public required SceneObject banners { get; init; }

    /// <summary>Holds the dots, each with a child "now".</summary>
    public required SceneObject bottomArea { get; init; }

    public required Func<GetUsersHomeBannerResponse.DataItem, SceneObject> buildBanner { get; init; }
    public required Func<SceneObject> buildDot { get; init; }

    protected override void OnWake()
    {
        var flick = new FlickHandler(Flick, this);
        Home_Banner_Area.Add(new DragHandler { onDragBegin = flick.OnDragBegin, onDragUpdate = flick.OnDrag, onDragEnd = flick.OnDragEnd });
    }

    protected override void OnEnable() => Run(startAsync());

    protected override void OnFrame()
    {
        if (Input.WasPressed(PointerButton.Left)) isHeld = Home_Banner_Area.Get<DragHandler>()!.isRaycastHit(Input.Pointer);
        if (Input.WasReleased(PointerButton.Left)) isHeld = false;
        waited = isHeld || m_mode is not (MODE_MAIN or MODE_MOVE) ? 0 : waited + Stage.Delta;
        if (m_mode == MODE_MAIN && UnixNow > nextEnd) Run(reloadAsync());
        if (waited < AutoScroll) return;
        waited = 0;
        changePage(page + 1);
    }

    protected override void OnDisable()
    {
        Clear();
        ap().release(true);
    }

    /// <summary>Fetches the banners again. If there is no answer, those that are there stay.</summary>
    public Steps reloadAsync() => startAsync();

    /// <summary>Where a link leads, and nothing for a place that isn't known.</summary>
    public static void Follow(string link, SceneMenuButtonsController navigator)
    {
        string[] parts = link.Split(':');
        string group = parts.ElementAtOrDefault(1) ?? "";
        switch (parts[0], group)
        {
            case ("shop", "limited" or "normal" or "sale" or "supporter"): navigator.ChangePanelToShopWithCategory(group); break;
            case ("shop", "gyoku"): navigator.ChangePanelToShopWithCategory("hogyoku"); break;
            case ("shop", "event"): navigator.ChangePanelToShopWithCategory("Event"); break;
            case ("shop", "card" or "fuda"):
                if (int.TryParse(parts.ElementAtOrDefault(2), NumberStyles.None, CultureInfo.InvariantCulture, out int series)) ShopController.info.fuda_group_id = series;
                navigator.ChangePanelToShopWithCategory("card");
                break;
            case ("mission", "limited" or "daily" or "normal" or "beginner" or "supporter"): navigator.ChangePanelToMissionWithCategory(group); break;
            case ("mission", "event"): navigator.ChangePanelToMissionWithCategory("Event"); break;
            case ("gacha", _): navigator.ChangePanelToGachaWithGroup(group); break;
            case ("event" or "battle" or "story" or "sorrin", _): navigator.ChangePanel(parts[0]); break;
            case ("dojo", _): navigator.ChangePanel("compe"); break;
        }
    }

    Steps startAsync()
    {
        setMode(MODE_IN);
        yield return Wait.Frame;
        Home_Banner_Area.ActiveSelf = false;
        yield return Wait.For(Client.AskUntilDone<GetUsersHomeBannerResponse>(Client.GetUsersHomeBanner, static reply => reply.err, out var status));
        if (status.returnData is { } reply) info = reply;
        // Whoever has given up isn't asked again until she taps one that is over, or comes back.
        if (status.failed) nextEnd = long.MaxValue;
        else Fill(info?.data ?? []);
        Home_Banner_Area.ActiveSelf = items.Count > 0;
        setMode(items.Count > 0 ? MODE_MAIN : MODE_HIDE);
    }

    void Fill(GetUsersHomeBannerResponse.DataItem[] told)
    {
        Clear();
        nextEnd = told.Where(static data => data.disp_period && data.end > UnixNow).Min(static data => data.end) ?? long.MaxValue;
        foreach (var data in told) Add(data);
        page = 0;
        bottomArea.ActiveSelf = items.Count > 1;
        PlaceAll();
    }

    void Add(GetUsersHomeBannerResponse.DataItem data)
    {
        var banner = Stage.Place(buildBanner(data), banners);
        items.Add(banner);
        banner.FindDeep("button")!.Get<Button>()!.Bound = _ => OnTap(data);
        if (banner.FindDeep("banner")?.Get<Picture>() is { } picture) Run(loadWebTextureAsync(data.imgUrl, loaded => picture.Sprite = loaded, useCache: true));
        dots.Add(Stage.Place(buildDot(), bottomArea));
    }

    void Clear()
    {
        foreach (var item in items) item.Destroy();
        foreach (var dot in dots) dot.Destroy();
        items.Clear();
        dots.Clear();
    }

    /// <summary>A banner whose time is over leads nowhere any more.</summary>
    void OnTap(GetUsersHomeBannerResponse.DataItem data)
    {
        if (m_mode != MODE_MAIN) return;
        if (data.disp_period && (UnixNow < (data.start ?? 0) || UnixNow > (data.end ?? 0)))
        {
            Run(reloadAsync());
            return;
        }
        CommonSE.PlaySE(SEType.s_ok01);
        if (SceneMenuButtonsController.instance is { } navigator) Follow(data.link, navigator);
    }

    void Flick(int way)
    {
        if (items.Count > 1) WhenOpen(SEType.s_select01, () => changePage(page + way));
    }

    /// <summary>Goes to a page; beyond either end the round begins anew.</summary>
    void changePage(int to)
    {
        if (items.Count < 2 || m_mode != MODE_MAIN) return;
        setMode(MODE_MOVE);
        Run(Slide(to));
    }

    Steps Slide(int to)
    {
        int target = (to % items.Count + items.Count) % items.Count, way = Math.Sign(to - page);
        var (leaving, coming) = (items[page], items[target]);
        float width = banners.Rect.Width + Gap;
        coming.Rect.Position = new(way * width, 0);
        page = target;
        ShowDots();
        Run(moveAnimAsync(leaving, null, new(-way * width, 0), FADE_SECONDS));
        yield return Run(moveAnimAsync(coming, null, Vector2.Zero, FADE_SECONDS));
        PlaceAll();
        setMode(MODE_MAIN);
    }

    void PlaceAll()
    {
        for (int i = 0; i < items.Count; i++) items[i].Rect.Position = new((banners.Rect.Width + Gap) * (i - page), 0);
        ShowDots();
    }

    void ShowDots()
    {
        for (int i = 0; i < dots.Count; i++) dots[i].Find("now")!.ActiveSelf = i == page;
    }
}
