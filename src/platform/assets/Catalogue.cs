using System.Text;

namespace Zuvanta.Platform;

/// <summary>Gives the game all its content by address: pictures, sounds, texts, and the templates that code builds. For the main thread.</summary>
public static class Catalogue
{
    static readonly Dictionary<(Type Type, string Address), AssetHandle> handles = [];
    static readonly Dictionary<Type, (string Kind, Delegate Read)> readers = [];
    static readonly Dictionary<string, Func<string, AssetHandle>> loadersByKind = [];
    static readonly TemplateRegistry templates = new();
    static readonly PictureReader pictures = new(Read, static entry => Locations.DensityOf(entry));
    static Task<LocationTable>? locations;

    /// <summary>Hears of everything that couldn't be loaded.</summary>
    public static Action<AssetHandle, Exception> ExceptionHandler { get; set; } = LogException;

    /// <summary>Asked before content is read whether to do as if it weren't there, to try out what happens then.</summary>
    public static Predicate<string>? IsMissing { get; set; }

    /// <summary>
    /// Asked whenever content begins to be read how many seconds of stage time that takes at least, to try out slow machines.
    /// Whoever blocks for it doesn't wait that long.
    /// </summary>
    public static Func<string, float>? Slowness { get; set; }

    /// <summary>Opens the bundles; they are plain files unless this is replaced.</summary>
    public static IBundleProvider BundleProvider
    {
        get => Bundles.Provider;
        set => Bundles.Provider = value;
    }

    internal static BundleShelf Bundles { get; } = new();

    internal static LocationTable Locations
    {
        get
        {
            Prepare();
            return locations!.GetAwaiter().GetResult();
        }
    }

    static Catalogue()
    {
        AddReader(AssetKind.Picture, pictures.ReadSprite);
        AddReader(AssetKind.Sheet, ReadSheet);
        AddReader(AssetKind.Sound, SoundClip.Decode);
        AddReader(AssetKind.Text, ReadText);
        readers[typeof(byte[])] = (AssetKind.Text, (AssetLocation location) => Read(location, data => data));
        readers[typeof(FigureMovements)] = (AssetKind.Text, (AssetLocation location) => Read(location, data => FigureMovements.Parse(ReadText(data))));
    }

    /// <summary>Starts reading the installation's catalogue beside the program's other beginnings; otherwise the first load waits for it.</summary>
    public static void Prepare() => locations ??= Task.Run(() => ReadLocations(ContentFolder.Find()));

    /// <summary>Takes the content from another folder, or again from the installation, and forgets what was loaded.</summary>
    public static void Open(string? folder = null)
    {
        handles.Clear();
        pictures.Forget();
        ContentDamage.Forget();
        ReleaseUnused();
        locations = Task.Run(() => ReadLocations(folder ?? ContentFolder.Find()));
    }

    /// <summary>Teaches the catalogue to load packed content of one kind as a <typeparamref name="T"/>; <paramref name="decode"/> runs on worker threads.</summary>
    public static void AddReader<T>(string kind, Func<byte[], T> decode) => AddReader(kind, location => Read(location, decode));

    /// <summary>Registers an asset that code builds when it is loaded.</summary>
    public static void Register<T>(string address, Func<T> build) where T : class => templates.Add(address, build);

    /// <summary>Registers a family of assets by a pattern such as "Chara_{v}/main_character_icon_{v}"; <paramref name="build"/> gets the value of each name.</summary>
    public static void Register<T>(string pattern, Func<IReadOnlyDictionary<string, string>, T> build) where T : class =>
        templates.Add(pattern, build);

    /// <summary>Whether this installation has a picture, or knows where to fetch it.</summary>
    public static bool HasPicture(string address) => Find(address, AssetKind.Picture) != null;

    /// <summary>The address from which something was loaded that is still held, or none.</summary>
    public static string? AddressOf<T>(T asset) where T : class =>
        handles.Values.OfType<AssetHandle<T>>().FirstOrDefault(handle => handle.IsDone && handle.Result == asset)?.Address;

    /// <summary>Starts loading, or shares what is loaded already. The handle always ends: with the asset, or with none and a line in the log.</summary>
    public static AssetHandle<T> Load<T>(string address)
    {
        if (handles.TryGetValue((typeof(T), address), out var known) && known.CanBeShared)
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

    /// <summary>Blocks until nothing is being loaded but what <see cref="Slowness"/> holds back; for runs that don't follow real time.</summary>
    public static void FinishLoads()
    {
        while (handles.Values.FirstOrDefault(static handle => handle is { IsDone: false, IsLate: false }) is { } loading) loading.Wait();
    }

    /// <summary>Loads all content with these addresses and labels side by side, so that it is there at once when it is needed.</summary>
    public static AssetGroup Preload(params string[] keys)
    {
        var wanted = keys.SelectMany(Locations.FindAll).Distinct();
        return new AssetGroup(string.Join(", ", keys), [.. wanted.Select(location => loadersByKind[location.Info.Kind](location.Address))]);
    }

    /// <summary>Frees what nobody holds any more; for moments at which a short pause isn't seen.</summary>
    public static void ReleaseUnused()
    {
        foreach (var (key, handle) in handles)
            if (handle.IsDone && !handle.IsValid) handles.Remove(key);
        pictures.LetGo();
        Bundles.CloseIdle();
        // Images are freed by the collector, so that a picture still being shown can never lose its pixels.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>The usual exception handler. An unknown address is already named in the log by the load itself.</summary>
    public static void LogException(AssetHandle handle, Exception exception)
    {
        if (exception is not InvalidKeyException) Log.Error($"{handle.Address}: {exception.Message}");
    }

    static void AddReader<T>(string kind, Func<AssetLocation, Task<T>> read)
    {
        loadersByKind[kind] = Load<T>;
        readers[typeof(T)] = (kind, read);
    }

    static Task<T> Begin<T>(string address)
    {
        try
        {
            // What is registered or packed under exactly this address goes before the families.
            if (templates.FindExact(typeof(T), address) is { } build) return Task.FromResult((T)build());
            if (readers.TryGetValue(typeof(T), out var reader) && Find(address, reader.Kind) is { } location)
                return ((Func<AssetLocation, Task<T>>)reader.Read)(location);
            if (templates.FindPattern(typeof(T), address) is { } buildMember) return Task.FromResult((T)buildMember());
            throw new InvalidKeyException(address);
        }
        catch (Exception e)
        {
            return Task.FromException<T>(e);
        }
    }

    static AssetLocation? Find(string address, string kind) => IsMissing?.Invoke(address) == true ? null : Locations.Find(address, kind);

    static async Task<SpriteSheet> ReadSheet(AssetLocation sheet)
    {
        var sprites = sheet.Info.Sprites!.Select(name => Locations.Find($"{sheet.Address}[{name}]", AssetKind.Picture)!).Select(pictures.ReadSprite).ToArray();
        return new SpriteSheet(await Task.WhenAll(sprites).ConfigureAwait(false));
    }

    static string ReadText(byte[] data) => Encoding.UTF8.GetString(data).TrimStart('\uFEFF');

    static Task<T> Read<T>(AssetLocation location, Func<byte[], T> decode) =>
        Bundles.Read(location.Bundle, bundle => decode(bundle.Read(location.Info.Entry)));

    static LocationTable ReadLocations(string folder)
    {
        var table = new LocationTable();
        try
        {
            string file = Path.Combine(folder, CatalogueIndex.FileName);
            if (File.Exists(file)) table.Add(CatalogueIndex.Read(file), folder);
            else Log.Error($"There is no packed content in {folder}. Build the game to pack it.");
            ContentServer.AddTo(table);
        }
        catch (InvalidDataException e)
        {
            Log.Error(e.Message);
        }
        return table;
    }
}
