namespace Zuvanta.Shell;

/// <summary>While this is there, others stand further to the right.</summary>
sealed class PushesAside(float distance, params SceneObject[] others) : Component
{
    protected override void OnEnable() => Move(distance);

    protected override void OnDisable() => Move(-distance);

    void Move(float by)
    {
        foreach (var other in others) other.Rect.Position += new System.Numerics.Vector2(by, 0);
    }
}
