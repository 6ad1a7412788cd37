/*
 * Builds the licence window and the help from templates registered by name, under the folder that
 * ReadingView.ShowAsync puts before the names it loads. The help has a start page with a button
 * for each chapter and a page for each chapter's text. Help links them through nextPages and
 * backPage and hands them, with headers and footers, to a HelpView. EarlierWindows.Over then puts
 * each window into its scene and binds the buttons.
 */
namespace Zuvanta.Table;

/// <summary>What there was to read over the earlier table.</summary>
static class EarlierReading
{
    /// <summary>
    /// EarlierWindows.Over finds the closing button by this name, so a button named otherwise would
    /// not close the view.
    /// </summary>
    public const string CloseName = "close";

    /// <summary>
    /// The order decides the rows of buttons on the start page and the pages they lead to.
    /// </summary>
    static readonly (HelpView.CategoryType Category, string Title, string Text)[] Chapters =
    [
        (HelpView.CategoryType.Fuda, "花札", "花札は四十八枚。十二の月に、四枚ずつあります。\nおなじ月の札どうしで、取ることができます。"),
        (HelpView.CategoryType.Koikoi, "こいこい", "役ができたら、「勝負」で終わるか「こいこい」で続けるかをえらびます。\n続けたあとに相手が役を作ると、相手の点は倍になります。"),
        (HelpView.CategoryType.Hanaawase, "花合わせ", "札の点を数えて、多いほうが勝ちです。\n二人でも三人でも遊べます。"),
    ];

    public static void Register()
    {
        // Must run before ShowAsync asks for either name. The builders are handed over as methods,
        // not as finished windows.
        Template.Register("etc_common/LicenseViewCanvas", Licences);
        Template.Register("etc_common/HelpViewCanvas", Help);
    }

    static SceneObject Licences()
    {
        // A text that can't be loaded gives an empty page, which can still be closed.
        var page = PageText.Build(Catalogue.LoadNow<string>("pages/license").Result ?? "", Place.Fill(40, 150, 40, 200));
        var close = Button(CloseName, "閉じる");
        return EarlierWindows.Over(Kit.Window("ライセンス", Place.Centre(960, 1420), page, close),
            new LicenseView { allParent = new("all"), scrollRect = page.Get<ScrollView>(), closeButton = close.Get<CustomButton>()! });
    }

    static SceneObject Help()
    {
        const float step = 160;
        // The rows begin at 60, 220 and 380. ToArray matters: the same button objects are linked,
        // placed on the page and used as keys in nextPages.
        var buttons = Chapters.Select(static (chapter, row) => EarlierWindows.Button("chapter" + row, chapter.Title, Place.Box(130, 60 + row * step, 640, Kit.ButtonHeight))).ToArray();
        // The first button has nothing above it and the last nothing below: ElementAtOrDefault
        // gives null for -1 and for 3.
        foreach (var (row, button) in buttons.Index())
            button.Add(new CursorNavigator { upObject = buttons.ElementAtOrDefault(row - 1), downObject = buttons.ElementAtOrDefault(row + 1) });
        var cursor = new SceneObject("cursor")
        {
            Components =
            {
                new Picture("ui/cursor-frame") { TakesTaps = false },
                new RectCursor { offsetMinShift = new(-5, -7), offsetMaxShift = new(12, 0) },
            },
        };
        // This one object is also the backPage of each chapter, and gets its nextPages once those
        // pages exist.
        var start = new HelpPage { footerType = HelpView.FooterType.Close, cursor = cursor.Get<RectCursor>(), cursorDefaultObj = buttons[0] };
        SceneObject first = Page("top", start, [.. buttons, cursor]);
        // ToArray keeps one set of pages; a lazy query would build new ones for the window, other
        // than those linked below.
        var pages = Chapters.Select(chapter =>
        {
            var reading = PageText.Build(chapter.Text);
            return Page(chapter.Title, new HelpPage { headerType = chapter.Category, backPage = start, scrollRect = reading.Get<ScrollView>() }, reading);
        }).ToArray();
        foreach (var (row, button) in buttons.Index()) start.nextPages[button] = pages[row].Get<HelpPage>()!;

        SceneObject back = Button("back", "もどる"), close = Button(CloseName, "閉じる");
        // One header for each category in the order of the enum. A category without a chapter
        // finds a default tuple, whose null title is replaced by the general one.
        SceneObject[] headers = [.. Enum.GetValues<HelpView.CategoryType>().Select(category => Frame(Kit.Title(Chapters.FirstOrDefault(chapter => chapter.Category == category).Title ?? "遊び方")))];
        SceneObject[] footers = [Frame(back), Frame(close)];
        return EarlierWindows.Over(Kit.Window("", Place.Centre(960, 1000), [first, .. pages, .. headers, .. footers]), new HelpView
        {
            allParent = new("all"),
            startPage = start,
            headerObjs = [.. headers.Select(static header => header.Get<HelpPage>()!)],
            footerObjs = [.. footers.Select(static footer => footer.Get<HelpPage>()!)],
            backButton = back.Get<CustomButton>()!,
            closeButton = close.Get<CustomButton>()!,
        });
    }

    /// <summary>
    /// Starts inactive, like the frames below, so a page must be activated before it can be seen.
    /// </summary>
    static SceneObject Page(string name, HelpPage page, params IEnumerable<SceneObject> contents) =>
        new(name) { Place = Place.Fill(30, 140, 30, 190), ActiveSelf = false, Components = { new Group(), page }, Children = { contents } };

    /// <summary>A header or a footer.</summary>
    static SceneObject Frame(SceneObject content) => new("frame")
    {
        Place = Place.Fill(),
        ActiveSelf = false,
        Components = { new Group(), new HelpPage() },
        Children = { content },
    };

    /// <summary>
    /// Back and close share this place at the bottom, so their two footers must not be shown
    /// together.
    /// </summary>
    static SceneObject Button(string name, string word) => EarlierWindows.Button(name, word, Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 110));
}
