using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>
/// The pieces from which all screens and windows are put together. A window that opens over a cover:
/// <code>
/// new("menu")
/// {
///     Place = Place.Fill(),
///     Children =
///     {
///         Kit.Cover(),
///         Kit.Frame(Kit.Window("メニュー", Place.Centre(900, 1000), Kit.PrimaryButton("close", "閉じる", Kit.ButtonAt(0, -400)))),
///     },
/// }
/// </code>
/// The animators of the cover and the frame then play "viewTrigger" and "hideTrigger".
/// </summary>
public static partial class Kit
{
    /// <summary>Height of a titled window's band; contents start 140 below the upper edge.</summary>
    public const float TitleBand = 125;

    /// <summary>The night below a window. It fades with the window and keeps taps from what lies under it.</summary>
    public static SceneObject Cover(string name = "cover") => new(name)
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Cover) },
        Children = { new SceneObject("shade") { Place = Place.Fill(), Components = { new Fill(Palette.Cover) } } },
    };

    /// <summary>Holds a window (an object named "window") and lets it come and go; it stays active itself.</summary>
    public static SceneObject Frame(SceneObject window) => Frame("frame", window);

    /// <inheritdoc cref="Frame(SceneObject)"/>
    public static SceneObject Frame(string name, SceneObject window) => new(name)
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children = { window },
    };

    /// <summary>A window with its title, an object named "text_title", on an indigo band.</summary>
    public static SceneObject Window(string title, Place place, params IEnumerable<SceneObject> contents) => new("window")
    {
        Place = place,
        Components = { new Picture("ui/window-title") },
        Children = { Title(title), contents },
    };

    /// <summary>A window without a title, with the crest on its upper edge.</summary>
    public static SceneObject PlainWindow(Place place, params IEnumerable<SceneObject> contents) => new("window")
    {
        Place = place,
        Components = { new Picture("ui/window-plain") },
        Children = { Crest(), contents },
    };

    /// <summary>The title of a window, for its upper edge.</summary>
    public static SceneObject Title(string title) => new("text_title")
    {
        Place = Place.Top(TitleBand, 6, 56),
        Components = { new Label(title, Lettering.Title), new IgnoresLayout() },
    };

    public static SceneObject Crest() => new("crest")
    {
        Place = Place.Anchored(0.5f, 1, 84, 88),
        Components = { new Picture("ui/window-crest") { TakesTaps = false }, new IgnoresLayout() },
    };

    /// <summary>The ground of a full page.</summary>
    public static SceneObject Panel(string name, Place place, params IEnumerable<SceneObject> contents) => Piece(name, "ui/panel", place, contents);

    /// <summary>An entry of a list, 920 × 140, with a well for a picture at its left.</summary>
    public static SceneObject Row(string name, Place place, params IEnumerable<SceneObject> contents) => Piece(name, "ui/row", place, contents);

    /// <summary>A picture with things on it.</summary>
    public static SceneObject Piece(string name, string picture, Place place, params IEnumerable<SceneObject> contents) => new(name)
    {
        Place = place,
        Components = { new Picture(picture) },
        Children = { contents },
    };

    /// <summary>A picture that is only looked at: taps go to what it lies on.</summary>
    /// <param name="picture">None for one that is set later.</param>
    public static SceneObject Icon(string name, string? picture, Place place, bool keepsAspect = false, SKColor? color = null) => new(name)
    {
        Place = place,
        Components = { new Picture { Address = picture, Color = color ?? SKColors.White, KeepsAspect = keepsAspect, TakesTaps = false } },
    };

    /// <summary>A part of a screen that comes and goes in its own way. Places on it are those of the whole screen.</summary>
    public static SceneObject Part(string name, Animator moves, params IEnumerable<SceneObject> contents) => new(name)
    {
        Place = Place.Fill(),
        Components = { moves },
        Children = { contents },
    };

    public static SceneObject Text(string name, string text, TextStyle style, Place place) => new(name)
    {
        Place = place,
        Components = { new Label(text, style) },
    };

    /// <summary>A vermilion seal with one or two letters.</summary>
    public static SceneObject Seal(string name, string letters, Place place) => Piece(name, "ui/table-seal", place,
        Text("text", letters, Lettering.List with { Size = 34, Color = Palette.White }, Place.Fill(6, 3, 6, 6)));

    /// <summary>A number on the upper right corner of its parent, a third outside.</summary>
    public static SceneObject Badge(string name, string number = "") => Piece(name, "ui/badge-number", Place.Anchored(1, 1, 52, 52, -9, -9),
        Text("text", number, Lettering.Caption with { Size = 30, Color = Palette.White, MinSize = 20 }, Place.Fill(8, 4, 8, 4)));

    /// <summary>The mark of something new on the upper right corner of its parent.</summary>
    public static SceneObject NewBadge(string name) => Piece(name, "ui/badge-new", Place.Anchored(1, 1, 72, 72, -12, -12));

    /// <summary>A window onto something longer that can be scrolled. The content keeps to the upper edge.</summary>
    public static SceneObject Scroll(string name, Place place, SceneObject content) => new(name)
    {
        Place = place,
        Components = { new Fill(SKColors.Transparent), new ScrollView { Content = content } },
        Children = { new SceneObject("Viewport") { Place = Place.Fill(), Components = { new Mask() }, Children = { content } } },
    };

    /// <summary>A list that can be scrolled. Its rows are built when they come into sight, and filled with the entry of a number.</summary>
    public static SceneObject List(string name, Place place, float rowHeight, int count, Func<SceneObject> newRow, Action<SceneObject, int> fill, float foot = 0, float head = 0)
    {
        var list = Scroll(name, place, new("content") { Place = Place.Top(0) });
        list.Add(new RowList { RowHeight = rowHeight, NewRow = newRow, Fill = fill, Head = head, Foot = foot, Count = count });
        return list;
    }
}
