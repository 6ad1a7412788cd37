namespace Zuvanta.Api;

// Who stands where in a ranking. Places are counted from 0.
public partial class OutGameAPIDataManager
{
    public sealed class GetRankingResponseFormat
    {
        public int err;
        public RankingChildFormat? ranking;

        /// <summary>The number of the week that was asked for, from 0 for the player's first one, and how many there are; below 0 for a ranking that isn't by weeks.</summary>
        public int now_week_id = -1, all_week_cnt;

        public string csrf_token = "";
    }

    /// <summary>Where the player stands, and the page of twenty on which that is.</summary>
    public sealed class RankingChildFormat
    {
        public int? total_ranking_cnt;

        /// <summary>Below 0 if the player isn't in it.</summary>
        public int? ranking_num = -1;

        public long? score;
        public string title = "";
        public RankingChildDataFormat[] data = [];

        /// <summary>What is counted: 0 for the score of the rank, 1 for wins, 2 for medals, 3 for dans.</summary>
        public int icon;

        /// <summary>How much the player supports each girl.</summary>
        public Dictionary<string, int> badge_info = [];
    }

    /// <summary>One place of a ranking.</summary>
    public sealed class RankingChildDataFormat
    {
        public string user_id = "", player_name = "";
        public int? ranking_num;
        public long? score;
        public string title = "", variation_id = "";

        /// <inheritdoc cref="RankingChildFormat.badge_info"/>
        public Dictionary<string, int> badge_info = [];
    }
}
