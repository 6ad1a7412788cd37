/*
 * Builds the bottom bar as a tree of scene objects. Build turns each row of Places into a tappable
 * place through BuildPlace, then hangs a shortcut to the battle screen into the home place. Taps
 * on the places and on the shortcut end in Go, which asks SceneMenuButtonsController for the panel
 * with that key. The shortcut also goes out to the caller, inactive, so that whoever holds it can
 * decide when it is seen.
 */
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>The five places of the house, always at hand. The chosen one rises out of the bar.</summary>
static class BottomBar
{
    public const float Height = 176;

    /// <summary>
    /// The order here is the order on the bar, since the index gives a place its position. Home
    /// must stay first: Build takes places[0] as the one that shares its room with the battle
    /// shortcut. Key is also the panel name that Go passes on.
    /// </summary>
    static readonly (string Key, string Icon, string Name, ActionButton Badge)[] Places =
    [
        ("home", "home", "ホーム", ActionButton.homeActionButton),
        ("sorrin", "characters", "キャラ", ActionButton.tamsuActionButton),
        ("gacha", "shrine", "生肖神社", ActionButton.gachaActionButton),
        ("shop", "shop", "屋台", ActionButton.shopActionButton),
        ("menu", "menu", "メニュー", ActionButton.menuActionButton),
    ];

    /// <param name="battle">The short way back to the table. It takes the right half of the way home. Who is at home or at the table needs none.</param>
    public static SceneObject Build(out SceneObject battle)
    {
        const float half = Kit.BarStep / 2;
        SceneObject[] places = [.. Places.Select(BuildPlace)];
        // The shortcut becomes a child of this unselected face of home, so it can be seen only
        // while that face is shown.
        SceneObject home = places[0].Find("normal")!, light = Light();
        var button = new Button { Bound = static _ => Go("battle") };
        // Lit only in the Pressed state; a change to any other state puts it out again, so it
        // can't stay lit after the finger has gone.
        button.StateChanged += state => light.ActiveSelf = state == ButtonState.Pressed;
        battle = new("return_battle")
        {
            Place = Place.Box(half, 0, half, Kit.BarHeight),
            Components =
            {
                new Fill(SKColors.Transparent), button, new HalvesPlace(places[0], home.Find("icon")!, home.Find("text")!, places[0].Find("badge")!),
            },
            Children =
            {
                light,
                Kit.Icon("icon", "ui/icon-battle", Place.Box(16, 64, 80, 80), keepsAspect: true),
                Kit.Text("text", "対戦", Lettering.Caption with { Color = Palette.Washi }, Place.Box(0, 152, half, 40)),
            },
        };
        battle.ActiveSelf = false;
        home.Children.Add(battle);
        return Kit.Piece("BottomBar", "ui/bar-bottom", Place.Bottom(Kit.BarHeight), places);
    }

    /// <summary>
    /// The light comes first among the children, so that the faces and the badge are drawn over it.
    /// All three looks exist from the start and are handed to SceneMenuButton, with the same key
    /// that the tap uses.
    /// </summary>
    static SceneObject BuildPlace((string Key, string Icon, string Name, ActionButton Badge) place, int index)
    {
        var usual = Kit.BarFace("normal", Kit.BarIcon("ui/icon-" + place.Icon, false), place.Name, false);
        var pressed = Light();
        var chosen = Kit.BarFace("selected", Kit.BarIcon("ui/icon-" + place.Icon, true), place.Name, true);
        var badge = Kit.Badge("badge");
        badge.Rect.Place = Place.Box(134, 42, 44, 44);
        return new("bar_" + place.Key)
        {
            Place = Kit.BarPlace(index),
            Components =
            {
                new Fill(SKColors.Transparent),
                new Button { Bound = _ => Go(place.Key) },
                new SceneMenuButton { Key = place.Key, normalImage = usual, selectedImage = chosen, pressedImage = pressed },
                new ActionBadge(place.Badge, badge),
            },
            Children = { pressed, usual, chosen, badge },
        };
    }

    /// <summary>Shows that a finger is there.</summary>
    static SceneObject Light() => new("pressed")
    {
        Place = Place.Fill(6, 36, 6, 6),
        ActiveSelf = false,
        Components = { new Fill(Palette.PaleGold.WithAlpha(36)) { TakesTaps = false } },
    };

    static void Go(string key)
    {
        // Without a controller the tap does nothing at all, not even the sound.
        if (SceneMenuButtonsController.instance is not { } navigator) return;
        OutGameAPIDataManager.PlayMoveSE();
        navigator.ChangePanel(key);
    }
}
