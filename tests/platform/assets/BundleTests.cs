/*
 * Checks that a bundle survives compressing and expanding, that damaged data is refused with
 * InvalidDataException, and that Crc32 gives the standard check value. The constructor writes one
 * bundle into memory, and the tests read those same bytes through streams of their own.
 */
namespace Zuvanta.Platform.Tests;

public sealed class BundleTests
{
    readonly byte[] bundle;

    public BundleTests()
    {
        using var stream = new MemoryStream();
        // The entries cover plain data, an empty body under a name outside ASCII, and 100,000 zero
        // bytes, whose repetition keeps the compressed bundle under 1000 bytes.
        BundleFile.Write(stream, [new("one", "first"u8.ToArray()), new("二", []), new("three", new byte[100_000])]);
        bundle = stream.ToArray();
    }

    [Fact]
    public void A_compressed_bundle_is_expanded_and_readable()
    {
        using var packed = new MemoryStream();
        BundleCompression.Compress(new MemoryStream(bundle), packed);
        Assert.True(packed.Length < 1000);

        packed.Position = 0;
        var expanded = new MemoryStream();
        float progress = 0;
        BundleCompression.Expand(packed, expanded, share => progress = share);
        Assert.Equal(1, progress);

        expanded.Position = 0;
        using var opened = BundleFile.Open(expanded, Crc32.Of(bundle));
        Assert.Equal("first"u8.ToArray(), opened.Read("one"));
        Assert.Empty(opened.Read("二"));
        Assert.Equal(100_000, opened.Read("three").Length);
        Assert.Throws<InvalidDataException>(() => opened.Read("four"));
    }

    [Fact]
    public void Damage_is_noticed_wherever_it_is()
    {
        Assert.Throws<InvalidDataException>(() => BundleFile.Open(new MemoryStream(bundle), Crc32.Of(bundle) + 1));
        // A bundle cut off after 0 to 59 bytes must be refused even without a checksum to compare.
        for (int length = 0; length < 60; length++)
            Assert.Throws<InvalidDataException>(() => new BundleFile(new MemoryStream(bundle, 0, length)));
        Assert.Throws<InvalidDataException>(() => BundleCompression.Expand(new MemoryStream([.. Enumerable.Repeat((byte)0xFF, 99)]), new MemoryStream()));
    }

    [Fact]
    public void Check_sums_are_the_usual_ones() => Assert.Equal(0xCBF43926, Crc32.Of("123456789"u8));
}
