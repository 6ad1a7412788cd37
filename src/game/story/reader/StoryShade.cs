using SkiaSharp;

namespace Zuvanta.Story;

/// <summary>The shade in which those stand who don't speak: of the place's own colour, where plain grey would look like dirt.</summary>
static class StoryShade
{
    // About half the light, which is well above half the value of a colour: faces stay skin, and a bright place stays bright.
    static readonly SKColor Day = new(186, 180, 210), Night = new(156, 164, 206), Lamplight = new(216, 190, 196);

    /// <summary>What a girl is multiplied with who has been darkened to a colour, at the place that is shown.</summary>
    public static SKColor Of(SKColor darkened)
    {
        if (darkened == SKColors.White) return darkened;
        var place = StoryScriptManager.GetInstance()?.bgParent.GetInChildren<Picture>()?.Address;
        var (shade, most) = (ColourOf(place ?? ""), StoryScriptManager.NON_ACTIVE_COLOR);
        return new(Part(darkened.Red, most.Red, shade.Red), Part(darkened.Green, most.Green, shade.Green), Part(darkened.Blue, most.Blue, shade.Blue), darkened.Alpha);
    }

    static SKColor ColourOf(string place) => place.Split('_') switch
    {
        [_, "60050002" or "60050009" or "60050010" or "60050011" or "60050020", ..] => Night,
        [_, "60050004" or "60050005" or "60050006" or "60050008" or "60050012" or "60050014" or "60050018", ..] => Lamplight,
        _ => Day,
    };

    /// <summary>As far on the way from white to the shade as the darkening has come.</summary>
    static byte Part(byte darkened, byte most, byte shade) => (byte)Math.Clamp(255 - (255 - darkened) * (255 - shade) / (255 - most), 0, 255);
}
