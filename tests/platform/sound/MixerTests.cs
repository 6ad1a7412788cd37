/*
 * Checks what Mixer plays by computing what tones of known pitch and loudness should sound like.
 * Two things move it: Advance carries the stage's clock, by which IsPlaying ends, and Render makes
 * the samples for the loudspeakers; Listen does both for the same span. Mixer is static, so
 * Silence brings it to rest before and after each test.
 */
namespace Zuvanta.Platform.Tests;

public sealed class MixerTests : IDisposable
{
    const int ClipRate = 44100;
    const float Frame = 1 / 60f;

    readonly SoundSource source = new();

    public MixerTests() => Silence();

    public void Dispose() => Silence();

    /// <summary>
    /// The length is what remains of the clip's 0.5 s divided by the pitch: at pitch 0.5 it is 1 s,
    /// and from 0.3 s on it is 0.2 s.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0.5f)]
    [InlineData(1.15f, 0, 0.5f / 1.15f)]
    [InlineData(0.5f, 0, 1)]
    [InlineData(1, 0.3f, 0.2f)]
    public void Sound_is_over_by_the_stages_clock_though_nobody_listens(float pitch, float from, float length)
    {
        source.Clip = Tone(0.5f);
        source.Pitch = pitch;
        source.Play(from);
        Assert.True(source.IsPlaying);

        float time = 0;
        for (; source.IsPlaying; time += Frame) Mixer.Advance(Frame);
        // The end is noticed only at a step of the clock, so it may come up to one frame late.
        Assert.InRange(time, length - 0.001f, length + Frame);
    }

    [Fact]
    public void Empty_clip_is_over_in_the_next_frame()
    {
        source.Clip = new SoundClip([], 1, ClipRate);
        // A loop with nothing in it must end as well, instead of starting over for ever.
        source.Loop = true;
        source.Play();
        Assert.True(source.IsPlaying);
        Mixer.Advance(Frame);
        Assert.False(source.IsPlaying);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1.15f)]
    public void Loop_goes_on_across_its_seam_at_any_speed(float pitch)
    {
        source.Clip = Tone(0.5f);
        source.Loop = true;
        source.Pitch = pitch;
        source.Play();
        // Pitch raises the tone along with the speed, so 450 Hz becomes 517.5 at 1.15. Two seconds
        // cross the seam several times.
        AssertTone(Listen(2), 450 * pitch, tolerance: 0.001f);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, 4)]
    [InlineData(3.3f, 1.15f)]
    public void Music_has_its_exact_length_and_loops(float from, float pitch)
    {
        source.Clip = Music();
        Assert.Equal(5, source.Clip.Length);
        source.Loop = true;
        source.Pitch = pitch;
        source.Play(from);
        // Eleven seconds at pitch 4 are 44 s of music and cross the seam eight times.
        AssertTone(Listen(11), 441 * pitch, tolerance: 0.01f);
    }

    [Fact]
    public void Music_can_be_heard_twice_at_once_and_again()
    {
        source.Clip = Music();
        for (int round = 0; round < 2; round++)
        {
            source.PlayOneShot(source.Clip, 0.5f);
            Listen(0.1f);       // 44.1 periods: both tones together are a little softer than one
            source.PlayOneShot(source.Clip, 0.5f);
            // The second tone lags by a tenth of a period, or 36 degrees, so the two add up to 2 ×
            // 0.25 × cos 18° ≈ 0.475.
            AssertTone(Listen(3), 441, tolerance: 0.01f, loudness: 0.475f);
            source.Stop();
            // This lets the stopped sounds fade out before the next round starts the same clip
            // again.
            Listen(1);
        }
    }

    [Fact]
    public void Unreadable_sound_is_refused() =>
        Assert.Throws<InvalidDataException>(() => SoundClip.Decode([1, 2, 3, 4]));

    /// <summary>
    /// Periods of 441, 98 and 30 samples are tones of 100, 450 and 1470 Hz. The limits are shares
    /// of the loudness without a speaker.
    /// </summary>
    [Theory]
    [InlineData(441, 0.55f, 0.7f)]
    [InlineData(98, 0.4f, 0.6f)]
    [InlineData(30, 0, 0.2f)]
    public void Music_gives_way_while_somebody_speaks_and_most_where_words_are(int period, float least, float most)
    {
        source.Clip = Tone(0.5f, period);
        source.Loop = true;
        source.Group = Mixer.FindGroup("BGM");
        source.Play();
        float alone = Peak(Listen(0.5f));
        var speaker = new SoundSource { Group = Mixer.FindGroup("VOICE") };
        // The voice is one second of silence, so all that is heard is the music, and it is the
        // playing voice that lowers it, not its loudness.
        speaker.PlayOneShot(new SoundClip(new short[ClipRate], 1, ClipRate));
        // Half a second lets the music sink, and the next 0.4 s are measured while the voice still
        // runs. Then 0.2 s pass its end and 0.7 s let the music come back.
        Listen(0.5f);
        Assert.InRange(Peak(Listen(0.4f)), alone * least, alone * most);
        Listen(0.2f);
        Listen(0.7f);
        Assert.Equal(alone, Peak(Listen(0.5f)), 0.01f);
    }

    [Fact]
    public void Music_that_was_turned_down_for_a_speaker_gives_way_no_further()
    {
        source.Clip = Tone(0.5f);
        source.Loop = true;
        source.Group = Mixer.FindGroup("BGM");
        source.Play();
        float[] before = Listen(2);
        Mixer.SetVolume("BGMVolume", -12);
        new SoundSource { Group = Mixer.FindGroup("VOICE") }.PlayOneShot(new SoundClip(new short[ClipRate], 1, ClipRate));
        Assert.InRange(Peak(Listen(0.02f)), 0.4f, Peak(before));       // not at once
        Listen(0.5f);
        // -12 dB is a factor of 10^(-12/20) ≈ 0.25. Were the cut for the voice put on top, the
        // tone would be well below that.
        Assert.Equal(Peak(before) * 0.25f, Peak(Listen(0.3f)), 0.01f);
    }

    [Fact]
    public void Nothing_clicks_when_a_sound_stops_or_pauses()
    {
        source.Clip = Tone(2);
        source.Play();
        // 0.2503 s are about 112.6 periods, so the pause falls in the middle of a wave and a hard
        // cut would be heard.
        var heard = new List<float>(Listen(0.2503f));
        source.Pause();
        heard.AddRange(Listen(0.1f));
        source.Resume();
        heard.AddRange(Listen(0.2503f));
        source.Volume = 0.2f;
        heard.AddRange(Listen(0.1f));
        source.Stop();
        heard.AddRange(Listen(0.1f));

        // A sine of loudness A changes by at most A × 2π × frequency / rate from one sample to the
        // next; a larger step is a click.
        float steepest = 0.5f * 2 * MathF.PI * 450 / Mixer.SampleRate;
        for (int i = 1; i < heard.Count; i++) Assert.InRange(MathF.Abs(heard[i] - heard[i - 1]), 0, steepest + 0.005f);
        Assert.Equal(0, Peak(Listen(0.1f)));
    }

    [Fact]
    public void Paused_sound_goes_on_where_it_was()
    {
        source.Clip = Tone(0.5f);
        source.Play();
        Mixer.Advance(0.3f);
        source.Pause();
        Assert.False(source.IsPlaying);
        Mixer.Advance(10);
        source.Resume();
        // 0.3 + 0.19 s stay just under the clip's 0.5 s and the next 0.02 s pass it; the 10 s of
        // pause don't count.
        Mixer.Advance(0.19f);
        Assert.True(source.IsPlaying);
        Mixer.Advance(0.02f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Short_sounds_overlap_and_stop_together()
    {
        source.PlayOneShot(Tone(0.5f), 0.5f);
        source.PlayOneShot(Tone(1), 0.5f);
        // Both tones start together and in step, so they add up to 2 × 0.5 × 0.5 = 0.5.
        Assert.InRange(Peak(Listen(0.3f)), 0.49f, 0.51f);
        Mixer.Advance(0.6f);
        Assert.True(source.IsPlaying);
        source.Stop();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Sound_ends_with_its_object()
    {
        // This class is no StageTest, so the test prepares the stage itself.
        Stage.Reset();
        var speaker = new SceneObject("speaker") { Components = { source } };
        speaker.SetParent(Stage.Scene);
        source.PlayOneShot(Tone(1));
        Assert.True(source.IsPlaying);
        speaker.ActiveSelf = false;
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Starting_the_main_clip_again_leaves_the_short_sounds_alone()
    {
        source.Clip = Tone(0.2f);
        source.Play();
        source.PlayOneShot(Tone(1), 0.2f);
        source.Play();
        Listen(0.3f);
        // The main clip of 0.2 s is over by now, and what remains is the short sound at 0.2 × 0.5
        // = 0.1.
        Assert.InRange(Peak(Listen(0.2f)), 0.09f, 0.11f);
    }

    [Fact]
    public void Many_loud_sounds_never_clip_and_one_alone_is_untouched()
    {
        // A tone lasts 0.3 s and a new one comes every 0.004 s, so up to 75 sound at once.
        for (int i = 0; i < 100; i++)
        {
            source.PlayOneShot(Tone(0.3f));
            Assert.InRange(Peak(Listen(0.004f)), 0, 1);
        }
        Assert.InRange(Peak(Listen(0.2f)), 0.5f, 1);
        // The mixer needs time to stop holding the loudness down before a single tone is measured.
        Listen(3);
        source.PlayOneShot(Tone(0.3f));
        Assert.InRange(Peak(Listen(0.2f)), 0.495f, 0.505f);
    }

    /// <summary>
    /// -20 dB is a tenth, so 0.5 becomes 0.05. At -80 dB the group must be wholly silent, and above
    /// 0 dB it gets no louder.
    /// </summary>
    [Theory]
    [InlineData("BGMVolume", "BGM", 0, 0.5f)]
    [InlineData("SEVolume", "SE", -20, 0.05f)]
    [InlineData("JINGLEVolume", "JINGLE", -80, 0)]
    [InlineData("VOICEVolume", "VOICE", 6, 0.5f)]
    public void Loudness_of_a_group_is_set_in_decibels(string parameter, string group, float decibels, float peak)
    {
        Assert.True(Mixer.SetVolume(parameter, decibels));
        source.Group = Mixer.FindGroup(group);
        source.PlayOneShot(Tone(0.5f));
        Assert.InRange(Peak(Listen(0.3f)), peak * 0.98f, peak * 1.02f);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        source.Clip = Tone(0.5f);
        source.Loop = true;
        source.Play();
        var effect = Tone(0.05f);
        var output = new float[1600];
        // The first rounds may still compile code.
        long least = long.MaxValue;
        // The least of five rounds counts, so allocations that happen only once don't fail the
        // test.
        for (int round = 0; round < 5; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 100; i++) Step();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);

        void Step()
        {
            source.PlayOneShot(effect);
            Mixer.Advance(Frame);
            Mixer.Render(output);
        }
    }

    static void Silence()
    {
        Mixer.StopAll();
        foreach (var group in Mixer.Groups) group.Decibels = 0;
        // Three seconds let fades and lowered loudness run out, so that the next test starts from
        // rest.
        Listen(3);
    }

    /// <summary>A tone at half loudness, of 450 Hz unless a period in samples is given; whole periods, so that it loops.</summary>
    static SoundClip Tone(float seconds, int period = 98)
    {
        var samples = new short[(int)(seconds * ClipRate)];
        // 44100 / 98 gives the 450 Hz, and 16384 is half of the largest sample.
        for (int i = 0; i < samples.Length; i++) samples[i] = (short)(16384 * Math.Sin(2 * Math.PI * i / period));
        return new SoundClip(samples, 1, ClipRate);
    }

    /// <summary>A tone of 441 Hz at half loudness, for five seconds.</summary>
    static SoundClip Music() => SoundClip.Decode(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "sound", "tone.ogg")));

    /// <summary>What the left loudspeaker gets, while the stage goes on.</summary>
    static float[] Listen(float seconds)
    {
        // Left and right samples alternate, hence twice the length and the even places below.
        // Render goes first because Advance may end a sound that should still be heard in this
        // span.
        var both = new float[(int)(seconds * Mixer.SampleRate) * 2];
        Mixer.Render(both);
        Mixer.Advance(seconds);
        return [.. both.Where((_, i) => i % 2 == 0)];
    }

    static float Peak(float[] samples) => samples.Max(MathF.Abs);

    /// <summary>After the beginning, all that is heard is one clean tone: it keeps its course and its loudness.</summary>
    static void AssertTone(float[] heard, double frequency, float tolerance, float loudness = 0.5f)
    {
        // A pure tone obeys x[n+1] = 2 cos(w) x[n] - x[n-1]; a break of any kind doesn't.
        double bend = 2 * Math.Cos(2 * Math.PI * frequency / Mixer.SampleRate);
        for (int i = 1000; i < heard.Length - 1; i++)
            Assert.InRange(heard[i + 1] - bend * heard[i] + heard[i - 1], -tolerance, tolerance);
        // The rule above holds for a tone of any loudness, so loudness is checked apart.
        Assert.InRange(Peak(heard[1000..]), loudness - 0.02f, loudness + 0.02f);
    }
}
