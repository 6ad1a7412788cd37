namespace Zuvanta.Framework;

/// <summary>Keeps the one component of a kind that there may be: it is made on first use, and any further one removes its own object.</summary>
static class Only<T> where T : Component, new()
{
    /// <summary>None until it is needed.</summary>
    public static T? Current { get; private set; }

    /// <param name="parent">Where it is made; it lives with the present scene unless another place is given.</param>
    public static T Get(SceneObject? parent = null) =>
        Current ?? Stage.Place(new SceneObject(typeof(T).Name) { Components = { new T() } }, parent).Get<T>()!;

    public static void Enter(T component)
    {
        if (Current == null) Current = component;
        else component.Object.Destroy();
    }

    public static void Leave(T component)
    {
        if (Current == component) Current = null;
    }
}
