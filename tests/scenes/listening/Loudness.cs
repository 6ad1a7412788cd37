namespace Zuvanta.Scenes.Listening;

/// <summary>Loudness of stereo samples as people hear it, in LUFS (ITU-R BS.1770), a tenth of a second at a time.</summary>
sealed class Loudness
{
    /// <summary>Frames of a step.</summary>
    public const int Step = Mixer.SampleRate / 10;

    /// <summary>What is softer counts as silence.</summary>
    public const double Silence = -60;

    readonly Filter[] heads = [Head(), Head()], lows = [Low(), Low()];
    readonly List<double> steps = [];
    double sum;
    int frames;

    /// <summary>How many steps have been heard.</summary>
    public int Count => steps.Count;

    public void Add(ReadOnlySpan<float> samples)
    {
        for (int i = 0; i < samples.Length; i++)
        {
            double heard = lows[i & 1].Pass(heads[i & 1].Pass(samples[i]));
            sum += heard * heard;
            if ((i & 1) == 0 || ++frames < Step) continue;
            steps.Add(sum / Step);
            (sum, frames) = (0, 0);
        }
    }

    /// <summary>Loudness of some steps together.</summary>
    public double Of(int from, int count) => Level(steps.Skip(from).Take(count).DefaultIfEmpty().Average());

    /// <summary>The loudest moment of so many steps; a sound that is shorter counts as if silence followed.</summary>
    public double Loudest(int length)
    {
        double[] all = [.. steps, sum / Step];
        return Level(Enumerable.Range(0, Math.Max(1, all.Length - length + 1)).Max(from => all.Skip(from).Take(length).Sum()) / length);
    }

    /// <summary>Loudness of the whole, without its pauses.</summary>
    public double Whole()
    {
        var moments = Enumerable.Range(0, Math.Max(0, steps.Count - 3)).Select(from => steps.GetRange(from, 4).Average()).Where(static moment => Level(moment) > -70).ToArray();
        double gate = Level(moments.DefaultIfEmpty().Average()) - 10;
        return Level(moments.Where(moment => Level(moment) > gate).DefaultIfEmpty().Average());
    }

    static double Level(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    /// <summary>What the head does to a sound on its way to the ears.</summary>
    static Filter Head() => new(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);

    static Filter Low() => new(1, -2, 1, -1.99004745483398, 0.99007225036621);
}
