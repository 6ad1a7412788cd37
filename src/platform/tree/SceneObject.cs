namespace Zuvanta.Platform;

/// <summary>
/// A node of the scene tree: a name, a place, components and children, of which the later are drawn over the earlier.
/// Templates build it with initialisers; it comes to life when it is put under a parent that is in a scene.
/// </summary>
public sealed partial class SceneObject
{
    readonly List<Component> components = [];
    ChildCollection? children;
    ComponentCollection? componentView;
    SceneObject? parent;
    bool activeSelf = true;
    bool isRoot;

    public string Name { get; set; }

    public Rect Rect { get; }

    /// <summary>Sets all of <see cref="Rect"/>; for templates.</summary>
    public Place Place { set => Rect.Place = value; }

    public SceneObject? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    /// <summary>The children in drawing order. <c>Children = { … }</c> in an initialiser adds to them.</summary>
    public ChildCollection Children => children ??= new(this);

    /// <summary>The components. <c>Components = { … }</c> in an initialiser adds to them.</summary>
    public ComponentCollection Components => componentView ??= new(this);

    /// <summary>The own switch; the object is active only if all its parents are too.</summary>
    public bool ActiveSelf
    {
        get => activeSelf;
        set
        {
            if (activeSelf == value) return;
            activeSelf = value;
            RefreshActive();
            Layouts.Mark(parent);
        }
    }

    /// <summary>Whether the object is switched on together with all its parents and is in a scene.</summary>
    public bool IsActive { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Place among the brothers and sisters: 0 is drawn first, behind all others.</summary>
    public int SiblingIndex
    {
        get => parent?.ChildList.IndexOf(this) ?? 0;
        set
        {
            if (parent == null) return;
            parent.ChildList.Remove(this);
            parent.ChildList.Insert(Math.Clamp(value, 0, parent.ChildList.Count), this);
            Layouts.Mark(parent);
        }
    }

    /// <summary>Names from the root down to this object, for messages.</summary>
    public string PathText => parent == null ? Name : parent.PathText + "/" + Name;

    internal List<SceneObject> ChildList { get; } = [];
    internal RoutineList Routines { get; } = new();

    // Kept apart for the walks that drawing and tapping make over all objects.
    internal List<Graphic>? Graphics { get; private set; }
    internal Canvas? Canvas { get; private set; }
    internal Group? Group { get; private set; }
    internal Mask? Mask { get; private set; }
    internal LayoutGroup? Layout { get; private set; }
    internal SizeFitter? Fitter { get; private set; }

    public SceneObject(string name = "")
    {
        Name = name;
        Rect = new Rect(this);
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    /// <summary>Puts the object under another parent: with its local place, or so that it stays where it is seen.</summary>
    public void SetParent(SceneObject? newParent, bool keepWorld = false)
    {
        if (newParent == parent) return;
        if (IsDestroyed) throw new InvalidOperationException($"\"{Name}\" has been destroyed.");
        if (newParent is { IsDestroyed: true }) throw new InvalidOperationException($"\"{newParent.Name}\" has been destroyed.");
        for (var up = newParent; up != null; up = up.parent)
            if (up == this) throw new InvalidOperationException($"\"{Name}\" can't become its own descendant.");
        var world = keepWorld ? Rect.ToWorld : default;
        Detach();
        parent = newParent;
        newParent?.ChildList.Add(this);
        Rect.MarkDirty();
        if (keepWorld) Rect.Restore(world);
        Layouts.Mark(newParent);
        RefreshActive();
    }

    public T Add<T>(T component) where T : Component
    {
        component.Join(this);
        components.Add(component);
        switch (component)
        {
            case Graphic graphic: (Graphics ??= []).Add(graphic); break;
            case Canvas canvas: Canvas = canvas; break;
            case Group group: Group = group; break;
            case Mask mask: Mask = mask; break;
            case LayoutGroup layout: Layout = layout; break;
            case SizeFitter fitter: Fitter = fitter; break;
        }
        if (IsActive)
        {
            component.Wake();
            if (component.Enabled && IsActive) component.SetOn(true);
        }
        return component;
    }

    /// <summary>The first component of a type (or with an interface) on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>The component of a type; it is added if the object hasn't got one.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add(new T());

    /// <summary>The first component of a type on this object or below it, inactive ones included.</summary>
    public T? GetInChildren<T>() where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in ChildList)
            if (child.GetInChildren<T>() is { } found) return found;
        return null;
    }

    /// <summary>All components of a type on this object and below it, inactive ones included, in drawing order.</summary>
    public List<T> GetAllInChildren<T>() where T : class
    {
        var found = new List<T>();
        Collect(found);
        return found;
    }

    /// <summary>The nearest component of a type on this object or above it.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var up = this; up != null; up = up.parent)
            if (up.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>An object below this one by its path of exact names, "a/b c/d"; inactive ones are found too.</summary>
    public SceneObject? Find(string path)
    {
        var names = path.AsSpan();
        int slash = names.IndexOf('/');
        var first = slash < 0 ? names : names[..slash];
        foreach (var child in ChildList)
        {
            if (!first.SequenceEqual(child.Name)) continue;
            if (slash < 0) return child;
            if (child.Find(path[(slash + 1)..]) is { } found) return found;
        }
        return null;
    }

    /// <summary>A component of an object below this one, by path; none if either is missing.</summary>
    public T? Find<T>(string path) where T : class => Find(path)?.Get<T>();

    /// <summary>The first object of a name anywhere below this one.</summary>
    public SceneObject? FindDeep(string name)
    {
        foreach (var child in ChildList)
        {
            if (child.Name == name) return child;
            if (child.FindDeep(name) is { } found) return found;
        }
        return null;
    }

    /// <summary>Takes the object out of the tree at once; its components are told before this returns.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        var oldParent = parent;
        Detach();
        Layouts.Mark(oldParent);
        RefreshActive();
        End();
    }

    public void DestroyChildren()
    {
        for (int i = ChildList.Count - 1; i >= 0; i--)
            if (i < ChildList.Count) ChildList[i].Destroy();
    }

    /// <summary>Makes this object the top of a living tree.</summary>
    internal void BecomeRoot()
    {
        isRoot = true;
        RefreshActive();
    }

    internal void Remove(Component component)
    {
        components.Remove(component);
        if (component is Graphic graphic) Graphics?.Remove(graphic);
        if (Canvas == component) Canvas = null;
        if (Group == component) Group = null;
        if (Mask == component) Mask = null;
        if (Layout == component) Layout = null;
        if (Fitter == component) Fitter = null;
    }

    void Detach()
    {
        parent?.ChildList.Remove(this);
        parent = null;
        Rect.MarkDirty();
    }

    void RefreshActive()
    {
        bool active = activeSelf && !IsDestroyed && (isRoot || parent is { IsActive: true });
        if (active == IsActive) return;
        IsActive = active;
        // Callbacks may switch this object again or change the lists, so each step asks anew.
        for (int i = 0; i < components.Count && IsActive == active; i++)
        {
            var component = components[i];
            if (active) component.Wake();
            if (IsActive == active && component.Enabled) component.SetOn(active);
        }
        if (IsActive != active) return;
        if (!active) Routines.StopAll();
        for (int i = 0; i < ChildList.Count && IsActive == active; i++) ChildList[i].RefreshActive();
    }

    void End()
    {
        for (int i = components.Count - 1; i >= 0; i--) components[i].End();
        for (int i = ChildList.Count - 1; i >= 0; i--)
        {
            ChildList[i].IsDestroyed = true;
            ChildList[i].End();
        }
    }

    void Collect<T>(List<T> found) where T : class
    {
        foreach (var component in components)
            if (component is T match) found.Add(match);
        foreach (var child in ChildList) child.Collect(found);
    }

    public override string ToString() => PathText;
}
