/*
 * Builds the two list windows, one for the girl's voice lines and one for her level rewards. Both
 * hand their title to Body, which makes the shared window with its scroll area and close button
 * and returns the outer body together with the column that takes the rows. The caller then wraps
 * the body in a root that carries the list's controller and gives that controller the references
 * it works with. No rows are made here: the controllers receive the empty column as itemParent.
 */
namespace Zuvanta.Collection;

/// <summary>The windows that list what the girl says and what her levels bring.</summary>
static class RoomLists
{
    static readonly TextStyle Line = Lettering.Name with { Align = TextAlign.Left, MinSize = 24 };

    public static SceneObject Voices()
    {
        // The tabs exist before the controller does, so their handlers hold no reference to it.
        // They look it up through the parents when pressed, which works once the tab hangs below
        // the "VoiceList" root.
        var home = Kit.Tab("outGameButton", "ふだん", Place.Box(60, 140, 236, 92), true, static tab => ListOf(tab).LoadGeneralItems());
        var match = Kit.Tab("inGameButton", "対局", Place.Box(304, 140, 236, 92), false, static tab => ListOf(tab).LoadBattleItems());
        var title = Kit.Text("text_title", "", Lettering.Title, Place.Top(Kit.TitleBand, 6, 56));
        // The list starts at 226 instead of the rewards' 146, because the two tabs take up the
        // band that begins at 140.
        var (body, rows) = Body(title, home, match, 226);
        return new("VoiceList")
        {
            Place = Place.Fill(),
            Components =
            {
                new VoiceListController
                {
                    // VoiceRow is handed over as a method, not as a finished row, so a row can be
                    // built when one is wanted.
                    body = body, itemParent = rows, itemPrefab = new(VoiceRow),
                    outGameButton = home.Get<Toggle>()!, inGameButton = match.Get<Toggle>()!, voiceTitle = title.Get<Label>()!,
                },
            },
            Children = { body },
        };

        static VoiceListController ListOf(SceneObject tab) => tab.GetInParents<VoiceListController>()!;
    }

    public static SceneObject Rewards()
    {
        var (body, rows) = Body(Kit.Text("text_title", "レベルアップ報酬一覧", Lettering.Title, Place.Top(Kit.TitleBand, 6, 56)), null, null, 146);
        // Body spaces its rows by 10; the reward rows are to touch, so the gap is taken out
        // afterwards.
        rows.Get<Column>()!.Spacing = 0;
        return new("RewardList")
        {
            Place = Place.Fill(),
            Components = { new RewardListController { body = body, itemParent = rows } },
            Children = { body },
        };
    }

    static (SceneObject Body, SceneObject Rows) Body(SceneObject title, SceneObject? left, SceneObject? right, float top)
    {
        var rows = new SceneObject("Content")
        {
            Place = Place.Top(0),
            Components = { new Column { Spacing = 10, Padding = new(0, 12, 0, 12), Alignment = new(0.5f, 1) }, new SizeFitter { Width = false } },
        };
        var window = new SceneObject("window")
        {
            Place = Place.Box(40, 250, 1000, 1450),
            Components = { new Picture("ui/window-title"), new Animator(RoomMoves.Page) },
            Children = { title },
        };
        // Tabs come as a pair: if either is null, neither is added.
        if (left != null && right != null) window.Children.Add([left, right]);
        window.Children.Add(Kit.Scroll("scrollArea", Place.Fill(34, top, 34, 180), rows));
        // The button finds its RoomWindow through its parents at the press, so one handler serves
        // both lists.
        window.Children.Add(Kit.SecondaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100),
            static button => button.GetInParents<RoomWindow>()!.Close(), new BackKeyRegister()));
        var body = new SceneObject("body") { Place = Place.Fill(), Children = { window } };
        // Only the body starts switched off. The root with the controller stays on and holds a
        // reference to the body.
        body.ActiveSelf = false;
        return (body, rows);
    }

    /// <summary>
    /// The lock is anchored at the same point as the play button, 76 in from the right edge, so on
    /// a locked row it stands where the button would be.
    /// </summary>
    static SceneObject VoiceRow() => Kit.Piece("item", "ui/profile-row", Place.Centre(920, 112),
        Kit.Text("voiceTMP", "", Line, Place.Fill(44, 8, 150, 8)),
        new SceneObject("buttonArea") { Place = Place.Anchored(1, 0.5f, 100, 100, -76, 0), Children = { Kit.RoundButton("play", "ui/sign-sound", Place.Centre(92, 98)) } },
        new SceneObject("lockedCover")
        {
            Place = Place.Fill(),
            Components = { new Picture("ui/profile-row-shut") { Alpha = 0.86f } },
            Children = { new SceneObject("lock") { Place = Place.Anchored(1, 0.5f, 56, 56, -76, 0), Components = { new Picture("ui/sign-lock") { Color = Palette.SoftInk } } } },
        });
}
