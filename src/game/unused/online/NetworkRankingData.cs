namespace Zuvanta.Online;

/// <summary>A place in the battle server's ranking. The names are the keys of its message.</summary>
public sealed class NetworkRankingData
{
    public string user_id = "", name = "";

    /// <summary>−1 while it isn't known.</summary>
    public int rating = -1, ranking = -1;
}
