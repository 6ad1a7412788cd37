namespace Zuvanta.Shell;

/// <summary>One volume: its slider with the step beside the knob, and the buttons that move it by one.</summary>
sealed class VolumeRow
{
    const int Steps = 10;

    readonly Slider slider;
    readonly Label number;

    public VolumeRow(SceneObject row, Action<float> move, float step)
    {
        slider = row.Find<Slider>("slider")!;
        number = row.FindDeep("number")!.Get<Label>()!;
        row.Find<Button>("minus")!.Bound = _ => move(-step);
        row.Find<Button>("plus")!.Bound = _ => move(step);
        slider.Changed += Show;
        Show(slider.Value);
    }

    public event Action<float> Changed
    {
        add => slider.Changed += value;
        remove => slider.Changed -= value;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        set => slider.Value = value;
    }

    void Show(float volume) => number.Text = ((int)(volume * Steps)).ToString();
}
