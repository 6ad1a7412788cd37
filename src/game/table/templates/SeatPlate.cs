/*
 * Builds the two seat plates from one shared Build, which places everything relative to the middle
 * of the face (iconX) and the left edge of the text (textX). BuildOwn and BuildOther choose these
 * numbers and supply the button, and the opponent's plate gets its mute signs afterwards.
 * GameStateArea on the plate's root receives the parts that change in play. Presses of either
 * button go to the running GameKoikoi2.
 */
using System.Numerics;

namespace Zuvanta.Table;

/// <summary>The plate of a seat: the girl's face at the screen's edge, beside it whose side it is, her name and her points.</summary>
public static class SeatPlate
{
    /// <summary>
    /// Both the name's box and StyleOf use this width, so a style fitted to a name matches the room
    /// on the plate.
    /// </summary>
    const float NameWidth = 152;

    static readonly TextStyle Name = Lettering.Name with { Size = 36, Color = Palette.Washi, Align = TextAlign.Left, Tags = false };
    static readonly TextStyle Points = new() { Font = FontRole.SerifBold, Size = 84, Color = Palette.PaleGold, Align = TextAlign.Right, EvenDigits = true };
    static readonly TextStyle Turn = new() { Font = FontRole.SansBold, Size = 26, Color = Palette.White };

    internal static TextStyle StyleOf(string name) => Lettering.ForName(name, Name, NameWidth);

    /// <summary>The own plate; its stamp button lies in reach of the thumb, below the hand.</summary>
    public static SceneObject BuildOwn()
    {
        var stamps = Kit.RoundButton("Button_game_icon_stamp", "ui/icon-stamp", Place.Box(954, 662, 104, 111), Pressed);
        // Face left and text right; the opponent's plate has them the other way round, with text
        // at 34 and face at 349.
        return Build("gameState0", 0, iconX: 101, textX: 206, stamps);
    }

    /// <summary>The opponent's plate, with the switch that silences her stamps.</summary>
    public static SceneObject BuildOther()
    {
        var mute = Kit.RoundButton("Button_game_icon_mute", "ui/sign-stamps-on", Place.Box(343, 204, 104, 111) with { Scale = new(0.8f) }, Pressed);
        // Starts hidden and hangs on the button, so it moves and scales along with it.
        var muted = new SceneObject("icon_muted")
        {
            ActiveSelf = false,
            Place = Place.Centre(62, 62, 0, 3),
            Components = { new Picture("ui/sign-stamps-off") { TakesTaps = false } },
        };
        mute.Children.Add(muted);
        var plate = Build("gameState1", 1, iconX: 349, textX: 34, mute);
        // The component exists only once Build has returned, so the two mute signs are set here.
        // The sign for sound on is the child "icon" of the round button.
        var area = plate.Get<GameStateArea>()!;
        area.stampMuteOFF = mute.Find("icon");
        area.stampMuteON = muted;
        return plate;
    }

    static SceneObject Build(string name, int seat, float iconX, float textX, SceneObject stampButton)
    {
        // Seat 1, for example, gets "ui/table-plate-other-active" and "ui/seal-ko"; the picture
        // names are put together from these parts, so the files must follow the pattern.
        string side = seat == 0 ? "own" : "other", seal = seat == 0 ? "ui/seal-oya" : "ui/seal-ko";
        var over = Lit("over", "ui/table-plate-" + side + "-active", Place.Fill());
        var nameBack = new SceneObject("nameBack") { Place = Place.Box(textX + 2, 24, 212, 57), Components = { new Fill(Palette.Indigo) { Radius = 28, TakesTaps = false } } };
        var seal0 = Lit("oya0", seal, Place.Box(textX - 4, 22, 58, 61));
        // Lies exactly over oya0 and differs only in its picture, so both boxes must be moved
        // together.
        var seal1 = Lit("oya1", seal + "-active", Place.Box(textX - 4, 22, 58, 61));
        var turn = Lit("teban", "ui/table-turn", Place.Box(iconX - 56, 156, 112, 47));
        turn.Children.Add(Kit.Text("text", "手番", Turn, Place.Fill(bottom: 4)));
        var icon = new SceneObject("icon") { Place = Place.Box(iconX - 100, 0, 200, 200) with { Scale = new(0.86f) }, Components = { new CharacterIconObj() } };
        // The seal ends at textX + 54, so the name starts 8 after it. It ends at textX + 214, the
        // same edge as nameBack.
        var nameText = Kit.Text("name", "", Name, Place.Box(textX + 62, 24, NameWidth, 54));
        var points = Kit.Text("points", "", Points, Place.Box(textX, 92, 196, 96));
        // The unit after the number is drawn at 42 % of 84, about 35.
        points.Add(new ValueText { format = "{0}<size=42%> 文</size>" });
        nameBack.ActiveSelf = false;
        var called = Kit.Piece("called", "ui/table-turn", Place.Box(textX + 50, -24, CalledMark.Width, 47), Kit.Text("text", "", Turn, Place.Fill(bottom: 4)));
        return new(name)
        {
            // The table's opening moves the lower left corner.
            Place = new Place { Pivot = Vector2.Zero, Size = TablePlaces.PlateSize },
            Components =
            {
                new Group(),
                new Picture("ui/table-plate-" + side) { TakesTaps = false },
                new CalledMark { seat = seat, mark = called },
                new GameStateArea
                {
                    seat = seat,
                    overImage = over,
                    oyaImage0 = seal0,
                    oyaImage1 = seal1,
                    tebanImage = turn,
                    iconObj = icon.Get<CharacterIconObj>()!,
                    nameText = nameText.Get<Label>()!,
                    pointNumObj = points.Get<ValueText>()!,
                    stampButton = stampButton.Get<Button>()!,
                    competitionNameBack = nameBack,
                },
            },
            Children =
            {
                over, nameBack, seal0, seal1, nameText,
                new SceneObject("line") { Place = Place.Box(textX, 87, 210, 2), Components = { new Fill(Palette.Gold.WithAlpha(150)) { TakesTaps = false } } },
                points, called, icon, turn, stampButton,
            },
        };
    }

    /// <summary>
    /// Each picture has a Group of its own, so it can be faded apart from the others, and it lets
    /// taps through.
    /// </summary>
    static SceneObject Lit(string name, string picture, Place place) => new(name)
    {
        Place = place,
        Components = { new Group(), new Picture(picture) { TakesTaps = false } },
    };

    /// <summary>
    /// Finds the game at the press, not when the plate is built; without an instance the press is
    /// dropped.
    /// </summary>
    static void Pressed(SceneObject button) => GameKoikoi2.GetInstance()?.OnButtonClick(button);
}
