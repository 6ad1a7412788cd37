/*
 * Keeps the running tweens in one list: a tween adds itself when made, a stop only marks it, and
 * Step removes the marked ones after its loop.
 */
namespace Zuvanta.Platform;

/// <summary>Moves all tweens and animators on, once a frame.</summary>
static class Motions
{
    static readonly List<Tween> tweens = [];

    public static void Add(Tween tween) => tweens.Add(tween);

    public static void Stop(SceneObject target, string? name)
    {
        foreach (var tween in tweens)
            if (tween.BelongsTo(target, name)) tween.Stop();
    }

    public static void Step(float delta)
    {
        int count = tweens.Count;
        // Callbacks may start tweens, which wait for the next step, or call Clear, which shortens
        // the list.
        for (int i = 0; i < count && i < tweens.Count; i++)
        {
            try { tweens[i].Advance(delta); }
            catch (Exception error)
            {
                // Otherwise it would stay listed and could throw again every frame.
                tweens[i].Stop();
                Log.Error($"Tween \"{tweens[i].Name}\": {error}");
            }
        }
        tweens.RemoveAll(static tween => tween.IsDone);
        foreach (var animator in Stage.FindAll<Animator>()) animator.Advance(delta);
    }

    public static void Clear() => tweens.Clear();
}
