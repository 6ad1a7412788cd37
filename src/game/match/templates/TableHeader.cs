/*
 * Builds the header of the match and offers the parts that others fill or move. The constructor
 * puts the place's picture, the count of rounds and the menu button on Band, and Band into Object.
 * The scene hangs Object into the table and passes the remaining properties to its components.
 */
namespace Zuvanta.Match;

/// <summary>The curtain at the upper edge: where the match takes place, the round, and the way to the menu.</summary>
sealed class TableHeader
{
    static readonly TextStyle Number = new() { Font = FontRole.SerifBold, Size = 42, Color = Palette.PaleGold, Align = TextAlign.Right };
    static readonly TextStyle Rounds = new() { Font = FontRole.SerifBold, Size = 27, Color = Palette.Washi, Align = TextAlign.Left };

    public SceneObject Object { get; }

    /// <summary>What drops in and hangs there.</summary>
    public SceneObject Band { get; }

    /// <summary>
    /// Has no image yet; the scene hands it to ScreenBG as headLabelImage.
    /// </summary>
    public Picture Label { get; } = new() { TakesTaps = false };
    public ValueText Round { get; } = new();

    /// <summary>Put away where nobody knows how many rounds there will be.</summary>
    public ValueText LastRound { get; } = new() { format = "/ {0}" };

    public Button Menu { get; }

    public TableHeader()
    {
        // Both texts begin empty, and each gets its ValueText on the same object as its label. As
        // the width follows the text, the row can keep number, total and unit centred together
        // with 12 between them.
        SceneObject round = Written("round", "", Number), rounds = Written("rounds", "", Rounds);
        round.Add(Round);
        rounds.Add(LastRound);
        // The game is looked up at each tap and not when building, as it doesn't exist yet here.
        // Without one the tap does nothing.
        var menu = Kit.RoundButton("MenuButton", "ui/icon-menu-plain", Place.Box(936, 3, 104, 111) with { Scale = new(0.9f) },
            static button => GameKoikoi2.GetInstance()?.OnButtonClick(button));
        Menu = menu.Get<Button>()!;
        Band = new("headBG")
        {
            Place = Place.Anchored(0.5f, 1, 1080, 130),
            Children =
            {
                Kit.Piece("curtain", "ui/stage-header", Place.Top(150)),
                new SceneObject("label") { Place = Place.Box(435, 19, 210, 54), Components = { Label } },
                new SceneObject("count")
                {
                    Place = Place.Box(390, 68, 300, 52),
                    Components = { new Row { Spacing = 12, Alignment = new(0.5f, 0.5f) } },
                    Children = { round, rounds, Written("unit", "回戦", Rounds) },
                },
                menu,
            },
        };
        // Fills its parent and stays put, so that the opening animation, which gets only Band, can
        // move the curtain with all that hangs on it.
        Object = new("header") { Place = Place.Fill(), Children = { Band } };
    }

    /// <summary>As wide as its words.</summary>
    static SceneObject Written(string name, string text, TextStyle style) => new(name)
    {
        Place = Place.Centre(10, 52),
        Components = { new Label(text, style), new SizeFitter { Height = false } },
    };
}
