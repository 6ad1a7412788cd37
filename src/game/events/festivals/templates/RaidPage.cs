/*
 * Builds the raid's screen: scenery with two girls in the rain, three counts, a button for each
 * level, and the pipe with the reward. FestivalParts.Layout joins the parts, and the pipe and the
 * reward are handed to it last. Counts, level names and slips are built empty under fixed names,
 * to be filled later. Levels count from 0 in the code but from 1 in the names of objects and
 * pictures.
 */
namespace Zuvanta.Events;

/// <summary>The festival at which a great one weeps over the roofs until she is calm.</summary>
static class RaidPage
{
    /// <summary>
    /// Four tiles of 249, set 261 apart, run from 24 to 1056 on a screen 1080 wide. Another number
    /// needs other widths, and an icon-cushions picture for each level.
    /// </summary>
    const int Levels = 4;

    static readonly TextStyle Heading = Lettering.Caption with { Color = Palette.PaleGold, Align = TextAlign.Right };
    static readonly TextStyle Count = FestivalParts.Number with { Size = 42, Color = Palette.White };

    public static SceneObject Build(string number) => FestivalParts.Layout(number,
        [
            new("charaArea") { Place = GirlPlace.At(0.98f, 530, 1570), Components = { PanelMoves.Appear(FestivalParts.AfterGround) } },
            Kit.Part("town", PanelMoves.Appear(), RainPieces.Rain(alpha: 170), Kit.Piece("roofs", "Event/roofs", Place.Box(0, 750, 1080, 420))),
            new("ownGirl") { Place = GirlPlace.At(0.15f, 318, 1068), Components = { PanelMoves.Appear(FestivalParts.AfterGround) } },
            Kit.Part("below", PanelMoves.FromBelow(), Kit.Piece("rest", "ui/answer-rest", Place.Box(0, 1040, 1080, 880))),
        ],
        FestivalParts.Lanterns("blue", "Event_Button_Shop"),
        FestivalParts.Flag("blue"),
        new("mainArea") { Place = Place.Fill(), Children = { Told("max", "最高", 100, 210), Told("cleared_player", "わたし", 370, 220), Told("cleared_all", "みんな", 684, 330) } },
        [
            new("levelArea") { Place = Place.Fill(), Children = { Enumerable.Range(0, Levels).Select(Level) } },
            FestivalParts.Plate(1402, 120),
            .. FestivalParts.Round("main_button_changeSetting", "ui/icon-characters", "", 647, 1406),
            .. FestivalParts.Round("main_button_setStamp", "ui/icon-stamp", "", 806, 1406),
            .. FestivalParts.Ways("しずめに行く"),
        ],
        Pipe(), Reward());

    /// <summary>
    /// The heading keeps the first 90 and the value gets what is left after 102: a width of 210
    /// leaves 108, one of 330 leaves 228. A width of 102 or less would leave no room for it.
    /// </summary>
    static SceneObject Told(string name, string heading, float left, float width) => new(name)
    {
        Place = Place.Box(left, 1170, width, 56),
        Children = { Kit.Text("heading", heading, Heading, Place.Box(0, 6, 90, 44)), Kit.Text("value", "", Count, Place.Box(102, 0, width - 102, 56)) },
    };

    /// <summary>
    /// Level 0 is levelButton_1 at 24, level 3 is levelButton_4 at 807. The last level alone has
    /// the translateArea with its two slips, which reaches 34 above the tile; the others get an
    /// empty object in its place, since the list of children needs something there.
    /// </summary>
    static SceneObject Level(int level) => new($"levelButton_{level + 1}")
    {
        Place = Place.Box(24 + 261 * level, 1234, 249, 146),
        Components = { new Picture("ui/gift-tile"), new Button() },
        Children =
        {
            Kit.Icon("icon", $"ui/icon-cushions-{level + 1}", Place.Box(14, 6, 96, 88), keepsAspect: true),
            Kit.Text("value", "", FestivalParts.Number with { Size = 48, Color = Palette.Ink, Align = TextAlign.Centre }, Place.Box(108, 14, 128, 72)),
            Kit.Text("name", "", FestivalParts.Dark, Place.Box(8, 100, 233, 40)),
            level < Levels - 1 ? new("none") : new SceneObject("translateArea") { Place = Place.Box(100, -34, 170, 52), Children = { Slip("leftArea"), Slip("costArea") } },
        },
    };

    /// <summary>
    /// Both slips fill the same area and lie one over the other, so they are meant to be seen one
    /// at a time.
    /// </summary>
    static SceneObject Slip(string name) => Kit.Piece(name, "ui/slip-bonus", Place.Fill(), Kit.Text("num", "", FestivalParts.Dark, Place.Fill(12, 4, 12, 8)));

    /// <summary>Why one calms her, besides that she weeps.</summary>
    static SceneObject Reward() => Kit.Piece("reward", "ui/slip-bonus", Place.Box(676, 1020, 372, 61),
        Kit.Icon("icon", "ui/icon-present", Place.Box(12, 2, 54, 54), keepsAspect: true),
        Kit.Text("text", "雨がやむと、ごほうび", FestivalParts.Dark, Place.Fill(68, 4, 12, 8)));

    static SceneObject Pipe()
    {
        var pipe = RainPieces.Pipe("pointBar", 1086);
        // Reaches to 100 from the pipe's left end. RainPipe holds its moving number at 90 or more
        // to stay clear of the umbrella, so a change of place or size here concerns that limit
        // too.
        pipe.Children.Add(Kit.Icon("umbrella", "items/20010121", Place.Box(-4, -12, 104, 104), keepsAspect: true));
        return pipe;
    }
}
