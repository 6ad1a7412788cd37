using System.Text.Json.Serialization;

namespace Zuvanta.Api;

// What can be played beside ranked matches: events, the competition, and who leads. Times are milliseconds since 1970 in UTC.
public partial class OutGameAPIDataManager
{
    public sealed class GetBattleInfoResponse
    {
        /// <summary>Below 0 when there is none.</summary>
        public int err;

        public MVP? mvp;
        public EventItem[] event_battle = [];
        public DojoBattle? dojo_battle;

        /// <summary>One button each on the window where rankings are chosen.</summary>
        public RankingItem[] ranking = [];

        /// <summary>Of the competition: type "0" for the girls, "1" for players.</summary>
        public RankingItem[] dojo_ranking = [];

        public string csrf_token = "";

        public sealed class MVP
        {
            /// <summary>Stand for all girls, for none, and for a rank that is still being counted.</summary>
            public const string Everybody = "999", Nobody = "998", Counting = "997";

            /// <summary>The girl who leads each battle rank, from the first.</summary>
            public string[] mvp_char_id = [];

            /// <summary>All ranks are being counted.</summary>
            public bool aggregate;

            public long remain_time;
        }

        /// <summary>Something that is open for a while and may have a condition.</summary>
        public abstract class Contest
        {
            public int event_mode;
            public string help_id = "", text = "", imgUrl = "", entry_text = "", room_type = "", rule_text = "";

            /// <summary>1 if the player's battle rank has to be <see cref="entry_value"/> at least.</summary>
            public int entry_type;

            public int entry_value, game_count;

            /// <summary>Its end is shown, and holds.</summary>
            public bool disp_period;

            public long start, end;
        }

        /// <summary>Mode 1 is played against others, 2 is a raid against the computer, 3 is like 1 with medals of its own.</summary>
        public sealed class EventItem : Contest
        {
            public string event_id = "";
            public int event_type;
            public EventMode1Data? event_mode_1_data;
            public EventMode2Data? event_mode_2_data;

            [JsonIgnore]
            public bool IsRaid => event_mode == 2;

            /// <summary>What holds for its matches; none if the server hasn't told.</summary>
            [JsonIgnore]
            public EventModeData? Terms => IsRaid ? event_mode_2_data : event_mode_1_data;

            /// <summary>What both kinds of events have.</summary>
            public abstract class EventModeData
            {
                /// <summary>Price of a battle; none for a value of 0.</summary>
                public int cost_type, cost_value;

                public string cost_ticket = "";

                /// <summary>Outfit in which the girl of the event appears; none for the player's own.</summary>
                public string? disp_main_character;

                /// <summary>Where the buttons of the event lead.</summary>
                public string jump_gacha = "", jump_story = "", jump_ranking = "";

                public bool clear_story;

                /// <summary>Battles that cost nothing.</summary>
                public int remain_battle_count;

                /// <summary>When the battles end, if that is before the event does; 0 if not.</summary>
                public long event_end;

                public float support_bonus_value, max_support_bonus_value, win_bonus_value, koikoi_bonus_value;

                /// <summary>Outfits that bring more, and how much.</summary>
                public string[] bonus_main_variation = [], bonus_sub_variation = [], bonus_sub2_variation = [];

                public float bonus_main_variation_value, bonus_sub_variation_value, bonus_sub2_variation_value;

                /// <summary>The bonuses are explained; the one for supporters multiplies with that for an outfit.</summary>
                public bool text_flag, support_dup;
            }

            public sealed class EventMode1Data : EventModeData
            {
                /// <summary>Price of better medals after a match.</summary>
                public int bonus_cost_type, bonus_cost_value;

                public string bonus_cost_ticket = "", bonus_up_item_id = "", serifu_text = "", event_ticket_id = "";

                /// <summary>What the player has.</summary>
                public int event_coin, event_ticket_num;

                public bool enable_bonus, subsc_in_message;
                public int remain_bonus_count;
                public float bonus_value;

                /// <summary>Medals from which the player is warned, and the most that one can have.</summary>
                public int warning_coin_num, max_event_coin_num;

                /// <summary>A finished table of bonuses in place of the computed one.</summary>
                public BonusText? bonus_text;
            }

            public sealed class EventMode2Data : EventModeData
            {
                public int remain_hp, max_hp, max_damage;

                /// <summary>How often the monster was beaten, by the player and by all.</summary>
                public int total_subjugation, all_total_subjugation;

                public BattleSelectPanel[] battle_select_panel = [];

                /// <summary>A level of difficulty.</summary>
                public sealed class BattleSelectPanel
                {
                    public string name = "", request_id = "";
                    public float damage_value;
                    public int add_koikoi_cnt_bonus, add_last_bonus;
                    public bool daily_battle_limit;
                }
            }

            public sealed class BonusText
            {
                public BonusInfoText[] info = [];
                public BonusInfoText? sum;
                public string[] footer = [];

                public sealed class BonusInfoText
                {
                    public int category;
                    public string text = "", t_value = "";
                    public bool enable;
                }
            }
        }

        /// <summary>The competition, whose ranks are called dan.</summary>
        public sealed class DojoBattle : Contest
        {
            public string dojo_id = "", cost_ticket = "", season_text = "";
            public int cost_type, cost_value, use_ticket_num, use_retry_ticket_num;
            public int dan;
            public Condition condition = new();
            public Record record = new();

            /// <summary>Matches are harder, with this outfit.</summary>
            public bool musha_training;

            /// <summary>None before the run begins.</summary>
            public string? musha_training_character;

            /// <summary>A run has begun.</summary>
            public bool try_now;

            public Leading? leading;

            /// <summary>Wins that raise the dan, and defeats that end the run.</summary>
            public sealed class Condition
            {
                public int rank_up, rank_reset;
            }

            public sealed class Record
            {
                public int win_count, lose_count;
            }

            public sealed class Leading
            {
                public string character = "";
                public int dan;
            }
        }

        public sealed class RankingItem
        {
            public string type = "", text = "";

            /// <summary>1 for days, 2 for weeks, 3 for seasons.</summary>
            public int mode;

            public bool disp_period;
            public long start, end, calc_start, calc_end;
        }
    }

    public sealed class PostBattleContinueResponse
    {
        public int err, remain_battle_count, remain_paid_gem, remain_free_gem, remain_coin;
        public string csrf_token = "";
    }

    public sealed class GetDojoBattleRewardResponse
    {
        public int err;
        public RewardItem[] rewards = [];
        public string csrf_token = "";

        public sealed class RewardItem
        {
            /// <summary>The dan, from 0.</summary>
            public int no;

            public ItemDataJSONFormat[] items = [];
        }
    }
}
