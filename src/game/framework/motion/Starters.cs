using System.Globalization;
using System.Numerics;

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

/// <summary>Switches other objects on and off some time after it has started.</summary>
public sealed class startActive : Component
{
    public List<(SceneObject target, float second, bool onoff)> items = [];

    protected override void OnStart()
    {
        foreach (var (target, second, onoff) in items) Run(Tools.DelayMethodCoroutine(second, () => target.ActiveSelf = onoff));
    }
}

/// <summary>Starts the animations of a loading picture and of its two halves.</summary>
public sealed class loadingAnim : Component
{
    protected override void OnStart()
    {
        Object.Children[0].Get<Animator>()?.SetTrigger("start");
        Object.Children[1].Get<Animator>()?.SetTrigger("start");
        Get<Animator>()?.SetTrigger("start");
    }
}

/// <summary>Puts objects just behind others.</summary>
public sealed class behindThis : Component
{
    public List<(SceneObject baseTarget, SceneObject moveTarget, SceneObject behindTarget)> items = [];

    public void setBehind()
    {
        foreach (var (baseTarget, moveTarget, behindTarget) in items)
            moveTarget.SiblingIndex = behindTarget.SiblingIndex - (baseTarget.SiblingIndex < behindTarget.SiblingIndex ? 1 : 0);
    }
}

/// <summary>Lets a slider run down again and again and shows what it stands for.</summary>
public sealed class setSlideValue : Component
{
    public Slider? mainSlider;
    public Label? maxText, targetText;
    public SceneObject? middleObject, lowObject;
    public float myRangeFull = 0.5f;
    float myValue;

    protected override void OnFrame()
    {
        myValue += Stage.Delta;
        if (mainSlider != null) mainSlider.Value = 1 - myValue % myRangeFull / myRangeFull;
    }

    public void changeSlideValue()
    {
        float value = mainSlider?.Value ?? 0;
        double max = double.TryParse(maxText?.Text, NumberStyles.Number, CultureInfo.InvariantCulture, out double written) ? written : 0;
        if (targetText != null) targetText.Text = Math.Round(value * max, MidpointRounding.ToEven).ToString("N0", CultureInfo.InvariantCulture);
        if (lowObject != null) lowObject.ActiveSelf = value < 0.2f;
        if (middleObject != null && value >= 0.2f) middleObject.ActiveSelf = value < 0.5f;
    }
}

/// <summary>Tells for which resolution the layout was made: in the hand or at the table.</summary>
public sealed class CanvasScaleChanger : Component
{
    public static int nextOperationMode;

    public Vector2 handheldResolution = new(1366, 768), consoleResolution = new(1504, 846);
    public int operationMode;

    public Vector2 GetResolution() => operationMode != 0 ? consoleResolution : handheldResolution;

    protected override void OnFrame() => operationMode = nextOperationMode;
}
