using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Something on a table scene that the pointer can press: a card field, a button, a view. Points are pixels from the lower left corner.</summary>
public abstract class InputTargetBase : Component
{
    /// <summary>Layer of the target; a higher one is hit first.</summary>
    public int inputOrder;

    /// <summary>The window whose <see cref="GameInputTarget"/> decides whether the target can be hit; none for the global switch alone.</summary>
    public SceneObject? inputTarget;

    public bool targetEnable = true;

    /// <summary>Only the opaque parts of the own picture are hit.</summary>
    public bool isContainsImage;

    /// <summary>The target follows keys and pads now, so that they do nothing else.</summary>
    public virtual bool ReadsKeys => false;

    /// <summary>The target will soon follow the keys: what is pressed too early must not open anything else.</summary>
    public virtual bool AwaitsKeys => false;

    /// <summary>The pointer went down here; true takes the press, and all that follows until the release.</summary>
    public virtual bool OnMousePush(Vector2 position) => false;

    public virtual bool OnMouseMove(Vector2 position) => false;

    /// <summary>The pointer came up over the target that it was pressed on.</summary>
    public virtual bool OnMousePull(Vector2 position) => false;

    /// <summary>The pointer came up elsewhere.</summary>
    public virtual bool OnMouseCancel(Vector2 position) => false;

    public virtual bool OnMouseHover(Vector2 position) => false;

    /// <summary>Called each frame: whether the pointer is over this target.</summary>
    public virtual void OnHighrighted(bool on) { }

    public virtual bool ContainsScreenPoint(Vector2 screenPoint)
    {
        if (!IsOn || !targetEnable) return false;
        if (isContainsImage && Object.Parent is { } parent) return Tools.ContainsImage(Object, parent, screenPoint);
        return Rect.Contains(Tools.ScreenToWorld(screenPoint));
    }

    /// <summary>Moves the target to the end of a layer.</summary>
    public void SetInputOrder(int order)
    {
        inputOrder = order;
        InputTargetManager.GetInstance()?.Attach(this);
    }

    protected override void OnWake() => InputTargetManager.GetInstance()?.Attach(this);

    protected override void OnDestroy() => InputTargetManager.GetInstance()?.Detach(this);
}
