namespace Zuvanta.Framework;

/// <summary>A button that also tells when it is held, for how long, and when that ends.</summary>
public sealed class LongPressButton : Button
{
    /// <summary>Seconds of holding after which a long press begins.</summary>
    const float _threshold = 0.5f;

    public Action? onDown, onUp, onEnter, onExit, onLongPressBegin, onLongPressEnd;

    /// <summary>Called in every frame of a long press with the seconds since it began.</summary>
    public Action<float>? onLongPressUpdate;

    bool m_isPressButton, ignoreShortPress, longPressTriggered;
    float m_holdTime, m_startRepeatTime;

    public bool isLongPress { get; private set; }

    /// <summary>Lets a long press end without <see cref="onUp"/>, and without a click.</summary>
    public void IgnoreShortPressAfterLong(bool ignore) => ignoreShortPress = ignore;

    public override void OnPress(PointerEvent pointer)
    {
        base.OnPress(pointer);
        m_isPressButton = true;
        m_holdTime = 0;
        onDown?.Invoke();
        longPressTriggered = false;
    }

    public override void OnRelease(PointerEvent pointer)
    {
        base.OnRelease(pointer);
        m_isPressButton = false;
        if (!ignoreShortPress || !longPressTriggered) onUp?.Invoke();
    }

    public override void OnClick(PointerEvent pointer)
    {
        if (!ignoreShortPress || !longPressTriggered) base.OnClick(pointer);
    }

    public override void OnHover(bool isOver)
    {
        base.OnHover(isOver);
        (isOver ? onEnter : onExit)?.Invoke();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (m_isPressButton && IsUsable) Hold();
        else EndLongPress();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        m_isPressButton = false;
        EndLongPress();
    }

    void Hold()
    {
        m_holdTime += Stage.Delta;
        if (m_holdTime <= _threshold) return;
        if (!isLongPress)
        {
            isLongPress = longPressTriggered = true;
            m_startRepeatTime = m_holdTime;
            onLongPressBegin?.Invoke();
        }
        onLongPressUpdate?.Invoke(m_holdTime - m_startRepeatTime);
    }

    void EndLongPress()
    {
        if (!isLongPress) return;
        isLongPress = false;
        onLongPressEnd?.Invoke();
    }
}
