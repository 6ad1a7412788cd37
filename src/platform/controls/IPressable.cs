namespace Zuvanta.Platform;

/// <summary>Is told when the pointer goes down on its object and when that press ends, wherever that is.</summary>
public interface IPressable
{
    void OnPress(PointerEvent pointer);

    void OnRelease(PointerEvent pointer);
}
