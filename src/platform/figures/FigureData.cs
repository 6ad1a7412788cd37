/*
 * Turns the JSON text of a jointed figure into its parts, pictures and movements, and matches
 * movements to those parts. Parse reads the parts in the order of the text, which stays the
 * drawing order, and stores each parent as an index into that same array. Sort then works out a
 * second order, in which carriers come first. Assign can be called on the finished figure and
 * remembers its answer for each movement.
 */
using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A jointed figure at rest: its parts in drawing order, and the movements that it knows.</summary>
public sealed class FigureData
{
    /// <summary>
    /// Keyed by the movement object itself, not by its content. An entry stays as long as the
    /// figure, so tracks exchanged in a movement after its first use here go unnoticed.
    /// </summary>
    readonly Dictionary<FigureMovement, FigureTrack?[]> assigned = new(ReferenceEqualityComparer.Instance);

    /// <summary>Size of the space in which the figure is described; y points down.</summary>
    public required SKSize Size { get; init; }

    /// <summary>The parts, the hindmost first.</summary>
    public required FigurePart[] Parts { get; init; }

    public required FigureMovements Movements { get; init; }

    /// <summary>Part indices with every carrier before what it carries.</summary>
    internal int[] CarriersFirst { get; private init; } = [];

    /// <summary>The tracks of a movement by the part that each one moves.</summary>
    internal FigureTrack?[] Assign(FigureMovement movement)
    {
        if (assigned.TryGetValue(movement, out var tracks)) return tracks;
        // One slot for each part, at the same index as in Parts: null if no track names the part,
        // the first one if several do. Tracks that name no part are dropped silently.
        return assigned[movement] = [.. Parts.Select(part => Array.Find(movement.Tracks, track => track.Part == part.Name))];
    }

    /// <summary>Reads a figure from JSON text; `sprite` finds the pictures that it names.</summary>
    public static FigureData Parse(string json, Func<string, Sprite?> sprite, FigureMovements movements)
    {
        using var document = JsonDocument.Parse(json);
        var root = document.RootElement;
        var elements = root.GetProperty("parts").EnumerateArray().ToArray();
        // All names are gathered before any part is read, because a part may hang on one that
        // comes later in the text.
        string[] names = [.. elements.Select(part => part.GetProperty("name").GetString()!)];
        FigurePart[] parts = [.. elements.Select(ReadPart)];
        return new FigureData
        {
            Size = new SKSize(root.GetProperty("size")[0].GetSingle(), root.GetProperty("size")[1].GetSingle()),
            Parts = parts,
            Movements = root.TryGetProperty("manner", out var manner) ? movements.Of(manner.GetString()!) : movements,
            CarriersFirst = Sort(parts),
        };

        FigurePart ReadPart(JsonElement part)
        {
            string name = part.GetProperty("name").GetString()!;
            int parent = -1;
            if (part.TryGetProperty("parent", out var carrier))
            {
                parent = Array.IndexOf(names, carrier.GetString());
                if (parent < 0) throw new InvalidDataException($"The part {name} hangs on {carrier}, which the figure lacks.");
            }
            var pictures = new Dictionary<string, FigurePicture?>();
            if (part.TryGetProperty("pictures", out var list))
                foreach (var picture in list.EnumerateObject()) pictures[picture.Name] = ReadPicture(picture.Value);
            return new FigurePart(name, parent, Point(part.GetProperty("pivot")),
                part.TryGetProperty("sway", out var sway) ? ReadSway(sway) : null, pictures);
        }

        // Null, whether written in the text or due to a missing sprite, still keeps its entry
        // under the picture's name. A missing sprite is only logged, while an unknown parent stops
        // the reading.
        FigurePicture? ReadPicture(JsonElement picture)
        {
            if (picture.ValueKind == JsonValueKind.Null) return null;
            string name = picture.GetProperty("sprite").GetString()!;
            if (sprite(name) is { } found)
            {
                var at = Point(picture.GetProperty("at"));
                return new FigurePicture(found, SKRect.Create(at.X, at.Y, found.Size.X, found.Size.Y));
            }
            Log.Error($"The figure's picture {name} is missing.");
            return null;
        }
    }

    static FigureSway ReadSway(JsonElement sway) => new(
        Point(sway.GetProperty("tip")),
        sway.GetProperty("beat").GetSingle(),
        sway.GetProperty("damping").GetSingle(),
        sway.GetProperty("limit").GetSingle());

    static Vector2 Point(JsonElement pair) => new(pair[0].GetSingle(), pair[1].GetSingle());

    /// <summary>
    /// Repeats passes over the parts, adding those whose parent is already in. Parents 2, -1, 1
    /// give 1, 2 in the first pass and 0 in the second.
    /// </summary>
    static int[] Sort(FigurePart[] parts)
    {
        var order = new List<int>(parts.Length);
        while (order.Count < parts.Length)
        {
            int before = order.Count;
            for (int i = 0; i < parts.Length; i++)
                if (!order.Contains(i) && (parts[i].Parent < 0 || order.Contains(parts[i].Parent))) order.Add(i);
            // A pass that adds nothing would repeat forever.
            if (order.Count == before) throw new InvalidDataException("Some parts of the figure carry each other in a circle.");
        }
        return [.. order];
    }
}
