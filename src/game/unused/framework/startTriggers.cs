namespace Zuvanta.Framework;

/// <summary>Sets triggers on other objects some time after it has started.</summary>
public sealed class startTriggers : Component
{
    public List<(SceneObject target, float second, string triggerName)> items = [];

    protected override void OnStart()
    {
        foreach (var (target, second, triggerName) in items)
        {
            Log.Info(target.Name);
            Run(Tools.DelayMethodCoroutine(second, () => target.Get<Animator>()?.SetTrigger(triggerName)));
        }
    }
}
