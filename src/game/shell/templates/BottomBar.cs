namespace Zuvanta.Shell;

/// <summary>The five places of the house, always at hand. The chosen one rises out of the bar.</summary>
static class BottomBar
{
    public const float Height = 176;

    static readonly (string Key, string Icon, string Name, ActionButton Badge)[] Places =
    [
        ("home", "home", "ホーム", ActionButton.homeActionButton),
        ("sorrin", "characters", "キャラ", ActionButton.tamsuActionButton),
        ("gacha", "shrine", "生肖神社", ActionButton.gachaActionButton),
        ("shop", "shop", "屋台", ActionButton.shopActionButton),
        ("menu", "menu", "メニュー", ActionButton.menuActionButton),
    ];

    /// <param name="battle">The short way back to the table, beside the way home, which makes room for it. Who is at home or at the table needs none.</param>
    public static SceneObject Build(out SceneObject battle)
    {
        battle = Kit.RoundButton("return_battle", "ui/icon-battle", Place.Box(-15, 64, 104, 111) with { Scale = new(0.66f) }, static _ => Go("battle"));
        battle.Children.Add(Kit.Text("word", "対戦", Lettering.Caption with { Size = 44, Color = Palette.Washi }, Place.Box(0, -46, 104, 46)));
        battle.ActiveSelf = false;
        SceneObject[] places = [.. Places.Select(BuildPlace)];
        var home = places[0].Find("normal")!;
        battle.Add(new PushesAside(20, home.Find("icon")!, home.Find("text")!, places[0].Find("badge")!));
        home.Children.Add(battle);
        return Kit.Piece("BottomBar", "ui/bar-bottom", Place.Bottom(Kit.BarHeight), places);
    }

    static SceneObject BuildPlace((string Key, string Icon, string Name, ActionButton Badge) place, int index)
    {
        var usual = Kit.BarFace("normal", Kit.BarIcon("ui/icon-" + place.Icon, false), place.Name, false);
        var pressed = new SceneObject("pressed") { Place = Place.Fill(6, 36, 6, 6), Components = { new Fill(Palette.PaleGold.WithAlpha(36)) { TakesTaps = false } } };
        var chosen = Kit.BarFace("selected", Kit.BarIcon("ui/icon-" + place.Icon, true), place.Name, true);
        var badge = Kit.Badge("badge");
        badge.Rect.Place = Place.Box(134, 42, 44, 44);
        return new("bar_" + place.Key)
        {
            Place = Kit.BarPlace(index),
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
}
