namespace Zuvanta.Framework;

/// <summary>Links an item to its neighbours, for moving a cursor by keys or pad.</summary>
public sealed class CursorNavigator : Component
{
    public enum Dir { Up, Left, Down, Right }

    /// <summary>Off: the cursor passes over the item.</summary>
    public bool isActive = true;

    public SceneObject? upObject, leftObject, downObject, rightObject;

    /// <summary>The nearest item in a direction that can be chosen; none at the edge.</summary>
    public SceneObject? GetNextObj(Dir dir)
    {
        var next = Neighbour(dir);
        // A ring of items that are all switched off leads back here.
        for (var passed = next?.Get<CursorNavigator>(); passed is { isActive: false }; passed = next?.Get<CursorNavigator>())
        {
            next = passed.Neighbour(dir);
            if (next == Object || next == passed.Object) return null;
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
}
