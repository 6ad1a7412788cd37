using System.Numerics;
using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>Bob Jenkins' small fast generator in its 32-bit form: the source of every deal and every random choice.</summary>
internal struct Jsf32
{
    uint a, b, c, d;

    public Jsf32(uint seed)
    {
        a = 0xF1EA5EED;
        b = c = d = seed;
        for (int i = 0; i < 20; i++) Next();
    }

    [MethodImpl(Hot.Core)]
    public uint Next()
    {
        uint e = a - BitOperations.RotateLeft(b, 27);
        a = b ^ BitOperations.RotateLeft(c, 17);
        b = c + d;
        c = d + e;
        return d = e + a;
    }

    [MethodImpl(Hot.Core)]
    public int Next(int limit) => (int)(Next() % (uint)limit);
}
