/*
 * Encodes the picture once and answers every request from memory, with status 404 for any path but
 * that of the picture.
 */
using SkiaSharp;

namespace Zuvanta.Tests;

/// <summary>A web server that has one picture, three pixels wide.</summary>
public sealed class PictureServer : IDisposable
{
    const string Name = "picture.png";

    readonly WebServer server;

    public string Picture => server.Url + Name;

    public string Missing => server.Url + "missing.png";

    /// <summary>
    /// Counts requests for the missing picture too.
    /// </summary>
    public int Requests { get; private set; }

    public PictureServer()
    {
        using var bitmap = new SKBitmap(3, 2);
        byte[] picture = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        server = new WebServer(context =>
        {
            Requests++;
            // Only the status differs: the same bytes are sent as the body either way.
            if (context.Request.Url!.AbsolutePath != "/" + Name) context.Response.StatusCode = 404;
            context.Response.Close(picture, willBlock: false);
        });
    }

    public void Dispose() => server.Dispose();
}
