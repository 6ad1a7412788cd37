/*
 * Turns JSON text into tables of expressions and movements and finds a pair of them by a joined
 * name. Parse fills the common tables first, then gives each manner an instance with its own
 * movement table and the same expression table. Both kinds go through ReadMovement, as an
 * expression is a movement too, of which FigureLayer uses only the moment 0. The tables change
 * only during Parse; afterwards they are only read.
 */
using System.Text.Json;

namespace Zuvanta.Platform;

/// <summary>All movements and expressions, shared by the figures that play them.</summary>
public sealed class FigureMovements
{
    readonly Dictionary<string, FigureMovement> movements;
    readonly Dictionary<string, FigureMovement> expressions;
    /// <summary>
    /// Filled only in the instance that Parse returns. In that of a manner it stays empty, so Of
    /// gives back that same instance there.
    /// </summary>
    readonly Dictionary<string, FigureMovements> manners = [];

    /// <summary>The first expression: the face of a figure that was told nothing yet.</summary>
    public string Calm { get; private set; } = "";

    /// <summary>Breathing and blinking, which go on whatever else is played.</summary>
    public FigureMovement? Idle => movements.GetValueOrDefault("Idle");

    /// <summary>What somebody who only waits does now and then.</summary>
    public FigureMovement? Habit => movements.GetValueOrDefault("Habit");

    FigureMovements(Dictionary<string, FigureMovement> expressions, Dictionary<string, FigureMovement> movements) =>
        (this.expressions, this.movements) = (expressions, movements);

    /// <summary>Reads "expressions" (poses), "movements" (keys for each part) and "manners" (movements of one figure's own) from JSON text.</summary>
    public static FigureMovements Parse(string json)
    {
        using var document = JsonDocument.Parse(json);
        var root = document.RootElement;
        var all = new FigureMovements([], []);
        Read(root.GetProperty("expressions"), all.expressions);
        // Taken from the order in the text, so moving the entries changes the calm face; a section
        // without entries throws here.
        all.Calm = root.GetProperty("expressions").EnumerateObject().First().Name;
        Read(root.GetProperty("movements"), all.movements);
        if (root.TryGetProperty("manners", out var manners))
            foreach (var manner in manners.EnumerateObject())
            {
                // The copy has to be made after the common movements are read. A movement of the
                // same name then replaces the common one for this manner alone, while expressions
                // are shared, not copied.
                var own = all.manners[manner.Name] = new FigureMovements(all.expressions, new(all.movements)) { Calm = all.Calm };
                Read(manner.Value, own.movements);
            }
        return all;

        static void Read(JsonElement section, Dictionary<string, FigureMovement> target)
        {
            // A name that comes twice keeps its last entry.
            foreach (var entry in section.EnumerateObject()) target[entry.Name] = ReadMovement(entry.Name, entry.Value);
        }
    }

    /// <summary>The movements as a figure of that manner makes them; one that has none makes them like everybody.</summary>
    public FigureMovements Of(string manner) => manners.GetValueOrDefault(manner, this);

    /// <summary>Finds "expression/movement" or "movement/expression"; false when either is unknown.</summary>
    public bool TryFind(string name, out (string Expression, FigureMovement Pose, FigureMovement Movement) found)
    {
        int cut = name.IndexOf('/');
        // "Neutral/Normal" is cut at 7 into "Neutral" and "Normal"; they change places unless the
        // first is a known expression. Without a slash the cut is -1, which Max raises to 0, so
        // that the range is valid and the whole name becomes the second half.
        string first = name[..Math.Max(cut, 0)], second = name[(cut + 1)..];
        (found.Expression, string movement) = expressions.ContainsKey(first) ? (first, second) : (second, first);
        // The single & runs both lookups even if the first fails, so that both out fields are set.
        return expressions.TryGetValue(found.Expression, out found.Pose!) & movements.TryGetValue(movement, out found.Movement!);
    }

    static FigureMovement ReadMovement(string name, JsonElement element)
    {
        var tracks = new List<FigureTrack>();
        if (element.TryGetProperty("parts", out var parts))
            foreach (var part in parts.EnumerateObject())
                tracks.Add(new FigureTrack
                {
                    Part = part.Name,
                    X = Keys(part.Value, "x"),
                    Y = Keys(part.Value, "y"),
                    Turn = Keys(part.Value, "turn"),
                    Growth = Keys(part.Value, "growth"),
                    Stretch = Keys(part.Value, "stretch"),
                    Pictures = Pictures(part.Value),
                });
        return new FigureMovement(Number("length"), Number("blend"), element.TryGetProperty("rests", out var rests) && rests.GetBoolean(), Number("breath"), [.. tracks]);

        // A missing field counts as 0: without "blend" the figure jumps into the pose, without
        // "length" the movement stands at its beginning.
        float Number(string field) => element.TryGetProperty(field, out var value) ? value.GetSingle() : 0;

        static (float, string)[] Pictures(JsonElement part)
        {
            if (!part.TryGetProperty("picture", out var value)) return [];
            // A plain string holds from time 0; otherwise the value is a list of pairs of time and
            // name.
            if (value.ValueKind == JsonValueKind.String) return [(0, value.GetString()!)];
            return [.. value.EnumerateArray().Select(key => (key[0].GetSingle(), key[1].GetString()!))];
        }

        FigureKey[] Keys(JsonElement part, string channel)
        {
            if (!part.TryGetProperty(channel, out var value)) return [];
            // A plain number becomes a single key, which Value returns for every time.
            if (value.ValueKind == JsonValueKind.Number) return [new FigureKey(0, value.GetSingle(), FigureEase.Even)];
            // [0.5, 10] reaches 10 at half a second with the Soft ease; a third item names another
            // ease for the way into this key.
            var keys = value.EnumerateArray().Select(key => new FigureKey(
                key[0].GetSingle(), key[1].GetSingle(),
                key.GetArrayLength() > 2 ? Enum.Parse<FigureEase>(key[2].GetString()!, ignoreCase: true) : FigureEase.Soft)).ToArray();
            // Equal times are refused too: Value divides by the gap between neighbours and
            // searches them in rising order.
            for (int i = 1; i < keys.Length; i++)
                if (keys[i].Time <= keys[i - 1].Time)
                    throw new InvalidDataException($"The keys of {channel} in the movement {name} don't follow each other in time.");
            return keys;
        }
    }
}
