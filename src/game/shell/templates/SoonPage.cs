namespace Zuvanta.Shell;

/// <summary>
/// Stands for every screen of the house that hasn't been built yet: whoever keeps the place says so, and shows the way back.
/// A template registered for the screen itself goes before it. When there is one for every key, this file and its line in
/// <see cref="ShellTemplates"/> can go.
/// </summary>
static class SoonPage
{
    /// <summary>The figure of the girl who keeps each place, its name and what she says.</summary>
    static readonly Dictionary<string, (string Girl, string Name, string Line)> Keepers = new()
    {
        ["gacha"] = ("maiden-shrine", "生肖神社", "ただいま境内をお掃除中です。\nまたお参りくださいね。"),
        ["shop"] = ("rat-trade", "屋台", "いま、荷ほどき中だよ。\n待つのは、無料！"),
        ["story"] = ("maiden-shrine", "物語", "つづきを巻物に\n書きとめているところです。"),
    };

    static readonly (string Girl, string Name, string Line) Anybody = ("ox-wave", "準備中", "ここはただいま準備中です。\nもう少しお待ちください。");

    public static SceneObject Build(IReadOnlyDictionary<string, string> values)
    {
        string key = values["key"];
        var (girl, name, line) = Keepers.GetValueOrDefault(key, Anybody);
        return new("soon_" + key)
        {
            Place = Place.Fill(),
            Components = { new Fill(Palette.Night.WithAlpha(90)), new Panel() },
            Children =
            {
                new SceneObject("girl")
                {
                    Place = GirlPlace.At(0.82f, 540, 1590),
                    Components = { new FigureView(girl) { InitialAnimation = "Idle/Smile1" }, PanelMoves.Appear() },
                },
                new SceneObject("below")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromBelow(1) },
                    Children =
                    {
                        Kit.Piece("sign", "ui/window-plain", Place.Box(120, 1150, 840, 340),
                            Kit.Text("name", name, Lettering.Title with { Color = Palette.Crimson }, Place.Box(56, 36, 728, 70)),
                            Kit.Text("text", line, Lettering.SmallMessage with { Size = 44 }, Place.Box(56, 112, 728, 190))),
                        Home(),
                    },
                },
            },
        };
    }

    static SceneObject Home() => Kit.SecondaryButton("home", "ホームへ", Place.Box(350, 1540, 380, Kit.ButtonHeight), static _ =>
    {
        OutGameAPIDataManager.PlayBackSE();
        SceneMenuButtonsController.instance?.ChangePanel("home");
    });

    sealed class Panel : PanelScreen
    {
        protected override Steps Open()
        {
            // What a match has left for the screen of matches isn't needed any more.
            OutGameAPIDataManager.instance?.ReturnToBattleMenu(false, "");
            // Nobody else stands behind her.
            SceneMenuButtonsController.instance?.Panels?.Hide("home");
            yield break;
        }
    }
}
