namespace Zuvanta.Api;

/// <summary>How far a request to the game server has come; made by whoever asks.</summary>
public class OutGameAPIRequestStatus
{
    public bool finished;

    /// <summary>0 after a success.</summary>
    public int errorCode;
}
