/*
 * Drains the slider from full to empty every myRangeFull seconds; changeSlideValue reads it back,
 * scales it by the number in maxText and switches the two objects by thresholds.
 */
using System.Globalization;

namespace Zuvanta.Framework;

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
        // With a range of 0.5, myValue 0.6 leaves 0.1, a fifth of the range, so the slider shows
        // 0.8.
        if (mainSlider != null) mainSlider.Value = 1 - myValue % myRangeFull / myRangeFull;
    }

    public void changeSlideValue()
    {
        float value = mainSlider?.Value ?? 0;
        // A missing or unreadable text counts as 0.
        double max = double.TryParse(maxText?.Text, NumberStyles.Number, CultureInfo.InvariantCulture, out double written) ? written : 0;
        if (targetText != null) targetText.Text = Math.Round(value * max, MidpointRounding.ToEven).ToString("N0");
        if (lowObject != null) lowObject.ActiveSelf = value < 0.2f;
        // Below 0.2 middleObject keeps the state it had.
        if (middleObject != null && value >= 0.2f) middleObject.ActiveSelf = value < 0.5f;
    }
}
