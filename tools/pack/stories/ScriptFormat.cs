/*
 * Holds the grammar of the script commands as a table, and checks single commands against it.
 * Script hands each parsed line to Check, which looks up the command, then tests each argument
 * first against the content and then against its kind. The static readers Names, Text and Integer
 * turn JSON values into plain ones without failing on a wrong kind, and ScriptWalk reads its
 * commands through them too. No state changes here after construction, so commands can be checked
 * in any order.
 */
using System.Text.Json;
using Zuvanta.Platform;

namespace Zuvanta.Scripts;

/// <summary>The commands of the scripts, and what each may be given.</summary>
sealed class ScriptFormat(StoryContent content)
{
    /// <summary>
    /// Both begin with a space because they are appended to rows that are split at single spaces.
    /// "chara_order name:text" + Tint would take name, r, g, b and a. A doubled space would make an
    /// argument without a kind, and building the table would throw.
    /// </summary>
    const string Timing = " time:number easing:easing delay:number", Tint = " r:number g:number b:number a:number";

    /// <summary>After each command its arguments, each with its kind.</summary>
    static readonly Dictionary<string, Dictionary<string, string>> commands = new[]
    {
        "bg screen_id:ground",
        "chara name:text variation_id:outfit anime_name:face offset_x:number offset_y:number pos_x:place pos_y:number scale:number order:text" + Tint,
        "chara_anime name:text anime_name:face offset_x:number offset_y:number",
        "chara_pos name:text pos_x:place pos_y:number" + Timing, "chara_color name:text" + Tint + Timing, "chara_scale name:text scale:number" + Timing,
        "chara_order name:text order:text", "chara_active name:names", "chara_delete name:text",
        "message chara_name:text voice_id:voices active:names", "message_end", "message_show", "message_hide", "name_hide", "wait_input", "wait time:number", "wait_async",
        "voice voice_id:voices", "se se_id:SE", "jingle jingle_id:Jingle", "bgm bgm_id:BGM volume:volume", "bgm_stop time:number", "bgm_volume volume:volume time:number easing:easing",
        "front_color time:number easing:easing" + Tint, "back_color time:number easing:easing" + Tint, "shake time:number",
        "label name:text", "goto name:text", "var name:text value:integer", "var_add name:text add:integer", "if value1:operand operator:operator value2:operand goto:text",
        "select var:text", "select_item caption:text value:integer", "select_show",
        "koikoi battle_no:integer story_id:text disp_chara_name:flag", "end clear_flag:flag",
    }.Select(static row => row.Split(' ')).ToDictionary(static row => row[0], static row => row[1..].Select(static argument => argument.Split(':')).ToDictionary(static pair => pair[0], static pair => pair[1]));

    static readonly string[] faces = ["Neutral/Normal", "Neutral/Smile1", "Neutral/Smile2", "Neutral/Smile3", "Neutral/Sad", "Neutral/Sleep", "Neutral/EarUp"];
    static readonly string[] places = ["LEFT_POS", "RIGHT_POS", "LEFT_OUT_POS", "RIGHT_OUT_POS"];
    /// <summary>
    /// ScriptWalk.Holds decides by the same spellings. One that is added here alone would pass the
    /// check and then never hold.
    /// </summary>
    static readonly string[] operators = ["=", "==", "!=", "<", ">", "<=", "=<", ">=", "=>"];
    static readonly HashSet<string> easings = [.. Ease.Names];

    /// <summary>What is wrong with a command. It is no fault where the game takes the default instead.</summary>
    public IEnumerable<(string Message, bool IsFault)> Check(JsonElement command)
    {
        // A command whose "api" is absent or no text gives an empty name, which is not in the
        // table, and so ends as a fault too.
        string api = Text(command, "api");
        if (!commands.TryGetValue(api, out var arguments))
        {
            yield return ($"there is no such command: {command}.", true);
            yield break;
        }
        // Only arguments that are written get checked; one that is left out is not reported.
        foreach (var argument in command.EnumerateObject())
        {
            if (argument.Name == "api") continue;
            // Each argument gets one message at most, and the order decides which. An "anime_name"
            // of "Neutral/Angry" is a fault, since no such face is listed. A "scale" of "big"
            // names no content, so it falls through to Fits and is only a warning.
            if (!arguments.TryGetValue(argument.Name, out string? kind)) yield return ($"{api} takes no \"{argument.Name}\".", false);
            else if (Names(argument.Value).FirstOrDefault(name => IsMissing(name, kind)) is { } missing) yield return ($"there is no \"{missing}\" for \"{argument.Name}\" of {api}.", true);
            else if (!Fits(argument.Value, kind)) yield return ($"\"{argument.Name}\" of {api} can't be {argument.Value.GetRawText()}; the default is taken.", false);
        }
    }

    /// <summary>One name, or a list of them.</summary>
    public static string[] Names(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => [value.GetString()!],
        JsonValueKind.Array => [.. value.EnumerateArray().Select(static name => name.ToString())],
        _ => [],
    };

    /// <summary>What isn't there or is no text counts as empty.</summary>
    public static string Text(JsonElement command, string name) =>
        command.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : "";

    /// <summary>What isn't there or is no whole number counts as 0.</summary>
    public static int Integer(JsonElement command, string name) =>
        command.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.Number && value.TryGetInt64(out long number) ? unchecked((int)number) : 0;

    /// <summary>Whether a name stands for content that isn't there; an empty one stands for none.</summary>
    bool IsMissing(string name, string kind) => name.Length > 0 && kind switch
    {
        "voices" => !content.HasVoice(name),
        "ground" => !content.HasGround(name),
        "outfit" => !content.HasOutfit(name),
        "face" => !faces.Contains(name),
        "SE" or "Jingle" or "BGM" => !content.HasSound(kind, name),
        _ => false,
    };

    /// <summary>
    /// Judges the form of a value only; whether the content it names is there has been settled by
    /// IsMissing before.
    /// </summary>
    static bool Fits(JsonElement value, string kind)
    {
        string? text = value.ValueKind == JsonValueKind.String ? value.GetString() : null;
        // Whole means that it fits 32 bits: 7 does, while 1.5 and 3000000000 are numbers but not
        // whole.
        bool isNumber = value.ValueKind == JsonValueKind.Number, isWhole = isNumber && value.TryGetInt32(out _);
        // Kinds without a row of their own, such as text, face or BGM, take any string, even an
        // empty one. An operand is a whole number or the name of a variable, so an empty string is
        // refused there.
        return kind switch
        {
            "number" => isNumber,
            "integer" => isWhole,
            "flag" => value.ValueKind is JsonValueKind.True or JsonValueKind.False,
            "names" or "voices" => text != null || value.ValueKind == JsonValueKind.Array,
            "place" => isNumber || places.Contains(text),
            "volume" => isNumber || text == "VOLUME_PRESET",
            "easing" => text != null && easings.Contains(text),
            "operator" => operators.Contains(text),
            "operand" => isWhole || text is { Length: > 0 },
            _ => text != null,
        };
    }
}
