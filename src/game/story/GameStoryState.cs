namespace Zuvanta.Story;

/// <summary>The story that is running and its variables.</summary>
public sealed class GameStoryState
{
    readonly Dictionary<string, int> variables = [];

    public string story_id = "";

    public void SetVariableValue(string name, int value)
    {
        if (name.Length > 0) variables[name] = value;
    }

    public int GetVariableValue(string name) => variables.GetValueOrDefault(name);
}
