namespace Zuvanta.Table;

/// <summary>Lays the own fill over the table as far as one of some pieces can be seen, so that the night comes and goes with them.</summary>
public sealed class DarkensWith : Component
{
    public required IReadOnlyList<SceneObject> Pieces { get; init; }

    /// <summary>How dark it gets, from 0 to 1.</summary>
    public float Most { get; init; } = 1;

    protected override void OnLateFrame() => Get<Fill>()!.Alpha = Most * Pieces.Max(static piece => piece.IsActive ? piece.Get<Group>()!.Alpha : 0);
}
