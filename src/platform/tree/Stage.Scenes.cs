namespace Zuvanta.Platform;

// The scene that is shown, the one that is on its way, and what outlives both.
public static partial class Stage
{
    static SceneLoad? pendingScene;

    /// <summary>Top of the present scene.</summary>
    public static SceneObject Scene { get; private set; } = NewRoot("scene");

    /// <summary>Holds the objects that scene changes leave alone.</summary>
    public static SceneObject Persistent { get; private set; } = NewRoot("persistent");

    /// <summary>Name of the present scene.</summary>
    public static string SceneName { get; private set; } = "";

    /// <summary>Puts a template's object into the scene or under a parent; its components wake inside this call.</summary>
    public static SceneObject Place(SceneObject template, SceneObject? parent = null)
    {
        template.SetParent(parent ?? Scene);
        return template;
    }

    /// <summary>Prepares a scene while the present one goes on. Of several requests only the latest counts.</summary>
    public static SceneLoad LoadScene(string name, bool activate = true) =>
        Begin(new SceneLoad(name, Catalogue.Load<Template>("Scenes/" + name)) { MayActivate = activate });

    /// <summary>Shows an object tree as the scene as soon as its content is there.</summary>
    public static SceneLoad ShowScene(string name, Func<SceneObject> build) =>
        Begin(new SceneLoad(name, new AssetHandle<Template>(name, Task.FromResult(new Template(build)))) { MayActivate = true });

    /// <summary>Starts the world anew: no objects, time 0. For tests.</summary>
    public static void Reset()
    {
        pendingScene?.Cancel();
        pendingScene = null;
        Scene.Destroy();
        Persistent.Destroy();
        index = new();
        starting = new();
        framed = new();
        lateFramed = new();
        routines = new();
        Motions.Clear();
        Wings.Clear();
        Pointers.Reset();
        Input.Reset();
        Time = 0;
        Frame = 0;
        TimeScale = 1;
        SceneName = "";
        Scene = NewRoot("scene");
        Persistent = NewRoot("persistent");
    }

    static SceneLoad Begin(SceneLoad load)
    {
        pendingScene?.Cancel();
        return pendingScene = load;
    }

    static void ActivateScene()
    {
        if (pendingScene is not { MayActivate: true, IsReady: true } load) return;
        pendingScene = null;
        // Without the next scene the present one stays.
        if (load.Build() is not { } objects) return;
        Scene.Destroy();
        Scene = NewRoot("scene");
        SceneName = load.Name;
        load.Place(objects, Scene);
    }

    static SceneObject NewRoot(string name)
    {
        var root = new SceneObject(name) { Place = new() { Size = CanvasSize } };
        root.BecomeRoot();
        return root;
    }
}
