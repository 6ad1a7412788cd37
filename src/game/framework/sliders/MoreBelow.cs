namespace Zuvanta.Framework;

/// <summary>Shows its sign as long as a page goes on below what is seen of it.</summary>
public sealed class MoreBelow : Component
{
    /// <summary>Less than this is only an empty margin.</summary>
    const float LeastRest = 40;

    public required ScrollView page { get; init; }
    public required SceneObject sign { get; init; }

    protected override void OnFrame() => sign.ActiveSelf = page.Room.Y - page.Offset.Y > LeastRest;
}
