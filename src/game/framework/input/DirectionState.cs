namespace Zuvanta.Framework;

/// <summary>One direction of a pad or of the arrow keys. While it is held it counts as pressed again and again.</summary>
struct DirectionState
{
    float time, interval;

    public bool Down { get; private set; }
    public bool Held { get; private set; }
    public bool Repeat { get; private set; }
    public bool Up { get; private set; }

    public void Advance(bool press, float delta)
    {
        Up = Held && !press;
        Down = press && !Held;
        Repeat = Down;
        if (Down)
        {
            time = 0;
            interval = GameInput.REPEAT_INTERVAL_FIRST;
        }
        else if (press)
        {
            time += delta;
            if (time >= interval)
            {
                Repeat = true;
                time -= interval;
                interval = GameInput.REPEAT_INTERVAL;
            }
        }
        Held = press;
    }
}
