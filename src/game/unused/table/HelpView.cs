namespace Zuvanta.Table;

/// <summary>Pages about the game that lead from one to the next. The menu of the house tells the same on one page.</summary>
public sealed class HelpView : ReadingView
{
    public required HelpPage startPage;

    /// <summary>What stands above the pages of each <see cref="CategoryType"/>.</summary>
    public required HelpPage[] headerObjs;

    /// <summary>What stands below the pages of each <see cref="FooterType"/>.</summary>
    public required HelpPage[] footerObjs;

    /// <summary>In the footers.</summary>
    public required CustomButtonBase backButton, closeButton;

    public HelpPage? currentPage { get; private set; }

    public static HelpView? GetInstance() => Stage.Find<HelpView>();

    /// <inheritdoc cref="ReadingView.ShowAsync"/>
    public static Steps ShowAsync(Action listener) => ShowAsync<HelpView>("HelpViewCanvas", listener);

    /// <summary>Presses the button in the frame.</summary>
    public override void Enter()
    {
        if (currentPage?.CurrentCursorObject()?.Get<CustomButtonBase>() is { } chosen) Press(chosen);
    }

    /// <summary>Presses the button below the page.</summary>
    public override void Cancel()
    {
        if (currentPage != null) Press(currentPage.footerType == FooterType.Close ? closeButton : backButton);
    }

    /// <summary>Bound to the buttons of the pages.</summary>
    public void OnNextPageButtonClick(SceneObject obj) => Turn(currentPage?.GetNextPage(obj), isBack: false);

    /// <summary>Bound to the button that leads back.</summary>
    public void OnBackButtonClick(SceneObject obj) => Turn(currentPage?.backPage, isBack: true);

    protected override void ShowFirst()
    {
        currentPage = startPage;
        startPage.Show(isBack: false, isAnime: false);
        foreach (var (frame, isWanted) in FramesOf(startPage))
            if (isWanted) frame.Show(isBack: false, isAnime: false);
    }

    protected override void Move(CursorNavigator.Dir direction) => currentPage?.Move(direction);

    /// <summary>A button that leads nowhere leaves the player where she is.</summary>
    void Turn(HelpPage? page, bool isBack)
    {
        if (page == null) SetMode(Mode.Wait);
        else Run(ChangePage(page, isBack));
    }

    Steps ChangePage(HelpPage page, bool isBack)
    {
        SetMode(Mode.None);
        var left = Run(currentPage!.Hide());
        currentPage = page;
        page.Show(isBack, isAnime: true);
        foreach (var (frame, isWanted) in FramesOf(page))
        {
            if (isWanted && !frame.IsShown) frame.Show(isBack: false, isAnime: true);
            else if (!isWanted && frame.IsShown) Run(frame.Hide());
        }
        yield return left;
        SetMode(Mode.Wait);
    }

    /// <summary>All headers and footers, and whether a page wants them.</summary>
    IEnumerable<(HelpPage Frame, bool IsWanted)> FramesOf(HelpPage page) =>
    [
        .. headerObjs.Index().Select(header => (header.Item, header.Index == (int)page.headerType)),
        .. footerObjs.Index().Select(footer => (footer.Item, footer.Index == (int)page.footerType)),
    ];

    public enum CategoryType { Top, Koikoi, Hanaawase, Fuda }

    public enum FooterType { Back, Close }
}
