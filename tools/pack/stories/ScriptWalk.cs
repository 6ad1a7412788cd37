/*
 * Plays a script without showing it, along the ways that its answers and match results open.
 * FindWays takes readers off a stack and steps each until its way ends or splits; a split pushes
 * one copy for each choice. The set of known situations keeps the walk from repeating itself, and
 * the visited lines of all readers together show what can't be reached. At last Choose picks the
 * ways worth playing. An instance serves one call of FindWays, since the stack starts with its
 * only fresh reader.
 */
using System.Text.Json;

namespace Zuvanta.Scripts;

/// <summary>Reads a script on every way that leads through it, and tells what goes wrong on the way.</summary>
sealed class ScriptWalk(Script script)
{
    /// <summary>
    /// Steps are counted from the start of the story, as copies inherit the count. That ends a goto
    /// that circles without any choice.
    /// </summary>
    const int MostSteps = 20_000, MostLines = 3, MostAnswers = 5;

    readonly Stack<Reader> readers = new([new()]);
    readonly HashSet<string> known = [];
    readonly HashSet<int> visited = [];

    /// <summary>A few ways that together lead over every line.</summary>
    public IEnumerable<string> FindWays()
    {
        var ways = new List<Reader>();
        while (readers.TryPop(out var reader))
        {
            while (Step(reader)) { }
            // A reader that has split is no leaf; its copies carry its lines on. One that stopped
            // at a known situation still counts, so its way may be short.
            if (reader.IsLeaf) ways.Add(reader);
        }
        // Blank lines and comments are (null, null) and needn't be reached.
        for (int i = 0; i < script.Lines.Count; i++)
            if (script.Lines[i] is not (null, null) && !visited.Contains(i)) script.Warn(i, "nobody ever gets here.");
        // The walk and its warnings are done by now; only the choosing waits until the result is
        // enumerated.
        return Choose(ways);
    }

    /// <summary>Takes the way that shows most of what hasn't been seen, until nothing is left.</summary>
    static IEnumerable<string> Choose(List<Reader> ways)
    {
        var seen = new HashSet<int>();
        while (ways.MaxBy(way => way.Visited.Count(line => !seen.Contains(line))) is { } best && best.Visited.Any(line => !seen.Contains(line)))
        {
            seen.UnionWith(best.Visited);
            yield return best.Way;
        }
    }

    /// <summary>Reads one line; false where this reader's way ends or splits.</summary>
    bool Step(Reader reader)
    {
        if (reader.At >= script.Lines.Count || ++reader.Steps > MostSteps)
        {
            script.Warn(Math.Min(reader.At, script.Lines.Count - 1), "the story never comes to its \"end\", so it doesn't count as read.");
            return false;
        }
        // Moved on before the command is carried out, so that Go can overwrite it.
        int at = reader.At++;
        visited.Add(at);
        reader.Visited.Add(at);
        var (line, text) = script.Lines[at];
        if (text != null) reader.Lines++;
        if (line is not { } command) return true;
        void Expect(bool holds, string fault)
        {
            // Several readers may cross the same line, but the script keeps its warnings in a set,
            // so the same one appears once.
            if (!holds) script.Warn(at, fault);
        }

        string Text(string name) => ScriptFormat.Text(command, name);
        string api = Text("api"), who = Text("name");
        // Asked before the switch, or chara_delete would already have removed the figure.
        if (api is "chara_pos" or "chara_color" or "chara_anime" or "chara_scale" or "chara_delete") Expect(reader.Figures.Contains(who), $"{who} isn't there.");
        switch (api)
        {
            case "chara": reader.Figures.Add(who); break;
            case "chara_delete": reader.Figures.Remove(who); break;
            case "message_show": reader.HasWindow = true; break;
            case "message_hide": reader.HasWindow = false; break;
            case "message":
                Expect(reader.Lines == 0, "the text before it has no end.");
                reader.Lines = 0;
                if (command.TryGetProperty("active", out var active))
                    foreach (string name in ScriptFormat.Names(active)) Expect(name.Length == 0 || reader.Figures.Contains(name), $"{name} speaks but isn't there.");
                break;
            case "message_end":
                Expect(reader.Lines > 0, "nothing is said.");
                Expect(reader.Lines <= MostLines, "the message has too many lines.");
                Expect(reader.HasWindow, "nobody can see this message.");
                reader.Lines = 0;
                break;
            case "var": reader.Values[who] = ScriptFormat.Integer(command, "value"); break;
            case "var_add": reader.Values[who] = unchecked(reader.ValueOf(who) + ScriptFormat.Integer(command, "add")); break;
            case "goto": return Go(reader, at, who);
            // Only the branch that the reader's values lead to is followed. Go always returns
            // true, so the walk goes on either way.
            case "if": return !Holds(reader, command) || Go(reader, at, Text("goto"));
            case "select": (reader.Asked, reader.Answers) = (Text("var"), []); break;
            case "select_item": reader.Answers.Add(ScriptFormat.Integer(command, "value")); break;
            case "select_show":
                Expect(reader.Answers.Count is >= 2 and <= MostAnswers, $"{reader.Answers.Count} answers can't be shown.");
                // Every answer overwrites the variable, so its old value is cleared and can't make
                // two equal situations look different in Split.
                reader.Values[reader.Asked] = 0;
                if (reader.Answers.Count == 0) return true;
                // The way records the place of an answer, not its value: values 10 and 20 become
                // '1' with 10 and '2' with 20.
                Split(reader, at, reader.Answers.Take(MostAnswers).Select((value, index) => ((char)('1' + index), value)), reader.Asked);
                return false;
            case "koikoi":
                // Nothing but what has been chosen outlives the match.
                (reader.Figures, reader.HasWindow, reader.Lines) = ([], false, 0);
                Split(reader, at, [('w', 1), ('l', -1), ('d', 0)], "koikoi_result");
                return false;
            case "end": return false;
        }
        return true;
    }

    bool Go(Reader reader, int at, string label)
    {
        // A label's position is the index of its own line, which is read next. Without one the
        // reader simply goes on to the following line.
        if (script.Labels.TryGetValue(label, out int position)) reader.At = position;
        else script.AddFault(at, $"there is no label {label}.");
        return true;
    }

    static bool Holds(Reader reader, JsonElement command)
    {
        // A text that isn't empty names a variable, even "3"; anything else is read as a whole
        // number, or 0.
        int Value(string name) => ScriptFormat.Text(command, name) is { Length: > 0 } variable ? reader.ValueOf(variable) : ScriptFormat.Integer(command, name);
        int one = Value("value1"), other = Value("value2");
        return ScriptFormat.Text(command, "operator") switch
        {
            "=" or "==" => one == other,
            "!=" => one != other,
            "<" => one < other,
            ">" => one > other,
            "<=" or "=<" => one <= other,
            ">=" or "=>" => one >= other,
            _ => false,
        };
    }

    /// <summary>Sends a reader on for each choice, unless somebody has stood here in the same way before.</summary>
    void Split(Reader reader, int at, IEnumerable<(char Choice, int Value)> choices, string variable)
    {
        // Figures and values are sorted, since the same situation may have been built up in
        // another order. If it is known, the reader stops here as a leaf, which also ends loops
        // that lead through a choice.
        if (!known.Add($"{at} {string.Join(' ', reader.Figures.Order())} {string.Join(' ', reader.Values.OrderBy(static value => value.Key))} {reader.HasWindow}")) return;
        reader.IsLeaf = false;
        // The stack gives back the last one first, so they are pushed in reverse to have the first
        // choice walked first.
        foreach (var (choice, value) in choices.Reverse()) readers.Push(reader.GoOn(choice, variable, value));
    }

    /// <summary>Somebody on her way through the story: what stands on the stage, and what she has chosen.</summary>
    sealed class Reader
    {
        /// <summary>
        /// At is the index of the next line to read; Lines counts the texts since the last message
        /// began or ended.
        /// </summary>
        public int At, Steps, Lines;
        public bool HasWindow, IsLeaf = true;
        public HashSet<int> Visited = [];
        public HashSet<string> Figures = [];
        public Dictionary<string, int> Values = [];
        public string Asked = "", Way = "";
        public List<int> Answers = [];

        public int ValueOf(string name) => Values.GetValueOrDefault(name);

        public Reader GoOn(char choice, string variable, int value)
        {
            // The clone is shallow, so each collection must be copied, or the branches would
            // change each other's. A new collection among the fields needs its copy here too.
            var next = (Reader)MemberwiseClone();
            next.IsLeaf = true;
            next.Visited = [.. Visited];
            next.Figures = [.. Figures];
            next.Values = new(Values) { [variable] = value };
            next.Answers = [.. Answers];
            next.Way += choice;
            return next;
        }
    }
}
