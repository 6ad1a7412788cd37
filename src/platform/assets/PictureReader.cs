/*
 * Turns catalogue locations into sprites: ReadSprite takes shared pixels from GetPixels and adds
 * the picture's own measures. Loads are held strongly by image entry until LetGo moves the
 * finished ones to weak references or Forget drops both tables. The tables have no lock, so calls
 * must not overlap across threads.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Makes sprites from packed pictures; an image that several sprites share is decoded once.</summary>
sealed class PictureReader(Func<AssetLocation, Func<byte[], Pixels>, Task<Pixels>> read, Func<string, float> densityOf)
{
    readonly Dictionary<string, Task<Pixels>> loading = [];
    readonly Dictionary<string, WeakReference<Pixels>> known = [];

    public async Task<Sprite> ReadSprite(AssetLocation location)
    {
        var picture = location.Info.Picture ?? throw new InvalidDataException("The catalogue lacks the picture's measures.");
        var pixels = await GetPixels(location).ConfigureAwait(false);
        return new Sprite
        {
            Name = NameOf(location.Address),
            Pixels = pixels,
            Source = SKRectI.Create(picture.Source[0], picture.Source[1], picture.Source[2], picture.Source[3]),
            Size = new Vector2(picture.Size[0], picture.Size[1]),
            Slice = picture.Slice is { } slice ? new SKRect(slice[0], slice[1], slice[2], slice[3]) : default,
            Edge = picture.Edge,
        };
    }

    public void Forget()
    {
        loading.Clear();
        known.Clear();
    }

    /// <summary>From now on images live only as long as somebody has a sprite of them.</summary>
    public void LetGo()
    {
        foreach (var (entry, load) in loading)
        {
            // A load still under way stays, so that later requests share it; only a later call can
            // let it go.
            if (!load.IsCompleted) continue;
            loading.Remove(entry);
            if (load.IsCompletedSuccessfully) known[entry] = new(load.Result);
        }
    }

    Task<Pixels> GetPixels(AssetLocation location)
    {
        string entry = location.Info.Entry;
        // A faulted load isn't reused, so the next request tries again.
        if (loading.TryGetValue(entry, out var load) && !load.IsFaulted) return load;
        bool isKnown = known.TryGetValue(entry, out var weak);
        // An image that is still alive is reused without reading, and is then held strongly again
        // until the next LetGo.
        load = isKnown && weak!.TryGetTarget(out var pixels) ? Task.FromResult(pixels) : read(location, data => new(data, densityOf(entry)));
        return loading[entry] = load;
    }

    /// <summary>
    /// Both "ui/icons[star]" and "ui/star" give "star"; without a slash the start is -1 + 1 = 0,
    /// the whole address.
    /// </summary>
    static string NameOf(string address) => address.EndsWith(']')
        ? address[(address.LastIndexOf('[') + 1)..^1]
        : address[(address.LastIndexOf('/') + 1)..];
}
