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

    /// <summary>What an online match earned.</summary>
    public sealed partial class ResutData
    {
        /// <summary>0 if the rest is valid.</summary>
        public int err;
    }

    /// <summary>What a raid battle earned.</summary>
    public sealed partial class RaidBattleEndData
    {
        /// <summary>0 if the rest is valid, 3 when the event is over.</summary>
        public int err;
    }
}
