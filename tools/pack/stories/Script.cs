using System.Text.Json;

namespace Zuvanta.Scripts;

/// <summary>The script of a story, with everything in it that a reader would stumble over.</summary>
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

    readonly SortedSet<(int Line, string Message)> faults = [];

    /// <summary>What the reader of the game takes: a command, a text, or none for a comment.</summary>
    public IReadOnlyList<(JsonElement? Command, string? Text)> Lines { get; }

    public Dictionary<string, int> Labels { get; } = [];

    /// <summary>Lines count from 1.</summary>
    public IReadOnlyCollection<(int Line, string Message)> Faults => faults;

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

    (JsonElement?, string?) Read(string line, int number, ScriptFormat format)
    {
        if (line.Length == 0 || line[0] == '#' || line.StartsWith("//", StringComparison.Ordinal)) return default;
        if (line[0] != '{')
        {
            CheckWords(line, number, LongestLine);
            if (line.Contains('<')) AddFault(number, "messages have no markup.");
            return (null, line);
        }
        JsonElement command;
        try
        {
            command = JsonDocument.Parse(line).RootElement;
        }
        catch (JsonException error)
        {
            AddFault(number, error.Message);
            return default;
        }
        foreach (string fault in format.FindFaults(command)) AddFault(number, fault);
        if (command.TryGetProperty("caption", out var caption)) CheckWords(caption.ToString(), number, LongestAnswer);
        if (command.GetProperty("api").ToString() == "label" && !Labels.TryAdd(command.GetProperty("name").ToString(), number)) AddFault(number, "there is such a label already.");
        return (command, null);
    }

    void CheckWords(string text, int number, float longest)
    {
        float width = text.Sum(static letter => letter < 0x2000 ? 0.5f : 1);
        if (width > longest) AddFault(number, $"{width} letters are too many for a line.");
        foreach (var (wrong, right) in spelling)
            if (text.Contains(wrong, StringComparison.Ordinal)) AddFault(number, $"it is spelt {right}, not {wrong}.");
    }
}
