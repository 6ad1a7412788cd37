namespace Zuvanta.Online;

// Who a player is on the battle server. The names are the keys of its messages.
public partial class NetworkDataUserInfo
{
    /// <summary>What a player has reached in one kind of room.</summary>
    public sealed partial class Rating
    {
        public int rank = -1;
        public int rating = 1000, max_rating = 1000;
        public int ranking = -1, max_ranking = -1, total_cnt_ranking;
        public int cnt_win, cnt_lose, cnt_draw;
        public bool renzoku_win_flag = true;
        public int renzoku_cnt_win, max_renzoku_cnt_win;

        /// <summary>Moving first and second, against people and against computers.</summary>
        public SubRating sente = new(), gote = new(), human = new(), bot = new();
    }

    public sealed partial class SubRating
    {
        public int rating = 1000;
        public int cnt_win, cnt_lose, cnt_draw;
    }
}
