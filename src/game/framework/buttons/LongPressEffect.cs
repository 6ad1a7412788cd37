namespace Zuvanta.Framework;

/// <summary>Hearts that burst around a thing that is being given: once for a tap, or for as long as it is held.</summary>
public sealed class LongPressEffect : ControllerBase
{
    static readonly string[] filenames = ["Present/Present_Effect_heart&square"];

    readonly SceneObject?[] gameObjects = new SceneObject?[filenames.Length];
    bool isOneShot;
    Routine? runningRoutine;

    /// <summary>Starts on the thing's picture. One that isn't for a single burst stays until <see cref="stop"/>.</summary>
    public static LongPressEffect start(SceneObject parent, bool isOneShot)
    {
        var effect = start<LongPressEffect>(parent);
        effect.isOneShot = isOneShot;
        return effect;
    }

    public override void stop()
    {
        if (isDone()) return;
        stopCoroutine(ref runningRoutine);
        if (Object.IsActive) runningRoutine = Run(Close());
        else done();
    }

    protected override void OnStart()
    {
        // Stopped before its first frame, it is closing already.
        runningRoutine ??= Run(Open());
    }

    Steps Open()
    {
        yield return Wait.For(loadPrefabsAsync(filenames, gameObjects));
        if (isOneShot) yield return Wait.For(Close());
    }

    Steps Close() => fadeAnimAsync(Object, -1, 0, FADE_SECONDS, done);
}
