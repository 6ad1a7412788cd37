using System.Numerics;

namespace Zuvanta.Shell;

/// <summary>While this is there, a place on the bottom bar has only its left half.</summary>
/// <param name="contents">What stands in the middle of the place.</param>
sealed class HalvesPlace(SceneObject place, params SceneObject[] contents) : Component
{
    const float Half = Kit.BarStep / 2;

    protected override void OnEnable() => Widen(-Half);

    protected override void OnDisable() => Widen(Half);

    void Widen(float by)
    {
        place.Rect.Width += by;
        foreach (var part in (SceneObject[])[place, .. contents]) part.Rect.Position += new Vector2(by / 2, 0);
    }
}
