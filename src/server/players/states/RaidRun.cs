using Zuvanta.Online;

namespace Zuvanta.Server.Players;

/// <summary>How far the player has come with the great ones.</summary>
sealed class RaidRun : IPlayerState
{
    public static string Name => "raids";

    /// <summary>By the number of the festival.</summary>
    public Dictionary<string, Progress> events = [];

    public sealed class Progress
    {
        public int remain_hp;

        /// <summary>Great ones that have been calmed, and the most that a single match has done.</summary>
        public int fallen, most;

        /// <summary>The match that has begun; empty if there is none.</summary>
        public string pass = "";

        /// <summary>To which turn of the festival the pass belongs, against whom it is, and the supporter's factor.</summary>
        public int turn;

        public string opponent = "";
        public float support;

        /// <summary>The last match that has ended, and what it brought: games ask again until they hear of it.</summary>
        public string last_pass = "";

        public NetworkGame.RaidBattleEndData? last_result;
    }
}
