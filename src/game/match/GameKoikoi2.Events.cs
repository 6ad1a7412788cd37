namespace Zuvanta.Match;

// What missions and raids count in a match.
public sealed partial class GameKoikoi2
{
    /// <summary>Adds to a mission counter. Only games online and raid battles count.</summary>
    public Steps SendMissionCoroutine(Deed vid, int value)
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
            var mission = ResultView2.yakuMissionIDs[yaku];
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

    /// <summary>Shows how the damage has come about and what it does. The way out of that view leads away from the table.</summary>
    Steps RaidShowGameEndCoroutine(bool isWin, bool isGiveUp)
    {
        string? address = GetGameStates().raid_event_id switch { "7" => Event007GameEnd.Address, "12" => Event012GameEnd.Address, _ => null };
        if (address != null)
        {
            var load = handleList.Load<Template>(address);
            yield return Wait.For(load);
            if (load.Result?.Place(PointView2.GetInstance()?.Object.Parent).Get<RaidGameEnd>() is { } view)
            {
                bool isClosed = false;
                view.Show(isWin, isGiveUp, raidBattleEndData?.count_info ?? [], () => isClosed = true);
                yield return Wait.Until(() => isLeaving || isClosed);
            }
        }
        // Without a view there would be nothing left to press.
        if (!isLeaving) SceneBack();
    }
}
