namespace Zuvanta.Platform;

/// <summary>Sounds whose loudness the player sets together, such as the music.</summary>
public sealed class SoundGroup
{
    /// <summary>From here down nothing is heard.</summary>
    public const float Silence = -80;

    float decibels;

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

    internal float Gain { get; private set; } = 1;

    /// <summary>How much of it is left while somebody speaks; 1 is all.</summary>
    internal float Way { get; set; } = 1;

    internal SoundGroup(string name) => Name = name;
}
