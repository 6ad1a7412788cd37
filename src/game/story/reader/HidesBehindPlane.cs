namespace Zuvanta.Story;

/// <summary>Takes the empty message away while a plane of colour closes the stage. What somebody says in the dark can be read.</summary>
public sealed class HidesBehindPlane : Component
{
    /// <summary>From this opacity on, the plane is a curtain and no longer light.</summary>
    const float Curtain = 0.8f;

    public required Fill plane { get; init; }

    protected override void OnLateFrame() =>
        Get<Group>()!.Alpha = StoryScriptManager.GetInstance() is { IsTelling: true } ? 1 : Math.Clamp((1 - plane.Alpha) / (1 - Curtain), 0, 1);
}
