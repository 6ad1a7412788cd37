using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Results;

/// <summary>What is played in the middle of a result when the player comes to another rank.</summary>
static class RankLogos
{
    const float BadgeSize = 400;

    /// <summary>The badge stands above the own girl and the word below the other, on either side of the slant between them.</summary>
    static readonly Vector2 BadgePlace = new(-170, 0), WordPlace = new(215, -130);

    static readonly TextStyle Word = new() { Font = FontRole.Brush, Size = 150, Color = Palette.White, Edge = new(Palette.Crimson, 9) };

    /// <summary>The old badge turns away, and the new one is stamped.</summary>
    static readonly AnimationStates Change = new()
    {
        ["change"] = new Clip(1.5f)
        {
            Track.Scale("before", new(0, 1), new(0.35f, 1.06f), new(0.55f, 0, Ease.InQuad)),
            Track.Alpha("after", new(0.5f, 0), new(0.6f, 1)),
            Track.Scale("after", new(0.5f, 1.7f), new(0.66f, 0.94f, Ease.InQuad), new(0.8f, 1)),
            Track.Alpha("word", new(0.6f, 0), new(0.7f, 1)),
            Track.Scale("word", new(0.6f, 1.5f), new(0.72f, 0.96f), new(0.82f, 1)),
        },
    };

    public static SceneObject Up() => Build(PointViewRankUpDownLogo.Type.RankUp, "昇格",
        new SceneObject("rays") { Place = Place.Centre(1000, 1000, BadgePlace.X, BadgePlace.Y), Components = { Lights.Rays(new SKColor(0xFF, 0xE6, 0xA8, 150)) } });

    public static SceneObject Down() => Build(PointViewRankUpDownLogo.Type.RankDown, "降格");

    static SceneObject Build(PointViewRankUpDownLogo.Type type, string word, params IEnumerable<SceneObject> behind)
    {
        SceneObject before = Badge("before"), after = Badge("after");
        var target = new SceneObject("logo")
        {
            Place = Place.Centre(1000, 700, 0, 120),
            Components = { new Group(), new Animator(Change) },
            Children = { behind, before, after, Kit.Text("word", word, Word, Place.Centre(700, 220, WordPlace.X, WordPlace.Y)) },
        };
        return new("rank_" + word)
        {
            Place = Place.Fill(),
            Components = { new PointViewRankUpDownLogo { type = type, logoTarget = target, beforeImage = before.Get<Picture>()!, afterImage = after.Get<Picture>()! } },
            Children = { target },
        };
    }

    static SceneObject Badge(string name) => Kit.Icon(name, null, Place.Centre(BadgeSize, BadgeSize, BadgePlace.X, BadgePlace.Y));
}
