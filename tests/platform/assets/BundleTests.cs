namespace Zuvanta.Platform.Tests;

public sealed class BundleTests : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory("bundle-").FullName;
    readonly byte[] bundle;

    public BundleTests()
    {
        using var stream = new MemoryStream();
        BundleFile.Write(stream, [new("one", "first"u8.ToArray()), new("二", []), new("three", new byte[100_000])]);
        bundle = stream.ToArray();
    }

    public void Dispose() => Directory.Delete(home, recursive: true);

    [Fact]
    public void A_compressed_bundle_is_expanded_in_place_and_readable()
    {
        string file = Path.Combine(home, "__data");
        using (var target = File.Create(file)) BundleCompression.Compress(new MemoryStream(bundle), target);
        Assert.True(new FileInfo(file).Length < 1000);

        var expansion = BundleCompression.Expand(file);
        expansion.Wait();
        Assert.Equal((LoadStatus.Succeeded, 1f), (expansion.Status, expansion.Progress));

        var load = BundleFile.Load(File.OpenRead(file), Crc32.Of(bundle));
        load.Wait();
        using var opened = load.Result!;
        Assert.Equal("first"u8.ToArray(), opened.Read("one"));
        Assert.Empty(opened.Read("二"));
        Assert.Equal(100_000, opened.Read("three").Length);
        Assert.Throws<InvalidDataException>(() => opened.Read("four"));
    }

    [Fact]
    public void Damage_is_noticed_wherever_it_is()
    {
        using var log = new LogCapture();
        var wrong = BundleFile.Load(new MemoryStream(bundle), Crc32.Of(bundle) + 1);
        wrong.Wait();
        Assert.Equal(LoadStatus.Failed, wrong.Status);

        for (int length = 0; length < 60; length++)
            Assert.Throws<InvalidDataException>(() => new BundleFile(new MemoryStream(bundle, 0, length)));

        string file = Path.Combine(home, "__data");
        File.WriteAllBytes(file, bundle);
        var expansion = BundleCompression.Expand(file);
        expansion.Wait();
        Assert.Equal(LoadStatus.Failed, expansion.Status);
        Assert.Equal(bundle, File.ReadAllBytes(file));
        Assert.Single(Directory.GetFiles(home));
    }

    [Fact]
    public void Check_sums_are_the_usual_ones() => Assert.Equal(0xCBF43926, Crc32.Of("123456789"u8));
}
