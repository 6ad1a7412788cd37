namespace Zuvanta.Online;

/// <summary>The connection to the battle server.</summary>
public sealed partial class NetworkGame
{
    static readonly NetworkGame instance = new();

    public static NetworkGame GetInstance() => instance;

    /// <summary>Sends a stamp to the room; nothing without a connection.</summary>
    public void SendStamp(string uid, string stampID) { }

    public enum GameEndStatus { None = 0, GameEnd = 0, GiveUp = 1, Server_Timeout = 3, Server_Even = 4 }

    public enum RaidBattleEndResultStatus { Win, Draw, Lose, GiveUp }
}
