namespace Zuvanta.Online;

/// <summary>The own part in the present online game.</summary>
public sealed class NetworkDataUserInfo
{
    public string user_id = "";

    /// <summary>Seconds for an own turn.</summary>
    public int moti_sec;

    public void Clear()
    {
        user_id = "";
        moti_sec = 0;
    }
}
