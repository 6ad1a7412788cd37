using System.Text;

namespace Zuvanta.Api;

/// <summary>The checksum CRC-32 of zlib, PNG and Ethernet, in pieces of any length.</summary>
public static class CRCHelper
{
    const uint Polynomial = 0xEDB88320;

    static readonly uint[] table = [.. Enumerable.Range(0, 256).Select(static value => Step((uint)value, 8))];

    /// <param name="crc">0, or the sum of what comes before.</param>
    public static uint CalculateCRC32(uint crc, byte[] buffer, int offset, int length)
    {
        crc = ~crc;
        foreach (byte data in buffer.AsSpan(offset, length)) crc = table[(crc ^ data) & 0xFF] ^ crc >> 8;
        return ~crc;
    }

    /// <summary>The sum of an object's JSON.</summary>
    /// <inheritdoc cref="CalculateCRC32"/>
    public static uint CalcCRC(object source, uint crc)
    {
        byte[] json = Encoding.UTF8.GetBytes(CUtil.toJson(source, prettyPrint: false));
        return CalculateCRC32(crc, json, 0, json.Length);
    }

    static uint Step(uint value, int bits) => bits == 0 ? value : Step((value & 1) == 0 ? value >> 1 : value >> 1 ^ Polynomial, bits - 1);
}
