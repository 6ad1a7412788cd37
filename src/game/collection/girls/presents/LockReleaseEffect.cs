/*
 * Loads one prefab, fades it in, plays the sound after a second, holds it for three more and fades
 * it out, all in Play. Input is blocked from before loading until the fade-out begins.
 */
using System.Numerics;

namespace Zuvanta.Collection;

/// <summary>The lock on the girl's highest level breaks.</summary>
public sealed class LockReleaseEffect : ControllerBase
{
    const float Rise = 20, Before = 1, After = 3;

    static readonly string[] filenames = ["Lock_Release/Lock_Release"];

    readonly SceneObject?[] gameObjects = new SceneObject?[filenames.Length];
    InputBlocker? inputBlocker;

    public static LockReleaseEffect start()
    {
        var effect = start<LockReleaseEffect>();
        // The same 20 by which PreLevelUpEffect shifts its bar when isLimit is set.
        effect.m_root!.Rect.Position += new Vector2(0, Rise);
        return effect;
    }

    protected override void OnStart() => Run(Play());

    Steps Play()
    {
        inputBlocker = InputBlocker.start(true, m_root);
        // Hidden while loading, so that the fade-in begins with the picture already there.
        m_root!.ActiveSelf = false;
        yield return Wait.For(loadPrefabsAsync(filenames, gameObjects));
        m_root.ActiveSelf = true;
        yield return Wait.For(fadeAnimAsync(m_root, 0, 1, FADE_SECONDS));
        yield return Wait.Seconds(Before);
        CommonSE.PlaySE(SEType.s_limitup);
        yield return Wait.Seconds(After);
        stopController(ref inputBlocker);
        yield return Wait.For(fadeAnimAsync(m_root, -1, 0, FADE_SECONDS, done));
    }
}
