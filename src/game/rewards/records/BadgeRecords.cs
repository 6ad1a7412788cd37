namespace Zuvanta.Api;

public partial class OutGameAPIDataManager
{
    /// <summary>How much waits for the player.</summary>
    public sealed class BadgesReply
    {
        /// <summary>Rewards of goals, and presents in the box.</summary>
        public int mission_item_cnt, box_item_cnt;
    }
}
