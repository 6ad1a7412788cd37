namespace Zuvanta.Story;

// The ways through a story: jumps, answers, matches and the end.
public sealed partial class StoryScriptManager
{
    readonly List<SelectItem> selectItemList = [];
    string selectVarName = "";

    /// <summary>Goes on at a label; false, with a line in the log, if there is none of that name.</summary>
    public bool GoLabel(string labelName)
    {
        if (labelName.Length == 0)
        {
            DebugLogger.LogError("error: GoLabel: labelName empty.");
            return false;
        }
        int position = GetLabelPos(labelName);
        if (position < 0)
        {
            DebugLogger.LogError("error: GoLabel: labelName Not Found.: " + labelName);
            return false;
        }
        StoryData.nowLinePos = position;
        return true;
    }

    public int GetLabelPos(string labelName) => StoryData.GetLabelPos(labelName);

    void GoIf(StoryCommand command)
    {
        string label = command.Text("goto");
        int one = command.Operand("value1", State), other = command.Operand("value2", State);
        bool holds = command.Text("operator") switch
        {
            "=" or "==" => one == other,
            "!=" => one != other,
            "<" => one < other,
            ">" => one > other,
            "<=" or "=<" => one <= other,
            ">=" or "=>" => one >= other,
            _ => false,
        };
        if (holds && label.Length > 0) GoLabel(label);
    }

    void BeginSelect(string variable)
    {
        selectVarName = variable;
        selectItemList.Clear();
    }

    /// <summary>Lets the player answer, and keeps the value of the answer.</summary>
    Steps SelectCoroutine()
    {
        if (PlayMode != PlayModeState.Auto) SetPlayMode(PlayModeState.Normal);
        int chosen = -1;
        if (StorySelect.GetInstance() is { } select)
        {
            // Few answers leave the slip of the last speaker's name uncovered.
            nameArea.Object.ActiveSelf = false;
            select.Show(selectItemList, index => chosen = index, message);
            yield return Wait.Until(() => !select.IsShow);
            nameArea.Object.ActiveSelf = true;
        }
        SetVariableValue(selectVarName, chosen >= 0 && chosen < selectItemList.Count ? selectItemList[chosen].value : 0);
    }

    /// <summary>Leaves for a match. The story goes on with the next line when it is over, in a scene of its own.</summary>
    Steps KoikoiCoroutine(StoryCommand command)
    {
        State.storyReturnPos = StoryData.nowLinePos;
        NetworkGameEntry.SetStoryMode(command.Integer("battle_no", 1), command.Text("story_id"), command.Flag("disp_chara_name", false));
        GameStory.GetInstance()?.GoKoikoi();
        yield return Wait.Until(static () => false);
    }

    void End(bool isClear)
    {
        if (isClear) StoryMenuController.info.clear = true;
        isRunning = false;
    }
}
