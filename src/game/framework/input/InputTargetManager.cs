using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Finds the topmost pointer target of a table scene in each frame and brings it what the pointer does.</summary>
public sealed class InputTargetManager : Component
{
    public const int ORDER_DEPTH = 32;

    const float LeastMove = 1e-10f;

    /// <summary>By layer, in the order in which they were filed; the first of a layer is hit first.</summary>
    public readonly List<InputTargetBase>[] orderList = [.. Enumerable.Range(0, ORDER_DEPTH).Select(static _ => new List<InputTargetBase>())];

    GameInput? gameInput;

    /// <summary>The target that took the present press.</summary>
    public InputTargetBase? captureTarget { get; private set; }

    public Vector2 capturePosition { get; private set; }

    /// <summary>The topmost target under the pointer.</summary>
    public InputTargetBase? hitTarget { get; private set; }

    public static InputTargetManager? GetInstance() => Stage.Find<InputTargetManager>();

    public void Attach(InputTargetBase obj)
    {
        Detach(obj);
        LayerOf(obj).Add(obj);
    }

    public void Detach(InputTargetBase obj)
    {
        foreach (var layer in orderList)
            if (layer.Remove(obj)) return;
    }

    public void Insert(InputTargetBase obj, int index)
    {
        Detach(obj);
        LayerOf(obj).Insert(index, obj);
    }

    public bool IsHitTarget(SceneObject? obj) => obj != null && hitTarget.Exists() && hitTarget.Object == obj;

    public InputTargetBase? GetHitObject(Vector2 screenPoint)
    {
        if (gameInput == null) return null;
        for (int order = ORDER_DEPTH - 1; order >= 0; order--)
            foreach (var target in orderList[order])
                if (target.Exists() && target.ContainsScreenPoint(screenPoint) && gameInput.IsActiveTarget(target.inputTarget) && !IsCovered(target))
                    return target;
        return null;
    }

    protected override void OnWake() => gameInput = GameInput.GetInstance();

    protected override void OnFrame()
    {
        gameInput ??= GameInput.GetInstance();
        if (gameInput == null) return;
        var previous = capturePosition;
        capturePosition = gameInput.mousePosition;
        bool hasMoved = Vector2.DistanceSquared(previous, capturePosition) >= LeastMove;
        hitTarget = GetHitObject(capturePosition);
        for (int order = ORDER_DEPTH - 1; order >= 0; order--)
            foreach (var target in orderList[order])
                if (target.Exists()) target.OnHighrighted(target == hitTarget);
        if (captureTarget.Exists()) Follow(captureTarget, hasMoved);
        else Seek(hasMoved);
    }

    void Seek(bool hasMoved)
    {
        captureTarget = null;
        if (hitTarget == null) return;
        if (gameInput!.GetMouseLeftButtonDown(hitTarget.inputTarget))
        {
            if (hitTarget.OnMousePush(capturePosition)) captureTarget = hitTarget;
        }
        else if (hasMoved) hitTarget.OnMouseHover(capturePosition);
    }

    void Follow(InputTargetBase captured, bool hasMoved)
    {
        // The release counts even if a window has come up meanwhile; else the target would stay pressed for ever.
        if (Input.WasReleased(PointerButton.Left) || !Input.IsHeld(PointerButton.Left))
        {
            captureTarget = null;
            if (hitTarget == captured) captured.OnMousePull(capturePosition);
            else captured.OnMouseCancel(capturePosition);
        }
        else if (hasMoved) captured.OnMouseMove(capturePosition);
    }

    /// <summary>Whether something of a higher canvas, or a control of the ordinary kind, lies over the target at the pointer.</summary>
    static bool IsCovered(InputTargetBase target)
    {
        if (Pointers.Over is not { } over || over == target.Object) return false;
        return Canvas.OrderOf(over) > Canvas.OrderOf(target.Object) || over.GetInParents<IClickable>() is Component control && control.Object != target.Object;
    }

    List<InputTargetBase> LayerOf(InputTargetBase obj) => orderList[Math.Clamp(obj.inputOrder, 0, ORDER_DEPTH - 1)];
}
