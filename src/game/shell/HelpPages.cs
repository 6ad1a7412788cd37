namespace Zuvanta.Shell;

/// <summary>Pages of help, on request or by themselves when they are needed for the first time.</summary>
public sealed class HelpPages : Component
{
    /// <summary>The page after a new player's first lesson.</summary>
    const string LessonHelp = "100001";

    /// <summary>The page about ranks, which opens again when the player reaches the second one.</summary>
    const string RankHelp = "100005";

    const int RankOfSecondHelp = 2;

    /// <summary>Seconds in which a second request makes no second sound, and before a page opens by itself.</summary>
    const float SoundInterval = 0.5f, HelpDelay = 0.1f;

    double openHelpedTime;

    /// <summary>A page that has opened by itself is still open.</summary>
    public bool helpPanelOpen { get; private set; }

    static int Rank => Client.userDataFromServer!.user_data.profile.battle_rank;

    public void OpenHelp(string id)
    {
        if (id.Length == 0) return;
        SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp[id] = Rank;
        HelpManager.instance?.StartHelpMOD(id, false);
        SettingsSaveDataManager.SaveLocalSaveData();
        if (Stage.Time - openHelpedTime >= SoundInterval) CommonSE.PlaySE(SEType.s_ok01);
        openHelpedTime = Stage.Time;
    }

    /// <summary>Opens a page unless the player has seen it; tells whether it opens.</summary>
    public bool OpenAutoHelp(string id)
    {
        helpPanelOpen = false;
        var shown = SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp;
        int rank = Rank;
        bool isNews = !shown.TryGetValue(id, out int lastRank) || id == RankHelp && rank <= RankOfSecondHelp && lastRank < rank;
        if (id.Length == 0 || !isNews) return false;
        shown[id] = rank;
        Run(DelayAutoHelp(id));
        SettingsSaveDataManager.SaveLocalSaveData();
        if (id == LessonHelp) AttributionEventsScript.SendEventForHome();
        if (id == RankHelp && rank == RankOfSecondHelp) AttributionEventsScript.SendEventForRank2();
        return helpPanelOpen = true;
    }

    /// <summary>The page has been closed.</summary>
    public void ClearHelpPanelStatus() => helpPanelOpen = false;

    static Steps DelayAutoHelp(string id)
    {
        var blocker = InputBlocker.start(false, null);
        try
        {
            yield return Wait.Seconds(HelpDelay);
            HelpManager.instance?.StartHelpMOD(id, true);
            yield return Wait.Frame;
        }
        finally
        {
            if (blocker.Exists()) blocker.stop();
        }
    }
}
