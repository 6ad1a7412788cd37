/*
 * Compares a hash of the content with the version in the last catalogue and, where they differ,
 * packs again and writes a new catalogue. Run drops double addresses, has pictures encoded in
 * parallel, adds the other files unaltered and checks the stories, then writes the bundles before
 * the catalogue. Content faults are gathered on the way and thrown together at the end. An
 * instance serves one Run, as its assets and faults are never cleared.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Xml;
using Zuvanta.Platform;
using Zuvanta.Scripts;

namespace Zuvanta.Tools.Pack;

/// <summary>Turns the content folder into bundles and a catalogue, making only what has changed since the last time.</summary>
sealed class Packer
{
    /// <summary>Differs for every change of the packer's code, so that all is arranged anew; images are drawn again only when their own version is raised.</summary>
    static readonly Guid Build = typeof(Packer).Module.ModuleVersionId;

    readonly string content;
    readonly string catalogueFile;
    readonly Labels labels;
    readonly BundleStore store;
    /// <summary>
    /// Concurrent, as parallel loops add to them; they keep no order, so they are sorted by file
    /// when read.
    /// </summary>
    readonly ConcurrentBag<(string File, string Message)> faults = [], warnings = [];
    /// <summary>
    /// A plain list, so it may be filled only outside the parallel loops.
    /// </summary>
    readonly List<AssetInfo> assets = [];
    int drawn, arranged, images;

    public int Drawn => drawn;

    /// <summary>How much of the pictures is done, from 0 to 1.</summary>
    public float Progress => images == 0 ? 0 : (float)arranged / images;

    /// <summary>What can be packed, but looks like a mistake.</summary>
    public IEnumerable<(string File, string Message)> Warnings => warnings.OrderBy(static warning => warning.File, StringComparer.Ordinal);

    public string Summary => $"{assets.Count} assets, {drawn} images drawn";

    /// <param name="isCiphered">Whether only the game is to read the bundles.</param>
    public Packer(string content, string output, bool isCiphered = false)
    {
        this.content = content;
        catalogueFile = Path.Combine(output, CatalogueIndex.FileName);
        labels = new Labels(Path.Combine(content, Labels.FileName));
        store = new BundleStore(output, isCiphered);
    }

    /// <summary>Packs what has changed and tells whether there was anything; one exception names all broken files.</summary>
    public bool Run()
    {
        var files = ContentFile.FindAll(content);
        string version = HashOf(files.Select(file => $"{file.Address} {file.Kind} {file.Hash}").Prepend($"{Build} {labels.Hash}"));
        var before = ReadCatalogue();
        // A run with faults leaves an empty version, which never equals a hash, so the next run
        // gets past this line.
        if (before.Version == version && !store.IsDamaged) return false;

        store.ReadOld();
        // RefuseDoubles is lazy; the spread runs it to its end here, so its faults are noted
        // before anything is added.
        files = [.. RefuseDoubles(files)];
        AddPictures(files.FindAll(file => file.Kind == AssetKind.Picture));
        foreach (var file in files.Where(file => file.Kind != AssetKind.Picture))
        {
            // The file's hash names the entry. This comes before the other Add, which asks the
            // store for the size of that entry.
            store.Add(file.Hash, () => File.ReadAllBytes(file.Path));
            Add(file, file.Hash, null);
        }
        CheckStories(files);

        // With a fault the rest is kept for the next attempt, but the version stays open so that there is one.
        var index = new CatalogueIndex
        {
            Version = faults.IsEmpty ? version : "",
            Labels = labels.Names,
            Bundles = store.Write(assets, before.Bundles),
            Assets = assets,
        };
        SafeFile.Write(catalogueFile, index.Write);
        return faults.IsEmpty ? true : throw new ContentException([.. faults.OrderBy(fault => fault.File, StringComparer.Ordinal)]);
    }

    /// <summary>A story that names what isn't there is as broken as a picture that can't be drawn.</summary>
    void CheckStories(List<ContentFile> files)
    {
        const string folder = "StoryData/", characters = "figures/characters";
        var scripts = files.FindAll(static file => file.Kind == AssetKind.Text && file.Address.StartsWith(folder, StringComparison.Ordinal));
        if (scripts.Count == 0) return;
        if (files.Find(static file => file.Address == characters) is not { } girls)
        {
            // What is missing has no file to blame, so the first script stands for it; without the
            // names no script is read.
            faults.Add((scripts[0].Path, $"there is no {characters}, which names the girls."));
            return;
        }
        var content = new StoryContent(files.Select(static file => file.Address), File.ReadAllText(girls.Path));
        Parallel.ForEach(scripts, file =>
        {
            var script = new Script(File.ReadAllText(file.Path), content);
            foreach (var (line, message) in script.Faults) faults.Add(($"{file.Path}({line})", message));
            foreach (var (line, message) in script.Warnings) warnings.Add(($"{file.Path}({line})", message));
        });
    }

    /// <summary>
    /// A missing catalogue, or one with invalid data, counts as an empty one; other errors in
    /// reading it end the run.
    /// </summary>
    CatalogueIndex ReadCatalogue()
    {
        try
        {
            return File.Exists(catalogueFile) ? CatalogueIndex.Read(catalogueFile) : new CatalogueIndex();
        }
        catch (InvalidDataException)
        {
            return new CatalogueIndex();
        }
    }

    /// <summary>
    /// The first file in the list keeps the address and later ones become faults. The kind is part
    /// of the key, so a text and a picture may share an address.
    /// </summary>
    IEnumerable<ContentFile> RefuseDoubles(List<ContentFile> files)
    {
        var seen = new Dictionary<(string, string), string>();
        foreach (var file in files)
        {
            if (seen.TryAdd((file.Address, file.Kind), file.Path)) yield return file;
            else faults.Add((file.Path, $"the address {file.Address} already belongs to {seen[(file.Address, file.Kind)]}."));
        }
    }

    void AddPictures(List<ContentFile> files)
    {
        var pictures = ReadPictures(files);
        var images = pictures.GroupBy(picture => Path.GetDirectoryName(picture.File.Path)).SelectMany(Atlas.Arrange).ToList();
        this.images = images.Count;
        Parallel.ForEach(Partitioner.Create(images, loadBalance: true), image =>
        {
            try
            {
                if (store.Add(image.Name, image.Encode)) Interlocked.Increment(ref drawn);
            }
            catch (ContentException e)
            {
                foreach (var fault in e.Faults) faults.Add(fault);
            }
            // Failed images count too, so that Progress still reaches 1.
            Interlocked.Increment(ref arranged);
        });
        // Back on one thread, as Add fills the plain list. An image that failed isn't in the
        // store, so all pictures of its atlas stay out of the catalogue.
        foreach (var image in images.Where(image => store.Has(image.Name)))
            foreach (var (picture, place) in image.Parts) Add(picture.File, image.Name, picture.Describe(place));

        // A sprite's name is the address without the sheet's, one character after that and one at
        // the end: for the sheet "ui/icons", "ui/icons[coin]" loses 9 and 1 characters and leaves
        // "coin".
        foreach (var sheet in files.Where(file => file.Sheet != null).GroupBy(file => file.Sheet!))
        {
            assets.Add(new AssetInfo
            {
                Address = sheet.Key,
                Kind = AssetKind.Sheet,
                Bundle = sheet.First().Bundle,
                Labels = labels.For(sheet.Key),
                Sprites = [.. sheet.Select(file => file.Address[(sheet.Key.Length + 1)..^1])],
            });
        }
    }

    List<Picture> ReadPictures(List<ContentFile> files)
    {
        // This would throw on a double address, which RefuseDoubles has ruled out by now.
        var byAddress = files.ToDictionary(file => file.Address);
        // Each result goes to its file's index, so the order holds however the threads run; failed
        // ones stay null and are dropped below.
        var pictures = new Picture?[files.Count];
        Parallel.For(0, files.Count, i =>
        {
            try
            {
                // The source is read afresh, since its own turn in the loop may not have come. It
                // can find no source itself, so a copy of a copy is a fault and circles can't
                // arise.
                pictures[i] = new Picture(files[i], source => byAddress.TryGetValue(source, out var file) ? new Picture(file, _ => null) : null);
            }
            catch (Exception e) when (e is ContentException or XmlException)
            {
                faults.Add((files[i].Path, e.Message));
            }
        });
        return [.. pictures.OfType<Picture>()];
    }

    void Add(ContentFile file, string entry, PictureInfo? picture) => assets.Add(new AssetInfo
    {
        Address = file.Address,
        Kind = file.Kind,
        Bundle = file.Bundle,
        Entry = entry,
        Size = store.SizeOf(entry),
        Labels = labels.For(file.Address),
        Picture = picture,
    });

    static string HashOf(IEnumerable<string> lines) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', lines))));
}
