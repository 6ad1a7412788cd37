namespace Zuvanta.Platform;

/// <summary>A scene on its way: its content is fetched first, then it takes the place of the present one when allowed to.</summary>
public sealed class SceneLoad : IWaitable
{
    readonly AssetHandle<Template> template;
    bool isCancelled;

    public string Name { get; }

    /// <summary>Whether the scene may be shown as soon as it is ready.</summary>
    public bool MayActivate { get; set; }

    /// <summary>From 0 to 1; 1 means that it can be shown.</summary>
    public float Progress => template.Progress;

    public bool IsReady => !isCancelled && template is { IsDone: true, Result: not null };

    /// <summary>The scene doesn't exist, its content couldn't be loaded, or a later request took its place.</summary>
    public bool HasFailed => isCancelled || template is { IsDone: true, Result: null };

    /// <summary>True once the scene has been shown, or never will be.</summary>
    public bool IsDone { get; private set; }

    internal SceneLoad(string name, AssetHandle<Template> template)
    {
        Name = name;
        this.template = template;
    }

    internal void Cancel()
    {
        isCancelled = true;
        template.Release();
        IsDone = true;
    }

    /// <summary>The scene's objects, which aren't in the world yet; none if its code fails.</summary>
    internal SceneObject? Build()
    {
        try
        {
            return template.Result!.Build();
        }
        catch (Exception fault)
        {
            Cancel();
            Stage.Report(fault, template);
            return null;
        }
    }

    internal void Place(SceneObject objects, SceneObject root)
    {
        objects.SetParent(root);
        // From here on the objects themselves hold what they show.
        template.Release();
        IsDone = true;
    }
}
