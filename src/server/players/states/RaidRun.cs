using Zuvanta.Online;

namespace Zuvanta.Server.Players;

/// <summary>How far the player has come in raid events.</summary>
sealed class RaidRun : IPlayerState
{
    public static string Name => "raids";

    public Dictionary<string, Progress> events = [];

    public sealed class Progress
    {
        public int remain_hp;

        /// <summary>Monsters that have fallen.</summary>
        public int fallen;

        /// <summary>The battle that was paid for; empty if there is none.</summary>
        public string pass = "";

        /// <summary>The last battle that has ended, and what it brought: games ask again until they hear of it.</summary>
        public string last_pass = "";

        public NetworkGame.RaidBattleEndData? last_result;
    }
}
