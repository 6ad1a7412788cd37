namespace Zuvanta.Platform;

/// <summary>Can be pressed, and does one thing when it is clicked.</summary>
public class Button : Component, IPressable, IClickable, IHoverable
{
    bool interactable = true;
    bool isPressed;
    bool isHovered;
    ButtonState shown = (ButtonState)(-1);

    /// <summary>Called at each click, with the button's object.</summary>
    public Action<SceneObject>? Bound { get; set; }

    /// <summary>Called whenever the look has to change.</summary>
    public event Action<ButtonState>? StateChanged;

    /// <summary>The own switch. The button works only if no group above it is switched off either.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            RefreshState();
        }
    }

    public bool IsUsable => interactable && IsOn && Group.IsInteractable(Object);

    public ButtonState State => shown;

    /// <summary>Does what a click does; nothing while the button can't be used.</summary>
    public void Click()
    {
        if (IsUsable) Bound?.Invoke(Object);
    }

    public virtual void OnPress(PointerEvent pointer)
    {
        isPressed = IsUsable;
        RefreshState();
    }

    public virtual void OnRelease(PointerEvent pointer)
    {
        isPressed = false;
        RefreshState();
    }

    public virtual void OnClick(PointerEvent pointer) => Click();

    public virtual void OnHover(bool isOver)
    {
        isHovered = isOver;
        RefreshState();
    }

    protected override void OnEnable() => RefreshState();

    // Groups above and the selection can change without telling the button.
    protected override void OnFrame() => RefreshState();

    protected override void OnDisable()
    {
        isPressed = false;
        isHovered = false;
    }

    void RefreshState()
    {
        if (!IsOn) return;
        var state = !interactable ? ButtonState.Disabled
            : !IsUsable ? ButtonState.Normal
            : isPressed ? ButtonState.Pressed
            : isHovered ? ButtonState.Hovered
            : Pointers.Selected == Object ? ButtonState.Selected
            : ButtonState.Normal;
        if (state == shown) return;
        shown = state;
        StateChanged?.Invoke(state);
    }
}
