namespace Zuvanta.Engine;

/// <summary>What the engine game waits for.</summary>
public enum GameState
{
    /// <summary>The seat to move plays a card from its hand.</summary>
    HandMove = 0,

    /// <summary>The same seat plays the top card of the draw pile.</summary>
    PileMove = 1,

    /// <summary>The koi-koi decision, or exhausted hands that await scoring.</summary>
    RoundEnd = 2,

    /// <summary>One seat held a dealt yaku and has been paid for it.</summary>
    EarlyRoundEnd = 3,

    /// <summary>The deal is void and the round is dealt again.</summary>
    RoundCancelled = 4,

    GameOver = 5,
}
