namespace Zuvanta.Framework;

/// <summary>Is told when its window begins or ceases to be one of those that take input.</summary>
public interface IInputTargetListener
{
    void OnInputTargeteActivate(bool active);
}
