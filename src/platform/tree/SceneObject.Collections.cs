/*
 * Shows an object's own child and component lists as live views, not copies, while adding goes
 * through the owner's SetParent and Add, so that initialisers keep the same rules as direct calls.
 */
using System.Collections;

namespace Zuvanta.Platform;

// What Children and Components hand out.
public sealed partial class SceneObject
{
    /// <summary>The children of an object, as a list and for initialisers.</summary>
    public sealed class ChildCollection(SceneObject owner) : IReadOnlyList<SceneObject>
    {
        public int Count => owner.ChildList.Count;

        public SceneObject this[int index] => owner.ChildList[index];

        /// <summary>
        /// A child that is already here keeps its place in the order, since SetParent returns
        /// early.
        /// </summary>
        public void Add(SceneObject child) => child.SetParent(owner);

        public void Add(IEnumerable<SceneObject> children)
        {
            // Don't pass another object's Children: SetParent takes the child out of that list,
            // and the walk throws at its next step.
            foreach (var child in children) child.SetParent(owner);
        }

        /// <summary>
        /// Being a struct, it lets foreach run without an allocation.
        /// </summary>
        public List<SceneObject>.Enumerator GetEnumerator() => owner.ChildList.GetEnumerator();

        IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => owner.ChildList.GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => owner.ChildList.GetEnumerator();
    }

    /// <summary>The components of an object, as a list and for initialisers.</summary>
    public sealed class ComponentCollection(SceneObject owner) : IReadOnlyList<Component>
    {
        public int Count => owner.components.Count;

        public Component this[int index] => owner.components[index];

        /// <summary>
        /// On an active object the component wakes inside this call, otherwise on activation.
        /// </summary>
        public void Add(Component component) => owner.Add(component);

        public List<Component>.Enumerator GetEnumerator() => owner.components.GetEnumerator();

        IEnumerator<Component> IEnumerable<Component>.GetEnumerator() => owner.components.GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => owner.components.GetEnumerator();
    }
}
