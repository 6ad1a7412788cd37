/*
 * Builds the whole screen of the present box or of its log. The scenery, the list and the buttons
 * are put together first; their references then go into a PresentFront, from which the given
 * function makes the controller. From there on the controller works through that front: it sets
 * FillRow, and the list calls it for the rows. The two screens share this layout, apart from the
 * name and the title.
 */
namespace Zuvanta.Rewards;

/// <summary>The present box: a shelf with labels, and the girl who carries the parcels.</summary>
static class PresentPanel
{
    /// <summary>
    /// The list runs from 662 to 662 + 1080 = 1742, so its lower 152 lie behind the buttons, which
    /// begin at 1590. Change these numbers together.
    /// </summary>
    const float ListTop = 662, ButtonTop = 1590;

    public static SceneObject Build(Func<PresentFront, PresentBoxController> screen, string name, string title)
    {
        PresentFront? front = null;
        // The list needs its callback before the front exists. The lambda captures the variable,
        // not its value, so it finds the front that is assigned further down; until a controller
        // has set FillRow, a call does nothing.
        var list = Kit.List("mainArea_scroll_forMainPanel_panel", Place.Box(0, ListTop, 1080, 1080), PresentRow.Step, 0, PresentRow.Build,
            (row, index) => front!.FillRow?.Invoke(row, index), foot: 200, head: 24);
        var empty = PrizeRow.Nothing("いまは、何も届いていません。\n誕生日やお正月に、何か届きます。");
        SceneObject back = Kit.RoundButton("main_button_return", "ui/sign-back", Place.Box(32, ButtonTop, 104, 111)),
            log = Kit.RoundButton("main_button_log", "ui/icon-log", Place.Box(944, ButtonTop, 104, 111)),
            all = Kit.PrimaryButton("main_button_receiveall", "すべて受け取る", Place.Box(190, ButtonTop, 700, Kit.ButtonHeight));
        var panel = new SceneObject(name)
        {
            Place = Place.Fill(),
            Components = { new Picture("Home/homeBG/ground_60010006"), new Group { FadesAsOne = true }, PanelMoves.Appear() },
            Children =
            {
                Parcel("green", 62, 360, 216, -4), Parcel("gold", -29, 460, 206, 3), Parcel("red", 775, 420, 250, 4), Parcel("blue", 920, 370, 180, 8),
                new SceneObject("girl") { Place = GirlPlace.At(0.62f, 560, 1072), Components = { new FigureView("horse-peony") { InitialAnimation = "Idle/Smile3" } } },
                Parcel("plum", 168, 456, 212, -3),
                new SceneObject("titlebg")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromLeft() },
                    Children = { title.Length > 0 ? [Kit.Cartouche("title", title, Place.Box(48, 166, 124, 262))] : [] },
                },
                Kit.Piece("shelf", "ui/front-shelf", Place.Box(0, 622, 1080, 1298)),
                new SceneObject("below")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromBelow(1) },
                    Children =
                    {
                        empty,
                        list,
                        new SceneObject("dusk") { Place = Place.Box(0, 1440, 1080, 304), Components = { new Dusk() } },
                        all,
                        back,
                        log,
                    },
                },
            },
        };
        front = new()
        {
            presentbox_panel = panel, List = list, text_onpresent = empty,
            main_button_return = back.Get<Button>()!, main_button_log = log.Get<Button>()!, main_button_receiveall = all.Get<Button>()!,
        };
        // The controller sits on an outer object, not on the panel, so it can switch the panel's
        // ActiveSelf without switching off its own object.
        return new(name + "_screen") { Place = Place.Fill(), Components = { screen(front) }, Children = { panel } };
    }

    /// <summary>
    /// The lean is negated for Rotation: a lean of 8 becomes -8.
    /// </summary>
    static SceneObject Parcel(string dye, float left, float top, float size, float lean) =>
        Kit.Icon("parcel", "ui/parcel-" + dye, Place.Box(left, top, size, size) with { Rotation = -lean });
}
