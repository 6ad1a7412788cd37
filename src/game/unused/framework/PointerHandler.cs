namespace Zuvanta.Framework;

/// <summary>Hands the pointer's comings and goings on its object to whoever binds them.</summary>
public sealed class PointerHandler : Component, IPressable, IHoverable
{
    public Action<PointerEvent>? onDown, onUp;
    public Action? onEnter, onExit;

    public void OnPress(PointerEvent pointer) => onDown?.Invoke(pointer);

    public void OnRelease(PointerEvent pointer) => onUp?.Invoke(pointer);

    public void OnHover(bool isOver) => (isOver ? onEnter : onExit)?.Invoke();
}
