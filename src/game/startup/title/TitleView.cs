using SkiaSharp;

namespace Zuvanta.Startup;

/// <summary>What can be seen at the title: its picture and its buttons.</summary>
public sealed class TitleView : Component
{
    static readonly SKColor TestColour = new(0xBF, 0xFF, 0xBF);

    /// <summary>Seconds in which the title appears, and in which its buttons go.</summary>
    public const float Seconds = 0.62f;

    public required DownloadHelper Download { get; init; }

    /// <summary>The girls, the sea and the name of the game.</summary>
    public required SceneObject TitleObject { get; init; }

    /// <summary>Lies over the title while it appears.</summary>
    public required SceneObject TitleFade { get; init; }

    /// <summary>Everything that can be pressed.</summary>
    public required SceneObject Buttons { get; init; }

    /// <summary>Only for players who have an account.</summary>
    public required SceneObject[] ForPlayers { get; init; }

    /// <summary>Only for those who have none.</summary>
    public required SceneObject[] ForNewcomers { get; init; }

    /// <summary>The title waits for the player.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>The picture comes out of the dark.</summary>
    public void Appear()
    {
        TitleObject.ActiveSelf = true;
        Run(ControllerBase.fadeAnimAsync(TitleFade, 1, 0, Seconds));
    }

    /// <summary>The buttons come, and the title waits for the player.</summary>
    public void ShowButtons(bool isFirst)
    {
        foreach (var part in ForPlayers) part.ActiveSelf = !isFirst;
        foreach (var part in ForNewcomers) part.ActiveSelf = isFirst;
        // Who tries things out sees that this isn't the server of the players.
        Buttons.Find<Label>("Text_Tap/text")!.Color = OutGameAPIDataManager.isTestSvr ? TestColour : SKColors.White;
        Buttons.ActiveSelf = true;
        Run(ControllerBase.fadeAnimAsync(Buttons, 0, 1, Seconds));
        IsWaiting = true;
    }

    /// <summary>The buttons sink while the game goes on.</summary>
    public void Leave()
    {
        IsWaiting = false;
        Buttons.ActiveSelf = false;
    }
}
