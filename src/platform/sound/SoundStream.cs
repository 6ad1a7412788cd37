namespace Zuvanta.Platform;

/// <summary>One playing of a long clip, decoded bit by bit just before it is heard.</summary>
/// <remarks>It only goes forward. A little of what was heard stays, because each sample is heard together with its neighbours.</remarks>
sealed class SoundStream(SoundFile file)
{
    /// <summary>Frames that stay, a power of two: more than the mixer reads at once at the highest speed.</summary>
    const int Kept = 4096;

    /// <summary>Frames that are decoded at once.</summary>
    const int Step = 1024;

    readonly float[] decoded = new float[Step * file.Channels], recent = new float[Kept * file.Channels];

    /// <summary>The frame of the clip that is decoded next, and how many have been since the start.</summary>
    int next, count;

    Task? skipping;

    /// <summary>False while it is still on its way to the frame at which it starts: a third of a second for half a minute.</summary>
    public bool IsReady => skipping is not { IsCompleted: false };

    /// <summary>Begins at a frame.</summary>
    public void Start(int frame)
    {
        Array.Clear(recent);
        (next, count) = (0, 0);
        file.Rewind();
        skipping = frame == 0 ? null : Task.Run(() =>
        {
            while (count < frame) Decode();
        });
    }

    /// <summary>Copies samples of one channel from a frame on, at most to the end of the clip.</summary>
    public void Copy(int channel, int from, Span<float> target)
    {
        while (Behind(from) < target.Length) Decode();
        for (int i = 0, at = count - Behind(from); i < target.Length; i++, at++) target[i] = recent[(at & (Kept - 1)) * file.Channels + channel];
    }

    /// <summary>How far a frame lies behind the next one, also across the seam of a loop; less than 0 before it.</summary>
    int Behind(int frame)
    {
        int behind = next - frame;
        return behind < -file.Frames / 2 ? behind + file.Frames : behind > file.Frames / 2 ? behind - file.Frames : behind;
    }

    void Decode()
    {
        int length = Math.Min(Step, file.Frames - next);
        file.Read(decoded.AsSpan(0, length * file.Channels));
        for (int i = 0; i < length; i++, count++) decoded.AsSpan(i * file.Channels, file.Channels).CopyTo(recent.AsSpan((count & (Kept - 1)) * file.Channels));
        next += length;
        if (next < file.Frames) return;
        next = 0;
        file.Rewind();
    }
}
