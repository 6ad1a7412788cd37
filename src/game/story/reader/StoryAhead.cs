namespace Zuvanta.Story;

/// <summary>Fetches the places and girls that come next while the player reads, so that the story never waits for them.</summary>
public sealed class StoryAhead : Component
{
    /// <summary>How many lines it looks ahead.</summary>
    const int Lines = 80;

    readonly Dictionary<int, AssetHandle> held = [];
    int position = -1;

    public required StoryDataManager data { get; init; }

    protected override void OnFrame()
    {
        if (!data.IsLoaded || data.nowLinePos == position) return;
        position = data.nowLinePos;
        for (int line = position; line < position + Lines; line++)
            if (!held.ContainsKey(line) && data.GetLine(line) is { } text && AddressIn(text) is { } address) held[line] = Catalogue.Load<Template>(address);
        // Given back last, as what has just been shown is often shown again.
        foreach (int line in held.Keys.Where(line => line < position || line >= position + Lines).ToArray())
        {
            held.Remove(line, out var handle);
            handle!.Release();
        }
    }

    protected override void OnDestroy()
    {
        foreach (var handle in held.Values) handle.Release();
    }

    static string? AddressIn(string line)
    {
        if (!line.Contains("\"screen_id\"", StringComparison.Ordinal) && !line.Contains("\"variation_id\"", StringComparison.Ordinal)) return null;
        if (StoryCommand.Parse(line) is not { } command) return null;
        return command.Text("screen_id") is { Length: > 0 } ground ? string.Format(StoryScriptManager.SCREENBG_FILENAME_BASE, ground)
            : command.Text("variation_id") is { Length: > 0 } girl ? $"Chara_{girl}/Skill_{girl}_01" : null;
    }
}
