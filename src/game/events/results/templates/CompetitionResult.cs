/*
 * Builds the boards that show how a run in the practice hall stands, and the card for a new dan.
 * Row makes one board for a kind of result and a number of marks, and hands its labels, plates and
 * button straight to a PointViewCompetitionWinLoseArea, which therefore needs no search by name.
 * RankUp does the same for PointViewCompetitionRankUp. The boards and the card start inactive, so
 * nothing of them shows until other code switches one on.
 */
using SkiaSharp;
using Type = Zuvanta.Events.PointViewCompetitionWinLoseArea.Type;

namespace Zuvanta.Events;

/// <summary>What a match of the practice hall adds to the final result: the board of the run on the slant, and the new dan.</summary>
static class CompetitionResult
{
    const float BoardWidth = 1032, BoardHeight = 300, Middle = 84;

    static readonly TextStyle OnWood = ContestPieces.OnWood with { Size = 60 };
    static readonly TextStyle Call = new() { Font = FontRole.Brush, Size = 150, Color = Palette.White, Edge = new(Palette.Crimson, 9) };

    public static SceneObject Build() => new("PointViewCompetition")
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("rows")
            {
                // The four boards share one place, so two active at once would cover each other.
                // They pair wins and losses with room for five large marks or seven small ones.
                Place = Place.Fill(),
                Components = { new Group() },
                Children = { Row(Type.Win, 116, 5), Row(Type.Win, 84, 7), Row(Type.Lose, 116, 5), Row(Type.Lose, 84, 7) },
            },
            RankUp(),
        },
    };

    /// <param name="size">Of the stars.</param>
    /// <param name="count">How many there is room for.</param>
    static SceneObject Row(Type type, float size, int count)
    {
        bool isWin = type == Type.Win;
        // The total goes into the head plate and disappears with it, whereas the title hangs on
        // the row itself and stays whichever plate is shown.
        SceneObject title = Kit.Text("title", "", OnWood with { Size = 50 }, Place.Box(52, 28, 620, 70)),
            total = Kit.Text("total", "", OnWood with { Size = 84 }, Place.Box(690, 66, 300, 110));
        // Marks puts 8 percent of the size between two stars. Five of 116 need 617.12 and seven of
        // 84 need 628.32, so both just fit the 640 of this box; a larger size or count has to be
        // reckoned anew.
        var marks = ContestPieces.Marks("marks", isWin ? "ui/star-win" : "ui/star-loss", Place.Box(48, 108, 640, 150), size, count);
        // These plates overlap at the right of the board, hence each is an object of its own that
        // can be switched without the others.
        SceneObject head = Plate("head", total, Kit.Text("text", isWin ? "で昇段" : "でやり直し", OnWood with { Size = 42 }, Place.Box(694, 172, 300, 60))),
            failed = Plate("failed", Kit.Text("text", "はじめから", OnWood with { Size = 54 }, Place.Box(690, 40, 310, 80))),
            saved = Plate("saved", Kit.Icon("charm", "ui/icon-charm", Place.Box(770, 44, 130, 130), keepsAspect: true),
                Kit.Text("text", "まだ続きます", OnWood with { Size = 44, Align = TextAlign.Centre }, Place.Box(680, 178, 310, 64)));
        // The PointView2 is looked for among the parents at the moment of the press, so the board
        // must hang below one by then.
        var retry = Kit.PrimaryButton("button_retry", "お守りを使う", Place.Box(684, 134, 316, 120), static button => button.GetInParents<PointView2>()!.OnButtonClick(button));
        return new("row")
        {
            ActiveSelf = false,
            Place = Place.Centre(BoardWidth, BoardHeight, 0, Middle),
            Components =
            {
                new Picture("ui/run-board"),
                new PointViewCompetitionWinLoseArea
                {
                    type = type,
                    textTitle = title.Get<Label>()!,
                    textTotal = total.Get<Label>()!,
                    marks = marks.Get<RunMarks>()!,
                    headArea = head,
                    loseFailed = failed,
                    loseRetry = saved,
                    buttonRetry = retry.Get<Button>()!,
                },
            },
            Children = { title, marks, head, failed, saved, retry },
        };
    }

    /// <summary>
    /// Fills its parent, so the boxes of its contents count from the board's corner just like those
    /// placed on the row directly.
    /// </summary>
    static SceneObject Plate(string name, params IEnumerable<SceneObject> contents) => new(name) { Place = Place.Fill(), Children = { contents } };

    static SceneObject RankUp()
    {
        // Both names lie on the same spot of the card, so they are kept as separate labels that
        // the component can show in turn.
        SceneObject before = Dan("before"), after = Dan("after");
        var card = Kit.Piece("card", "ui/run-board", Place.Centre(400, 400, -190, 110), before, after);
        return new("rankUp")
        {
            ActiveSelf = false,
            Place = Place.Fill(),
            Components = { new PointViewCompetitionRankUp { textBefore = before.Get<Label>()!, textAfter = after.Get<Label>()!, Card = card } },
            Children =
            {
                new SceneObject("rays") { Place = Place.Centre(1000, 1000, -190, 110), Components = { Lights.Rays(new SKColor(0xFF, 0xE6, 0xA8, 150)) } },
                card,
                Kit.Text("word", "昇段", Call, Place.Centre(700, 220, 225, 0)),
            },
        };
    }

    static SceneObject Dan(string name) => Kit.Text(name, "",
        OnWood with { Size = 210, Edge = new(Palette.DarkWood, 7), Align = TextAlign.Centre, MinSize = 100 }, Place.Fill(24, 10, 24, 30));
}
