/*
 * Runs a help window whose pages form a graph: each page maps its buttons to next pages and knows
 * the page that leads back. ShowAsync loads and places the window, then Show claims input and
 * opens the start page. Keys and pad are read in OnFrame and end in presses of the same buttons
 * that the pointer uses, or move the page's cursor. Closing tells the listener and destroys the
 * object, which releases the loaded asset.
 */
namespace Zuvanta.Table;

/// <summary>Pages about the game that lead from one to the next, for pointer, keys and pad. The menu of the house tells the same on one page.</summary>
public sealed class HelpView : PopWindow
{
    public required HelpPage startPage;

    /// <summary>Leads back, and closes the view on its first page.</summary>
    public required CustomButtonBase backButton;

    /// <summary>
    /// Set by ShowAsync alone, so it stays null in a view that was opened through Show directly.
    /// </summary>
    AssetHandle<Template>? load;
    Action? OnClose;

    public HelpPage? currentPage { get; private set; }

    public static HelpView? GetInstance() => Stage.Find<HelpView>();

    /// <inheritdoc cref="LicenseView.ShowAsync"/>
    public static Steps ShowAsync(Action listener)
    {
        var load = Catalogue.Load<Template>("etc_common/HelpViewCanvas");
        yield return Wait.For(load);
        if (load.Result?.Place() is not { } placed)
        {
            // No view was placed that could release the handle later, so it is given back here;
            // the listener isn't called.
            load.Release();
            yield break;
        }
        yield return Wait.Frame;
        var view = placed.Get<HelpView>()!;
        view.load = load;
        view.Show(listener);
    }

    public void Show(Action listener)
    {
        OnClose = listener;
        Claim(true);
        currentPage = startPage;
        startPage.Show(isBack: false, isAnime: false);
        Run(OpenCoroutine());
    }

    public void Hide() => Run(HideCoroutine());

    /// <summary>Bound to the buttons of the pages.</summary>
    public void OnNextPageButtonClick(SceneObject obj)
    {
        if (currentPage?.nextPages.GetValueOrDefault(obj) is { } page) Run(ChangePage(page, isBack: false));
        else SetMode(Mode.Wait);
    }

    /// <summary>Bound to the button below the pages.</summary>
    public void OnBackButtonClick(SceneObject obj)
    {
        if (currentPage?.backPage is { } page) Run(ChangePage(page, isBack: true));
        else Hide();
    }

    protected override void OnFrame()
    {
        if (activeMode != Mode.Wait || gameInput == null || currentPage == null) return;
        // One action a frame at most, with enter before cancel and cancel before the directions.
        if (IsDown(GameInput.BUTTON_ENTER) && currentPage.cursor?.TargetObject?.Get<CustomButtonBase>() is { } chosen) Press(chosen);
        else if (IsDown(GameInput.BUTTON_CANCEL)) Press(backButton);
        else if (gameInput.GetUpRepeat(Object, 0)) currentPage.Move(CursorNavigator.Dir.Up);
        else if (gameInput.GetDownRepeat(Object, 0)) currentPage.Move(CursorNavigator.Dir.Down);
        else if (gameInput.GetLeftRepeat(Object, 0)) currentPage.Move(CursorNavigator.Dir.Left);
        else if (gameInput.GetRightRepeat(Object, 0)) currentPage.Move(CursorNavigator.Dir.Right);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        load?.Release();
    }

    Steps ChangePage(HelpPage page, bool isBack)
    {
        // OnFrame acts only in Mode.Wait, so keys can't start another change until the old page
        // has gone.
        SetMode(Mode.None);
        // Must start before currentPage is replaced, or the new page would be hidden; both pages
        // then move at once.
        var left = Run(currentPage!.Hide());
        currentPage = page;
        page.Show(isBack, isAnime: true);
        yield return left;
        SetMode(Mode.Wait);
    }

    Steps HideCoroutine()
    {
        yield return Wait.For(CloseCoroutine());
        Claim(false);
        // Called after the claim is given up, but while the view still exists.
        OnClose?.Invoke();
        Object.Destroy();
    }
}
