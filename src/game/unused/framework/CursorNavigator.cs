namespace Zuvanta.Framework;

/// <summary>Links an item to its neighbours, for moving a cursor by keys or pad.</summary>
public sealed class CursorNavigator : Component
{
    /// <summary>Off: the cursor passes over the item.</summary>
    public bool isActive = true;

    public SceneObject? upObject, leftObject, downObject, rightObject;

    /// <summary>The nearest item in a direction that can be chosen; none at the edge.</summary>
    public SceneObject? GetNextObj(Dir dir)
    {
        var next = Neighbour(dir);
        var passed = new HashSet<CursorNavigator>();
        while (next?.Get<CursorNavigator>() is { isActive: false } off)
        {
            // Items that are switched off may form a ring.
            if (!passed.Add(off)) return null;
            next = off.Neighbour(dir);
        }
        return next;
    }

    SceneObject? Neighbour(Dir dir) => dir switch
    {
        Dir.Up => upObject,
        Dir.Left => leftObject,
        Dir.Down => downObject,
        Dir.Right => rightObject,
        _ => null,
    };

    public enum Dir { Up, Left, Down, Right }
}
