namespace Zuvanta.Framework;

/// <summary>Waits that end even if what they wait for never comes, so that the player can always go on.</summary>
public static class Patience
{
    /// <summary>Seconds after which something that should have come long ago is given up.</summary>
    public const float Seconds = 10;

    /// <summary>Goes on as soon as the condition holds, at the latest after some seconds.</summary>
    public static Wait Until(Func<bool> condition, float seconds = Seconds)
    {
        double end = Stage.Time + seconds;
        return Wait.Until(() => condition() || Stage.Time >= end);
    }
}
