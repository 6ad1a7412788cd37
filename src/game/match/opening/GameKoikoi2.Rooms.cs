namespace Zuvanta.Match;

// What the room of an online game says: its rules, and how far the game has come.
public sealed partial class GameKoikoi2
{
    /// <summary>Events with this id are played without the yaku of the sake cup.</summary>
    const string SoberEvent = "2";

    /// <summary>The game in the room has begun, so that it is taken up again.</summary>
    static bool HasRecord => GlobalStates.networkDataRoomObj.client_param.kifu.Count > 0;

    /// <summary>Takes over the room's rules and, if the game is under way, plays it up to its present position.</summary>
    void EnterRoom()
    {
        Desktop.KeepsScreenOn = true;
        var room = GlobalStates.networkDataRoomObj;
        var rules = GetRuleSetting();
        rules.Clear();
        rules.roundMode = room.IsCompetition() ? RuleSettingKoikoi.RoundMode.Competition : RuleSettingKoikoi.GetRoundMode(room.game_count);
        rules.timerMode = RuleSettingKoikoi.TimerMode.Timer30;
        rules.ippai = GetUserEventIDString() != SoberEvent;
        foreach (var (yaku, points) in room.rule) rules.yakuPointsOverrides[yaku] = points;
        if (room.start_mon.Count >= PLAYER_MAX) rules.startMon = [.. room.start_mon];
        if (HasRecord) Replay(room.client_param);
    }

    /// <summary>A word of the record that isn't legal is passed over.</summary>
    void Replay(NetworkDataRoomObj.ClientParam game)
    {
        think().Start(Think.RuleType.Koikoi, (uint)game.kifu[0]);
        SetDebugOutText();
        var bw = think().m_bw;
        ulong[] legal = new ulong[LibBrimwell.MaxActions];
        int? mover = null;
        foreach (ulong action in game.kifu.Skip(1))
        {
            if (!Think.FindAction(action, legal, bw.GetActions(legal))) continue;
            mover = bw.GetGameState() == GameState.PileMove ? bw.GetPlayerToMove() : null;
            bw.MakeAction(action);
        }
        ShowPoints();

        var states = GetGameStates();
        game.extra.koikoiCount.CopyTo(states.koikoiCount, 0);
        game.extra.koikoiTotalCount.CopyTo(states.koikoiTotalCount, 0);
        game.extra.gameTimeoutCount.CopyTo(states.gameTimeoutCount, 0);
        // The counters came with the last action and are those before it.
        if (game.kifu[^1] == Brimwell.ACTION_KOIKOI)
        {
            int caller = 1 - bw.GetPlayerToMove();
            CountKoikoi(caller);
            RuleExtraCheckKoikoi(caller);
        }
        else if (mover is { } player)
        {
            think().GetStatus();
            RuleExtraCheckYaku(player);
        }
        Run(PlayBGMCoroutine(states.koikoiCount.Any(static count => count > 0) ? PlayingBGMType.Koikoi : PlayingBGMType.Normal));
    }
}
