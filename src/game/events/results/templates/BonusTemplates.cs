/*
 * Builds the scene objects for a festival's medal bonus: the offer to raise the rewards, the
 * closing table of points, a button and a burst of sparks. Offer stacks as many Reward rows as it
 * is asked for and leaves the frame with its two buttons to OfferTemplates.Window. Points takes
 * its rows and its sum from RaidEndTemplate. What depends on the match starts out empty and has to
 * be filled under the names given here.
 */
namespace Zuvanta.Events;

/// <summary>What follows a match of a festival that is played for medals.</summary>
static class BonusTemplates
{
    /// <summary>As many as a match can bring.</summary>
    public const int MostRewards = 5;

    const float LineHeight = 130, SmallLine = 76;

    static readonly TextStyle Before = Lettering.List with { Size = 50, Color = Palette.SoftInk, Align = TextAlign.Right };
    static readonly TextStyle After = Lettering.Sum with { Size = 78, Align = TextAlign.Right };

    /// <param name="lines">How many rewards there is room for.</param>
    public static SceneObject Offer(int lines)
    {
        // A single line keeps the full 130, several get 72 percent of it. The list begins at 230,
        // so foot lies 10 below its end: 370 for one line, 708 for five of 93.6.
        float line = lines > 1 ? LineHeight * 0.72f : LineHeight, foot = 240 + lines * line;
        SceneObject[] contents =
        [
            Kit.Text("captionText", "", Lettering.Message with { Size = 44 }, Place.Box(56, 146, 846, 70)),
            new("items")
            {
                Place = Place.Box(100, 230, 758, lines * line),
                Components = { new Column { Alignment = new(0.5f, 0.5f) } },
                Children = { Enumerable.Range(0, lines).Select(_ => Reward(line)) },
            },
            .. PriceTemplates.Area(12, foot),
            Kit.Piece("balloon", "ui/balloon", Place.Box(259, foot, 440, 170), Kit.Text("text", "", Lettering.Name with { Size = 34 }, Place.Fill(20, 44, 20, 10))),
        ];
        // Window sets its buttons at height - 190, here foot + 210, which leaves 40 below the
        // balloon's end at foot + 170. One reward gives a height of 770, five give 1108.
        return OfferTemplates.Window("EventBonusUpWindow", "メダルをふやす", foot + 400, "", contents);
    }

    /// <summary>How a festival has counted points, in six lines.</summary>
    public static SceneObject Points()
    {
        (string Icon, string Caption)[] lines = [("ui/icon-points", "かせいだ文"), ("ui/icon-battle", "勝ち"), ("ui/icon-flame", "こいこい"),
            ("ui/icon-outfit", "衣装"), ("ui/icon-drum", "応援団")];
        // Five rows of 70 with gaps of 2 take 358 of the 380 set aside, and the sum follows at
        // 540. A sixth row would need 430, more than the box has.
        return new("EventFinalWindow")
        {
            Place = Place.Fill(),
            Components = { new Animator(WindowMoves.Window) },
            Children =
            {
                Kit.Window("祭りの成績", Place.Centre(1000, 860),
                    new SceneObject("lines")
                    {
                        Place = Place.Box(48, 146, 904, 5 * SmallLine),
                        Components = { new Column { Spacing = 2, Alignment = new(0.5f, 1) } },
                        Children = { lines.Select(static line => RaidEndTemplate.Line(line.Icon, line.Caption)) },
                    },
                    RaidEndTemplate.Sum("合計", 540),
                    Kit.SecondaryButton("button_close", "閉じる", Place.Box(290, 690, 420, Kit.ButtonHeight))),
            },
        };
    }

    /// <summary>Lies over the own girl's skirt, beside what the match has brought.</summary>
    public static SceneObject Button()
    {
        var button = Kit.IndigoButton("Event_Final_Button_Bonus", "", Place.Centre(360, Kit.ButtonHeight, -340, -700));
        // Icon and word are children of their own beside an empty label, so that the word can
        // begin at 120, just where the icon ends.
        button.Children.Add([Kit.Icon("icon", "items/20110001", Place.Box(24, 10, 96, 96), keepsAspect: true),
            Kit.Text("word", "ふやす", Lettering.Button with { Color = Palette.White }, Place.Box(120, 0, 210, 116))]);
        return button;
    }

    public static SceneObject Arrival() => new("Get_Eff")
    {
        Place = Place.Centre(10, 10),
        Components = { new Particles("fx/spark") { Burst = 14, Rate = 0, Life = (0.3f, 0.6f), Speed = (180, 420), Size = (0.5f, 1) } },
    };

    static SceneObject Reward(float height)
    {
        // Letters shrink less than their row: a height of 130 gives 1.1, capped to 1, while 93.6
        // gives 0.82, which turns the sizes 50 and 78 into 41 and about 64.
        float size = Math.Min(1, height / LineHeight + 0.1f);
        return new("item")
        {
            Place = Place.Centre(758, height),
            Children =
            {
                Kit.Icon("icon", null, Place.Box(40, 6, height - 12, height - 12), keepsAspect: true),
                Kit.Text("pre", "", Before with { Size = 50 * size }, Place.Box(190, 0, 190, height)),
                Kit.Icon("arrow", "ui/sign-right", Place.Box(416, height / 2 - 20, 40, 40), color: Palette.Crimson),
                Kit.Text("pos", "", After with { Size = 78 * size }, Place.Box(470, 0, 250, height)),
            },
        };
    }
}
