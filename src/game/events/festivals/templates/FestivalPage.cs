/*
 * Builds the screen of the festivals that aren't raids as a tree of named objects, which
 * FestivalParts.Layout puts together from scenery, lanterns, flag, main area and buttons. What
 * depends on the festival, such as medals, bonus girls and speech, is built empty under a fixed
 * name, so that it can be found and filled later; renaming an object breaks that. Each Build makes
 * a new tree and keeps nothing.
 */
namespace Zuvanta.Events;

/// <summary>A festival at which medals are won: the girl who receives the guests, the player's medals, and who brings more of them.</summary>
static class FestivalPage
{
    static readonly TextStyle Words = new() { Size = 40, Color = Palette.Ink, LineStep = 1.3f, MinSize = 30 };

    /// <summary>
    /// The dye reaches just the lanterns; the flag is red whatever it is.
    /// </summary>
    public static SceneObject Build(string number, string dye) => FestivalParts.Layout(number,
        [
            new("charaArea") { Place = GirlPlace.At(0.77f, 500, 1384), Components = { PanelMoves.Appear(FestivalParts.AfterGround) } },
            Kit.Part("below", PanelMoves.FromBelow(), Kit.Piece("rest", "ui/answer-rest", Place.Box(0, 1010, 1080, 910))),
        ],
        FestivalParts.Lanterns(dye),
        FestivalParts.Flag("red"),
        new("mainArea")
        {
            Place = Place.Fill(),
            Children =
            {
                Balloon(),
                Kit.Piece("strip", "ui/odds-strip-plain", Place.Box(24, 1300, 1032, 202)),
                Medals(),
                new SceneObject("line") { Place = Place.Box(494, 1330, 2, 146), Components = { new Fill(Palette.Gold.WithAlpha(140)) { TakesTaps = false } } },
                BonusGirl("bonusArea1", 514), BonusGirl("bonusArea2", 776),
                Kit.Text("bonusText", "この子たちは、よくもらいます", Lettering.Caption, Place.Box(508, 1438, 530, 42)),
            },
        },
        [
            FestivalParts.Plate(1082, 160, FestivalParts.Bonus()),
            .. FestivalParts.Round("main_button_changeSetting", "ui/icon-characters", "交代", 595, 1084),
            .. FestivalParts.Round("main_button_setCard", "ui/icon-battle", "札絵", 755, 1084),
            .. FestivalParts.Round("main_button_setStamp", "ui/icon-stamp", "スタンプ", 916, 1084),
            .. FestivalParts.Ways("対局する"),
        ]);

    /// <summary>It comes with the girl who speaks.</summary>
    static SceneObject Balloon()
    {
        var balloon = Kit.Piece("Side_Balloon", "ui/balloon-left", Place.Box(672, 724, 396, 218), Kit.Text("comment", "", Words, Place.Fill(20, 56, 20, 16)));
        // The same AfterGround as for charaArea. Change both together, or the balloon comes
        // without her.
        balloon.Add(PanelMoves.Appear(FestivalParts.AfterGround));
        return balloon;
    }

    /// <summary>
    /// Has the top and height of the strip, 1300 and 202, and covers its left part: it ends at 490,
    /// just before the dividing line at 494. The places of its children count from this box.
    /// </summary>
    static SceneObject Medals() => new("medalArea")
    {
        Place = Place.Box(50, 1300, 440, 202),
        Children =
        {
            Kit.Icon("icon", "items/20110001", Place.Box(40, 10, 108, 108), keepsAspect: true),
            Kit.Text("valueTMP", "", Lettering.Sum with { Size = 84, Align = TextAlign.Left, MinSize = 44 }, Place.Box(172, 12, 250, 100)),
            Kit.Text("ruleTMP", "", Lettering.Caption with { LineStep = 1.2f, MinSize = 22 }, Place.Box(0, 114, 436, 72)),
        },
    };

    /// <summary>
    /// The two boxes are 250 wide and begin at 514 and 776, which leaves 12 between them. The
    /// number runs to 258, 8 past its box but still inside that gap, so a wider one would touch the
    /// second girl. The icon has no picture until one is set.
    /// </summary>
    static SceneObject BonusGirl(string name, float left) => new(name)
    {
        Place = Place.Box(left, 1318, 250, 118),
        Children =
        {
            Kit.Icon("chara1", null, Place.Box(0, 0, 116, 116), keepsAspect: true),
            Kit.Text("label", "", FestivalParts.Number with { Size = 52, Color = Palette.Ink }, Place.Box(122, 22, 136, 76)),
        },
    };
}
