namespace Zuvanta.Framework;

/// <summary>Marks the root of a window and says at which level it takes input. Only the highest level that is claimed gets any.</summary>
public sealed class GameInputTarget : Component
{
    public int inputOrder = GameInput.INPUTTARGET_ORDER_DEFAULT;

    /// <summary>Off: the window keeps its claim but takes nothing itself, as while it opens and closes.</summary>
    public bool inputEnable = true;

    /// <summary>Off: the window claims nothing.</summary>
    public bool targetEnable = true;
}
