namespace Zuvanta.Collection;

/// <summary>Turns a card a little towards the pointer while that is over it, as if it lay loose in the hand.</summary>
public sealed class LeansToPointer : Component
{
    const float MostDegrees = 3, Quickness = 9, Still = 0.01f;

    float usual, lean;

    protected override void OnStart() => usual = Rect.Rotation;

    protected override void OnFrame()
    {
        var pointer = Stage.ScreenToWorld(Input.Pointer);
        float wanted = Rect.Contains(pointer) ? Math.Clamp((Rect.WorldPosition.X - pointer.X) * 2 / Rect.Width, -1, 1) * MostDegrees : 0;
        if (Math.Abs(wanted - lean) < Still) return;
        lean += (wanted - lean) * Math.Min(1, Stage.Delta * Quickness);
        Rect.Rotation = usual + lean;
    }
}
