using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Zuvanta.Api;

/// <summary>The checksum of <see cref="Crc32"/> as a hash algorithm; the hash has its highest byte first.</summary>
public sealed class CRC32 : HashAlgorithm
{
    public const uint CRC32_MASK = uint.MaxValue;

    /// <summary>The sum so far, with all bits turned.</summary>
    uint crcValue = CRC32_MASK;

    /// <summary>The finished sum.</summary>
    public uint CRC32Sum => BinaryPrimitives.ReadUInt32BigEndian(Hash);

    public CRC32() => HashSizeValue = 32;

    public override void Initialize() => crcValue = CRC32_MASK;

    protected override void HashCore(byte[] array, int ibStart, int cbSize) => crcValue = ~CRCHelper.CalculateCRC32(~crcValue, array, ibStart, cbSize);

    protected override byte[] HashFinal()
    {
        var hash = new byte[sizeof(uint)];
        BinaryPrimitives.WriteUInt32BigEndian(hash, ~crcValue);
        return hash;
    }
}
