namespace Zuvanta.Table;

/// <summary>Something to read that is loaded when it is opened and gone when it is closed, for pointer, keys and pad.</summary>
public abstract class ReadingView : PopWindow
{
    AssetHandle<Template>? load;
    Action? OnClose;

    /// <summary>What the player does with keys and pad alike.</summary>
    public virtual void Enter() => Cancel();

    /// <inheritdoc cref="Enter"/>
    public abstract void Cancel();

    /// <inheritdoc cref="Enter"/>
    public void Up() => Move(CursorNavigator.Dir.Up);

    /// <inheritdoc cref="Enter"/>
    public void Down() => Move(CursorNavigator.Dir.Down);

    /// <inheritdoc cref="Enter"/>
    public void Left() => Move(CursorNavigator.Dir.Left);

    /// <inheritdoc cref="Enter"/>
    public void Right() => Move(CursorNavigator.Dir.Right);

    public void Show(Action listener)
    {
        OnClose = listener;
        Claim(true);
        ShowFirst();
        Run(OpenCoroutine());
    }

    public void Hide() => Run(HideCoroutine());

    /// <summary>Bound to the button that closes the view.</summary>
    public void OnCloseButtonClick(SceneObject obj) => Hide();

    /// <summary>Loads and opens a view, with all input off meanwhile. The listener hears when it has closed; if it can't be loaded, nothing opens.</summary>
    protected static Steps ShowAsync<T>(string name, Action listener) where T : ReadingView
    {
        var input = Stage.Find<GameInput>();
        if (input != null) input.isEnabled = false;
        try
        {
            var load = Catalogue.Load<Template>("etc_common/" + name);
            yield return Wait.For(load);
            if (load.Result?.Place() is not { } placed)
            {
                load.Release();
                yield break;
            }
            yield return Wait.Frame;
            var view = placed.Get<T>()!;
            view.load = load;
            view.Show(listener);
        }
        finally
        {
            if (input != null) input.isEnabled = true;
        }
    }

    /// <summary>Brings the view to where every reading begins.</summary>
    protected abstract void ShowFirst();

    protected abstract void Move(CursorNavigator.Dir direction);

    protected override void OnFrame()
    {
        if (activeMode != Mode.Wait || gameInput == null) return;
        if (IsDown(GameInput.BUTTON_ENTER)) Enter();
        else if (IsDown(GameInput.BUTTON_CANCEL)) Cancel();
        else if (gameInput.GetUpRepeat(Object, 0)) Up();
        else if (gameInput.GetDownRepeat(Object, 0)) Down();
        else if (gameInput.GetLeftRepeat(Object, 0)) Left();
        else if (gameInput.GetRightRepeat(Object, 0)) Right();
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
