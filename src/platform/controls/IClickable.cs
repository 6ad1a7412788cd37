namespace Zuvanta.Platform;

/// <summary>Is told when the pointer goes down and up on its object without dragging anything else.</summary>
public interface IClickable
{
    void OnClick(PointerEvent pointer);
}
