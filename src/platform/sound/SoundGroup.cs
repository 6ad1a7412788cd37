namespace Zuvanta.Platform;

/// <summary>Sounds whose loudness the player sets together, such as the music.</summary>
public sealed class SoundGroup
{
    /// <summary>From here down nothing is heard.</summary>
    public const float Silence = -80;

    /// <summary>What is left of a group while it gives way: 4 dB less, and 16 dB less again where words are heard.</summary>
    const float Withdrawn = 0.63f, Deepest = 0.85f;

    /// <summary>
    /// By how much the loudness may change in one block of the mixer, and the gap for words: down before the first sound of a word, up so
    /// slowly that it isn't noticed.
    /// </summary>
    const float Down = 0.008f, Up = 0.0013f, GapDown = 0.017f, GapUp = 0.0028f;

    /// <summary>How much of what it remembers a group forgets in one block: it knows how loud it was two seconds ago.</summary>
    const float Forgets = 0.00125f;

    float decibels;

    /// <summary>How loud it usually is, as whoever lets somebody speak may turn it down already.</summary>
    float usual = 1;

    bool givesWay;

    public string Name { get; }

    /// <summary>Loudness, <see cref="Silence"/> to 0.</summary>
    public float Decibels
    {
        get => decibels;
        set
        {
            decibels = Math.Clamp(value, Silence, 0);
            Gain = decibels <= Silence ? 0 : MathF.Pow(10, decibels / 20);
        }
    }

    /// <summary>Part of its sounds' loudness that is heard now.</summary>
    internal float Heard { get; private set; } = 1;

    /// <summary>Part of its middle tones that is left out for words.</summary>
    internal float Gap { get; private set; }

    float Gain { get; set; } = 1;

    float Goal => givesWay ? Math.Min(Gain, usual * Withdrawn) : Gain;

    float GapGoal => givesWay && Gain > usual * Withdrawn ? Deepest : 0;

    internal SoundGroup(string name) => Name = name;

    /// <summary>Goes on by one block of the mixer.</summary>
    /// <param name="givesWay">Somebody speaks who is to be understood.</param>
    internal void Advance(bool givesWay)
    {
        this.givesWay = givesWay;
        if (!givesWay) usual += Forgets * (Gain - usual);
        Heard += Math.Clamp(Goal - Heard, -Down, Up);
        Gap += Math.Clamp(GapGoal - Gap, -GapUp, GapDown);
    }

    /// <summary>Takes its loudness at once; for a moment in which it is silent.</summary>
    internal void Settle() => (Heard, Gap) = (Goal, GapGoal);
}
