namespace Zuvanta.Collection;

/// <summary>Lets light run over a card of a high level, again and again.</summary>
public sealed class RareCard : Component
{
    /// <summary>Length of one flash, and seconds from one to the next.</summary>
    const float FlashSeconds = 0.8f, Interval = 6;

    /// <summary>Seconds since the flash; it begins at 0.</summary>
    float flashTimer = -0.6f;

    public required Gleam cardBG { get; init; }

    /// <summary>The rim, which lights up with the flash; none on a table, where cards have theirs already.</summary>
    public Picture? cardFrame { get; init; }

    /// <summary>Lets the first flash begin after some seconds.</summary>
    public void SetDelayTimer(float delay) => flashTimer = -delay;

    protected override void OnFrame()
    {
        flashTimer += Stage.Delta;
        if (flashTimer > Interval) flashTimer -= Interval;
        cardBG.Progress = Math.Clamp(flashTimer / FlashSeconds, 0, 1);
        if (cardFrame != null) cardFrame.Glow = MathF.Sin(cardBG.Progress * MathF.PI) * 0.6f;
    }
}
