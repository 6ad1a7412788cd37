using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>
/// Marks what runs thousands of times for one move. Such code is optimised at its first call: a player's first move
/// comes long before the runtime would have noticed that it pays.
/// </summary>
internal static class Hot
{
    public const MethodImplOptions Path = MethodImplOptions.AggressiveOptimization;

    /// <summary>For the few lines that everything else on the hot path is made of.</summary>
    public const MethodImplOptions Core = MethodImplOptions.AggressiveInlining;
}
