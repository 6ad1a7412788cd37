namespace Zuvanta.Collection;

/// <summary>Lies over the bar of experience while gifts are on their way, or when holding has filled it.</summary>
public sealed class PreLevelUpEffect : ControllerBase
{
    /// <summary>How much higher the bar lies on the screens of a breakthrough.</summary>
    const float LimitRise = 20;

    static readonly string[] filenames = ["Present/bar_cover"];

    readonly SceneObject?[] gameObjects = new SceneObject?[filenames.Length];
    Routine? runningRoutine;

    public static PreLevelUpEffect start(bool isLimit)
    {
        var effect = start<PreLevelUpEffect>();
        if (isLimit) effect.m_root!.Rect.Position += new System.Numerics.Vector2(0, LimitRise);
        return effect;
    }

    public override void stop()
    {
        if (isDone()) return;
        stopCoroutine(ref runningRoutine);
        if (Object.IsActive && m_root!.Children.Count > 0) runningRoutine = Run(fadeAnimAsync(Object, -1, 0, FADE_SECONDS, done));
        else done();
    }

    protected override void OnStart() => runningRoutine = Run(Open());

    Steps Open()
    {
        m_root!.ActiveSelf = false;
        yield return Wait.For(loadPrefabsAsync(filenames, gameObjects));
        m_root.ActiveSelf = true;
        yield return Wait.For(fadeAnimAsync(Object, 0, 1, FADE_SECONDS));
    }
}
