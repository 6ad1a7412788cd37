namespace Zuvanta.Api;

/// <summary>One kind of request to the game server, and all in which it differs from the others.</summary>
/// <param name="Method">GET, POST or DELETE.</param>
/// <param name="Path">What follows "/api/v1/" in the address.</param>
public sealed record Endpoint(string Method, string Path)
{
    public Signature SignedBy { get; init; }

    /// <summary>Goes out when all earlier ones have been answered, so that each is signed with the token of the last.</summary>
    public bool IsQueued { get; init; }

    /// <summary>Names the player in the address.</summary>
    public bool HasUserID { get; init; }

    /// <summary>Seconds that it waits for the player to be signed in; none if it doesn't matter.</summary>
    public float? SignInPatience { get; init; }

    /// <summary>After that wait it goes out all the same instead of failing.</summary>
    public bool IsSentAnyway { get; init; }

    /// <summary>Signs the player in again if need be.</summary>
    public bool RenewsSignIn { get; init; }

    /// <summary>Any HTTP status below 400 is a success, and not only 200.</summary>
    public bool TakesAnySuccess { get; init; }

    /// <summary>A failure is told to the player, who may have the request repeated.</summary>
    public bool HasDialog { get; init; }

    /// <summary>The code of a reply with nothing in it; without one such a reply fails in silence.</summary>
    public int? EmptyCode { get; init; } = OutGameAPIDataManager.UnreadableCode;

    /// <summary>How the server knows who asks.</summary>
    public enum Signature
    {
        /// <summary>Not at all.</summary>
        None,

        /// <summary>By the key of this copy of the game.</summary>
        Key,

        /// <summary>By that key and as <see cref="Player"/>, where the key alone would let anybody spend what others own.</summary>
        KeyAndPlayer,

        /// <summary>By the word of its developers.</summary>
        Developer,

        /// <summary>By the signed-in player's id and the token of the last reply.</summary>
        Player,
    }
}
