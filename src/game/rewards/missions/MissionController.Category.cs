namespace Zuvanta.Rewards;

public partial class MissionController
{
    /// <summary>A tab with its goals.</summary>
    /// <param name="tab">Hangs below the list; none for what has been done.</param>
    public sealed partial class Category(Category.id cid, SceneObject? tab)
    {
        public id cid { get; } = cid;

        public SceneObject? tab { get; } = tab;

        public List<Item> items { get; } = [];

        /// <summary>How many of them have been reached.</summary>
        public int clearCnt { get; private set; }

        /// <summary>How many of their rewards have been taken.</summary>
        public int recivedCnt { get; private set; }

        public bool IsReady => recivedCnt < clearCnt;

        /// <summary>The tab on which a goal belongs.</summary>
        public static int getCategoryID(string mission_id) => mission_id.Length > 1 ? mission_id[1] - '0' : 0;

        /// <summary>Whether the player supports any girl.</summary>
        public static bool isUserSupporter(UserDataJSONFormatChild user_data) => user_data.support.Values.Any(static support => support.flag);

        /// <param name="counts">False for goals that only supporters can reach, while the player is none.</param>
        internal void Count(bool counts)
        {
            clearCnt = counts ? items.Count(static row => row.clearFlag) : 0;
            recivedCnt = items.Count(static row => row.recivedFlag);
            if (tab?.Find("icon_action") is { } badge) badge.ActiveSelf = IsReady;
        }

        /// <summary>What has been seen isn't new the next time.</summary>
        internal void Leave()
        {
            foreach (var row in items) row.is_new = false;
        }

        /// <summary>The digit under which the server lists goals.</summary>
        public enum id { none, daily, normal, beginner, supporter, limited, Event, log }
    }
}
