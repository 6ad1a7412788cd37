using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Tells for which resolution the layout was made: in the hand or at the table.</summary>
public sealed class CanvasScaleChanger : Component
{
    public static int nextOperationMode;

    public Vector2 handheldResolution = new(1366, 768), consoleResolution = new(1504, 846);
    public int operationMode;

    public Vector2 GetResolution() => operationMode != 0 ? consoleResolution : handheldResolution;

    protected override void OnFrame() => operationMode = nextOperationMode;
}
