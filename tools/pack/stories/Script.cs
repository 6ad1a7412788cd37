using System.Text.Json;

namespace Zuvanta.Scripts;

/// <summary>The script of a story, with everything in it that the game can't do or that hardly anybody means.</summary>
sealed class Script
{
    /// <summary>Full-width letters of a line and of an answer, and lines of a message.</summary>
    const float LongestLine = 16, LongestAnswer = 12;

    /// <summary>How the girls' words are spelt.</summary>
    static readonly Dictionary<string, string> spelling = new()
    {
        ["次"] = "つぎ", ["なべ"] = "鍋", ["戻"] = "もど", ["覚え"] = "おぼえ", ["濡"] = "ぬれ", ["洗濯"] = "洗たく", ["下手"] = "へた",
        ["閉じ"] = "とじ", ["続き"] = "つづき", ["毎度"] = "まいど", ["豪雨"] = "どしゃ降り", ["地震"] = "ゆれ",
    };

    /// <summary>As the game reads commands.</summary>
    static readonly JsonDocumentOptions lenient = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    readonly SortedSet<(int Line, string Message)> faults = [], warnings = [];

    /// <summary>What the reader of the game takes: a command, a text, or none for a comment.</summary>
    public IReadOnlyList<(JsonElement? Command, string? Text)> Lines { get; }

    public Dictionary<string, int> Labels { get; } = [];

    /// <summary>What isn't there or can't be read. Lines count from 1.</summary>
    public IReadOnlyCollection<(int Line, string Message)> Faults => faults;

    /// <summary>What the game does as it is written, and what the house spells otherwise.</summary>
    public IReadOnlyCollection<(int Line, string Message)> Warnings => warnings;

    /// <summary>
    /// A few ways that together lead over every line: the numbers of the answers, and w, l or d for a match that is won, lost or drawn. They may
    /// end before the story does.
    /// </summary>
    public IEnumerable<string> Ways { get; } = [];

    public Script(string text, StoryContent content)
    {
        var format = new ScriptFormat(content);
        Lines = [.. text.ReplaceLineEndings("\n").Split('\n').Select((line, number) => Read(line.Trim(), number, format))];
        // First the words, then the ways.
        if (faults.Count == 0) Ways = new ScriptWalk(this).FindWays();
    }

    internal void AddFault(int line, string message) => faults.Add((line + 1, message));

    internal void Warn(int line, string message) => warnings.Add((line + 1, message));

    (JsonElement?, string?) Read(string line, int number, ScriptFormat format)
    {
        if (line.Length == 0 || line[0] == '#' || line.StartsWith("//", StringComparison.Ordinal)) return default;
        if (line[0] != '{')
        {
            CheckWords(line, number, LongestLine);
            if (line.Contains('<')) Warn(number, "messages have no markup.");
            return (null, line);
        }
        JsonElement command;
        try
        {
            command = JsonDocument.Parse(line, lenient).RootElement;
            // An escape that is half a letter is only found when it is read.
            foreach (var argument in command.EnumerateObject()) ScriptFormat.Names(argument.Value);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            AddFault(number, error.Message);
            return default;
        }
        foreach (var (message, isFault) in format.Check(command))
            if (isFault) AddFault(number, message);
            else Warn(number, message);
        CheckWords(ScriptFormat.Text(command, "caption"), number, LongestAnswer);
        if (ScriptFormat.Text(command, "api") == "label" && !Labels.TryAdd(ScriptFormat.Text(command, "name"), number)) Warn(number, "there is such a label already.");
        return (command, null);
    }

    void CheckWords(string text, int number, float longest)
    {
        float width = text.Sum(static letter => letter < 0x2000 ? 0.5f : 1);
        if (width > longest) Warn(number, $"{width} letters are too many for a line.");
        foreach (var (wrong, right) in spelling)
            if (text.Contains(wrong, StringComparison.Ordinal)) Warn(number, $"it is spelt {right}, not {wrong}.");
    }
}
