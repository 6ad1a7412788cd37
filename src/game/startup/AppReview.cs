namespace Zuvanta.Startup;

/// <summary>Asks for a review of the game, now and then.</summary>
public static partial class AppReview
{
    /// <summary>A part of the player's local settings.</summary>
    public sealed class Data
    {
        /// <summary>When the player was last asked.</summary>
        public DateTime lastDateTime;
    }
}
