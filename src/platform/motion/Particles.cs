using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Many small pictures that are thrown out of the object's rectangle, drift, turn and fade: petals, sparks, snow.
/// All of one emitter are drawn by a single call.
/// </summary>
public sealed class Particles : Graphic, IUsesAssets
{
    readonly string[] addresses;
    readonly Sprite?[] sprites;
    AssetHandle<Sprite>[] handles = [];
    readonly Random random = new(1);
    Particle[] particles = new Particle[64];
    int count;
    float owed, late;

    /// <summary>New ones a second while <see cref="IsEmitting"/>.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Thrown out at each activation, all at once.</summary>
    public int Burst { get; set; }

    public bool IsEmitting { get; set; } = true;

    /// <summary>Seconds that one lives, from the least to the most. So are the other ranges.</summary>
    public (float From, float To) Life { get; set; } = (1, 2);

    /// <summary>Units a second.</summary>
    public (float From, float To) Speed { get; set; } = (50, 100);

    /// <summary>Direction of flight in degrees, 0 to the right, counter-clockwise.</summary>
    public (float From, float To) Direction { get; set; } = (0, 360);

    public (float From, float To) Size { get; set; } = (0.5f, 1);

    /// <summary>How each is turned at the start, in degrees.</summary>
    public (float From, float To) Turn { get; set; } = (0, 360);

    /// <summary>Degrees a second.</summary>
    public (float From, float To) Spin { get; set; } = (-90, 90);

    /// <summary>Change of speed, units a second each second; y upwards.</summary>
    public Vector2 Pull { get; set; }

    /// <summary>How far each sways from side to side while it falls.</summary>
    public float Sway { get; set; }

    /// <summary>Size at the end as a factor of the size at the start.</summary>
    public float Growth { get; set; } = 1;

    /// <summary>It goes on all the time and nobody needs to look at it: without a graphics card it moves in even fewer steps than others.</summary>
    public bool IsScenery { get; init; }

    /// <summary>How many are in the air.</summary>
    public int Count => count;

    public Particles(params string[] addresses)
    {
        this.addresses = addresses;
        sprites = new Sprite?[addresses.Length];
        TakesTaps = false;
    }

    public IEnumerable<AssetHandle> LoadAssets() => addresses.Select(Catalogue.Load<Sprite>);

    protected override void OnWake()
    {
        handles = [.. addresses.Select(Catalogue.Load<Sprite>)];
        for (int i = 0; i < handles.Length; i++)
        {
            int place = i;
            handles[i].WhenDone(() => sprites[place] = handles[place].Result);
        }
    }

    protected override void OnDestroy()
    {
        foreach (var handle in handles) handle.Release();
    }

    protected override void OnEnable()
    {
        count = 0;
        owed = 0;
        for (int i = 0; i < Burst; i++) Throw();
    }

    protected override void OnFrame()
    {
        late += Stage.Delta;
        if (Stage.IsDear && Stage.Frame % (IsScenery ? Stage.SceneryFrames : Stage.FlightFrames) != 0) return;
        Advance(late);
        late = 0;
    }

    void Advance(float seconds)
    {
        for (int i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                particle = particles[--count];
                i--;
                continue;
            }
            particle.Speed += Pull * seconds;
            particle.Position += particle.Speed * seconds;
            particle.Angle += particle.Spin * seconds;
        }
        if (!IsEmitting) return;
        for (owed += Rate * seconds; owed >= 1; owed--) Throw();
    }

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        for (int i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            if (sprites[particle.Sprite] is not { } sprite) continue;
            float part = particle.Age / particle.Life;
            // Comes in within the first tenth of its life and leaves during the last third.
            float shown = Math.Min(1, Math.Min(part * 10, (1 - part) * 3)) * alpha;
            float size = particle.Size * (1 + (Growth - 1) * part);
            float sway = Sway * MathF.Sin(particle.Age * 2 + particle.Phase);
            var place = new Vector2(particle.Position.X + sway, -particle.Position.Y);
            painter.DrawTurned(sprite, place, particle.Angle + sway * 0.01f, size, Color.Faded(shown));
        }
    }

    void Throw()
    {
        if (count == particles.Length) Array.Resize(ref particles, count * 2);
        float direction = In(Direction) * MathF.PI / 180;
        Vector2 min = Rect.Min, size = Rect.Size;
        particles[count++] = new Particle
        {
            Sprite = random.Next(sprites.Length),
            Position = min + size * new Vector2(random.NextSingle(), random.NextSingle()),
            Speed = new Vector2(MathF.Cos(direction), MathF.Sin(direction)) * In(Speed),
            Size = In(Size),
            Life = In(Life),
            Spin = In(Spin) * MathF.PI / 180,
            Angle = In(Turn) * MathF.PI / 180,
            Phase = random.NextSingle() * MathF.Tau,
        };
    }

    float In((float From, float To) range) => range.From + (range.To - range.From) * random.NextSingle();

    struct Particle
    {
        public int Sprite;
        public Vector2 Position, Speed;
        public float Size, Life, Age, Spin, Angle, Phase;
    }
}
