/*
 * Follows encrypted content from the cipher to the cache. SeekableAesStream and Util are tried on
 * their own, then bundles from ServedContent are loaded through Catalogue and
 * CustomAssetBundleProvider. The number of requests tells a download from a read of the cache, and
 * Answer lets a test spoil a reply. The provider in Catalogue is static, so the constructor sets
 * one with a known RetryCount and Dispose puts a fresh one back.
 */
using System.Security.Cryptography;
using System.Text;

namespace Zuvanta.Tests;

public sealed class EncryptedBundleTests : IDisposable
{
    readonly ServedContent content = new();

    public EncryptedBundleTests()
    {
        // Loads still under way have to end before unused ones can be dropped.
        Catalogue.FinishLoads();
        Catalogue.ReleaseUnused();
        Catalogue.BundleProvider = new CustomAssetBundleProvider { RetryCount = 2 };
    }

    public void Dispose()
    {
        content.Dispose();
        Catalogue.BundleProvider = new CustomAssetBundleProvider();
    }

    [Fact]
    public void The_cipher_is_the_one_of_the_files_and_can_be_read_from_anywhere()
    {
        byte[] plain = [.. Enumerable.Range(0, 100_000).Select(i => (byte)(i * 7))];
        var file = new MemoryStream();
        var stream = new SeekableAesStream(file, "password", "salt");
        // 33 is one byte into the third block of 16, so the second write has to go on in the
        // middle of a block.
        stream.Write(plain, 0, 33);
        stream.Write(plain, 33, plain.Length - 33);

        // The first block by other means: the key of the usual derivation, the number 1 as counter.
        using var aes = Aes.Create();
#pragma warning disable SYSLIB0041, CA5379
        aes.Key = new PasswordDeriveBytes("password", Encoding.UTF8.GetBytes("salt")).GetBytes(16);
#pragma warning restore SYSLIB0041, CA5379
        // The counter fills a whole block with its lowest byte first. Encrypting it gives the key
        // stream, which is combined with the plain bytes by exclusive or.
        byte[] counter = new byte[16];
        counter[0] = 1;
        byte[] key = aes.EncryptEcb(counter, PaddingMode.None);
        Assert.Equal(plain.Take(16).Zip(key, (a, b) => (byte)(a ^ b)), file.ToArray().Take(16));

        // These are places around the edges of a block: the last byte of the first, the first and
        // second of the next, 40,000 as an exact multiple of 16, and the very last byte.
        foreach (int start in new[] { 0, 15, 16, 17, 40_000, 99_999 })
        {
            stream.Position = start;
            byte[] read = new byte[plain.Length - start];
            stream.ReadExactly(read);
            Assert.Equal(plain[start..], read);
        }
    }

    [Fact]
    public void A_text_is_ciphered_for_one_company()
    {
        string text = Util.encAes256("こいこい", "company");
        Assert.Equal("こいこい", Util.decAes256(text, "company"));
        Assert.ThrowsAny<CryptographicException>(() => Util.decAes256(text, "another"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("LZMA")]
    public void New_content_is_fetched_once_and_never_lies_in_the_clear(string compression)
    {
        const string Address = "Event/summer";
        string text = string.Concat(Enumerable.Repeat("fireworks ", 2000));
        content.Add(Address, text, new QrvRequestData(compression, "key")).Publish();
        Assert.Equal(content.InfoOf(Address).Size, ContentServer.GetDownloadSize(Address).Result);

        Assert.Equal(text, Load(Address));
        Assert.Equal(0, ContentServer.GetDownloadSize(Address).Result);
        Assert.DoesNotContain("fireworks", Encoding.UTF8.GetString(File.ReadAllBytes(content.CacheFileOf(Address))));

        // Load has released the first result, so this one comes from the file in the cache, and
        // the count of requests stays at 1.
        Assert.Equal(text, Load(Address));
        Assert.Equal(1, content.Requests);
    }

    [Fact]
    public void A_damaged_file_in_the_cache_is_fetched_again()
    {
        content.Add("Event/autumn", "maple").Publish();
        Load("Event/autumn");
        byte[] data = File.ReadAllBytes(content.CacheFileOf("Event/autumn"));
        // One changed bit leaves the length as it was, so only a check of the content can notice
        // it.
        data[^1] ^= 1;
        File.WriteAllBytes(content.CacheFileOf("Event/autumn"), data);
        using var log = new LogCapture();
        Assert.Equal("maple", Load("Event/autumn"));
        Assert.Equal(2, content.Requests);
    }

    [Fact]
    public void Failed_and_damaged_downloads_are_tried_again()
    {
        content.Add("Event/winter", "snow").Publish();
        content.Answer = (_, response) =>
        {
            // The first request fails with 503, the second succeeds but brings three useless
            // bytes, and the third gets the real file. RetryCount = 2 allows just these three.
            if (content.Requests == 3) return true;
            if (content.Requests == 1) response.StatusCode = 503;
            response.Close([1, 2, 3], willBlock: false);
            return false;
        };
        using var log = new LogCapture();
        Assert.Equal("snow", Load("Event/winter"));
        Assert.Contains(log.Lines, line => line.Contains("retrying (1/2)"));
        Assert.Contains(log.Lines, line => line.Contains("retrying (2/2)"));
    }

    [Fact]
    public void What_cant_be_had_ends_with_nothing_and_can_be_asked_for_later()
    {
        content.Add("Event/missing", "found").Add("Event/stalled", "moved").Add("Event/foreign", "theirs", told: Util.encAes256("{}", "company")).Publish();
        using var stalled = new ManualResetEventSlim();
        content.Answer = (file, response) =>
        {
            if (file.Contains("missing"))
            {
                response.StatusCode = 404;
                response.Close();
            }
            else
            {
                // Promises 1000 bytes, sends 10 and then falls silent, so the download has begun
                // but can't end.
                response.ContentLength64 = 1000;
                response.OutputStream.Write(new byte[10]);
                response.OutputStream.Flush();
                stalled.Wait();
            }
            return false;
        };
        using var log = new LogCapture();
        Assert.Null(Load("Event/missing"));
        // One first try and two more, as RetryCount is 2.
        Assert.Equal(3, content.Requests);

        // What is packed for somebody else isn't even asked for.
        Assert.Null(Load("Event/foreign"));
        Assert.Equal(3, content.Requests);

        // A server that stands still is not asked again at once.
        Catalogue.BundleProvider = new CustomAssetBundleProvider { Timeout = 0.5f };
        Assert.Null(Load("Event/stalled"));
        // Only one more request than before: a timeout is not followed by another try. Nor may the
        // 10 bytes that came be left in the cache.
        Assert.Equal(4, content.Requests);
        Assert.False(File.Exists(content.CacheFileOf("Event/stalled")));
        // Lets the waiting answer of the server go on; without this it would stay blocked.
        stalled.Set();

        content.Answer = (_, _) => true;
        Catalogue.BundleProvider = new CustomAssetBundleProvider();
        Assert.Equal(("found", "moved"), (Load("Event/missing"), Load("Event/stalled")));
    }

    /// <summary>
    /// Releases and sweeps after each load, so that the next one for the same address can't be
    /// served from memory. A failed load gives null.
    /// </summary>
    static string? Load(string address)
    {
        var load = Catalogue.LoadNow<string>(address);
        load.Release();
        Catalogue.ReleaseUnused();
        return load.Result;
    }
}
