namespace Zuvanta.Framework;

// Strips of cloth that hang from a pole above the bar, each before another page.
public static partial class Kit
{
    public const float StripTop = 1566;

    const float StripsLeft = 20, StripsWidth = 1040, StripGap = 6, StripHeight = 170, WidestStrip = 208;

    static readonly TextStyle StripWord = Lettering.Caption with { Size = 27, Color = Palette.White, MinSize = 20 };

    /// <summary>A strip with a picture above its word; "icon_action" is the sign of what waits behind it. <see cref="HangStrips"/> gives it a place.</summary>
    /// <param name="dye">Such as "red" for "ui/strip-red".</param>
    public static SceneObject Strip(string name, string dye, string icon, string word) => new(name)
    {
        Components = { new Fill(SkiaSharp.SKColors.Transparent), new Button() },
        Children =
        {
            Piece("Normal", "ui/strip-" + dye, Place.Fill(0, 0, 0, 8)),
            Piece("Selected", "ui/strip-open", Place.Fill()),
            Icon("icon", icon, Place.Anchored(0.5f, 1, 78, 78, 0, -71)),
            Text("text", word, StripWord, Place.Top(36, 113, 4)),
            Icon("icon_action", "ui/badge-number", Place.Anchored(1, 1, 34, 34, -22, -46)),
        },
    };

    /// <summary>The bamboo that they hang from; it comes after them.</summary>
    public static SceneObject StripPole() => Icon("pole", "ui/bamboo", Place.Box(8, StripTop - 6, 1064, 36));

    /// <summary>Hangs some of all strips side by side, in the middle of the pole.</summary>
    public static void HangStrips(IEnumerable<SceneObject> all, SceneObject[] shown)
    {
        float step = Math.Min(WidestStrip, StripsWidth / shown.Length), left = StripsLeft + (StripsWidth - step * shown.Length + StripGap) / 2;
        foreach (var strip in all)
        {
            int index = Array.IndexOf(shown, strip);
            strip.ActiveSelf = index >= 0;
            strip.Place = Place.Box(left + step * index, StripTop, step - StripGap, StripHeight);
        }
    }

    /// <summary>The one before the open page is undyed, and can't be pressed.</summary>
    public static void OpenStrip(SceneObject strip, bool isOpen)
    {
        strip.Find("Selected")!.ActiveSelf = isOpen;
        strip.Find("Normal")!.ActiveSelf = !isOpen;
        strip.Find<Label>("text")!.Color = isOpen ? Palette.Ink : Palette.White;
        strip.Get<Button>()!.Interactable = !isOpen;
    }
}
