/*
 * Builds the fixed parts of the girls' room that stand above the page: the plate with her name and
 * closeness, the column of round buttons, the button back to all girls, and the row of tabs. The
 * parts are laid out from PageTop, except the column of round buttons, which has its own fixed
 * heights. Texts, pictures and the gauge start empty and are to be found by their object names, so
 * renaming one affects whoever looks it up. Presses go to the room's controller, which is looked
 * up at the moment of the press.
 */
namespace Zuvanta.Collection;

/// <summary>What stands over the page of the girls' room: who she is, the ways to more about her, and the tabs.</summary>
static class RoomStage
{
    /// <summary>Upper edge of the page, and its height.</summary>
    public const float PageTop = 1374, PageHeight = 352;

    /// <summary>
    /// Tabs are 196 wide, so a step of 201 leaves a gap of 5. The five start at 40, 241, 442, 643
    /// and 844, and the last ends at 1040.
    /// </summary>
    const float TabStep = 201;

    static readonly TextStyle Caption = Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture };

    /// <summary>
    /// Read anew at each press and not kept, so these parts can be built before the controller
    /// exists. By the time something is pressed the instance has to be there.
    /// </summary>
    static MainTamsuCanvasController Room => MainTamsuCanvasController.instance!;

    /// <summary>The plate with her name, her outfit and how close she is.</summary>
    public static SceneObject Plate() => Kit.Piece("characterInfoArea", "ui/plate", Place.Box(0, PageTop - 272, 760, 168),
        Kit.Seal("sign", "", Place.Box(28, 18, 60, 62)),
        new SceneObject("kana")
        {
            Place = Place.Box(106, 2, 300, 26),
            Components = { new Label("", Lettering.Caption with { Size = 22, Color = Palette.PaleGold, Align = TextAlign.Left }) },
        },
        new SceneObject("names")
        {
            Place = Place.Box(104, 16, 640, 64),
            Components = { new Row { Spacing = 18, Alignment = new(0, 0.5f) } },
            Children =
            {
                Fitted("name", Lettering.List with { Color = Palette.Washi, LetterSpacing = 0.05f }),
                Fitted("variation", Lettering.Name with { Size = 31, Color = Palette.PaleGold }),
                Sprite("crest", Place.Centre(54, 54)),
                Sprite("rarity", Place.Centre(290, 62)),
            },
        },
        Kit.Piece("heart", "ui/icon-heart", Place.Box(24, 88, 70, 70)),
        // The number is set as large as its caption wants it, and the whole is made smaller.
        new SceneObject("level")
        {
            Place = Place.Box(38, 80, 310, 90) with { Scale = new(0.58f) },
            Components = { new Label("", Lettering.Sum with { Size = 86, Color = Palette.PaleGold, Align = TextAlign.Left, Fit = false }) },
        },
        Kit.Piece("gauge", "ui/meter", Place.Box(272, 104, 448, 40), new SceneObject("fill")
        {
            Place = Place.Fill(),
            Components = { new Picture("ui/bond-fill") { Fill = 0, TakesTaps = false } },
        }));

    /// <summary>The ways to her whole figure, her lines, what her levels bring and what there is to do with her.</summary>
    public static SceneObject Ways() => new("view_all")
    {
        Place = Place.Fill(),
        Components = { PanelMoves.FromRight(1) },
        Children =
        {
            Way("Sorrin_Button_View", "ui/icon-body", "全身", 0, static () => Room.ShowFullCharacterBody()),
            Way("Sorrin_Button_Voice", "ui/icon-voice", "ボイス", 1, static () => Room.OpenVoiceList()),
            Way("Sorrin_Button_Reward", "ui/icon-reward", "報酬", 2, static () => Room.OpenRewardsList()),
            Way("Sorrin_Button_Mission", "ui/icon-mission", "目標", 3, static () => Room.OpenMissions()),
        },
    };

    /// <summary>Leads from every page back to all girls.</summary>
    public static SceneObject Everybody() => Kit.RoundButton("changeCharButton", "ui/icon-everybody", Place.Box(930, PageTop - 238, 116, 124), static _ =>
    {
        // The sound is played here, before the page changes; the handlers of the tabs and the side
        // buttons only call the room.
        OutGameAPIDataManager.PlayBackSE();
        Room.ShowTamsuSelectionPanel(false);
    }, new BackKeyRegister());

    /// <summary>
    /// Keyed by the panel that each tab opens, so the tab of the panel on show can be found
    /// directly. Each call builds new tabs, so the result has to be kept and not asked for again.
    /// </summary>
    public static Dictionary<MainTamsuCanvasController.displayedPanel, SceneObject> Tabs() => new()
    {
        [MainTamsuCanvasController.displayedPanel.staging] = Tab(0, "staging", "演出", ActionButton.tamsuEffectActionButton, static () => Room.ShowStagingSelectionPanel()),
        [MainTamsuCanvasController.displayedPanel.profile] = Tab(1, "profile", "プロフィール", ActionButton.tamsuProfileActionButton, static () => Room.ShowProfilePanel()),
        [MainTamsuCanvasController.displayedPanel.story] = Tab(2, "story", "物語", ActionButton.tamsuStoryActionButton, static () => Room.ShowStoryPanel()),
        [MainTamsuCanvasController.displayedPanel.variation] = Tab(3, "outfit", "衣装", ActionButton.tamsuVariationActionButton, static () => Room.ShowVariationPanel()),
        [MainTamsuCanvasController.displayedPanel.present] = Tab(4, "present", "プレゼント", ActionButton.tamsuPresentActionButton, static () => Room.ShowPresentPanel()),
    };

    /// <summary>
    /// The icon word does double duty: "outfit" gives the object name "tab_outfit" and the picture
    /// "ui/icon-outfit". It needn't match the panel's key, which is variation for that tab.
    /// </summary>
    static SceneObject Tab(int place, string icon, string word, ActionButton news, Action pressed)
    {
        // The tab reaches from 118 above the page's edge to 2 below it, so no gap shows between
        // them.
        var tab = Kit.PictureTab("tab_" + icon, "ui/icon-" + icon, word, Place.Box(40 + place * TabStep, PageTop - 118, 196, 120), false, _ => pressed());
        var badge = Kit.NewBadge("badge");
        // The badge runs from 152 to 204 and begins at -6, so it juts out 8 to the right of the
        // tab and 6 above it.
        badge.Rect.Place = Place.Box(152, -6, 52, 52);
        tab.Children.Add(badge);
        // The badge object is shared: it is a child of the tab, and ActionBadge gets it along with
        // the kind of news it stands for.
        tab.Add(new ActionBadge(news, badge));
        return tab;
    }

    /// <summary>
    /// Each entry is 172 high and the rows follow without a gap, starting at 164, 336, 508 and 680.
    /// A fifth would start at 852.
    /// </summary>
    static SceneObject Way(string name, string icon, string caption, int row, Action pressed) => new(name)
    {
        Place = Place.Box(900, 164 + row * 172, 180, 172),
        Children =
        {
            Kit.RoundButton("button", icon, Place.Box(34, 6, 112, 120), _ => pressed()),
            Kit.Text("text", caption, Caption, Place.Box(0, 122, 180, 44)),
        },
    };

    /// <summary>
    /// Begins without a picture, which has to be set later; the aspect is kept because the pictures
    /// put in needn't have the shape of the box.
    /// </summary>
    static SceneObject Sprite(string name, Place place) => Kit.Icon(name, null, place, keepsAspect: true);

    /// <summary>
    /// The width starts at 0 and is left to the SizeFitter, so the row of names sets the next item
    /// right behind the text, however long the name is.
    /// </summary>
    static SceneObject Fitted(string name, TextStyle style) => new(name)
    {
        Place = Place.Centre(0, 60),
        Components = { new Label("", style), new SizeFitter() },
    };
}
