namespace Zuvanta.Shop;

/// <summary>The rope beside the keeper, with its bell and its tag.</summary>
static class ShrineRope
{
    /// <summary>Where gold climbs on the screen: the bell hangs above it, the tassel below.</summary>
    const float Left = 810, Top = 452, Width = 240, Height = 654;

    /// <summary>How far the picture of the rope reaches over that.</summary>
    const float Above = 200;

    const float PictureHeight = 880, TagSeconds = 3, TurnSeconds = 0.3f, BreathSeconds = 2.4f;


    /// <summary>A tag turns round, is read, and leaves the tag below it to be read too.</summary>
    static readonly AnimationStates turning = new()
    {
        ["turning"] = new Clip(2 * (TagSeconds + TurnSeconds))
        {
            Track.ScaleX("", new(0, 0), new(TurnSeconds, 1, Ease.OutCubic), new(TagSeconds + TurnSeconds, 1), new(TagSeconds + 2 * TurnSeconds, 0, Ease.InCubic)),
        },
    };

    public static SceneObject Gauge() => new("gacha_ogamigauge")
    {
        // It swings from its upper end.
        Place = Place.Box(Left, Top, Width, Height).WithPivot(0.5f, 1 + Above / Height),
        Components = { new Button() },
        Children =
        {
            new SceneObject("rope") { Place = Place.Box(0, -Above, Width, PictureHeight), Components = { new Picture("ui/shrine-rope") } },
            new SceneObject("gacha_gauge_mask")
            {
                Place = Place.Anchored(0, 0, Width, 0, Width / 2, 0).WithPivot(0, 0),
                Components = { new Mask() },
                Children = { Kit.Icon("gold", "ui/shrine-rope-gold", Place.Anchored(0, 0, Width, PictureHeight, Width / 2, PictureHeight / 2 - (PictureHeight - Above - Height))) },
            },
            new SceneObject("bell") { Place = Place.Box(19, -221, 202, 244), Components = { new Picture("ui/bell-3") } },
        },
    };

    public static void Swing(SceneObject gauge) =>
        Tween.Value(gauge, nameof(Swing), 0, 1, 1.6f, x => gauge.Rect.Rotation = 5 * MathF.Sin(x * 4 * MathF.PI) * (1 - x));

    /// <summary>A full rope has a finer bell.</summary>
    public static void Dress(SceneObject gauge, bool isFull) => gauge.Find<Picture>("bell")!.Address = isFull ? "ui/bell-4" : "ui/bell-3";

    /// <summary>The light of a full rope.</summary>
    public static SceneObject Shine() => new("gacha_tokugauge_fulleffect")
    {
        Place = Place.Box(Left, Top - Above, Width, PictureHeight),
        Components = { new Animator(Breathe()) },
        Children =
        {
            Kit.Icon("rope", "ui/shrine-rope-glow", Place.Fill()),
            new SceneObject("sparks")
            {
                Place = Place.Fill(0, 60, 0, 60),
                Components =
                {
                    new Particles("fx/spark")
                    {
                        Rate = 3, Speed = (0, 12), Size = (0.2f, 0.6f), Life = (0.8f, 1.6f), Growth = 0.2f, Spin = (-30, 30),
                        IsScenery = true,
                    },
                },
            },
        },
    };

    /// <summary>Glitter for the moment in which it has become full.</summary>
    public static SceneObject Glitter() => new("gacha_tokugauge_fulleffect2")
    {
        Place = Place.Box(Left, Top - Above, Width, PictureHeight),
        Children =
        {
            new SceneObject("leaves")
            {
                Place = Place.Anchored(0.5f, 1, 100, 100, 0, -130),
                Components =
                {
                    new Particles("fx/gold-leaf", "fx/spark")
                    {
                        Burst = 26, Rate = 18, Speed = (160, 420), Size = (0.3f, 0.9f), Life = (0.6f, 1.4f), Pull = new(0, -380),
                    },
                },
            },
        },
    };

    /// <summary>What hangs on the rope: the tag that is always there, and those that come over it in turns.</summary>
    public static SceneObject Tags() => new("tags")
    {
        Place = Place.Box(728, 552, 190, 108),
        Children =
        {
            Tag("tag", ""),
            Turning("gacha_gauge_animation_h_m_s", "あと", "gacha_gauge_h",
                Mark("nokor_h", "時間"), Mark("nokor_m", "分"), Mark("nokor_s", "秒")),
            Turning("gacha_gauge_animation_kaisu", "願い", "gacha_gauge_h", Mark("unit", "回分")),
            Turn(Tag("gacha_tokugauge_hosi3_txt", "のこりは\n★★★だけ")),
        },
    };

    static AnimationStates Breathe()
    {
        var clip = new Clip(BreathSeconds) { Loops = true };
        clip.Add(Track.Alpha("rope", new(0, 0.5f), new(BreathSeconds / 2, 1, Ease.InOutSine), new(BreathSeconds, 0.5f, Ease.InOutSine)));
        return new() { ["breathing"] = clip };
    }

    /// <summary>A press goes through it to the rope.</summary>
    static SceneObject Tag(string name, string text)
    {
        var tag = Kit.Icon(name, "ui/wish-tag", Place.Fill());
        tag.Children.Add(Kit.Text("text", text, Lettering.Name with { Size = 31, Color = Palette.Ink, LineStep = 1.22f, MinSize = 20 }, Place.Fill(8, 6, 32, 10)));
        return tag;
    }

    static SceneObject Turning(string name, string caption, string number, params SceneObject[] marks)
    {
        var tag = Turn(Tag(name, ""));
        tag.Children.Add(Kit.Text("caption", caption, Lettering.Caption with { Color = Palette.SoftInk }, Place.Box(12, 8, 144, 36)));
        tag.Children.Add(Kit.Text(number, "", Lettering.Sum with { Size = 48 }, Place.Box(10, 40, 84, 58)));
        foreach (var mark in marks) tag.Children.Add(mark);
        return tag;
    }

    static SceneObject Turn(SceneObject tag)
    {
        tag.Add(new Animator(turning));
        tag.ActiveSelf = false;
        return tag;
    }

    static SceneObject Mark(string name, string text) => Kit.Text(name, text, Lettering.Name with { Size = 32, Align = TextAlign.Left }, Place.Box(96, 48, 66, 46));
}
