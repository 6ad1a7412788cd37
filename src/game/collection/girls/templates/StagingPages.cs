/*
 * Builds the page on which a voice, an appearance and a background are chosen for each moment of a
 * match, and the windows that belong to it. The page holds one row per entry of Moments, and each
 * row carries its own controller plus the three choice buttons. The selection window and the list
 * of backgrounds share the Options grid, which starts empty. Buttons of the page and the windows
 * call the room's controller, while the buttons within a row get no handler here. Window and
 * Popping make the two kinds of frame: the first is switched off from the start, the second has an
 * animator for coming and going.
 */
namespace Zuvanta.Collection;

/// <summary>Where the player chooses how the girl is staged in a match.</summary>
static class StagingPages
{
    /// <summary>
    /// The row is 984 wide like the text rows of the profile page, which leaves 16 on both sides of
    /// the 1016 paper.
    /// </summary>
    const float RowWidth = 984, RowHeight = 108;

    /// <summary>What can be chosen for a moment stands side by side.</summary>
    const float ChoicesLeft = 304, ChoiceStep = 162, ChoiceWidth = 150;

    /// <summary>The moments of a match by the numbers of their lines; the first and the last are only heard.</summary>
    static readonly (string Id, string Name)[] Moments =
    [
        ("1010", "対局開始"), ("1070", "五光"), ("1080", "四光"), ("1090", "雨四光"), ("1100", "三光"), ("1110", "花見で一杯"), ("1120", "月見で一杯"), ("1130", "のみ"),
        ("1140", "猪鹿蝶"), ("1150", "赤短"), ("1160", "青短"), ("1170", "ぶっく"), ("1180", "たね"), ("1190", "たん"), ("1200", "かす"), ("1210", "手四"), ("1220", "くっつき"), ("1250", "勝利"),
    ];

    /// <summary>
    /// Looked up at each press, so the page and its windows can be built before the controller
    /// exists.
    /// </summary>
    static MainTamsuCanvasController Room => MainTamsuCanvasController.instance!;

    public static SceneObject Page()
    {
        // Height of the strip above the list. The help button ends exactly there (4 + 70), and the
        // list starts below it, so the captions stay in view while the rows scroll.
        const float head = 74;
        // The 16 repeats the column's padding, so that the captions stand over the choices of the
        // rows: they start at 320, 482 and 644. Changing the padding or ChoiceStep in one place
        // only would shift them apart.
        var captions = ((string[])["ボイス", "登場", "背景"]).Select(static (text, index) =>
            Kit.Text("caption", text, Lettering.Caption, Place.Box(16 + ChoicesLeft + index * ChoiceStep, 26, ChoiceWidth, 40)));
        // RoomPages.Page gives a fixed place and switches the page off. The place is replaced
        // below, but the page stays off until it is shown.
        var page = RoomPages.Page("StagingSelectionPanel",
        [
            .. captions,
            Kit.RoundButton("main_button_help", "ui/sign-question", Place.Box(40, 4, 66, 70), static _ => Room.ActivateEffectInfoPanel()),
            Kit.IndigoButton("button_allEffects", "背景一覧", Place.Box(772, 3, 250, 74) with { Scale = new(0.82f) }, static _ => Room.OpenAllEffectsList()),
            RoomPages.Scroll(new Column { Spacing = 6, Padding = new(16, 10, 16, 8), Alignment = new(0, 1) },
                Moments.Select(static moment => Row(moment.Id, moment.Name)), head),
        ]);
        // Grows with the paper on which it lies.
        page.Rect.Place = Place.Fill(RoomPages.Edge, RoomPages.Edge, RoomPages.Edge, RoomPages.Edge);
        return page;
    }

    /// <summary>Lists what can be chosen for one of a row's places.</summary>
    public static SceneObject Selection() => Window("SelectEffectSubPanel", new("main_panel")
    {
        Place = Place.Box(40, 360, 1000, 1330).WithPivot(0.5f, 0),
        Components = { new Picture("ui/window-title"), new Animator(RoomMoves.Page) },
        Children =
        {
            Kit.Text("main_panel_titleTMP", "", Lettering.Title, Place.Top(Kit.TitleBand, 6, 56)),
            Options("mainArea_scroll_forMainPanel", Place.Fill(26, 138, 26, 186)),
            Kit.SecondaryButton("main_button_cancel", "キャンセル", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, -230, 104),
                static _ => Room.CancelSelectEffectSubPanel(), new BackKeyRegister()),
            Kit.PrimaryButton("main_button_ok", "決定", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 230, 104), static _ => Room.ConfirmSelectEffectSubPanel()),
        },
    });

    /// <summary>All background effects.</summary>
    public static SceneObject Effects()
    {
        // Window returns the full-size frame around the inner window, already switched off.
        var list = Window("EffectListPanel", Kit.Window("背景一覧", Place.Box(40, 250, 1000, 1440),
            Kit.Text("hint", "タップ：おまかせに入れる・はずす　長押し：くわしく", Lettering.Caption, Place.Top(44, 142, 40)),
            Options("list", Place.Fill(26, 184, 26, 186)),
            Kit.SecondaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 104),
                static _ => Room.CloseAllEffectsList(), new BackKeyRegister())));
        // Cover and animator go on the frame and not on the inner window, so they take in the
        // whole area behind it as well.
        list.Add(new Fill(Palette.Cover));
        list.Add(new Animator(RoomMoves.Appearing));
        return list;
    }

    /// <summary>Tells about one of them.</summary>
    public static SceneObject EffectInfo() => Popping("SmallWindowEffectInfo", Kit.Window("", Place.Centre(900, 860),
        new SceneObject("GatyaIconArea") { Place = Place.Anchored(0.5f, 1, 220, 220, 0, -270) },
        Kit.Text("caption", "この背景を使える子", Lettering.Caption, Place.Top(40, 392, 56)),
        new SceneObject("girls") { Place = Place.Top(200, 440, 40), Components = { new Grid { Columns = 6, CellSize = new(96, 96), Spacing = new(30, 8) } } },
        Kit.SecondaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, -210, 104),
            static _ => Room.CloseShowEffectInfoCharIcons(), new BackKeyRegister()),
        Kit.PrimaryButton("main_button_play", "見てみる", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, 210, 104), static _ => Room.ShowInfoWindowEffectPreview())));

    /// <summary>Tells how the choice works.</summary>
    public static SceneObject Explanation()
    {
        var panel = Popping("EffectInfoPanel", Kit.Window("演出の決めかた", Place.Centre(940, 900),
            Kit.Text("text", "役ごとに、声と登場と背景を選べます。\n絵を押すと、持っているものが並びます。\n\n「おまかせ」にすると、対局のたびに変わります。\nおまかせに入れる背景は「背景一覧」で選べます。\n\n▶ で、対局での見え方をためせます。",
                Lettering.SmallMessage with { Size = 36, MinSize = 28 }, Place.Fill(50, 150, 50, 190)),
            Kit.PrimaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 104),
                static _ => Room.DeactivateEffectInfoPanel(), new BackKeyRegister())));
        // Popping leaves its window switched on, so this one is switched off by hand.
        panel.ActiveSelf = false;
        return panel;
    }

    /// <summary>
    /// Builds one line of the page. The id becomes part of the object name, as in
    /// "StagingRow_1070", so it has to be unique among the Moments.
    /// </summary>
    static SceneObject Row(string id, string name)
    {
        // The first and the last moment have only a voice to choose. These ids repeat entries of
        // Moments and have to change along with them.
        bool isHeardOnly = id is "1010" or "1250";
        // The three are made before the row because each is used twice: as a child, and as the
        // source of a button for StagingSelectionIcons.
        SceneObject voice = Choice("VoiceButton", 0), appearance = Choice("AppearanceButton", 1), ground = Choice("BGButton", 2);
        // They are hidden and not left out, so StagingSelectionIcons has all three buttons in
        // every row. For "1010" only the voice shows; for "1070" all three do.
        appearance.ActiveSelf = ground.ActiveSelf = !isHeardOnly;
        return new("StagingRow_" + id)
        {
            Place = Place.Centre(RowWidth, RowHeight),
            Components = { new Picture("ui/profile-row"), new StagingSelectionRowController() },
            Children =
            {
                Kit.Text("subjectTMP", name, Lettering.List with { Size = 44, Align = TextAlign.Left, MinSize = 28 }, Place.Box(36, 12, ChoicesLeft - 52, 84)),
                new SceneObject("EffectSubPanelSelectionIcons")
                {
                    Place = Place.Box(ChoicesLeft, 4, 3 * ChoiceStep, 100),
                    Components =
                    {
                        new StagingSelectionIcons
                        {
                            // Choice puts a Button on each object, so these lookups can't come
                            // back empty as long as it does.
                            VoiceButton = voice.Get<Button>()!,
                            AppearanceButton = appearance.Get<Button>()!,
                            BGButton = ground.Get<Button>()!,
                        },
                    },
                    Children = { voice, appearance, ground },
                },
                Kit.RoundButton("main_button_play", "ui/sign-right", Place.Box(846, 4, 92, 98)),
            },
        };
    }

    /// <summary>
    /// Places start at 0, 162 and 324 and are 150 wide, with 12 between them. "prefabDest" reaches
    /// beyond the tile on all sides: 150 + 7 + 7 gives 164, the width of a cell in the Options
    /// grid.
    /// </summary>
    static SceneObject Choice(string name, int index) => new(name)
    {
        Place = Place.Box(index * ChoiceStep, 0, ChoiceWidth, 100),
        Components = { new Picture("ui/tile"), new Button(), new ButtonLook("ui/tile") },
        Children = { new SceneObject("prefabDest") { Place = Place.Fill(-7, -13, -7, -12) } },
    };

    /// <summary>
    /// Both callers leave 26 free at the sides of a 1000 wide window, so 948 remain. Five cells of
    /// 164 with four gaps of 18 take 892, and the padding of 28 on both sides fills the rest; a
    /// sixth column would not fit.
    /// </summary>
    static SceneObject Options(string name, Place place) => Kit.Scroll(name, place, new("Content")
    {
        Place = Place.Top(0),
        Components =
        {
            new Grid { Columns = 5, CellSize = new(164, 164), Spacing = new(18, 18), Padding = new(28, 26, 28, 14), Alignment = new(0.5f, 1) },
            new SizeFitter { Width = false },
        },
    });

    /// <summary>Over the room, switched off until it is needed.</summary>
    static SceneObject Window(string name, SceneObject window)
    {
        var frame = new SceneObject(name) { Place = Place.Fill(), Children = { window } };
        frame.ActiveSelf = false;
        return frame;
    }

    /// <summary>A window that comes and goes by the triggers "viewTrigger" and "hideTrigger".</summary>
    static SceneObject Popping(string name, SceneObject window) => new(name)
    {
        Place = Place.Fill(),
        Components = { new MiniPanel(), new Animator(WindowMoves.Window) },
        Children = { window },
    };
}
