namespace Zuvanta.Server.Players;

/// <summary>Chance that follows from two numbers alone, on every machine and in every version.</summary>
struct Dice(int first, int second)
{
    ulong state = (ulong)(uint)first << 32 | (uint)second;

    /// <summary>From 0 up to 1, without it.</summary>
    public double Next()
    {
        // SplitMix64.
        ulong value = state += 0x9E3779B97F4A7C15;
        value = (value ^ value >> 30) * 0xBF58476D1CE4E5B9;
        value = (value ^ value >> 27) * 0x94D049BB133111EB;
        return ((value ^ value >> 31) >> 11) * (1.0 / (1UL << 53));
    }

    /// <summary>Less than <paramref name="count"/>.</summary>
    public int Next(int count) => (int)(Next() * count);

    public T Pick<T>(IReadOnlyList<T> choices) => choices[Next(choices.Count)];
}
