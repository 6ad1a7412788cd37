using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Zuvanta.Framework;

/// <summary>
/// Ciphers everything on its way to and from another stream. Each byte depends only on its position, so reading may begin
/// anywhere, and ciphering twice gives back the original.
/// </summary>
public sealed class SeekableAesStream : Stream
{
    const int BlockSize = 16;
    const int KeyIterations = 100;
    const int ChunkSize = 1 << 14;

    readonly Stream baseStream;
    readonly Aes aes = Aes.Create();
    readonly byte[] counters = new byte[ChunkSize + BlockSize];
    readonly byte[] keystream = new byte[ChunkSize + BlockSize];

    public override bool CanRead => baseStream.CanRead;

    public override bool CanSeek => baseStream.CanSeek;

    public override bool CanWrite => baseStream.CanWrite;

    public override long Length => baseStream.Length;

    public override long Position
    {
        get => baseStream.Position;
        set => baseStream.Position = value;
    }

    /// <summary>Takes over the stream; the salt is the name of the file, so that no two files share a keystream.</summary>
    public SeekableAesStream(Stream baseStream, string password, string salt)
    {
        this.baseStream = baseStream;
        byte[] hash = Encoding.UTF8.GetBytes(password + salt);
        for (int i = 0; i < KeyIterations; i++) hash = SHA1.HashData(hash);
        aes.Key = hash[..BlockSize];
    }

    public override int Read(byte[] buffer, int offset, int count) => Read(buffer.AsSpan(offset, count));

    public override int Read(Span<byte> buffer)
    {
        long position = baseStream.Position;
        int count = baseStream.Read(buffer);
        Cipher(buffer[..count], position);
        return count;
    }

    public override void Write(byte[] buffer, int offset, int count) => Write(buffer.AsSpan(offset, count));

    public override void Write(ReadOnlySpan<byte> buffer)
    {
        byte[] ciphered = buffer.ToArray();
        Cipher(ciphered, baseStream.Position);
        baseStream.Write(ciphered);
    }

    public override long Seek(long offset, SeekOrigin origin) => baseStream.Seek(offset, origin);

    public override void SetLength(long value) => baseStream.SetLength(value);

    public override void Flush() => baseStream.Flush();

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            aes.Dispose();
            baseStream.Dispose();
        }
        base.Dispose(disposing);
    }

    void Cipher(Span<byte> data, long position)
    {
        while (data.Length > 0)
        {
            int count = Math.Min(data.Length, ChunkSize);
            int skipped = (int)(position % BlockSize);
            int length = (skipped + count + BlockSize - 1) / BlockSize * BlockSize;
            // Blocks are numbered from 1, in the first half of their counter.
            for (int i = 0; i < length; i += BlockSize)
                BinaryPrimitives.WriteInt64LittleEndian(counters.AsSpan(i), position / BlockSize + i / BlockSize + 1);
            aes.EncryptEcb(counters.AsSpan(0, length), keystream, PaddingMode.None);
            for (int i = 0; i < count; i++) data[i] ^= keystream[skipped + i];
            data = data[count..];
            position += count;
        }
    }
}
