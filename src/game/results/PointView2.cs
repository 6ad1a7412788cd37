namespace Zuvanta.Results;

/// <summary>Closes a match: the points of all rounds, the winner, what was earned, and the ways on.</summary>
public sealed class PointView2 : InputTargetBase
{
    /// <summary>The stamps of each seat while the view is open.</summary>
    public GameStampObj[] gameStamps = [];

    /// <summary>From the start of a show until the view has gone.</summary>
    public bool IsShow { get; set; }

    public static PointView2? GetInstance() => Stage.Find<PointView2>();

    /// <summary>The player with the higher total of the finished match; −1 if they are equal.</summary>
    public static int GetWinPlayerGameEnd()
    {
        var bw = GlobalStates.think.m_bw;
        int last = bw.GetCurrentRound() - 1;
        return bw.GetScore(last, 0).CompareTo(bw.GetScore(last, 1)) switch { > 0 => 0, < 0 => 1, _ => -1 };
    }

    public void Show(Action closeListener) => Show(false, -1, false, closeListener);

    /// <param name="giveUpPlayer">Turn index of the player who has left the match; −1 if nobody lost it by that.</param>
    public void Show(bool isGiveUp, int giveUpPlayer, bool isNetworkDisconnect, Action closeListener) { }

    public void Hide() { }

    /// <summary>The opponent doesn't want another match.</summary>
    public void OnNetworkRematchingCancel() { }
}
