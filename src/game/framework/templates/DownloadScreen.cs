/*
 * Builds the scene object of the download and hands its labels, meter fills and button to the
 * Download component, which runs the screen. The pieces are made first, because the component
 * needs references to them, and then laid into the window.
 */
namespace Zuvanta.Framework;

/// <summary>The content download: how much there is, a button to start, and two meters.</summary>
static class DownloadScreen
{
    public static SceneObject Build()
    {
        var text = Kit.Text("text", "", Lettering.Message, Place.Box(60, 170, 780, 220));
        var errText = Kit.Text("errText", "", Lettering.SmallMessage with { Color = Palette.Crimson }, Place.Box(60, 520, 780, 170));
        var meter = Meter("meter", 410);
        var meterAll = Meter("meterAll", 460);
        // The button's handler needs the component and the component needs the button. The handler
        // captures this variable rather than its value, so it finds the component that is assigned
        // after the button is made.
        Download? screen = null;
        var button = Kit.PrimaryButton("downloadButton", "ダウンロード", Kit.ButtonAt(0, -345), _ => screen!.OnDownloadButtonClicked());
        screen = new Download
        {
            meter = FillOf(meter), meterAll = FillOf(meterAll), text = text.Get<Label>()!, errText = errText.Get<Label>()!, downloadButton = button,
        };
        return new("Download")
        {
            Place = Place.Fill(),
            Components = { new Picture("ui/home-moon-night"), screen },
            Children = { Kit.Window("データのダウンロード", Place.Centre(900, 960), text, meter, meterAll, errText, button) },
        };
    }

    /// <summary>
    /// The child must be called "fill", as FillOf looks it up by that name. With 190 on either
    /// side, the 520 of the meter lie in the middle of the 900 wide window.
    /// </summary>
    static SceneObject Meter(string name, float top) =>
        Kit.Piece(name, "ui/meter", Place.Box(190, top, 520, 36), Kit.Piece("fill", "ui/meter-fill", Place.Fill()));

    static Picture FillOf(SceneObject meter) => meter.Find<Picture>("fill")!;
}
