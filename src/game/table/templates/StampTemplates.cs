using System.Globalization;
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>The stamps: what a girl says, and the gesture that goes with it; and the balloon in which one pops up.</summary>
static class StampTemplates
{
    /// <summary>Width and height of a stamp.</summary>
    public const float Size = 320;

    /// <summary>The outfit whose figures have the gestures.</summary>
    const string UsualOutfit = "0011";

    /// <summary>Speaks for characters that aren't there. The second guest is an outfit of the first and has the numbers after hers.</summary>
    const string Guest = "021", SecondGuest = "0012";

    /// <summary>The part of a figure that fills the disc, with room for her hands beside her face and for the word below it.</summary>
    static readonly SKRect Portrait = SKRect.Create(-50, 40, 1100, 1100);

    /// <summary>The gesture to each word, by the stamp's number.</summary>
    static readonly string[] Gestures = ["Bow/Smile1", "Cheer/Smile3", "Wail/Sad", "Thank/Smile2", "Ponder/Normal"];

    /// <summary>Up with a bounce, there for a while, and away.</summary>
    static readonly AnimationStates Pop = new()
    {
        ["pop"] = new Clip(2.2f)
        {
            Track.Scale("", new(0, 0.2f), new(0.22f, 1, Ease.OutBack), new(2, 1), new(2.2f, 0.85f, Ease.InQuad)),
            Track.Alpha("", new(0, 0), new(0.1f, 1), new(2, 1), new(2.2f, 0)),
            Track.Rotation("", new(0, -8), new(0.22f, 0), new(1, 2, Ease.OutSine), new(2, 0, Ease.InSine)),
        },
    };

    /// <summary>The stamp of an id: "5", three digits of the character and four of the number.</summary>
    public static Template Find(string id)
    {
        if (id.Length != 8 || id[0] != '5' || !int.TryParse(id.AsSpan(4), NumberStyles.None, CultureInfo.InvariantCulture, out int number))
            throw new InvalidKeyException(id);
        var table = CharacterTable.Shared;
        string character = id.Substring(1, 3);
        string outfit = character == Guest && number > Gestures.Length ? SecondGuest : UsualOutfit;
        var girl = table.FindVariation($"1{character}{outfit}") ?? table.FindVariation($"1{Guest}{UsualOutfit}")!;
        int word = (number + Gestures.Length - 1) % Gestures.Length;
        return new Template(() => Stamp(girl, word));
    }

    /// <summary>The place beside a seat where its stamps pop up. The balloon's tail points to the seat's plate.</summary>
    public static SceneObject Slot(bool own, float x, float y)
    {
        var stamp = new SceneObject("stamp") { Place = Place.Centre(Size, Size, 0, own ? 19 : -19) };
        var balloon = new SceneObject("balloon")
        {
            // Grows out of its tail.
            Place = Place.Fill().WithPivot(own ? 0.2f : 0.8f, own ? 0 : 1),
            Components = { new Group(), new Picture(own ? "Stamp/frame_own" : "Stamp/frame_other") { TakesTaps = false }, new Animator(Pop) },
            Children = { stamp },
        };
        return new(own ? "stamp_own" : "stamp_other")
        {
            Place = Place.Centre(380, 410, x, y) with { Scale = new(0.75f) },
            Components = { new GameStampObj { targetObj = balloon, stampParent = stamp } },
            Children = { balloon },
        };
    }

    static SceneObject Stamp(Variation girl, int word) => new("stamp")
    {
        Place = Place.Centre(Size, Size),
        Children =
        {
            new SceneObject("disc")
            {
                Place = Place.Fill(),
                Components = { new Mask { Radius = Size / 2 } },
                Children =
                {
                    Kit.Piece("ground", $"Stamp/ground_{word + 1}", Place.Fill()),
                    new SceneObject("girl")
                    {
                        Place = Place.Fill(),
                        Components = { new FigureView(girl.Figure) { Crop = Portrait, InitialAnimation = Gestures[word] } },
                    },
                },
            },
            Kit.Icon("word", $"Stamp/word_{word + 1}", Place.Anchored(0.5f, 0, 320, 110, 0, 20)),
        },
    };
}
