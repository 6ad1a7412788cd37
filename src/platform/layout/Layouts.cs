namespace Zuvanta.Platform;

/// <summary>Arranges what layout groups hold, once a frame and only where something has changed.</summary>
public static class Layouts
{
    static readonly HashSet<SceneObject> marked = [];
    static readonly List<SceneObject> working = [];

    /// <summary>Notes that the contents of an object have changed, if anything arranges them. What isn't active is arranged once it is.</summary>
    public static void Mark(SceneObject? subject)
    {
        if (subject is not { IsActive: true } || !IsArranged(subject)) return;
        // What is arranged inside something that is arranged too is done from the top.
        while (subject.Parent is { } parent && IsArranged(parent)) subject = parent;
        marked.Add(subject);
    }

    internal static void Refresh()
    {
        foreach (var group in Stage.FindAll<LayoutGroup>()) group.NoticeSize();
        // Arranging may fit sizes that concern a group further up; a few rounds settle that.
        for (int round = 0; round < 4 && marked.Count > 0; round++)
        {
            working.AddRange(marked);
            marked.Clear();
            foreach (var subject in working)
                if (subject.IsActive) Arrange(subject);
            working.Clear();
        }
    }

    static bool IsArranged(SceneObject subject) => subject.Layout != null || subject.Fitter != null;

    static void Arrange(SceneObject subject)
    {
        subject.Layout?.SetWidths();
        foreach (var child in subject.ChildList)
            if (child.ActiveSelf) Arrange(child);
        subject.Fitter?.Fit();
        subject.Layout?.Arrange();
    }
}
