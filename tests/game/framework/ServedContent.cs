using System.Net;
using System.Text;

namespace Zuvanta.Tests;

/// <summary>Texts in ciphered bundles on a plain web server, beside the game's installed content.</summary>
public sealed class ServedContent : IDisposable
{
    public const string Label = "download";

    readonly string home = Directory.CreateTempSubdirectory("served-").FullName;
    readonly PlayerFolder player = new();
    readonly WebServer server;
    readonly List<AssetInfo> assets = [];
    readonly Dictionary<string, BundleInfo> bundles = [];

    /// <summary>May spoil an answer; true lets the server send the file.</summary>
    public Func<string, HttpListenerResponse, bool> Answer { get; set; } = static (_, _) => true;

    /// <summary>Bundles that were asked for.</summary>
    public int Requests { get; private set; }

    public ServedContent()
    {
        server = new WebServer(context =>
        {
            string file = Path.GetFileName(context.Request.Url!.AbsolutePath);
            if (file != CatalogueIndex.FileName) Requests++;
            if (Answer(file, context.Response)) context.Response.Close(File.ReadAllBytes(Path.Combine(home, file)), willBlock: false);
        });
        ContentServer.Url = server.Url;
    }

    /// <summary>Offers one text in a bundle of its own.</summary>
    /// <param name="told">What the catalogue says instead of the right request data.</param>
    public ServedContent Add(string address, string text, QrvRequestData? request = null, string? told = null)
    {
        request ??= new(key: "secret of " + address);
        string name = address.Replace('/', '-'), file = Path.Combine(home, name + ".bundle");
        using var plain = new MemoryStream();
        BundleFile.Write(plain, [new("text", Encoding.UTF8.GetBytes(text))]);
        plain.Position = 0;
        uint crc = Crc32.Of(plain);
        plain.Position = 0;
        using (var target = request.Decipher(File.Create(file), file))
            if (request.isRecompress) BundleCompression.Compress(plain, target);
            else plain.CopyTo(target);
        bundles[name] = new() { File = Path.GetFileName(file), Size = new FileInfo(file).Length, Hash = $"{crc:x8}", Crc = crc, RequestData = told ?? request.ToString() };
        assets.Add(new() { Address = address, Kind = AssetKind.Text, Bundle = name, Entry = "text", Labels = [Label] });
        return this;
    }

    /// <summary>Makes the game know what is offered.</summary>
    public void Publish()
    {
        var index = new CatalogueIndex { Version = Guid.NewGuid().ToString(), Labels = [Label], Assets = assets, Bundles = bundles };
        using (var stream = File.Create(Path.Combine(home, CatalogueIndex.FileName))) index.Write(stream);
        var update = ContentServer.Update();
        update.Wait();
        Assert.True(update.Result);
    }

    public BundleInfo InfoOf(string address) => bundles[address.Replace('/', '-')];

    /// <summary>Where the player's machine keeps the bundle.</summary>
    public string CacheFileOf(string address) => BundleCache.FileOf(address.Replace('/', '-'), InfoOf(address).Hash);

    public void Dispose()
    {
        Catalogue.FinishLoads();
        server.Dispose();
        ContentServer.Url = null;
        Catalogue.Open();
        Directory.Delete(home, recursive: true);
        player.Dispose();
    }
}
