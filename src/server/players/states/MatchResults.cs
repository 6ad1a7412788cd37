using Zuvanta.Online;

namespace Zuvanta.Server.Players;

/// <summary>What the player's last online matches brought, and what can still be bought after them.</summary>
sealed class MatchResults : IPlayerState
{
    public static string Name => "results";

    /// <summary>By room.</summary>
    public Dictionary<string, Entry> rooms = [];

    public sealed class Entry
    {
        public NetworkGame.ResutData result = new();

        /// <summary>How many matches the player had played with this one.</summary>
        public int number;

        /// <summary>The rank score that the match has cost, and the rank before it.</summary>
        public int score_lost, rank_before;

        /// <summary>An extra reward, if there is one.</summary>
        public List<NetworkGame.ResutData.BonusItem> bonus = [];

        /// <summary>What it costs; without a price only supporters can have it.</summary>
        public Price? bonus_price;

        /// <summary>What has been bought. Nothing is sold twice.</summary>
        public bool has_bonus, is_guarded, has_returned;
    }
}
