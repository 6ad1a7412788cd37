namespace Zuvanta.Events;

/// <summary>How much a great one still weeps, as water in a pipe.</summary>
public sealed class RainPipe : Component
{
    /// <summary>Shares from which the water has another colour.</summary>
    const float Middle = 0.5f, Low = 0.2f;

    /// <summary>The water is moved out of the pipe to the left.</summary>
    public required Picture Water { get; init; }

    public required Label Left { get; init; }

    public required Label Full { get; init; }

    /// <summary>Shows the water at rest, where an exact half has the colour of less.</summary>
    public void Show(int left, int full)
    {
        float share = full > 0 ? Math.Clamp((float)left / full, 0, 1) : 0;
        Show(left, full, share);
        if (share == Middle) Water.Address = "ui/rain-middle";
    }

    /// <param name="share">How full it is seen, while the water runs.</param>
    public void Show(int left, int full, float share)
    {
        float width = Water.Object.Parent!.Rect.Width;
        Water.Address = share >= Middle || full <= 0 ? "ui/rain-high" : share >= Low ? "ui/rain-middle" : "ui/rain-low";
        Water.Rect.Position = Water.Rect.Position with { X = -Water.Rect.Width * (1 - share) };
        Left.Text = $"{left:N0}";
        Full.Text = $"{full:N0}";
        // The number rides on the water's edge, clear of the umbrella at the one end and of the full number at the other.
        Left.Rect.Position = Left.Rect.Position with { X = Math.Clamp(width * share - 60, 90, width - 330) };
    }
}
