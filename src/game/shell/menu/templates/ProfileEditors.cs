/*
 * Builds the two editors that ProfilePage.Build lays, hidden, over the same page as the records:
 * one for the title, one for the name. The title editor starts with two empty half buttons and an
 * empty grid, and Slip makes one word tile of the kind that carries a text, a mark for being
 * chosen and a badge for being new. The name editor wires a text field to the label that shows it.
 */
namespace Zuvanta.Shell;

/// <summary>What takes the place of the records while the player chooses a title or a name.</summary>
static class ProfileEditors
{
    /// <summary>Letters of a name.</summary>
    const int LongestName = 12;

    static readonly TextStyle Half = new() { Font = FontRole.SerifBold, Size = 46, LetterSpacing = 0.05f };

    /// <summary>
    /// The half buttons are 464 wide, so the first ends at 514 and the second begins 12 further on.
    /// In the grid three cells of 304 with two gaps of 14 make 940, and the padding of 6 and 12
    /// brings that to 958, just inside the scroll's 964; wider cells would not fit.
    /// </summary>
    public static SceneObject Titles() => new("ShogoEditPanel")
    {
        Place = Place.Fill(),
        Children =
        {
            HalfButton("Shogo1Button", 50), HalfButton("Shogo2Button", 526),
            Kit.Scroll("ShogoSelections", Place.Box(44, 150, 964, 336), new("ShogoSelectionsListParent")
            {
                Place = Place.Top(0),
                Components = { new Grid { CellSize = new(304, 98), Spacing = new(14, 9), Columns = 3, Padding = new(6, 16, 12, 8) }, new SizeFitter { Width = false } },
            }),
            Kit.Text("hint", "前と後ろの言葉をつなげて、名前にそえます。", Lettering.Caption, Place.Box(44, 424, 952, 44)),
            Kit.PrimaryButton("confirm", "この二つ名にする", Place.Box(240, 492, 560, 110)),
        },
    };

    /// <summary>A word that can be half of a title.</summary>
    public static SceneObject Slip(string word, bool isNew)
    {
        var badge = Kit.NewBadge("main_iconDecoration_new");
        badge.Rect.Place = Place.Anchored(1, 1, 46, 46, -16, -10);
        badge.ActiveSelf = isNew;
        return new("title")
        {
            Components = { new Picture("ui/slip-word"), new Button() },
            Children = { Kit.Piece("Selected", "ui/slip-word-chosen", Place.Fill()), Kit.Text("text", word, Lettering.Name, Place.Fill(16, 0, 16, 8)), badge },
        };
    }

    public static SceneObject Name()
    {
        // One label serves twice: the field holds it and the "text" object draws it. With two
        // separate labels the typed letters would not show. Tags are off so that markup typed into
        // a name stays plain letters.
        var typed = new Label("", new() { Font = FontRole.SerifBold, Size = 72, Tags = false });
        var input = new TextField { Label = typed };
        // The hint below names the same limit of 12 in words, so change both together.
        input.Edit.Limit = LongestName;
        return new("NameEditPanel")
        {
            Place = Place.Fill(),
            Children =
            {
                Kit.Text("caption", "新しい名前", Lettering.List with { Size = 48 }, Place.Box(70, 56, 900, 80)),
                Kit.Piece("field", "ui/field-written", Place.Box(110, 170, 820, 150),
                    new SceneObject("nameInput")
                    {
                        Place = Place.Fill(30, 0, 30, 0),
                        Components = { input },
                        Children = { new SceneObject("text") { Place = Place.Fill(), Components = { typed } } },
                    }),
                Kit.Text("hint", "12文字まで。ほかの札番にも見える名前です。", Lettering.Caption, Place.Box(70, 344, 900, 50)),
                Kit.PrimaryButton("confirm", "この名前にする", Place.Box(240, 450, 560, 125)),
            },
        };
    }

    /// <summary>Shows one half of the title, and lets it be chosen.</summary>
    static SceneObject HalfButton(string name, float left)
    {
        // The button's own text stays empty, since the word goes into main_text_TMP, which is
        // added after the frame that fills the button.
        var button = Kit.SecondaryButton(name, "", Place.Box(left, 38, 464, 108));
        button.Children.Add(Kit.Piece("frame_select", "ui/button-indigo", Place.Fill()));
        button.Children.Add(Kit.Text("main_text_TMP", "", Half, Place.Fill(24, 0, 24, 9)));
        return button;
    }
}
