using System.Numerics;

namespace Zuvanta.Engine.Tests;

/// <summary>One number that stands for many, so that a whole match can be compared.</summary>
internal static class Checksum
{
    public static ulong Of<T>(ReadOnlySpan<T> values) where T : IBinaryInteger<T>
    {
        ulong sum = 14695981039346656037;
        foreach (var value in values) sum = (sum ^ ulong.CreateTruncating(value)) * 1099511628211;
        return sum;
    }
}
