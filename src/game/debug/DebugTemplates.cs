/*
 * Ties addresses to the methods that build developers' scenes, overlays and panels. Register must
 * have run before an address is loaded; after that each template builds its objects on demand.
 * Home is the common frame of the three test homes: it gets a factory for the component and a list
 * of button names, and binds every button to the component's OnButtonClick. Switch is not
 * registered but returns its object to the caller.
 */
namespace Zuvanta.Debug;

/// <summary>What only developers see, by its addresses.</summary>
static class DebugTemplates
{
    /// <summary>
    /// Each name is both the caption and the case that OutGameHomeForTest.OnButtonClick looks for,
    /// so a name changed only here gives a button that does nothing. The order sets the place in
    /// the grid.
    /// </summary>
    static readonly string[] homeButtons =
    [
        "home_button_battle", "home_button_mission", "home_button_presentbox", "home_button_story",
        "main_button_footer_character", "main_button_footer_home", "main_button_footer_gatya", "main_button_footer_shop", "main_button_footer_menu",
    ];

    static readonly string[] battleButtons =
        ["battle_button_ranking", "battle_button_event", "battle_button_friend", "main_button_footer_character",
            "main_button_footer_home", "main_button_footer_gatya", "main_button_footer_shop"];

    /// <summary>
    /// Five of these names are also keys of the views in OutGamePresentForTest; the others are
    /// cases of its switch.
    /// </summary>
    static readonly string[] presentButtons =
    [
        "main_button_changeCharacter", "main_button_setEffect", "main_button_present", "main_button_profile", "main_button_changeVariation", "main_button_toBattle",
        "main_button_footer_character", "main_button_footer_home", "main_button_footer_gatya", "main_button_footer_shop", "main_button_footer_menu",
    ];

    public static void Register()
    {
        Template.Register(DebugOutCanvas.Address, Output);
        Template.Register("Scenes/" + DebugOutCanvas.LauncherScene, StoryTest.Build);
        Template.Register("Scenes/" + FudaCreateTest.SceneName, FudaCreateTest.Build);
        Template.Register("Scenes/" + nameof(SignInServiceTest), SignInServiceTest.Build);
        Template.Register("Scenes/" + nameof(AuthorizeUserMenu), AuthorizeUserMenu.Build);
        Template.Register("Scenes/" + nameof(LoginUserForTest), static () => new(nameof(LoginUserForTest)) { Components = { new SignInServiceMod(), new LoginUserForTest() } });
        Template.Register("Scenes/" + nameof(OutGameHomeForTest),
            static () => Home(static (area, place) => new OutGameHomeForTest { safeArea = area, place = place }, homeButtons));
        Template.Register("Scenes/" + nameof(OutGameBattleForTest),
            static () => Home(static (area, place) => new OutGameBattleForTest { safeArea = area, place = place }, battleButtons));
        // Views is called inside the builder, so each build gets view objects of its own, which
        // can have only one parent.
        Template.Register("Scenes/" + nameof(OutGamePresentForTest), static () =>
            Home(static (area, place) => new OutGamePresentForTest { safeArea = area, place = place }, presentButtons, OutGamePresentForTest.Views()));
        // What follows "Panels/" must equal a value in the Keys of a TestHome, since Require puts
        // the address together in the same way.
        Template.Register("Panels/" + MenuControllerForTest.Key, MenuControllerForTest.Build);
    }

    /// <summary>The button for the title's corner.</summary>
    public static SceneObject Switch()
    {
        var text = Kit.Text("dispText", "", Lettering.Caption with { Color = Palette.White }, Place.Fill());
        var all = new SceneObject("allParent") { Place = Place.Box(24, 24, 300, 64), Components = { new Fill(Palette.Cover) }, Children = { text } };
        var canvas = new DebugButtonCanvas { allParent = all, dispText = text.Get<Label>()! };
        // Added last because the button needs a method of the canvas, and the canvas needs the box
        // and the label first.
        all.Add(new Button { Bound = canvas.OnChangeButtonClick });
        return new(nameof(DebugButtonCanvas)) { Place = Place.Fill(), Components = { canvas }, Children = { all } };
    }

    static SceneObject Output()
    {
        var text = Kit.Text("debugOutText", "",
            new TextStyle { Size = 24, Color = Palette.White, Edge = Lettering.OnPicture, Align = TextAlign.Left, Wrap = TextWrap.Kinsoku },
            Place.Box(24, 200, 1032, 600));
        var all = new SceneObject("allParent") { Place = Place.Fill() };
        var canvas = new DebugOutCanvas { allParent = all, debugOutText = text.Get<Label>()! };
        all.Children.Add(text);
        all.Children.Add(Kit.SecondaryButton("copy", "Copy", Place.Box(24, 60, 240, Kit.ButtonHeight), canvas.OnCopyButtonClick));
        all.Children.Add(Kit.SecondaryButton("storyTest", "Story", Place.Box(280, 60, 240, Kit.ButtonHeight), canvas.Home_OnStoryTestButtonClick));
        return new("Home_DebugOutCanvas") { Place = Place.Fill(), Components = { new Canvas(order: 800), canvas }, Children = { all } };
    }

    /// <summary>
    /// Builds a scene with currencies, a grid of buttons and a place for screens. Without views the
    /// place starts empty.
    /// </summary>
    static SceneObject Home(Func<SceneObject, SceneObject, TestHome> create, string[] buttons, IEnumerable<SceneObject>? views = null)
    {
        const int columns = 3;
        const float width = 340, step = 76;
        var place = new SceneObject("place") { Place = Place.Fill(), Children = { views ?? [] } };
        var money = ((string[])["zeni_main_coins_TMP", "fuda_main_coins_TMP"]).Select(static (name, i) =>
            Kit.Text(name, "", Lettering.Name with { Color = Palette.PaleGold }, Place.Box(40 + i * 500, 20, 500, 50))).ToArray();
        var area = new SceneObject("safeArea") { Place = Place.Fill(), Components = { new SetSafeArea() } };
        // The component gets area and place while they are still being filled; it keeps the
        // objects, so what is added below reaches it too.
        var home = create(area, place);
        (home.zeni_main_coins_TMP, home.fuda_main_coins_TMP) = (money[0].Get<Label>(), money[1].Get<Label>());
        // The place goes in before labels and buttons, so that screens opened in it lie below
        // them.
        area.Children.Add(place);
        foreach (var label in money) area.Children.Add(label);
        // Fills rows of three from the left. The fifth button has i = 4, so column 1 and row 1: x
        // = 30 + 340 = 370, y = 80 + 76 = 156, and it is 330 wide.
        foreach (var (i, name) in buttons.Index())
            area.Children.Add(Kit.TextButton(name, name, Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture, MinSize = 18 },
                Place.Box(30 + i % columns * width, 80 + i / columns * step, width - 10, 60), home.OnButtonClick));
        // The component sits beside the area, not in it, because TestHome hides the area while its
        // own steps wait for data. Its object bears the name of the class, which TestHome passes
        // on when it unloads other scenes' bundles.
        return new("test")
        {
            Place = Place.Fill(),
            Components = { new Canvas(), new Fill(Palette.Night) },
            Children = { new SceneObject(home.GetType().Name) { Place = Place.Fill(), Components = { home } }, area },
        };
    }
}
