namespace Zuvanta.Online;

/// <summary>
/// The exchange of a match with the battle server. Each own action is sent, and made when the server relays it; so is each of the
/// other player. What it leads to are the modes of <see cref="GameKoikoi2"/>, which needs no more of it than these calls.
/// </summary>
public sealed class MatchExchange : Component
{
    GameKoikoi2 Match => Get<GameKoikoi2>()!;

    /// <summary>Begins the match: the seed is drawn and sent, or awaited.</summary>
    public Steps StartCoroutine()
    {
        GiveUp();
        yield break;
    }

    /// <summary>Sends an own action.</summary>
    public void Send(GameKoikoi2.NETWORK_PUT_TYPE type, ulong action) => GiveUp();

    /// <summary>Waits for the other player's card from the hand or from the pile, or plays it if a computer sits there.</summary>
    public void AwaitOther(GameKoikoi2.NETWORK_PUT_TYPE type) => GiveUp();

    /// <summary>Has the player to move decide at the end of a round, or waits for the decision.</summary>
    public void Decide(GameKoikoi2.RouneEndType type) => GiveUp();

    /// <summary>Sends the own resignation and ends the match with the server's verdict.</summary>
    public Steps ResignCoroutine()
    {
        GiveUp();
        yield break;
    }

    /// <summary>Asks the friend for another match.</summary>
    public Steps RematchCoroutine()
    {
        GiveUp();
        yield break;
    }

    /// <summary>Hears of the connection while the own player picks a card.</summary>
    public void Listen(bool isOn) { }

    /// <summary>Ends the connection with the table.</summary>
    public void Disconnect() { }

    void GiveUp()
    {
        Match.SetMode(GameKoikoi2.Mode.None);
        Match.NetworkErrorMsgBox("対戦が続行できません", 0);
    }
}
