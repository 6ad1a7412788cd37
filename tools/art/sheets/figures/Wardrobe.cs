/*
 * Builds figures from the SVG drawings and JSON texts in the content folder. Load draws the parts
 * of one figure in parallel and hands them to FigureData by name, along with the movements that
 * all figures share; Icon draws a single file the same way.
 */
using System.Numerics;
using SkiaSharp;
using Zuvanta.Platform;

namespace Zuvanta.Tools.Sheets;

/// <summary>Loads figures straight from their drawings, without packing them first.</summary>
sealed class Wardrobe(string content)
{
    readonly FigureMovements movements = FigureMovements.Parse(File.ReadAllText($"{content}/text/figures/movements.json"));

    public IEnumerable<string> Keys =>
        Directory.EnumerateDirectories($"{content}/art/figures/parts", "*.sheet").Select(Path.GetFileNameWithoutExtension).Order()!;

    public FigureData Load(string key)
    {
        var drawn = Directory.EnumerateFiles($"{content}/art/figures/parts/{key}.sheet", "*.svg").AsParallel().Select(Draw).ToDictionary(sprite => sprite.Name);
        // A part without a drawing is looked up as null rather than throwing here.
        return FigureData.Parse(File.ReadAllText($"{content}/text/figures/{key}.json"), drawn.GetValueOrDefault, movements);
    }

    public Sprite Icon(string key) => Draw($"{content}/art/figures/icon/{key}.svg");

    static Sprite Draw(string file)
    {
        using var picture = new Render.Picture(file);
        // Fractions of a pixel are cut off: 33.3 units at scale 2 give 66 pixels, into which the
        // whole picture is then squeezed.
        var info = new SKImageInfo((int)(picture.Size.Width * picture.Scale), (int)(picture.Size.Height * picture.Scale));
        using var surface = SKSurface.Create(info);
        surface.Canvas.Clear();
        picture.Draw(surface.Canvas, info.Rect);
        return new Sprite
        {
            Name = Path.GetFileNameWithoutExtension(file),
            Pixels = new(surface.Snapshot()),
            Source = info.Rect,
            Size = new Vector2(picture.Size.Width, picture.Size.Height),
        };
    }
}
