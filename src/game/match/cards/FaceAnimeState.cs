namespace Zuvanta.Match;

/// <summary>What a card tells the player who has to choose.</summary>
public enum FaceAnimeState
{
    Default,

    /// <summary>This hand card can capture.</summary>
    Blink,

    /// <summary>Out of the question now.</summary>
    Black,

    /// <summary>The chosen card can take this one.</summary>
    UpDown,
}
