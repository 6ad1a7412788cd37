namespace Zuvanta.Shell;

/// <summary>The five places of the house, always at hand. The chosen one rises out of the bar.</summary>
static class BottomBar
{
    public const float Height = 176;

    const float Step = 216;

    static readonly (string Key, string Icon, string Name, ActionButton Badge)[] Places =
    [
        ("home", "home", "ホーム", ActionButton.homeActionButton),
        ("sorrin", "characters", "キャラ", ActionButton.tamsuActionButton),
        ("gacha", "shrine", "生肖神社", ActionButton.gachaActionButton),
        ("shop", "shop", "屋台", ActionButton.shopActionButton),
        ("menu", "menu", "メニュー", ActionButton.menuActionButton),
    ];

    static readonly TextStyle Name = Lettering.Caption with { Color = Palette.Washi };

    public static SceneObject Build() => Kit.Piece("BottomBar", "ui/bar-bottom", Place.Bottom(206), Places.Select(BuildPlace));

    static SceneObject BuildPlace((string Key, string Icon, string Name, ActionButton Badge) place, int index)
    {
        var usual = new SceneObject("normal") { Place = Place.Fill(), Children = { Icon(place.Icon, 92, 42), Caption(place.Name, Palette.Washi) } };
        var pressed = new SceneObject("pressed") { Place = Place.Fill(6, 36, 6, 6), Components = { new Fill(Palette.PaleGold.WithAlpha(36)) { TakesTaps = false } } };
        var chosen = new SceneObject("selected")
        {
            Place = Place.Fill(),
            Children =
            {
                Kit.Piece("ground", "ui/bar-bottom-chosen", Place.Box(6, 12, 204, 194)),
                Icon(place.Icon, 108, 16 + 14),
                Caption(place.Name, Palette.Ink),
            },
        };
        var badge = Kit.Badge("badge");
        badge.Rect.Place = Place.Box(134, 42, 44, 44);
        return new("bar_" + place.Key)
        {
            Place = Place.Box(index * Step, 0, Step, 206),
            Components =
            {
                new Fill(SkiaSharp.SKColors.Transparent),
                new Button { Bound = _ => Go(place.Key) },
                new SceneMenuButton { Key = place.Key, normalImage = usual, selectedImage = chosen, pressedImage = pressed },
                new ActionBadge(place.Badge, badge),
            },
            Children = { pressed, usual, chosen, badge },
        };
    }

    static void Go(string key)
    {
        if (SceneMenuButtonsController.instance is not { } navigator) return;
        OutGameAPIDataManager.PlayMoveSE();
        navigator.ChangePanel(key);
    }

    static SceneObject Icon(string name, float size, float top) => new("icon")
    {
        Place = Place.Box((Step - size) / 2, top + 14, size, size),
        Components = { new Picture("ui/icon-" + name) { TakesTaps = false } },
    };

    static SceneObject Caption(string text, SkiaSharp.SKColor ink) => Kit.Text("text", text, Name with { Color = ink }, Place.Box(6, 152, Step - 12, 40));
}
