namespace Zuvanta.Framework;

/// <summary>Switches other objects on and off some time after it has started.</summary>
public sealed class startActive : Component
{
    public List<(SceneObject target, float second, bool onoff)> items = [];

    protected override void OnStart()
    {
        foreach (var (target, second, onoff) in items) Run(Tools.DelayMethodCoroutine(second, () => target.ActiveSelf = onoff));
    }
}
