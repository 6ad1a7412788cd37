namespace Zuvanta.Framework;

/// <summary>The picture of a pad's button that is seen only while what it does is possible.</summary>
public sealed class ButtonGuideImage : Component
{
    public const float FADE_DURATION = 0.1f;

    const string FadeName = "alphaChange";

    /// <summary>What the pad's button presses; the target on the parent unless another is given.</summary>
    public InputTargetBase? targetObj;

    public bool IsShow { get; private set; } = true;

    protected override void OnStart() => targetObj ??= Object.Parent?.Get<InputTargetBase>();

    protected override void OnFrame()
    {
        if (!targetObj.Exists()) return;
        bool active = CheckActive();
        if (active == IsShow) return;
        IsShow = active;
        var group = Object.GetOrAdd<Group>();
        group.FadeTo(FadeName, group.Alpha, active ? 1 : 0, FADE_DURATION);
    }

    bool CheckActive()
    {
        if (!targetObj.Exists() || !targetObj.targetEnable || targetObj.Get<CustomButtonBase>() is { Disabled: true }) return false;
        return Stage.Find<GameInput>()?.IsActiveTarget(targetObj.inputTarget) == true;
    }
}
