namespace Zuvanta.Framework;

/// <summary>
/// Keeps the one component of a kind that there may be. It enters when it wakes and leaves when it is destroyed;
/// any further one removes its own object.
/// </summary>
static class Only<T> where T : Component
{
    /// <summary>None until there is one.</summary>
    public static T? Current { get; private set; }

    /// <summary>False for one too many, whose object has been removed.</summary>
    public static bool Enter(T component)
    {
        if (Current == null) Current = component;
        if (Current == component) return true;
        component.Object.Destroy();
        return false;
    }

    public static void Leave(T component)
    {
        if (Current == component) Current = null;
    }
}
