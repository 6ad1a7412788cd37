namespace Zuvanta.Collection;

/// <summary>Base of the lists that pop up over the girls' room.</summary>
public abstract class RoomWindow : MiniPanel
{
    bool isHiding;

    /// <summary>What is seen of the window.</summary>
    public required SceneObject body { get; init; }

    /// <summary>Holds the rows.</summary>
    public required SceneObject itemParent { get; init; }

    Animator animator => body.GetInChildren<Animator>()!;

    public void Close()
    {
        if (isHiding || !body.ActiveSelf) return;
        OutGameAPIDataManager.PlayBackSE();
        hide();
    }

    public void hide()
    {
        if (!isHiding && body.ActiveSelf && Object.IsActive) Run(HideAsync());
    }

    protected void Show()
    {
        ActivateClickBlocker(null, true);
        body.ActiveSelf = true;
    }

    protected void Clear()
    {
        itemParent.DestroyChildren();
        itemParent.Rect.Position = default;
    }

    protected override void OnDisable()
    {
        isHiding = false;
        if (!body.ActiveSelf) return;
        // The room has been left with the window open.
        body.ActiveSelf = false;
        DeactivateClickBlocker();
    }

    Steps HideAsync()
    {
        isHiding = true;
        yield return Wait.For(RoomMoves.PlayBack(animator));
        isHiding = false;
        body.ActiveSelf = false;
        DeactivateClickBlocker();
    }
}
