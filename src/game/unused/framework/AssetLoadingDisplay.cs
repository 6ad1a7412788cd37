using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>A text that pulses while something is being loaded.</summary>
public sealed class AssetLoadingDisplay : Component
{
    public required Label loadingText { get; init; }

    public void ShowLoadingDisplay() => Object.ActiveSelf = true;

    public void HideLoadingDisplay() => Object.ActiveSelf = false;

    protected override void OnFrame() => loadingText.Color = SKColors.White.Faded((float)Math.Abs(Math.Sin(Stage.Time)));
}
