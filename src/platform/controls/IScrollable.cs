namespace Zuvanta.Platform;

/// <summary>Is told when the wheel turns over its object.</summary>
public interface IScrollable
{
    void OnScroll(PointerEvent pointer);
}
