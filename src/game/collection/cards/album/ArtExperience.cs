namespace Zuvanta.Collection;

/// <summary>How art rises. Entry i of its table is the experience with which level i + 2 begins.</summary>
public static class ArtExperience
{
    /// <summary>The experience that art has gathered within its level; 0 at the highest one.</summary>
    public static int Within(int[] table, int exp, int highest)
    {
        if (exp < table[0]) return exp;
        for (int k = 1; k + 1 < highest; k++)
            if (exp < table[k]) return exp - table[k - 1];
        return 0;
    }

    /// <summary>The experience that a level takes; 0 for the highest one.</summary>
    public static int Span(int[] table, int level, int highest)
    {
        if (level <= 1) return table[0];
        return level == highest ? 0 : table[level - 1] - table[level - 2];
    }
}
