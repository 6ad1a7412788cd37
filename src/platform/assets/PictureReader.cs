using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Makes sprites from packed pictures; an image that several sprites share is decoded once.</summary>
sealed class PictureReader(Func<AssetLocation, Func<byte[], SKImage>, Task<SKImage>> read)
{
    readonly Dictionary<string, Task<SKImage>> images = [];

    public async Task<Sprite> ReadSprite(AssetLocation location)
    {
        var picture = location.Info.Picture ?? throw new InvalidDataException("The catalogue lacks the picture's measures.");
        var image = await GetImage(location).ConfigureAwait(false);
        return new Sprite
        {
            Name = NameOf(location.Address),
            Image = image,
            Source = SKRectI.Create(picture.Source[0], picture.Source[1], picture.Source[2], picture.Source[3]),
            Size = new Vector2(picture.Size[0], picture.Size[1]),
            Slice = picture.Slice is { } slice ? new SKRect(slice[0], slice[1], slice[2], slice[3]) : default,
            Edge = picture.Edge,
        };
    }

    /// <summary>Forgets the images that none of these loads has brought.</summary>
    public void Keep(IEnumerable<AssetHandle> handles)
    {
        var used = handles.SelectMany(SpritesOf).Select(sprite => sprite.Image).ToHashSet();
        foreach (var (entry, image) in images)
            if (image.IsCompleted && !(image.IsCompletedSuccessfully && used.Contains(image.Result))) images.Remove(entry);
    }

    Task<SKImage> GetImage(AssetLocation location)
    {
        string entry = location.Info.Entry;
        if (!images.TryGetValue(entry, out var image) || image.IsFaulted) image = images[entry] = read(location, ImageDecoder.Decode);
        return image;
    }

    static IEnumerable<Sprite> SpritesOf(AssetHandle handle) => handle switch
    {
        AssetHandle<Sprite> { Result: { } sprite } => [sprite],
        AssetHandle<SpriteSheet> { Result: { } sheet } => sheet,
        _ => [],
    };

    static string NameOf(string address) => address.EndsWith(']')
        ? address[(address.LastIndexOf('[') + 1)..^1]
        : address[(address.LastIndexOf('/') + 1)..];
}
