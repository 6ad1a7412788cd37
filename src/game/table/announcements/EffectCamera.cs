namespace Zuvanta.Table;

/// <summary>Marks a layer of an effect that is to be seen. Of several, the one named <see cref="FrontName"/> comes before the girl.</summary>
public sealed class EffectCamera : Component
{
    public const string FrontName = "Main Camera_F";

    /// <summary>Brings the layer to the place where it is seen.</summary>
    public void ShowIn(SceneObject target)
    {
        Object.SetParent(target);
        target.ActiveSelf = true;
    }
}
