namespace Zuvanta.Match;

// What missions and raids count in a match.
public sealed partial class GameKoikoi2
{
    /// <summary>The mission counter for a call of koi-koi.</summary>
    const int MissionKoikoi = 13;

    /// <summary>Adds to a mission counter. Only games online and raid battles count.</summary>
    public Steps SendMissionCoroutine(int vid, int value)
    {
        if (!GetGameStates().IsNetworkGame() && !GetGameStates().IsRaidBattleGame()) yield break;
        yield return Wait.For(MissionManager.connectMissionUpdateAsync(vid, value, GetVariationID(GlobalStates.GetPlayerTeban())));
    }

    /// <summary>Counts the yaku that the own player holds when the other gives up.</summary>
    Steps SendYakuMissionsCoroutine()
    {
        int own = GlobalStates.GetPlayerTeban();
        for (int yaku = 0; yaku < (int)Yakus.Teshi; yaku++)
        {
            int mission = ResultView2.yakuMissionIDs[yaku];
            if (mission > 0 && think().m_yakuMatch[own, yaku] > 0) yield return Wait.For(SendMissionCoroutine(mission, 1));
        }
    }

    /// <summary>Tells the player if the competition is over to which the match belonged. Its result isn't asked for then.</summary>
    bool LeavesClosedCompetition()
    {
        if (!GetGameStates().IsNetworkGame() || !GetRuleSetting().IsCompetition) return false;
        var start = DateTimeOffset.FromUnixTimeMilliseconds(GlobalStates.networkDataRoomObj.start_time);
        if (BattleButtonCompetitionController.GetCurrentItem(start.UtcDateTime) != null) return false;
        NetworkErrorMsgBox(PeriodOverMessage, 0);
        return true;
    }

    /// <summary>The damage that a match does in a raid; each event counts it its own way.</summary>
    public static int RaidCalcDamagePoint(bool isWin, bool isGiveUp) => GetGameStates().raid_event_id switch
    {
        "7" => Event007GameEnd.CalcDamagePoint(isWin, isGiveUp),
        "12" => Event012GameEnd.CalcDamagePoint(isWin, isGiveUp),
        _ => 0,
    };

    /// <summary>The event's window with the damage is the way out of a raid battle. As long as no event has one, the table is simply left.</summary>
    Steps RaidShowGameEndCoroutine(bool isWin, bool isGiveUp)
    {
        SceneBack();
        yield break;
    }
}
