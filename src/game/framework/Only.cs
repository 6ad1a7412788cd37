namespace Zuvanta.Framework;

/// <summary>Finds the one component of a kind that outlives scenes; see <see cref="Only{T}"/>.</summary>
static class Only
{
    /// <summary>The only one, made now if need be.</summary>
    /// <param name="parent">Where it is made; it lives with the present scene unless another place is given.</param>
    public static T Get<T>(SceneObject? parent = null) where T : Component, new() =>
        Only<T>.Current ?? Stage.Place(new SceneObject(typeof(T).Name) { Components = { new T() } }, parent).Get<T>()!;
}
