namespace Zuvanta.Match;

/// <summary>The curtain at the upper edge: where the match takes place, the round, and the way to the menu.</summary>
sealed class TableHeader
{
    static readonly TextStyle Number = new() { Font = FontRole.SerifBold, Size = 42, Color = Palette.PaleGold, Align = TextAlign.Right };
    static readonly TextStyle Rounds = new() { Font = FontRole.SerifBold, Size = 27, Color = Palette.Washi, Align = TextAlign.Left };

    public SceneObject Object { get; }

    /// <summary>What drops in and hangs there.</summary>
    public SceneObject Band { get; }

    public Picture Label { get; } = new() { TakesTaps = false };
    public ValueText Round { get; } = new();
    public ValueText LastRound { get; } = new() { format = "/ {0} 回戦" };
    public Button Menu { get; }

    public TableHeader()
    {
        var round = Kit.Text("round", "", Number, Place.Box(394, 68, 100, 52));
        var rounds = Kit.Text("rounds", "", Rounds, Place.Box(510, 74, 160, 46));
        round.Add(Round);
        rounds.Add(LastRound);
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
                round,
                rounds,
                menu,
            },
        };
        Object = new("header") { Place = Place.Fill(), Children = { Band } };
    }
}
