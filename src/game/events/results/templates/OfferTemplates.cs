/*
 * Builds the windows that offer to undo a loss, and the plate that shows the points with a button
 * for using a charm. The windows differ in their contents and height, and Window puts the frame,
 * the opening animation and the two buttons around them; BonusTemplates uses it too. Object names
 * are part of the contract, since window code finds its texts by them.
 */
namespace Zuvanta.Events;

/// <summary>The offers after a match, and the plate that leads to the first of them.</summary>
static class OfferTemplates
{
    /// <summary>
    /// Contents in a box from 56 with a width of 846 end at 902, which leaves 56 on the right as
    /// well.
    /// </summary>
    const float Width = 958;

    public static SceneObject Guard() => Window("ScoreGuardConfirmWindow", "神気スコアを守る", 720, "守る",
        [Kit.Text("text", "お守りが、この負けを引きうけます。\n神気スコアは、もとにもどります。", Lettering.SmallMessage, Place.Box(56, 146, 846, 130)), .. PriceTemplates.Area(12, 310)]);

    /// <summary>
    /// Has a balloon where the paid window has its price area, because Price is null for a free
    /// offer. ScoreGuardSubscriptionWindow.Fill writes into "textSentence" and "balloon/text", so a
    /// renaming has to be made in both places.
    /// </summary>
    public static SceneObject FreeGuard() => Window("ScoreGuardSubscriptionWindow", "神気スコアを守る", 720, "守る",
        Kit.Text("textSentence", "", Lettering.SmallMessage, Place.Box(56, 170, 846, 200)),
        Kit.Piece("balloon", "ui/balloon", Place.Box(309, 380, 340, 140), Kit.Text("text", "", Lettering.Name, Place.Fill(20, 40, 20, 10))));

    public static SceneObject Return() => Window("CompetitionFailedConfirmWindow", "負けを取り消す", 900, "つづける",
        [
            Kit.Piece("board", "ui/run-board", Place.Box(40, 140, 878, 300)),
            ContestPieces.Marks("wins", "ui/star-win", Place.Box(90, 160, 400, 120), 108),
            ContestPieces.Marks("losses", "ui/star-loss", Place.Box(90, 290, 400, 120), 108),
            Kit.Text("text", "最後の負けを\nなかったことに\nします。", Lettering.SmallMessage with { Color = Palette.White, Edge = new(Palette.DarkWood, 4) }, Place.Box(500, 160, 390, 250)),
            .. PriceTemplates.Area(12, 490),
        ]);

    /// <summary>Comes in from the right edge.</summary>
    public static SceneObject GuardArea()
    {
        var points = Kit.Text("textPoint", "", Lettering.Sum with { Size = 76 }, Place.Box(150, 44, 170, 90));
        // The press goes to the PointView2 found among the parents, so this plate works only when
        // mounted below one.
        var button = Kit.PrimaryButton("final_button_guardTicket", "お守りで守る", Place.Box(28, 140, 306, 120),
            static pressed => pressed.GetInParents<PointView2>()!.OnButtonClick(pressed));
        // The component gets its label and button directly, which is why both are built before the
        // plate.
        return new("PointViewFinalGuardArea")
        {
            Place = Place.Centre(500, 300),
            Components = { new Picture("ui/window-plain"), new Group(), new PointViewFinalGuardArea { textPoint = points.Get<Label>()!, selectButton = button.Get<Button>()! } },
            Children =
            {
                Kit.Icon("charm", "ui/icon-charm", Place.Box(34, 26, 108, 108), keepsAspect: true),
                Kit.Text("text", "神気スコア", Lettering.Caption, Place.Box(150, 22, 180, 36)),
                points, button,
            },
        };
    }

    /// <summary>A window with two buttons at its foot.</summary>
    public static SceneObject Window(string name, string title, float height, string yes, params IEnumerable<SceneObject> contents) => new(name)
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window(title, Place.Centre(Width, height), [.. contents,
                Kit.SecondaryButton("button_cancel", "やめる", Place.Box(48, height - 190, 330, 140)),
                Kit.PrimaryButton("button_ok", yes, Place.Box(398, height - 190, 512, 140))]),
        },
    };
}
