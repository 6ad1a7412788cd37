namespace Zuvanta.Server.Players;

/// <summary>Who the player is.</summary>
sealed class Person : IPlayerState
{
    public static string Name => "person";

    public string name = "";

    public Birthday birth = new() { month = Birthday.Unknown };

    /// <summary>When the account was made, in milliseconds.</summary>
    public long started;

    /// <summary>Where messages for the player's device can be sent; empty for nowhere.</summary>
    public string push_token = "";
}
