namespace Zuvanta.Characters;

/// <summary>How a girl comes in where the player sees her every day.</summary>
public static class GirlEntry
{
    /// <summary>By her usual pace.</summary>
    const float Speed = 1.5f;

    /// <summary>Ends when she is there, or does something else before.</summary>
    public static Steps Play(FigurePlayer girl, string animation)
    {
        girl.TimeScale = Speed;
        try
        {
            var entry = girl.SetAnimation(0, animation, false);
            yield return Wait.Until(() => entry.IsCompleted || entry.IsEnded);
        }
        finally
        {
            girl.TimeScale = 1;
        }
    }
}
