using SkiaSharp;

namespace Zuvanta.Framework;

// Everything of the kit that can be pressed. What else belongs on a button, such as its sound, is given as further components.
public static partial class Kit
{
    /// <summary>Height of a button with its lip.</summary>
    public const float ButtonHeight = 125;

    /// <summary>The place of a button counted from the middle of its parent.</summary>
    public static Place ButtonAt(float x, float y, float width = 400) => Place.Centre(width, ButtonHeight, x, y);

    /// <summary>Vermilion: the one thing to do here.</summary>
    public static SceneObject PrimaryButton(string name, string label, Place place, Action<SceneObject>? pressed = null, params IEnumerable<Component> more) =>
        Button(name, "ui/button-primary", label, Palette.White, place, pressed, more);

    /// <summary>Paper: the way back and lesser choices.</summary>
    public static SceneObject SecondaryButton(string name, string label, Place place, Action<SceneObject>? pressed = null, params IEnumerable<Component> more) =>
        Button(name, "ui/button-secondary", label, Palette.Ink, place, pressed, more);

    /// <summary>Indigo: further things to do beside the main one.</summary>
    public static SceneObject IndigoButton(string name, string label, Place place, Action<SceneObject>? pressed = null, params IEnumerable<Component> more) =>
        Button(name, "ui/button-indigo", label, Palette.White, place, pressed, more);

    /// <summary>A lacquer disc of 104 × 111 with a picture, such as "ui/sign-close".</summary>
    public static SceneObject RoundButton(string name, string icon, Place place, Action<SceneObject>? pressed = null, params IEnumerable<Component> more) =>
        Pressable(name, "ui/button-round", place, pressed, more,
            Icon("icon", icon, Place.Centre(62, 62, 0, 3)));

    /// <summary>The round button that closes a window, for its upper right corner.</summary>
    public static SceneObject CloseButton(string name, Action<SceneObject>? pressed = null, params IEnumerable<Component> more) =>
        RoundButton(name, "ui/sign-close", Place.Anchored(1, 1, 104, 111, -30, -30), pressed, more);

    /// <summary>A text that can be pressed; others let taps through.</summary>
    public static SceneObject TextButton(string name, string text, TextStyle style, Place place, Action<SceneObject>? pressed) => new(name)
    {
        Place = place,
        Components = { new Label(text, style) { TakesTaps = true }, new Button { Bound = pressed } },
    };

    /// <summary>An entry of a menu, 820 × 140, that leads somewhere.</summary>
    public static SceneObject Entry(string name, string icon, string caption, Place place)
    {
        var entry = Row(name, place,
            Icon("icon", icon, Place.Box(34, 26, 88, 88)),
            Text("text", caption, Lettering.Name with { Align = TextAlign.Left }, Place.Fill(176, 40, 110, 40)),
            Icon("arrow", "ui/sign-right", Place.Anchored(1, 0.5f, 52, 52, -60, 0), color: Palette.Crimson));
        entry.Add(new Button());
        return entry;
    }

    /// <summary>A tab of 236 × 92; its <see cref="Toggle"/> says whether its page is shown.</summary>
    public static SceneObject Tab(string name, string label, Place place, bool isOn, Action<SceneObject>? pressed = null)
    {
        return Tab(name, place, isOn, pressed, Face("on", "ui/tab-on", Palette.Ink), Face("off", "ui/tab-off", Palette.Washi));

        SceneObject Face(string face, string picture, SKColor ink) => Piece(face, picture, Place.Fill(),
            Text("text", label, Lettering.Name with { Size = 34, Color = ink }, Place.Fill(16, 6, 16, 6)));
    }

    static SceneObject Tab(string name, Place place, bool isOn, Action<SceneObject>? pressed, SceneObject on, SceneObject off) => new(name)
    {
        Place = place,
        Components = { new Fill(SKColors.Transparent), new Toggle { OnLook = on, OffLook = off, IsSwitchedOn = isOn, Bound = pressed } },
        Children = { off, on },
    };

    static SceneObject Button(string name, string picture, string label, SKColor ink, Place place, Action<SceneObject>? pressed, IEnumerable<Component> more) =>
        Pressable(name, picture, place, pressed, more, Text("text", label, Lettering.Button with { Color = ink }, Place.Fill(28, 0, 28, 9)));

    static SceneObject Pressable(string name, string picture, Place place, Action<SceneObject>? pressed, IEnumerable<Component> more, SceneObject face)
    {
        var button = new SceneObject(name)
        {
            Place = place,
            Components = { new Picture(picture), new Button { Bound = pressed }, new ButtonLook(picture) },
            Children = { face },
        };
        foreach (var component in more) button.Add(component);
        return button;
    }
}
