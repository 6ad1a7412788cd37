/*
 * Builds the scene that settles the first dealer and wires it to OyaSelect2 on the root. Seat
 * makes the same column of month, card and name plate for each player, and Build then collects the
 * card, name and month of both by type or path. Texts start empty and pictures blank.
 */
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>The choice of the first dealer: a card of each player side by side on the stage, and below them the brush call.</summary>
public static class OyaSelectTemplate
{
    /// <summary>
    /// Applied as a scale on the card's base size, so the layout inside the card stays as
    /// CardTemplates made it.
    /// </summary>
    const float CardScale = 1.5f;

    static readonly TextStyle Name = Lettering.Name with { Size = 42, Color = Palette.Washi, Tags = false };

    static readonly TextStyle Rule = Lettering.Caption with { Size = 34, Color = Palette.White, Edge = Lettering.OnPicture };

    public static SceneObject Build()
    {
        // Own first, then other: the three arrays for OyaSelect2 are drawn from this one, so an
        // index means the same seat in all of them. A seat is 480 wide and 255 off the middle,
        // which leaves a gap of 30 between the two.
        SceneObject[] seats = [Seat("own", -255), Seat("other", 255)];
        var result = Blank("result", Place.Centre(900, 420, 0, -530));
        var view = new SceneObject("view")
        {
            Place = Place.Fill(),
            Components = { new Group { FadesAsOne = true }, new Fill(SKColors.Transparent) },
            Children =
            {
                Kit.Piece("header", "ui/result-header", Place.Top(150), Kit.Text("title", "親決め", Lettering.Header with { Size = 46 }, Place.Centre(340, 80, 0, 10))),
                seats,
                new SceneObject("strip") { Place = Place.Centre(800, 66, 0, -262), Components = { new Fill(Palette.Night.WithAlpha(170)) { Radius = 33, TakesTaps = false } } },
                Kit.Text("rule", "早い月を引いたほうが親になり、先に打ちます", Rule, Place.Centre(1000, 60, 0, -262)),
                result,
            },
        };
        // The parts are found by the names that Seat gives, "plate/name" and "month". After a
        // rename there the code still compiles, but the lookup no longer finds its object.
        return new("OyaSelect2")
        {
            Place = Place.Fill(),
            Components =
            {
                new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU },
                new OyaSelect2
                {
                    allParent = view,
                    cardObjs = [.. seats.Select(static seat => seat.GetInChildren<CardObj>()!)],
                    nameTexts = [.. seats.Select(static seat => seat.Find<Label>("plate/name")!)],
                    monthImages = [.. seats.Select(static seat => seat.Find("month")!)],
                    resultImage = result.Get<Picture>()!,
                },
            },
            Children = { view },
        };
    }

    static SceneObject Seat(string name, float x)
    {
        var card = CardTemplates.Card.Build();
        // Replaces the place that the card came with, so position and scale must be set together
        // here.
        card.Place = Place.Centre(CardObj.CARD_SIZE_BASE_W, CardObj.CARD_SIZE_BASE_H, 0, 40) with { Scale = new(CardScale) };
        return new(name)
        {
            Place = Place.Centre(480, 960, x, 200),
            Children =
            {
                Kit.Piece("plate", "ui/bar-field", Place.Centre(380, 72, 0, 400), Kit.Text("name", "", Name, Place.Fill(24, 2, 24, 4))),
                card,
                new SceneObject("month")
                {
                    Place = Place.Centre(330, 130, 0, -330) with { Scale = new(1.15f) },
                    Children = { Blank(OyaSelect2.MONTH_LABEL_OBJ_NAME, Place.Fill()) },
                },
            },
        };
    }

    /// <summary>A picture that the view loads.</summary>
    static SceneObject Blank(string name, Place place) => Kit.Icon(name, null, place);
}
