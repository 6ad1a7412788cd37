using SkiaSharp;

namespace Zuvanta.Match;

/// <summary>Frames, darkens or nods a card, by named looks that fade into one another. All cards pulse in step.</summary>
public sealed class CardGuide : Component
{
    readonly Dictionary<string, Look> looks = [];
    Look from, to;
    float progress = 1, seconds;
    Picture? face, frame;

    /// <summary>Adds a look; for initialisers.</summary>
    public Look this[string name] { set => looks[name] = value; }

    /// <summary>Name of the present look.</summary>
    public string Current { get; private set; } = "";

    /// <summary>How far the card is off its place now.</summary>
    public float Nod { get; private set; }

    public void CrossFade(string name, float duration)
    {
        if (name == Current || !looks.TryGetValue(name, out var next)) return;
        from = Mix();
        to = next;
        progress = 0;
        seconds = duration;
        Current = name;
        Show();
    }

    /// <summary>Lets the frame light up once and fade into the present look.</summary>
    public void Gleam(float duration)
    {
        from = Mix() with { Frame = 1 };
        progress = 0;
        seconds = duration;
        Show();
    }

    protected override void OnFrame()
    {
        if (progress >= 1 && to.IsStill) return;
        progress = seconds > 0 ? Math.Min(1, progress + Stage.Delta / seconds) : 1;
        Show();
    }

    void Show()
    {
        var look = Mix();
        face ??= Object.Find<Picture>(CardObj.FACE_IMAGE_OBJ_NAME)!;
        frame ??= Object.Find<Picture>(CardObj.GUIDE_IMAGE_OBJ_NAME)!;
        face.Color = Shade(look.Shade);
        frame.Alpha = look.Frame * (1 - look.Pulse * Wave(look.PulseSeconds));
        Nod = look.Nod * Wave(look.NodSeconds);
    }

    Look Mix()
    {
        float rest = 1 - progress;
        return progress >= 1 ? to : to with
        {
            Frame = from.Frame * rest + to.Frame * progress,
            Shade = from.Shade * rest + to.Shade * progress,
            Pulse = from.Frame > 0 && to.Frame > 0 ? from.Pulse * rest + to.Pulse * progress : Math.Max(from.Pulse, to.Pulse),
            PulseSeconds = to.PulseSeconds > 0 ? to.PulseSeconds : from.PulseSeconds,
            Nod = from.Nod * rest + to.Nod * progress,
            NodSeconds = to.NodSeconds > 0 ? to.NodSeconds : from.NodSeconds,
        };
    }

    static float Wave(float period) => period <= 0 ? 0 : 0.5f - 0.5f * MathF.Cos((float)(Stage.Time / period % 1) * 2 * MathF.PI);

    /// <summary>The tint that looks like night of this density over the card.</summary>
    static SKColor Shade(float density)
    {
        byte Part(byte night) => (byte)(255 - density * (255 - night) + 0.5f);
        return new(Part(Palette.Night.Red), Part(Palette.Night.Green), Part(Palette.Night.Blue));
    }

    /// <summary>How a card looks in one state.</summary>
    public readonly record struct Look
    {
        /// <summary>Opacity of the frame, and the part of it that comes and goes.</summary>
        public float Frame { get; init; }

        /// <inheritdoc cref="Frame"/>
        public float Pulse { get; init; }

        public float PulseSeconds { get; init; }

        /// <summary>Density of the night over the card.</summary>
        public float Shade { get; init; }

        /// <summary>How far the card goes up and down.</summary>
        public float Nod { get; init; }

        public float NodSeconds { get; init; }

        public bool IsStill => PulseSeconds <= 0 && NodSeconds <= 0;
    }
}
