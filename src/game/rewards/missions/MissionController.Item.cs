/*
 * Wraps one goal from the server for a row of a tab's list and turns its numbers into what the row
 * can tell. The flags are copied when the item is built, so taking a reward marks the item and not
 * the record beneath it. Filling the tabs builds new items, which drops the marks for new and
 * shown.
 */
namespace Zuvanta.Rewards;

public partial class MissionController
{
    public sealed partial class Category
    {
        /// <summary>A goal in the list.</summary>
        public sealed class Item(JSONMissionItem item)
        {
            public JSONMissionItem item { get; } = item;

            public bool clearFlag { get; } = item.clearFlag == true;

            /// <summary>
            /// Turns true once the server confirms the reward, while IsPast still reads the record,
            /// so a reward taken just now isn't mistaken for one from the log.
            /// </summary>
            public bool recivedFlag { get; internal set; } = item.recivedFlag == true;

            /// <summary>The list tells of what has been done.</summary>
            public bool IsPast => item.recivedFlag == true;

            /// <summary>The player sees it for the first time.</summary>
            public bool is_new { get; internal set; }

            /// <summary>Its row has been in sight.</summary>
            internal bool isShown;

            public static bool isCharType(string item_type) => item_type == ItemType.Outfit;

            /// <summary>How far the player is.</summary>
            public static ClearInfo getClearInfo(JSONMissionItem item)
            {
                var (first, second) = (item.standard_value1 ?? 0, item.standard_value2 ?? 0);
                bool isClear = item.clearFlag == true;
                // For 1 to 5 both values add up to the target. For 6 they are the ends of a range,
                // both counted: 3 and 7 give 5, a reversed pair gives 0.
                return item.comparison switch
                {
                    >= 1 and <= 5 => new(item.achieved_cnt, first + second, isClear),
                    6 => new(item.achieved_cnt, Math.Max(0, second - first + 1), isClear),
                    _ => new(0, 0, isClear),
                };
            }

            /// <summary>How much time is left.</summary>
            public static string getRemainingString(long end_date) => getRemainingString(end_date, DateTimeOffset.UtcNow);

            public static string getRemainingString(long end_date, DateTimeOffset now)
            {
                var left = DateTimeOffset.FromUnixTimeMilliseconds(end_date) - now;
                // Tells only the largest whole unit, cut off and not rounded: 47 hours give one
                // day. An end of zero or less lies before the present, so it falls through to the
                // last test, which parts it from deadlines that are over or under a minute away.
                return (int)left.TotalDays > 0 ? $"あと{(int)left.TotalDays}日"
                    : (int)left.TotalHours > 0 ? $"あと{(int)left.TotalHours}時間"
                    : (int)left.TotalMinutes > 0 ? $"あと{(int)left.TotalMinutes}分"
                    : end_date <= 0 ? "期限：なし" : "あと0分";
            }

            public static string getReceivedString(DateTime? recive_at) => recive_at?.ToLocalTime().ToString("yyyy/M/d") ?? "";

            /// <summary>What is done, and what there is to do.</summary>
            public readonly record struct ClearInfo(int cur, int max, bool isClear)
            {
                /// <summary>
                /// Casting before dividing makes 3 of 4 give 0.75 and not 0; without a target, any
                /// progress counts as full.
                /// </summary>
                public float Share => max > 0 ? Math.Clamp((float)cur / max, 0, 1) : cur > 0 ? 1 : 0;
            }
        }
    }
}
