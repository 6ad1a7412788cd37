namespace Zuvanta.Match;

// The exchange of moves with the battle server.
public sealed partial class GameKoikoi2
{
    /// <summary>Result of the finished online game; none otherwise.</summary>
    public NetworkGame.ResutData? networkResultData { get; private set; }

    /// <summary>Result of the finished raid battle; none otherwise.</summary>
    public NetworkGame.RaidBattleEndData? raidBattleEndData { get; private set; }

    public void StartPlayerTebanNetworkRecieve() { }

    public void StopPlayerTebanNetworkRecieve() { }

    public Steps NetworkRematchingCoroutine()
    {
        yield break;
    }

    public bool ShowStamp(int teban, string stampID, bool isPlaySE) => false;
}
