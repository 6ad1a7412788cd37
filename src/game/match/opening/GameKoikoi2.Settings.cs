namespace Zuvanta.Match;

// What the server says about a match against the computer: how the players appear, and how strong the opponent is.
public sealed partial class GameKoikoi2
{
    Steps LoadServerSettingsCoroutine()
    {
        var states = GetGameStates();
        if (!states.IsOfflineGame())
        {
            // A match without a server must not show the players of the one before.
            if (!states.IsNetworkGame()) Settings.Clear();
            yield break;
        }
        string userID = Profile?.user_id ?? "";
        NetworkDataSetting? reply = null;
        yield return Wait.For(states.IsRaidBattleGame()
            ? NetworkGame.ServerAPI_PostRaidBattleStartCoroutine(userID, states.raid_event_id, states.raid_request_id, static () => { }, record => reply = record)
            : NetworkGame.ServerAPI_GetOfflineSettingCoroutine(userID, ComputerID, states.trainingModeSelectLevel,
                states.IsStoryBattleGame() ? states.story_id : "", states.IsStoryBattleGame() ? states.story_battle_no : 1,
                static () => { }, record => reply = record));

        if (reply != null) GlobalStates.networkDataSetting = reply;
        hasLoadFailed = reply == null || states.IsRaidBattleGame() && reply.err != 0;
        if (hasLoadFailed) yield break;
        if (states.IsRaidBattleGame()) states.playerCharactorIDs[1] = Think.GetCharactorIDWithLevel(Settings.raid_com_level);
        if (!states.IsStoryBattleGame()) yield break;
        states.offline_rounds = Settings.story_rounds;
        states.playerCharactorIDs[1] = Think.GetCharactorIDWithLevel(Settings.story_com_level);
    }
}
