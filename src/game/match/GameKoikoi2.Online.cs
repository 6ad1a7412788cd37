namespace Zuvanta.Match;

// A match against somebody elsewhere. What goes to and fro is the business of the exchange.
public sealed partial class GameKoikoi2
{
    /// <summary>The connection outlives the table, as for another match in the same room.</summary>
    public bool IsNetworkNotDisconnect { get; set; }

    /// <summary>The friend at the other side wants to end the game.</summary>
    public bool IsNetworkFriendsEndGame { get; set; }

    MatchExchange Exchange => Object.GetOrAdd<MatchExchange>();

    public void StartPlayerTebanNetworkRecieve() => Exchange.Listen(true);

    public void StopPlayerTebanNetworkRecieve() => Exchange.Listen(false);

    public Steps NetworkRematchingCoroutine() => Exchange.RematchCoroutine();

    /// <summary>Shows a stamp at a player's seat, in whichever view is in front.</summary>
    public bool ShowStamp(int teban, string stampID, bool isPlaySE)
    {
        var slots = PointView2.GetInstance() is { IsShow: true } points ? points.gameStamps
            : ResultView2.GetInstance() is { IsShow: true } result ? result.gameStamps
            : gameStamps;
        return slots[GetSeat(teban)].Show(stampID, isPlaySE);
    }

    /// <summary>Plays a card from the hand that the server has relayed; the engine has made the action already.</summary>
    internal void PlayRelayedHand(ulong action)
    {
        actionHandMove = action;
        SetMode(Mode.HandMove);
    }

    /// <summary>The same for the card from the pile.</summary>
    internal void PlayRelayedPile(ulong action)
    {
        actionPileMove = action;
        SetMode(Mode.PileMove);
    }

    /// <summary>The same for a decision at the end of a round.</summary>
    internal void FollowRelayedDecision(RouneEndType type, int player, ulong action) => modeRoutine = Run(FollowDecisionCoroutine(type, player, action));

    internal Steps SendKoikoiMissionCoroutine() => SendMissionCoroutine(Deed.Koikoi, 1);

    Steps Network_ModeStartCoroutine()
    {
        Exchange.Open();
        if (HasRecord) SetMode(Mode.LoadStart);
        else yield return Wait.For(Exchange.StartCoroutine());
    }

    void ReconnectAfterError(int code)
    {
        SetMode(Mode.None);
        NetworkErrorMsgBox($"再接続します...\n(データ受信エラー{code})", 2);
    }
}
