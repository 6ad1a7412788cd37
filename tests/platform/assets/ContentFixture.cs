using Zuvanta.Tools.Pack;

namespace Zuvanta.Platform.Tests;

/// <summary>A content folder of a test's own, packed by the real packer.</summary>
public sealed class ContentFixture : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory("content-").FullName;

    public string Source => Path.Combine(home, "content");

    public string Packed => Path.Combine(home, "packed");

    public ContentFixture() => Directory.CreateDirectory(Packed);

    /// <summary>Writes a source file; a picture needs only its root's attributes, it is red all over.</summary>
    public ContentFixture Add(string path, string text)
    {
        string file = Path.Combine(Source, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        return this;
    }

    public ContentFixture AddPicture(string path, string attributes, string shapes = """<rect width="100%" height="100%" fill="#FF0000"/>""") =>
        Add(path, $"""<svg xmlns="http://www.w3.org/2000/svg" {attributes}>{shapes}</svg>""");

    /// <summary>Packs and tells how many images had to be drawn.</summary>
    public int Pack()
    {
        var packer = new Packer(Source, Packed);
        packer.Run();
        return packer.Drawn;
    }

    public CatalogueIndex ReadIndex() => CatalogueIndex.Read(Path.Combine(Packed, CatalogueIndex.FileName));

    /// <summary>What the packed catalogue says about an asset.</summary>
    public AssetInfo Find(string address, string kind) => ReadIndex().Assets.Single(asset => asset.Address == address && asset.Kind == kind);

    public void Dispose() => Directory.Delete(home, recursive: true);
}
