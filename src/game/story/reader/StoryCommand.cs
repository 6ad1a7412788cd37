using System.Text.Json;
using SkiaSharp;

namespace Zuvanta.Story;

/// <summary>A command of a script: its name and what it is given. What is missing or of another kind counts as its default.</summary>
public sealed class StoryCommand
{
    const float LEFT_POS = -250, RIGHT_POS = 250, LEFT_OUT_POS = -500, RIGHT_OUT_POS = 500;
    const float VOLUME_PRESET = 0.8f;

    static readonly JsonDocumentOptions Lenient = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    readonly JsonElement arguments;

    public string Api { get; }

    StoryCommand(string api, JsonElement arguments)
    {
        Api = api;
        this.arguments = arguments;
    }

    /// <summary>None for a line that is no command.</summary>
    public static StoryCommand? Parse(string line)
    {
        try
        {
            using var document = JsonDocument.Parse(line, Lenient);
            var root = document.RootElement;
            if (root.ValueKind != JsonValueKind.Object || !root.TryGetProperty("api", out var api) || api.ValueKind != JsonValueKind.String) return null;
            return new(Read(api), root.Clone());
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public string Text(string name) => Find(name, JsonValueKind.String) is { } text ? Read(text) : "";

    public float Number(string name, float otherwise = 0) => Find(name, JsonValueKind.Number) is { } number ? number.GetSingle() : otherwise;

    /// <summary>A number with a decimal point is 0.</summary>
    public int Integer(string name, int otherwise = 0) =>
        Find(name, JsonValueKind.Number) is not { } number ? otherwise : number.TryGetInt64(out long value) ? unchecked((int)value) : 0;

    public bool Flag(string name, bool otherwise) => arguments.TryGetProperty(name, out var flag) ? flag.ValueKind == JsonValueKind.True : otherwise;

    /// <summary>A text alone counts as it is, also an empty one; empty ones in a list don't count.</summary>
    public string[] Names(string name)
    {
        if (!arguments.TryGetProperty(name, out var names)) return [];
        if (names.ValueKind == JsonValueKind.String) return [Read(names)];
        if (names.ValueKind != JsonValueKind.Array) return [];
        return [.. names.EnumerateArray().Where(static each => each.ValueKind == JsonValueKind.String).Select(Read).Where(static each => each.Length > 0)];
    }

    /// <summary>A side of the stage by its name, or a number.</summary>
    public float Position(string name) => Text(name) switch
    {
        nameof(LEFT_POS) => LEFT_POS,
        nameof(RIGHT_POS) => RIGHT_POS,
        nameof(LEFT_OUT_POS) => LEFT_OUT_POS,
        nameof(RIGHT_OUT_POS) => RIGHT_OUT_POS,
        _ => Number(name),
    };

    public float Volume(string name) => Text(name) == nameof(VOLUME_PRESET) ? VOLUME_PRESET : Number(name);

    public string Easing => Text("easing") is { Length: > 0 } easing ? easing : "linear";

    /// <summary>The colour in "r", "g", "b" and "a".</summary>
    /// <param name="otherwise">What each of the first three is when it isn't given.</param>
    public SKColor Colour(float otherwise)
    {
        return new(Part("r", otherwise), Part("g", otherwise), Part("b", otherwise), Part("a", 1));

        byte Part(string name, float missing) => (byte)MathF.Round(Math.Clamp(Number(name, missing), 0, 1) * 255);
    }

    /// <summary>A number, or the value of the variable that is named.</summary>
    public int Operand(string name, GameStoryState state) => Text(name) is { Length: > 0 } variable ? state.GetVariableValue(variable) : Integer(name);

    /// <summary>A text in which an escape is half a letter counts as missing.</summary>
    static string Read(JsonElement text)
    {
        try
        {
            return text.GetString()!;
        }
        catch (InvalidOperationException)
        {
            return "";
        }
    }

    JsonElement? Find(string name, JsonValueKind kind) => arguments.TryGetProperty(name, out var found) && found.ValueKind == kind ? found : null;
}
