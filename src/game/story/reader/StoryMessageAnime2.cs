using System.Numerics;

namespace Zuvanta.Story;

/// <summary>
/// Lets the letters of a message drop into their places one after another, and the whole message sink away. It changes only
/// where the letters of the <see cref="Label"/> beside it are drawn, never the text.
/// </summary>
public sealed class StoryMessageAnime2 : Component
{
    public const float IN_INTERVAL = 0.06f, IN_DURATION = 0.4f, OUT_DURATION = 0.4f;

    // In layout units, y upwards.
    public static readonly Vector2 IN_OFFSET_FROM = new(0, 70), IN_OFFSET_TO = Vector2.Zero, OUT_OFFSET_FROM = Vector2.Zero, OUT_OFFSET_TO = new(0, -70);

    Label text = null!;
    float time;

    /// <summary>The clock runs as soon as the text is shown.</summary>
    public bool playOnEnable { get; init; }

    public bool isAnimating { get; private set; }

    public Mode activeMode { get; private set; } = Mode.None;

    public static float easeOutQuart(float start, float end, float t) => start + (end - start) * (1 - MathF.Pow(t - 1, 4));

    public static float easeOutCubic(float start, float end, float t) => start + (end - start) * (MathF.Pow(t - 1, 3) + 1);

    public bool IsAnimeBusy() => activeMode is Mode.In or Mode.Out;

    /// <summary>Hides the text, so that a new one can be set.</summary>
    public void AnimeReset() => Begin(Mode.None);

    public void AnimeStartIn() => Begin(Mode.In);

    public void AnimeStartOut() => Begin(Mode.Out);

    /// <summary>Completes what is under way.</summary>
    public void AnimeSkip()
    {
        if (activeMode == Mode.In) Begin(Mode.Wait);
        else if (activeMode == Mode.Out) Begin(Mode.None);
    }

    /// <summary>Sets the mode without starting its time anew.</summary>
    public void SetMode(Mode mode) => activeMode = mode;

    public void Play()
    {
        isAnimating = true;
        Refresh();
    }

    /// <summary>Shows the present moment; false for a text without letters.</summary>
    public bool Refresh()
    {
        if (!text.IsOn || text.Layout.Glyphs.IsEmpty) return false;
        UpdateAnimation();
        return true;
    }

    protected override void OnWake() => text = Get<Label>()!;

    protected override void OnEnable()
    {
        if (playOnEnable) Play();
    }

    protected override void OnFrame()
    {
        if (!isAnimating || !text.IsOn) return;
        time += Stage.Delta;
        UpdateAnimation();
    }

    // After the story has set a new text, and before that is drawn.
    protected override void OnLateFrame() => Refresh();

    void Begin(Mode mode)
    {
        time = 0;
        SetMode(mode);
    }

    void UpdateAnimation()
    {
        var layout = text.Layout;
        int count = layout.Glyphs.Length;
        for (int i = 0; i < count; i++)
        {
            var (offset, opacity) = LookOf(i);
            layout.SetGlyph(i, new Vector2(offset.X, -offset.Y), opacity);
        }
        CheckBusyEnd(count);
    }

    /// <summary>Where a letter is and how much of it can be seen; blanks take their turn too.</summary>
    (Vector2 Offset, float Opacity) LookOf(int letter)
    {
        switch (activeMode)
        {
            case Mode.In:
                float come = Math.Clamp((time - letter * IN_INTERVAL) / IN_DURATION, 0, 1);
                return (IN_OFFSET_FROM + (IN_OFFSET_TO - IN_OFFSET_FROM) * easeOutQuart(0, 1, come), come);
            case Mode.Out:
                float gone = Math.Clamp(time / OUT_DURATION, 0, 1);
                return (Vector2.Lerp(OUT_OFFSET_FROM, OUT_OFFSET_TO, gone), 1 - gone);
            default:
                return (Vector2.Zero, activeMode == Mode.Wait ? 1 : 0);
        }
    }

    void CheckBusyEnd(int count)
    {
        if (!IsAnimeBusy()) return;
        float limit = activeMode == Mode.In ? count * IN_INTERVAL + IN_DURATION : OUT_DURATION;
        if (time >= limit || StoryScriptManager.GetInstance() is { PlayMode: > StoryScriptManager.PlayModeState.Auto }) AnimeSkip();
    }

    public enum Mode { None = -1, In, Wait, Out, Max }
}
