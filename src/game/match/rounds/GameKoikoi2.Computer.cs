namespace Zuvanta.Match;

// The computer's turn.
public sealed partial class GameKoikoi2
{
    /// <summary>The move that the computer makes now.</summary>
    public ulong SelectAction() => think().SelectAction(PlayingComputer());

    /// <summary>Finds the same move while the table goes on moving.</summary>
    Steps SelectActionCoroutine(Action<ulong> select)
    {
        var choice = think().BeginSelectAction(PlayingComputer());
        yield return Wait.Until(() => choice.IsCompleted);
        select(choice.Result);
    }

    int PlayingComputer()
    {
        var room = GlobalStates.networkDataRoomObj;
        // Whoever has left is played for as gently as possible.
        bool replacesPlayer = GetGameStates().IsNetworkGame() && (room.bot_change || room.IsBotWithTeban(Mover));
        return replacesPlayer ? Think.GetCharactorIDWithLevel(0) : GetGameStates().playerCharactorIDs[Mover];
    }

    /// <summary>Seconds for which the computer seems to think.</summary>
    public static float GetBotWait() => 1 + 4 * Random.Shared.NextSingle();

    Steps ComputerHandMoveCoroutine()
    {
        yield return Wait.For(ThinkCoroutine());
        yield return Wait.For(SelectActionCoroutine(action => actionHandMove = action));
        SetMode(Mode.HandMove);
    }

    /// <summary>The girls of stories and raids ponder over a choice; elsewhere the computer answers at once.</summary>
    Steps ThinkCoroutine()
    {
        var states = GetGameStates();
        bool ponders = states.IsRaidBattleGame() || states.IsStoryBattleGame();
        if (!ponders || think().m_actionCount < 2 || GlobalStates.networkDataRoomObj.bot_change) yield break;
        logoThinking.Show();
        yield return Wait.Seconds(GetBotWait());
        logoThinking.Hide();
    }

    /// <summary>Tells the debug overlay, if there is one, which deal this is and whom it favours.</summary>
    public void SetDebugOutText()
    {
        if (DebugOutCanvas.Show() is not { } overlay) return;
        string text = $"room_id:{GlobalStates.networkDataRoomObj.room_id}\nPlayerTeban:{GlobalStates.GetPlayerTeban()}";
        if (Think.isRuleSettingCompetition(Think.RuleType.Koikoi)) text += $", seed:{think().m_bw.GetSeed()}";
        else
        {
            int playouts = Math.Max(1, m_engineRlueServerInfo.engine_rule_playouts_v0);
            var evaluation = new Brimwell.CSeedEvaluation();
            think().m_bw.GetCurrentSeedEvaluation(playouts, evaluation);
            text += $"\nplayouts:{playouts}\n{evaluation}";
        }
        overlay.debugOutText.Text = text;
    }
}
