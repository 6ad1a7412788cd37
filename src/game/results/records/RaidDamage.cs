namespace Zuvanta.Results;

/// <summary>How much a match does to calm a great one. The game shows it and its server reckons with it, so both use this.</summary>
public static class RaidDamage
{
    /// <summary>Factors for a match that was won, and for one with a call of koi-koi.</summary>
    public const float Won = 1.5f, Koikoi = 2;

    /// <param name="calls">Of koi-koi; each adds one more.</param>
    /// <param name="level">Factor of the opponent's strength; 0 for none.</param>
    /// <param name="support">Factor for supporters; 0 for none.</param>
    public static int Of(int points, bool isWon, int calls, float level, float support)
    {
        float damage = points;
        if (isWon) damage *= Won;
        if (calls > 0) damage *= Koikoi;
        if (level > 0) damage *= level;
        if (support > 0) damage *= support;
        return (int)MathF.Ceiling(damage + calls);
    }
}
