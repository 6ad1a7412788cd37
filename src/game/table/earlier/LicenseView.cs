namespace Zuvanta.Table;

/// <summary>Shows notices of licences over a table, for pointer, keys and pad. The menu of the house has a page of its own for them.</summary>
public sealed class LicenseView : PopWindow
{
    public required ScrollView? scrollRect;
    public required CustomButtonBase closeButton;

    AssetHandle<Template>? load;
    Action? OnClose;

    public static LicenseView? GetInstance() => Stage.Find<LicenseView>();

    /// <summary>Loads and opens the view. The listener hears when it has closed; if it can't be loaded, nothing opens.</summary>
    public static Steps ShowAsync(Action listener)
    {
        var load = Catalogue.Load<Template>("etc_common/LicenseViewCanvas");
        yield return Wait.For(load);
        if (load.Result?.Place() is not { } placed)
        {
            load.Release();
            yield break;
        }
        yield return Wait.Frame;
        var view = placed.Get<LicenseView>()!;
        view.load = load;
        view.Show(listener);
    }

    public void Show(Action listener)
    {
        OnClose = listener;
        Claim(true);
        if (scrollRect != null) scrollRect.VerticalPosition = 1;
        Run(OpenCoroutine());
    }

    public void Hide() => Run(HideCoroutine());

    /// <summary>Bound to the button.</summary>
    public void OnCloseButtonClick(SceneObject obj) => Hide();

    protected override void OnFrame()
    {
        if (activeMode != Mode.Wait || gameInput == null) return;
        if (IsDown(GameInput.BUTTON_ENTER) || IsDown(GameInput.BUTTON_CANCEL)) Press(closeButton);
        else if (gameInput.GetUpRepeat(Object, 0) || gameInput.GetLeftRepeat(Object, 0)) ReadingSteps.Scroll(scrollRect, ReadingSteps.Pitch);
        else if (gameInput.GetDownRepeat(Object, 0) || gameInput.GetRightRepeat(Object, 0)) ReadingSteps.Scroll(scrollRect, -ReadingSteps.Pitch);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        load?.Release();
    }

    Steps HideCoroutine()
    {
        yield return Wait.For(CloseCoroutine());
        Claim(false);
        OnClose?.Invoke();
        Object.Destroy();
    }
}
