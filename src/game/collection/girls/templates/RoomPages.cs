/*
 * Builds the pages that lie in the lower part of the girls' room, and the text rows that are put
 * on the profile page. Page makes a switched-off paper of fixed size, Scroll fills it with a
 * scrolled layout, and ContentOf finds that scrolled part again so that it can be filled later.
 * The page of all girls gets its tiles at once from the character table, while the profile and
 * outfit pages start empty. The staging page is built with Page and Scroll as well, so a change to
 * either reaches it too.
 */
namespace Zuvanta.Collection;

/// <summary>The pages of the girls' room: all girls, texts about her, and her outfits.</summary>
static class RoomPages
{
    /// <summary>Width of the frame around the paper.</summary>
    public const float Edge = 12;

    /// <summary>
    /// Girls with an empty Sign are left out. Six tiles of 156 with five gaps of 9.6 make 984,
    /// which fits the paper's width of 1016; a wider cell or gap soon breaks that.
    /// </summary>
    public static SceneObject Girls() => Page("TamsuSelectionPanel",
        Scroll(new Grid { Columns = 6, CellSize = new(156, 152), Spacing = new(9.6f, 10), Padding = new(16, 6, 0, 6), Alignment = new(0, 1) },
        CharacterTable.Shared.Characters.Where(static girl => girl.Sign.Length > 0).Select(static girl => GirlTiles.Face(girl.Id))));

    /// <summary>
    /// Starts without rows; they go into what ContentOf returns. The row templates Text and
    /// LockedText are 984 wide, which with 16 on both sides fills the 1016 of the paper.
    /// </summary>
    public static SceneObject Profile() => Page("ProfilePanel", Scroll(new Column { Spacing = 10, Padding = new(16, 10, 16, 10), Alignment = new(0, 1) }, []));

    public static SceneObject Outfits() => Page("VariationPanel",
        Scroll(new Grid { Columns = 3, CellSize = new(316, 304), Spacing = new(14, 14), Padding = new(20, 12, 0, 12), Alignment = new(0, 1) }, []));

    /// <summary>The part of a page that is scrolled.</summary>
    public static SceneObject ContentOf(SceneObject page) => page.GetInChildren<ScrollView>()!.Content;

    public static SceneObject Page(string name, params IEnumerable<SceneObject> contents)
    {
        // The frame is taken off at the top and bottom: the paper starts at 1374 + 12 = 1386 and
        // is 352 - 24 = 328 high.
        var paper = Place.Box(32, RoomStage.PageTop + Edge, 1016, RoomStage.PageHeight - 2 * Edge);
        var page = new SceneObject(name) { Place = paper, Components = { new Animator(RoomMoves.Page) }, Children = { contents } };
        // Every page starts hidden, so whoever shows one has to switch it on.
        page.ActiveSelf = false;
        return page;
    }

    /// <param name="head">The height of what stays above it.</param>
    public static SceneObject Scroll(LayoutGroup layout, IEnumerable<SceneObject> contents, float head = 0) =>
        Kit.Scroll("mainArea_scroll_forMainPanel", Place.Fill(top: head), new("Content")
        {
            Place = Place.Top(0),
            Components = { layout, new SizeFitter { Width = false } },
            Children = { contents },
        });

    /// <summary>A text that can be read.</summary>
    public static SceneObject Text() => Kit.Piece("MainProfileMOD", "ui/profile-row", Place.Centre(984, 148),
        new SceneObject("main_head3_default")
        {
            Place = Place.Top(44, 16, 40),
            Children =
            {
                Kit.Text("main_head3_TMP", "", Lettering.Caption with { Color = Palette.Crimson, Align = TextAlign.Left }, Place.Fill()),
                Badge("main_iconDecoration_new"),
            },
        },
        new SceneObject("main_profile_TMP")
        {
            Place = Place.Fill(40, 62, 30, 20),
            Components = { new Label("", Lettering.Message with { Size = 38, Align = TextAlign.Left, Wrap = TextWrap.Off, MinSize = 24 }) },
            Children = { Kit.Text("main_profile_cvTMP", "", Lettering.Caption with { Size = 26, Align = TextAlign.Right }, Place.Anchored(1, 1, 300, 40, -240, 24)) },
        });

    /// <summary>One that waits for her level.</summary>
    public static SceneObject LockedText()
    {
        // Head and body are kept in variables because their labels are handed to the row's display
        // component below.
        SceneObject head = Kit.Text("head", "", Lettering.Caption with { Align = TextAlign.Left }, Place.Top(44, 16, 40));
        SceneObject body = Kit.Text("body", "",
            Lettering.Message with { Size = 36, Color = Palette.SoftInk, Align = TextAlign.Left, Wrap = TextWrap.Off, MinSize = 24 },
            Place.Fill(92, 62, 30, 20));
        // The lock ends at 42 + 40 = 82 and the body text starts at 92, so the two don't touch.
        var row = Kit.Piece("MainProfileDisabledMOD", "ui/profile-row-shut", Place.Centre(984, 148), head, body,
            Kit.Icon("lock", "ui/sign-lock", Place.Box(42, 76, 40, 40), color: Palette.SoftInk));
        row.Add(new ProfileInfoItemDisplay { headText = head.Get<Label>()!, bodyText = body.Get<Label>()!, locked = true });
        return row;
    }

    static SceneObject Badge(string name)
    {
        var badge = Kit.NewBadge(name);
        // Replaces the place that the badge came with, so that it sits in the upper right corner
        // of the heading.
        badge.Rect.Place = Place.Anchored(1, 1, 60, 60, -20, -24);
        return badge;
    }
}
