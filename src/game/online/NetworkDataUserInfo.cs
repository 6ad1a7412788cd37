using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>Who the own player is on the battle server.</summary>
public sealed partial class NetworkDataUserInfo
{
    public const int MOTI_SEC_DEFAULT = 30;
    public const int RATING_CREDIBILITY_CNT = 10;

    public string user_id = "";
    public string client_id = "";
    public string name = "";

    /// <summary>By kind of room.</summary>
    public Dictionary<string, Rating> rating = [];

    public bool guest;

    /// <summary>Seconds for an own turn.</summary>
    public int moti_sec = MOTI_SEC_DEFAULT;

    public void Clear() => JsonRecord.Copy(new NetworkDataUserInfo(), this);

    /// <summary>Takes over what the server tells. Of a damaged object it is what stands before the damage.</summary>
    public void ReadJson(JsonElement userInfo)
    {
        Clear();
        JsonRecord.TryRead(() => JsonRecord.Fill(this, userInfo));
    }

    partial class Rating
    {
        /// <summary>Whether there were enough games for the rating to mean something.</summary>
        public bool IsRatingCredibility() => cnt_win + cnt_lose + cnt_draw >= RATING_CREDIBILITY_CNT;
    }

    partial class SubRating
    {
        /// <inheritdoc cref="Rating.IsRatingCredibility"/>
        public bool IsRatingCredibility() => cnt_win + cnt_lose + cnt_draw >= RATING_CREDIBILITY_CNT;
    }
}
