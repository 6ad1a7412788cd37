namespace Zuvanta.Bridge;

/// <summary>What is kept of the running story while a match is played in the middle of it. It isn't saved.</summary>
public sealed class GameStoryState
{
    public const string STORY_TEXTASSET_NAME_BASE = "StoryData/{0}";

    /// <summary>How the last match of the story went: 1 won, −1 lost, 0 drawn or none yet.</summary>
    public const string VARIABLE_KOIKOI_RESULT = "koikoi_result";

    readonly Dictionary<string, int> variableList = [];

    /// <summary>The story is a developer's file instead of one of the content.</summary>
    public bool IsLocalDebug { get; set; }

    public string storyID { get; set; } = "";

    /// <summary>The line from which the story goes on when its scene is shown.</summary>
    public int storyReturnPos { get; set; }

    public void Clear()
    {
        IsLocalDebug = false;
        storyID = "";
        storyReturnPos = 0;
        variableList.Clear();
    }

    public string GetStoryTextAssetName() => string.Format(STORY_TEXTASSET_NAME_BASE, storyID);

    /// <summary>0 for a variable that was never set.</summary>
    public int GetVariableValue(string name) => variableList.GetValueOrDefault(name);

    public void SetVariableValue(string name, int value)
    {
        if (name.Length > 0) variableList[name] = value;
    }
}
