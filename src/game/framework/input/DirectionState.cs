namespace Zuvanta.Framework;

/// <summary>One direction of a pad or of the arrow keys. While it is held it counts as pressed again and again.</summary>
struct DirectionState
{
    float buttonRepeatTime, buttonRepeatInterval;

    public bool buttonDown { get; private set; }
    public bool buttonPress { get; private set; }
    public bool buttonRepeat { get; private set; }
    public bool buttonUp { get; private set; }

    public void Advance(bool press, float delta)
    {
        buttonUp = buttonPress && !press;
        buttonDown = press && !buttonPress;
        buttonRepeat = buttonDown;
        if (buttonDown)
        {
            buttonRepeatTime = 0;
            buttonRepeatInterval = GameInput.REPEAT_INTERVAL_FIRST;
        }
        else if (press)
        {
            buttonRepeatTime += delta;
            if (buttonRepeatTime >= buttonRepeatInterval)
            {
                buttonRepeat = true;
                buttonRepeatTime -= buttonRepeatInterval;
                buttonRepeatInterval = GameInput.REPEAT_INTERVAL;
            }
        }
        buttonPress = press;
    }
}
