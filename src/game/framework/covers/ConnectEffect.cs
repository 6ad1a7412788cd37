namespace Zuvanta.Framework;

/// <summary>
/// The sign that the game is talking to a server, over a blocker that keeps taps back. All users share one:
/// each calls <see cref="start"/> and, when its request has ended, <see cref="stop"/> once on what it got.
/// </summary>
public sealed class ConnectEffect : ControllerBase
{
    static readonly string[] filenames = ["Main/main_icon_stay", "Main/main_cover_stay"];
    static ConnectEffect? instance;
    static int startCount;

    readonly SceneObject?[] gameObjects = new SceneObject?[filenames.Length];
    InputBlocker? inputBlocker;
    Routine? runningRoutine;
    Type type;

    /// <summary>Shows the sign, small or as a cover; while it is there already, only counts one more user.</summary>
    public static ConnectEffect start(Type type, SceneObject? parent = null)
    {
        startCount++;
        if (instance != null) return instance;
        if (type == Type.Center) parent ??= getCanvas();
        instance = start<ConnectEffect>(parent);
        instance.type = type;
        return instance;
    }

    /// <summary>Shows the sign until a request, or whatever else, has ended.</summary>
    public static Steps During(IWaitable request)
    {
        var sign = start(Type.None);
        try
        {
            yield return Wait.For(request);
        }
        finally
        {
            if (sign.Exists()) sign.stop();
        }
    }

    /// <summary>Ends one use. The sign goes a frame after the last one, so that requests in a row keep it up.</summary>
    public override void stop()
    {
        // Whoever comes late, from a scene that has gone, must not count down the sign of the new one.
        if (instance != this || startCount == 0) Log.Warning($"[WARNING] startCount={(instance == this ? startCount : 0)}");
        else if (startCount > 1) startCount--;
        else if (Object.IsActive) Run(StopLater());
        else done();
    }

    protected override void OnWake() => inputBlocker = InputBlocker.start(false, null);

    protected override void OnStart() => runningRoutine = Run(Open());

    protected override void OnDestroy()
    {
        if (instance == this)
        {
            startCount = 0;
            instance = null;
        }
        stopController(ref inputBlocker);
        base.OnDestroy();
    }

    Steps Open()
    {
        m_root!.ActiveSelf = false;
        int index = (int)(type == Type.Center ? gid.main_cover_stay : gid.main_icon_stay);
        yield return Wait.For(loadPrefabsAsync(filenames, gameObjects, index, index));
        m_root.ActiveSelf = true;
        yield return Wait.For(fadeAnimAsync(Object, 0, 1, FADE_SECONDS));
    }

    Steps StopLater()
    {
        yield return Wait.Seconds(0);
        if (instance != this || --startCount > 0) yield break;
        startCount = 0;
        instance = null;
        stopCoroutine(ref runningRoutine);
        stopController(ref inputBlocker);
        yield return Wait.For(fadeAnimAsync(Object, -1, 0, FADE_SECONDS, done));
    }

    public enum Type { None, Center }

    enum gid { main_icon_stay, main_cover_stay }
}
