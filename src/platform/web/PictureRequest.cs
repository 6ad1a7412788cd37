using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Fetches a picture from the web, or from the cache when it was fetched before.</summary>
public sealed class PictureRequest(string url, bool useCache) : WebRequest("GET", url)
{
    /// <summary>The picture, shown one pixel for one unit; none until the request has succeeded.</summary>
    public Sprite? Picture { get; private set; }

    string CacheFile { get; } = Path.Combine(UserFolder.Cache, "uwr", Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(url))));

    protected override bool TryWithoutWeb()
    {
        if (!File.Exists(CacheFile)) return false;
        try
        {
            Picture = MakeSprite(File.ReadAllBytes(CacheFile));
            return true;
        }
        catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            // A damaged file is written anew from the web.
            return false;
        }
    }

    protected override void Receive(byte[] data)
    {
        Picture = MakeSprite(data);
        if (!useCache) return;
        try
        {
            SafeFile.Write(CacheFile, data);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{Url} couldn't be kept in the cache: {e.Message}");
        }
    }

    Sprite MakeSprite(byte[] data)
    {
        var image = ImageDecoder.Decode(data);
        return new Sprite
        {
            Name = Path.GetFileNameWithoutExtension(Url),
            Pixels = new(image),
            Source = SKRectI.Create(image.Width, image.Height),
            Size = new Vector2(image.Width, image.Height),
        };
    }
}
