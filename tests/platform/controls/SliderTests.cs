/*
 * Checks which values a slider reports through Changed.
 */
namespace Zuvanta.Platform.Tests;

public sealed class SliderTests : StageTest
{
    [Fact]
    public void A_slider_takes_a_share_of_nothing_as_none()
    {
        var values = new List<float>();
        var slider = new Slider { Knob = new("knob") };
        Stage.Place(new("slider") { Components = { slider }, Children = { slider.Knob } });
        slider.Changed += values.Add;
        // The repeated 0.5 isn't reported, 7 is cut to 1, and 0 / 0f is NaN, which becomes 0.
        foreach (float value in (float[])[0.5f, 0.5f, 7, 0 / 0f]) slider.Value = value;
        Assert.Equal([0.5f, 1, 0], values);
    }
}
