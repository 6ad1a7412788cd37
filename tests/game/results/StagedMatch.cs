namespace Zuvanta.Tests;

/// <summary>Matches as the views at their beginning and end need them.</summary>
static class StagedMatch
{
    /// <summary>Lets the own player move second in an online game against ねね.</summary>
    public static void SitSecond(string outfit = "10030011")
    {
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.NetworkFriends;
        GlobalStates.networkDataUserInfo.user_id = "own";
        var room = GlobalStates.networkDataRoomObj;
        room.client_param.teban_uid = ["other", "own"];
        room.user_data = new() { ["other"] = new() { name = "ねね" }, ["own"] = new() { name = "こはる" } };
        var settings = GlobalStates.networkDataSetting;
        settings.IsRead = true;
        settings.setting = new() { ["other"] = new() { main_character = "10010011", title = "月待ち" }, ["own"] = new() { main_character = outfit } };
    }

    /// <summary>Plays matches without thinking until one ends as wanted: won by a player, or −1 for a draw.</summary>
    public static void PlayOut(int winner)
    {
        var think = GlobalStates.think;
        ulong[] actions = new ulong[48];
        for (uint seed = 1; ; seed++)
        {
            think.Init(Think.RuleType.Koikoi, seed);
            while (think.m_bw.GetGameState() != GameState.GameOver)
            {
                think.m_bw.GetActions(actions);
                think.m_bw.MakeAction(actions[0]);
            }
            bool isShort = think.m_bw.GetCurrentRound() - 1 <= GlobalStates.gameStates.GetRuleSettingKoikoi().GetRounds(true);
            if (isShort && PointView2.GetWinPlayerGameEnd() == winner) return;
        }
    }
}
