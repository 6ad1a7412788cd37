namespace Zuvanta.Platform;

/// <summary>A switch that changes at each click.</summary>
public sealed class Toggle : Button
{
    bool isSwitchedOn;

    /// <summary>Shown while the switch is on, and off.</summary>
    public SceneObject? OnLook { get; init; }

    /// <inheritdoc cref="OnLook"/>
    public SceneObject? OffLook { get; init; }

    /// <summary>Called whenever the switch has changed, also by code.</summary>
    public event Action<bool>? Switched;

    public bool IsSwitchedOn
    {
        get => isSwitchedOn;
        set
        {
            bool isNew = value != isSwitchedOn;
            isSwitchedOn = value;
            Show();
            if (isNew) Switched?.Invoke(value);
        }
    }

    public override void OnClick(PointerEvent pointer)
    {
        if (IsUsable) IsSwitchedOn = !isSwitchedOn;
        base.OnClick(pointer);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    void Show()
    {
        if (OnLook != null) OnLook.ActiveSelf = isSwitchedOn;
        if (OffLook != null) OffLook.ActiveSelf = !isSwitchedOn;
    }
}
