namespace Zuvanta.Framework;

/// <summary>A layer over all screens that others show and hide; it lives for the whole run.</summary>
public sealed class OverlapObj : Component
{
    /// <summary>What is switched on and off.</summary>
    public SceneObject? allParent;

    public static Steps LoadInstanceCoroutine(Component owner)
    {
        if (GetInstance() == null) Stage.Place(OverlayTemplates.Overlap(), Stage.Persistent);
        yield break;
    }

    public static OverlapObj? GetInstance() => Stage.Find<OverlapObj>();

    public static void Show() => Set(true);

    public static void Hide() => Set(false);

    static void Set(bool active)
    {
        if (GetInstance()?.allParent is { } parent) parent.ActiveSelf = active;
    }
}
