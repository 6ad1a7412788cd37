/*
 * Builds the scene trees of three dialogs: the current standings, the start of hard mode and the
 * confirmation of a price. Each public method takes nothing and returns a new tree, and
 * DojoTemplates registers it as the builder for a template path. Board, Great and Choice make the
 * pieces that recur within them. Some labels are created empty and stay blank until something
 * fills them after the build.
 */
namespace Zuvanta.Events;

/// <summary>The windows of the practice hall; places count from the upper left corner of their papers.</summary>
static class CompetitionWindows
{
    /// <summary>
    /// Hides the style of the same name in ContestPieces; the copy leaves the shared one unchanged.
    /// Board shrinks it once more, for the word under the count.
    /// </summary>
    static readonly TextStyle OnWood = ContestPieces.OnWood with { Size = 72, Edge = new(Palette.DarkWood, 6) };

    /// <summary>
    /// The rows are placed by hand: a board is 206 high, so the first ends at 346 and the second,
    /// from 362, at 568, just above the rule at 576. A taller board means moving all that follows.
    /// </summary>
    public static SceneObject Record() => ContestPieces.Window("Competition_Window_Record", "いまの戦績", 836,
        Board("winArea", 140, "ui/star-win", "rankUpTMP", "で昇段"),
        Board("loseArea", 362, "ui/star-loss", "failedTMP", "でやり直し"),
        Kit.Text("ruleTMP", "", Lettering.Caption, Place.Box(48, 576, 904, 88)),
        Kit.SecondaryButton("button_close", "閉じる", Place.Box(290, 678, 420, Kit.ButtonHeight)));

    public static SceneObject HardModeStart() => ContestPieces.Window("Competition_Window_HardModeStart", "武者修行", 720,
        Kit.Text("text_sentence", "", Lettering.Message with { Size = 46 }, Place.Box(60, 132, 880, 90)),
        Kit.Text("text", "昇段か、やり直しになるまで、\nほかの子とは交代できません。", Lettering.Caption with { Size = 32 }, Place.Box(60, 222, 880, 92)),
        Choice("main_button_changeSetting", "ui/icon-characters", "交代", 48),
        Choice("main_button_setStamp", "ui/icon-stamp", "スタンプ", 512),
        Kit.SecondaryButton("button_cancel", "やめる", Place.Box(48, 528, 330, 140)),
        Great("button_start", "開始する", Place.Box(398, 528, 554, 140)));

    /// <summary>
    /// The two sentences share one box, and so do the start and shop buttons. Only one of each pair
    /// can be showing at a time, and that choice is not made here.
    /// </summary>
    public static SceneObject CostConfirm() => new("Competition_Window_CostConfirm")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window("争奪道場", Place.Centre(958, 760), [.. PriceTemplates.Area(12, 310),
                Kit.Text("text_sentence_ticket", "お守りを使って始めますか？", Lettering.Message, Place.Box(56, 150, 846, 120)),
                Kit.Text("text_sentence_hogyoku", "宝玉を使って始めますか？", Lettering.Message, Place.Box(56, 150, 846, 120)),
                Kit.SecondaryButton("button_cancel", "やめる", Place.Box(48, 570, 330, 140)),
                Great("button_start", "始める", Place.Box(398, 570, 512, 140)),
                Great("small_window_button_shop", "屋台へ", Place.Box(398, 570, 512, 140))]),
        },
    };

    /// <summary>
    /// Only the board and its count have names of their own; "marks" and "text" occur in both
    /// boards, so a search for them has to start from the right board.
    /// </summary>
    static SceneObject Board(string name, float top, string star, string label, string word) => Kit.Piece(name, "ui/run-board", Place.Box(48, top, 904, 206),
        ContestPieces.Marks("marks", star, Place.Box(40, 18, 560, 168), 156),
        Kit.Text(label, "", OnWood, Place.Box(610, 34, 270, 90)),
        Kit.Text("text", word, OnWood with { Size = 40, Edge = new(Palette.DarkWood, 4) }, Place.Box(614, 120, 270, 56)));

    /// <summary>
    /// The button's own caption stays empty and the word is a child in larger letters, so a later
    /// change of wording has to reach the child "word".
    /// </summary>
    static SceneObject Great(string name, string word, Place place)
    {
        var button = Kit.PrimaryButton(name, "", place);
        button.Children.Add(Kit.Text("word", word, Lettering.List with { Size = 62, Color = Palette.White, LetterSpacing = 0.06f }, Place.Fill(28, 0, 28, 10)));
        return button;
    }

    /// <summary>
    /// Row and size are fixed, so only the left edge differs: 48 + 440 ends at 488, which leaves 24
    /// before the second button at 512.
    /// </summary>
    static SceneObject Choice(string name, string icon, string word, float left)
    {
        var button = Kit.SecondaryButton(name, "", Place.Box(left, 336, 440, 132));
        button.Children.Add([Kit.Icon("icon", icon, Place.Box(44, 20, 80, 80), keepsAspect: true),
            Kit.Text("word", word, Lettering.Button with { Color = Palette.Ink }, Place.Box(130, 0, 250, 120))]);
        return button;
    }
}
