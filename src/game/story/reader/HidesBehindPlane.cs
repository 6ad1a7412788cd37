namespace Zuvanta.Story;

/// <summary>Takes the words away while a plane of colour closes the stage, and leaves them alone while it only tints it.</summary>
public sealed class HidesBehindPlane : Component
{
    /// <summary>From this opacity on, the plane is a curtain and no longer light.</summary>
    const float Curtain = 0.8f;

    public required Fill plane { get; init; }

    protected override void OnLateFrame() => Get<Group>()!.Alpha = Math.Clamp((1 - plane.Alpha) / (1 - Curtain), 0, 1);
}
