namespace Zuvanta.Story;

/// <summary>Loads the script of a story and hands it over line by line. Lines count from 0, with all that is skipped.</summary>
public sealed class StoryDataManager : Component
{
    readonly AssetHandles handleList = new();

    string[] lines = [];
    Dictionary<string, int>? labels;

    /// <summary>None until a script has been loaded.</summary>
    public string? scriptData { get; private set; }

    /// <summary>The next line to be read.</summary>
    public int nowLinePos { get; set; }

    public bool IsLoaded => scriptData != null;

    /// <summary>A developer's own script, for trying out.</summary>
    public static string DEBUG_LOCAL_FILENAME => UserFolder.Data + "/../script_test.txt";

    public static StoryDataManager? GetInstance() => Stage.Find<StoryDataManager>();

    public static bool IsComment(string line) => line.Length == 0 || line[0] == '#' || line.StartsWith("//", StringComparison.Ordinal);

    public Steps LoadCoroutine(string assetName)
    {
        var load = handleList.Load<string>(assetName);
        yield return Wait.For(load);
        if (!SetScriptData(load.Result)) DebugLogger.LogError("Asset Load Error: " + assetName);
    }

    /// <summary>Reads the developer's script, if there is one.</summary>
    public Steps LoadLocalFileCoroutine()
    {
        if (File.Exists(DEBUG_LOCAL_FILENAME)) SetScriptData(File.ReadAllText(DEBUG_LOCAL_FILENAME));
        yield break;
    }

    /// <summary>Begins a script at its first line; false for none.</summary>
    public bool SetScriptData(string? text)
    {
        scriptData = text;
        labels = null;
        nowLinePos = 0;
        lines = [.. ReadLines(text ?? "")];
        return text != null;
    }

    /// <summary>A line by its number; none beyond the end.</summary>
    public string? GetLine(int position) => IsLoaded && position >= 0 && position < lines.Length ? lines[position] : null;

    /// <summary>The next line that isn't a comment; none at the end.</summary>
    public string? GetLine()
    {
        while (GetLine(nowLinePos++) is { } line)
            if (!IsComment(line)) return line;
        return null;
    }

    /// <summary>Where a label stands, the first of its name; −1 if there is none.</summary>
    public int GetLabelPos(string name) => (labels ??= FindLabels()).GetValueOrDefault(name, -1);

    protected override void OnDestroy() => handleList.Release();

    static IEnumerable<string> ReadLines(string text)
    {
        var reader = new StringReader(text);
        while (reader.ReadLine() is { } line) yield return line.Trim();
    }

    Dictionary<string, int> FindLabels()
    {
        var found = new Dictionary<string, int>();
        for (int i = 0; i < lines.Length; i++)
            if (lines[i].StartsWith('{') && StoryCommand.Parse(lines[i]) is { Api: "label" } label) found.TryAdd(label.Text("name"), i);
        return found;
    }
}
