namespace Zuvanta.Match;

// The exchange of moves with the battle server. Each own action is sent, and made when the server relays it.
public sealed partial class GameKoikoi2
{
    /// <summary>The connection outlives the table, as for another match in the same room.</summary>
    public bool IsNetworkNotDisconnect { get; set; }

    /// <summary>The friend at the other side wants to end the game.</summary>
    public bool IsNetworkFriendsEndGame { get; set; }

    public void StartPlayerTebanNetworkRecieve() { }

    public void StopPlayerTebanNetworkRecieve() { }

    public Steps NetworkRematchingCoroutine()
    {
        OnError();
        yield break;
    }

    /// <summary>Shows a stamp at a player's seat, in whichever view is in front.</summary>
    public bool ShowStamp(int teban, string stampID, bool isPlaySE)
    {
        var slots = PointView2.GetInstance() is { IsShow: true } points ? points.gameStamps
            : ResultView2.GetInstance() is { IsShow: true } result ? result.gameStamps
            : gameStamps;
        return slots[GetSeat(teban)].Show(stampID, isPlaySE);
    }

    Steps Network_ModeStartCoroutine()
    {
        if (HasRecord) SetMode(Mode.LoadStart);
        else OnError();
        yield break;
    }

    Steps NetworkSendGiveUpCoroutine()
    {
        OnError();
        yield break;
    }

    /// <summary>Sends an own action.</summary>
    void SendAction(NETWORK_PUT_TYPE type, ulong action) => OnError();

    /// <summary>Waits for the other player's hand card, or plays it if a computer sits there.</summary>
    void BeginOtherTurnOnline() => OnError();

    /// <inheritdoc cref="BeginOtherTurnOnline"/>
    void BeginOtherPileMoveOnline() => OnError();

    void DecideOnline(RouneEndType type) => OnError();

    void ReconnectAfterError(int code)
    {
        SetMode(Mode.None);
        NetworkErrorMsgBox($"再接続します...\n(データ受信エラー{code})", 2);
    }

    void OnError()
    {
        SetMode(Mode.None);
        NetworkErrorMsgBox("対戦が続行できません", 0);
    }

    void Disconnect() { }
}
