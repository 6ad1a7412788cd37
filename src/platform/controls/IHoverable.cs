namespace Zuvanta.Platform;

/// <summary>Is told when the pointer comes over its object and when it leaves.</summary>
public interface IHoverable
{
    void OnHover(bool isOver);
}
