using System.Text;

namespace Zuvanta.Api;

/// <summary>Checksums in pieces of any length.</summary>
public static class CRCHelper
{
    /// <param name="crc">0, or the sum of what comes before.</param>
    public static uint CalculateCRC32(uint crc, byte[] buffer, int offset, int length) => Crc32.Of(buffer.AsSpan(offset, length), crc);

    /// <summary>The sum of an object's JSON.</summary>
    /// <inheritdoc cref="CalculateCRC32"/>
    public static uint CalcCRC(object source, uint crc) => Crc32.Of(Encoding.UTF8.GetBytes(CUtil.toJson(source, prettyPrint: false)), crc);
}
