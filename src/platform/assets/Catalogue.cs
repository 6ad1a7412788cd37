using System.Text;

namespace Zuvanta.Platform;

/// <summary>Gives the game all its content by address: pictures, sounds, texts, and the templates that code builds. For the main thread.</summary>
public static class Catalogue
{
    static readonly Dictionary<(Type Type, string Address), AssetHandle> handles = [];
    static readonly Dictionary<Type, Delegate> readers = [];
    static readonly Dictionary<string, Func<string, AssetHandle>> loadersByKind = [];
    static readonly TemplateRegistry templates = new();
    static readonly PictureReader pictures = new(Read);
    static CatalogueIndex? index;
    static string home = "";

    static Catalogue()
    {
        AddReader<Sprite>(AssetKind.Picture, pictures.ReadSprite);
        AddReader<SpriteSheet>(AssetKind.Sheet, (address, info) => pictures.ReadSheet(address, info, Find));
        AddReader(AssetKind.Text, data => Encoding.UTF8.GetString(data).TrimStart('\uFEFF'));
        readers[typeof(byte[])] = (string _, AssetInfo info) => Read(info, data => data);
    }

    /// <summary>Hears of everything that couldn't be loaded.</summary>
    public static Action<AssetHandle, Exception> ExceptionHandler { get; set; } = LogException;

    /// <summary>Opens the bundles; they are plain files unless this is replaced.</summary>
    public static IBundleProvider BundleProvider
    {
        get => Bundles.Provider;
        set => Bundles.Provider = value;
    }

    internal static BundleShelf Bundles { get; } = new();

    internal static CatalogueIndex Index
    {
        get
        {
            if (index == null) Open(ContentFolder.Find());
            return index!;
        }
    }

    /// <summary>Takes the content from this folder instead of the installation's own, and forgets what was loaded.</summary>
    public static void Open(string folder)
    {
        handles.Clear();
        ReleaseUnused();
        home = folder;
        string file = Path.Combine(folder, CatalogueIndex.FileName);
        index = new CatalogueIndex();
        if (File.Exists(file)) index = CatalogueIndex.Read(file);
        else Log.Error($"There is no packed content in {folder}. Build the game to pack it.");
    }

    /// <summary>Teaches the catalogue to load packed content of one kind as a <typeparamref name="T"/>; <paramref name="decode"/> runs on worker threads.</summary>
    public static void AddReader<T>(string kind, Func<byte[], T> decode) => AddReader(kind, (address, info) =>
        info.Kind == kind ? Read(info, decode) : throw new InvalidDataException($"{address} is a {info.Kind}, not a {kind}."));

    /// <summary>Registers an asset that code builds when it is loaded.</summary>
    public static void Register<T>(string address, Func<T> build) where T : class => templates.Add(address, build);

    /// <summary>Registers a family of assets by a pattern such as "Chara_{v}/main_character_icon_{v}"; <paramref name="build"/> gets the value of each name.</summary>
    public static void Register<T>(string pattern, Func<IReadOnlyDictionary<string, string>, T> build) where T : class =>
        templates.Add(pattern, build);

    /// <summary>Starts loading, or shares what is loaded already. The handle always ends: with the asset, or with none and a line in the log.</summary>
    public static AssetHandle<T> Load<T>(string address)
    {
        if (handles.TryGetValue((typeof(T), address), out var known) && known.Status != LoadStatus.Failed)
        {
            known.Hold();
            return (AssetHandle<T>)known;
        }
        var handle = new AssetHandle<T>(address, Begin<T>(address));
        handles[(typeof(T), address)] = handle;
        handle.WhenDone(() =>
        {
            if (handle.Error != null) Log.Error("Asset Load Error: " + address);
        });
        return handle;
    }

    /// <summary>Loads and blocks until it is done.</summary>
    public static AssetHandle<T> LoadNow<T>(string address)
    {
        var handle = Load<T>(address);
        handle.Wait();
        return handle;
    }

    /// <summary>Loads all content with these addresses and labels side by side, so that it is there at once when it is needed.</summary>
    public static AssetGroup Preload(params IEnumerable<string> keys)
    {
        var addresses = keys.SelectMany(FindAddresses).Distinct();
        return new AssetGroup(string.Join(", ", keys), [.. addresses.Select(address => loadersByKind[Index.Assets[address].Kind](address))]);
    }

    /// <summary>Frees what nobody holds any more; for moments at which a short pause isn't seen.</summary>
    public static void ReleaseUnused()
    {
        foreach (var (key, handle) in handles)
            if (handle.IsDone && !handle.IsValid) handles.Remove(key);
        pictures.Keep(handles.Values);
        Bundles.CloseIdle();
        // Images are freed by the collector, so that a picture still being shown can never lose its pixels.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>The usual exception handler. An unknown address is already named in the log by the load itself.</summary>
    public static void LogException(AssetHandle handle, Exception exception)
    {
        if (exception is not InvalidKeyException) Log.Error($"{handle.Address}: {exception.Message}");
    }

    /// <summary>The addresses that a key stands for: itself, or all that carry it as a label.</summary>
    internal static IEnumerable<string> FindAddresses(string key)
    {
        if (Index.Assets.ContainsKey(key)) return [key];
        if (!Index.Labels.Contains(key)) throw new InvalidKeyException(key);
        return Index.Assets.Where(asset => asset.Value.Labels.Contains(key)).Select(asset => asset.Key);
    }

    internal static BundleLocation Locate(string bundle)
    {
        var info = Index.Bundles[bundle];
        return new BundleLocation(bundle, Path.Combine(home, info.File), info);
    }

    static void AddReader<T>(string kind, Func<string, AssetInfo, Task<T>> read)
    {
        readers[typeof(T)] = read;
        loadersByKind[kind] = Load<T>;
    }

    static Task<T> Begin<T>(string address)
    {
        try
        {
            // What is registered or packed under exactly this address goes before the families.
            if (templates.FindExact(typeof(T), address) is { } build) return Task.FromResult((T)build());
            if (readers.TryGetValue(typeof(T), out var reader) && Index.Assets.TryGetValue(address, out var info))
                return ((Func<string, AssetInfo, Task<T>>)reader)(address, info);
            if (templates.FindPattern(typeof(T), address) is { } buildMember) return Task.FromResult((T)buildMember());
            throw new InvalidKeyException(address);
        }
        catch (Exception e)
        {
            return Task.FromException<T>(e);
        }
    }

    static AssetInfo Find(string address) => Index.Assets.TryGetValue(address, out var info) ? info : throw new InvalidKeyException(address);

    static Task<T> Read<T>(AssetInfo info, Func<byte[], T> decode) =>
        Bundles.Read(Locate(info.Bundle), bundle => decode(bundle.Read(info.Entry)));
}
