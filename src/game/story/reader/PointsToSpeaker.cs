namespace Zuvanta.Story;

/// <summary>The tail of the message: it points to the girl who speaks, and is away while nobody or everybody does.</summary>
public sealed class PointsToSpeaker : Component
{
    /// <summary>How near it may come to the ends of the paper, and to the slip with a name at the left one.</summary>
    const float Margin = 100, AfterName = 410;

    public required Picture picture { get; init; }

    protected override void OnLateFrame()
    {
        if (StoryScriptManager.GetInstance() is not { } script) return;
        var speaker = script.Speaker;
        picture.Enabled = speaker != null;
        if (speaker == null) return;
        float half = Object.Parent!.Rect.Width / 2, least = script.nameArea.Alpha > 0 ? AfterName : Margin;
        float wanted = speaker.Rect.Position.X, x = Math.Clamp(wanted, least - half, half - Margin);
        Rect.Position = Rect.Position with { X = x };
        // Its tip leans towards her.
        Rect.Scale = new(wanted < x ? -1 : 1, 1);
    }
}
