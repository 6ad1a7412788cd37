namespace Zuvanta.Match;

// What the controller counts in.
public sealed partial class GameKoikoi2
{
    /// <summary>What the match is doing.</summary>
    public enum Mode
    {
        None = -1,
        In, Start, OyaSelect, RoundStart, LoadStart, Branch,
        HandSelect, BafudaSelect0, HandMove, PileOpen, BafudaSelect1, PileMove, AifudaMove,
        EarlyRoundEnd, RoundCancelled, YakuMatch, YakuMatchRoundEnd, FlowRoundEnd, CancelRoundEnd,
        NetworkRecieveWait, NetworkRecieveWaitHandMove, NetworkRecieveWaitPileMove, NetworkServerEnd,
        GiveUp, Main, Out, End, Max,
    }

    /// <summary>How a round ended.</summary>
    public enum RouneEndType
    {
        None = -1,

        /// <summary>With a yaku, made or dealt.</summary>
        YakuMatch,

        /// <summary>Without a new one when the cards were used up.</summary>
        Flow,

        /// <summary>By a deal that doesn't count.</summary>
        Cancel,
    }

    public enum PlayingBGMType { None, Normal, Koikoi }

    /// <summary>What the latest message of a move in an online game is about.</summary>
    public enum NETWORK_PUT_TYPE
    {
        None = -1, Seed, ActionHandMove, ActionPileMove, RecieveActionHandMove, RecieveActionPileMove,
        RoundEnd, RecieveRoundEnd, GiveUp, RecievePlayerTeban,
    }
}
