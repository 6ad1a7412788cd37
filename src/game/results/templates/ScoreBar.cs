/*
 * Builds the scene tree of the rank bar: a badge on the left and, beside it, a meter with the
 * fill, the marks, the labels and the smaller badges. Build creates the parts, puts them into the
 * tree and then hands the same objects to a PointViewScoreBar on the bar. Labels begin empty and
 * badges without a picture address, so their values have to be set later through those references.
 */
using SkiaSharp;

namespace Zuvanta.Results;

/// <summary>The bar of the rank score: the own rank's badge, the way through its classes, and the next rank at the end.</summary>
public static class ScoreBar
{
    public const float Height = 184;

    /// <summary>
    /// The badge is as high as the bar, and the meter begins 6 to the right of it (190 - 184). With
    /// its top at 110 and a height of 44 it ends at 154, inside the bar's 184.
    /// </summary>
    const float BadgeSize = 184, MeterStart = 190, MeterHeight = 44, MeterTop = 110, NextStandsOut = 44;

    /// <summary>No rank has more classes.</summary>
    const int MostMarks = 3;

    /// <summary>
    /// Must stay above Below: static fields are initialised in the order of the text, and Below
    /// copies this style, font and edge included.
    /// </summary>
    static readonly TextStyle Number = new() { Font = FontRole.SansBold, Size = 30, Color = Palette.Washi, Align = TextAlign.Right, Edge = new(Palette.Night, 3) };

    /// <summary>What stands below the meter.</summary>
    static readonly TextStyle Below = Number with { Size = 22, Align = TextAlign.Left };

    /// <summary>A bar whose upper left corner is at a point of its parent.</summary>
    public static SceneObject Build(float left, float top, float width, params IEnumerable<SceneObject> ground)
    {
        // What the badge's side and the 44 at the right end leave for the meter: a width of 1000
        // gives 1000 - 190 - 44 = 766.
        float length = width - MeterStart - NextStandsOut;
        var fill = new Picture("ui/meter-fill") { TakesTaps = false };
        // The array builds the marks just once, so the tree and PointViewScoreBar hold the same
        // three objects. A lazy query would build new ones at each pass.
        SceneObject[] marks = [.. Enumerable.Range(0, MostMarks).Select(static _ => Mark(new(0x1D, 0x14, 0x18, 150), 3))];
        SceneObject start = Mark(Palette.Crimson, 4), begin = Kit.Text("begin", "", Below, Place.Anchored(0.5f, 0, 120, 30, 62, -24));
        start.Children.Add(begin);
        var margin = new SceneObject("margin")
        {
            Place = Place.Anchored(0, 0.5f, 0, MeterHeight - 12) with { Pivot = new(0, 0.5f) },
            Components = { new Fill(Palette.Crimson.WithAlpha(90)) { TakesTaps = false } },
        };
        var now = new SceneObject("now")
        {
            Place = Place.Centre(0, 0),
            Children = { Kit.Text("score", "", Number with { Color = Palette.White }, Place.Centre(200, 40, -114, 0)) },
        };
        var next = Badge("next", 82, Place.Anchored(1, 0.5f, 82, 82, 4, 0));
        var down = Badge("down", 52, Place.Anchored(0, 0.5f, 52, 52, 14, 0));
        var plus = Kit.Text("plus", "", Number with { Size = 44, Color = Palette.PaleGold }, Place.Anchored(1, 1, 240, 60, -100, 40));
        plus.Add(new Group());
        var badge = Badge("badge", BadgeSize, Place.Box(0, 0, BadgeSize, BadgeSize));
        var lost = Kit.Text("lost", "", Below with { Color = Palette.PaleGold }, Place.Anchored(0, 0, 120, 30, 62, -16));
        var limit = Kit.Text("limit", "", Number, Place.Anchored(1, 0.5f, 200, 40, -150, 0));
        var bar = new SceneObject("bar")
        {
            Place = Place.Box(left, top, width, Height),
            Components = { new Group() },
            Children =
            {
                ground, badge,
                Kit.Piece("meter", "ui/meter", Place.Box(MeterStart, MeterTop, length, MeterHeight),
                    new SceneObject("fill") { Place = Place.Centre(length, MeterHeight), Components = { fill } },
                    margin, marks[0], marks[1], marks[2], start, lost, limit, now, down, next, plus),
            },
        };
        // Added after the tree is built, because allParent needs the finished bar. The lookup of
        // "score" must match the label's name under "now".
        bar.Add(new PointViewScoreBar
        {
            allParent = bar,
            fillImage = fill,
            fillMarginImage = margin,
            startMark = start,
            rankDownImage = down.Get<Picture>()!,
            rankNowImage = badge.Get<Picture>()!,
            rankNextImage = next.Get<Picture>()!,
            rankDownText = lost.Get<Label>()!,
            rankNowText = begin.Get<Label>()!,
            rankNextText = limit.Get<Label>()!,
            nowText = now.Find<Label>("score")!,
            plusText = plus.Get<Label>()!,
            nowImage = now,
            passingPointImages = marks,
        });
        return bar;
    }

    static SceneObject Badge(string name, float size, Place place) => Kit.Icon(name, null, place);

    static SceneObject Mark(SKColor colour, float width) => new("mark") { Place = Place.Centre(width, MeterHeight - 16), Components = { new Fill(colour) { TakesTaps = false } } };
}
