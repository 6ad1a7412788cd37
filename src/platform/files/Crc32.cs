namespace Zuvanta.Platform;

/// <summary>The ordinary CRC-32 check sum, as in ZIP and PNG files.</summary>
public static class Crc32
{
    static readonly uint[] Table = MakeTable();

    public static uint Of(ReadOnlySpan<byte> data, uint previous = 0)
    {
        uint crc = ~previous;
        foreach (byte value in data) crc = Table[(byte)(crc ^ value)] ^ (crc >> 8);
        return ~crc;
    }

    /// <summary>Reads the stream from where it stands to its end.</summary>
    public static uint Of(Stream stream)
    {
        var chunk = new byte[1 << 16];
        uint crc = 0;
        for (int count; (count = stream.Read(chunk)) > 0;) crc = Of(chunk.AsSpan(0, count), crc);
        return crc;
    }

    static uint[] MakeTable()
    {
        var table = new uint[256];
        for (uint i = 0; i < 256; i++)
        {
            uint value = i;
            for (int bit = 0; bit < 8; bit++) value = (value & 1) != 0 ? 0xEDB88320 ^ (value >> 1) : value >> 1;
            table[i] = value;
        }
        return table;
    }
}
