using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Marks the rectangle of a scene in which screens are placed, and fits it to the part of the device's screen that nothing covers.</summary>
public sealed class SetSafeArea : Component
{
    DeviceOrientation PrevOrientation;

    public void ResetSafeArea(string timing)
    {
        // A window has no notches or round corners: all of it is safe.
        Vector2 screen = Stage.ScreenSize, min = Vector2.Zero, size = screen;
        Rect.AnchorMin = min / screen;
        Rect.AnchorMax = (min + size) / screen;
        Log.Info($"{timing} ... anchorMin / anchorMax : {Rect.AnchorMin} / {Rect.AnchorMax}");
        Rect.Scale = new(Scale(size) / Scale(screen));
        Log.Info($"localScale={Rect.Scale}");
    }

    public DeviceOrientation getOrientation() => Stage.ScreenSize.X < Stage.ScreenSize.Y ? DeviceOrientation.Portrait : DeviceOrientation.LandscapeLeft;

    protected override void OnWake() => ResetSafeArea("Awake");

    protected override void OnStart() => PrevOrientation = getOrientation();

    protected override void OnFrame()
    {
        var orientation = getOrientation();
        if (orientation == PrevOrientation) return;
        ResetSafeArea("ChangeOrientation");
        PrevOrientation = orientation;
    }

    static float Scale(Vector2 size) => Math.Min(size.X / Stage.CanvasSize.X, size.Y / Stage.CanvasSize.Y);
}
