namespace Zuvanta.Platform;

/// <summary>A value from 0 to 1 that is set by moving a knob along a track; the object is the track.</summary>
public sealed class Slider : Component, IPressable, IDraggable
{
    float value;

    public required SceneObject Knob { get; init; }

    /// <summary>Shows the part up to the knob; may be left out.</summary>
    public Picture? Fill { get; init; }

    public bool Interactable { get; set; } = true;

    /// <summary>Called whenever the value has changed, also by code.</summary>
    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            // A share of nothing isn't a number; it counts as none.
            float wanted = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            bool isNew = wanted != this.value;
            this.value = wanted;
            Show();
            if (isNew) Changed?.Invoke(wanted);
        }
    }

    public void OnPress(PointerEvent pointer) => Follow(pointer);

    public void OnRelease(PointerEvent pointer) { }

    public void OnDragBegin(PointerEvent pointer) => Follow(pointer);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnDragEnd(PointerEvent pointer) { }

    protected override void OnEnable() => Show();

    void Follow(PointerEvent pointer)
    {
        if (!Interactable || !Group.IsInteractable(Object)) return;
        Value = (Rect.FromWorld(pointer.Position).X - Rect.Min.X) / Rect.Width;
    }

    void Show()
    {
        Knob.Rect.AnchorMin = Knob.Rect.AnchorMin with { X = value };
        Knob.Rect.AnchorMax = Knob.Rect.AnchorMax with { X = value };
        if (Fill != null) Fill.Fill = value;
    }
}
