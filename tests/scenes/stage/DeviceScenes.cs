/*
 * Tries out what the desktop gives the game. Devices puts a label on the stage and passes it to
 * InputReport, which writes the state of the input into it anew in each frame, while two buttons
 * call the desktop. Films draws its own pictures with Moonrise, passes them through Film.Write and
 * Film.Read, and plays the result in a view that begins again whenever it ends.
 */
using SkiaSharp;

namespace Zuvanta.Scenes.StageScenes;

public static class DeviceScenes
{
    static readonly TextStyle Line = new() { Size = 34, Color = SKColors.White, Align = TextAlign.Left };

    [TestScene("input", "what pointer, keys and pads say in this moment, and what the desktop does for the game")]
    public static SceneObject Devices()
    {
        var state = new Label("", Line);
        return new("input")
        {
            Place = Place.Fill(),
            Components = { new InputReport(state) },
            Children =
            {
                new SceneObject("state") { Place = Place.Fill(60, 100, 60, 500), Components = { state } },
                Kit.PrimaryButton("page", "ウェブ", Kit.ButtonAt(-230, -700), static _ => Desktop.OpenPage("https://example.com/")),
                Kit.SecondaryButton("awake", "画面", Kit.ButtonAt(230, -700), static _ => Desktop.KeepsScreenOn = !Desktop.KeepsScreenOn),
            },
        };
    }

    [TestScene("film", "a short film that starts again at its end; the button holds it")]
    public static SceneObject Films()
    {
        // Makes 48 pictures at twelfths of a second, the last at 47/12, about 3.9 seconds.
        // Dividing by 47 rather than 48 lets the last picture reach part 1 exactly.
        var film = Film.Read(Film.Write([.. Enumerable.Range(0, 48).Select(static i => (i / 12f, Moonrise(i / 47f)))], 5));
        var view = new FilmView();
        view.Ended += () => view.Play(film);
        return new("film")
        {
            Place = Place.Fill(),
            Components = { new AtStart(() => view.Play(film)) },
            Children =
            {
                new SceneObject("picture") { Place = Place.Centre(960, 540, 0, 200), Components = { view } },
                Kit.PrimaryButton("hold", "止める", Kit.ButtonAt(0, -300), _ =>
                {
                    // One button does both, so the view's own state decides, not a flag kept here.
                    if (view.IsPaused) view.Resume();
                    else view.Pause();
                }),
            },
        };
    }

    /// <summary>
    /// Draws one picture for a part from 0 to 1. The disc goes from x 100 to 380; y grows
    /// downwards, so it climbs from 240 to 60 at a part of about 0.79 and sinks to about 76 at the
    /// end. The ground is drawn after the disc and so hides most of it at first.
    /// </summary>
    static byte[] Moonrise(float part)
    {
        using var surface = SKSurface.Create(new SKImageInfo(480, 270));
        using var paint = new SKPaint { IsAntialias = true, Color = new(0xF3, 0xE2, 0xB0) };
        surface.Canvas.Clear(new SKColor(0x1B, 0x24, 0x4A));
        surface.Canvas.DrawCircle(100 + 280 * part, 240 - 180 * MathF.Sin(part * 2), 36, paint);
        paint.Color = new(0x2E, 0x3F, 0x35);
        surface.Canvas.DrawOval(240, 290, 330, 90, paint);
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        // Copies the bytes out, since the encoded data is disposed of on return.
        return data.ToArray();
    }

    sealed class InputReport(Label label) : Component
    {
        /// <summary>
        /// Pads are asked by text, the enum's name followed by " 1"; the names are built once, not
        /// in each frame.
        /// </summary>
        static readonly string[] axes = [.. Enum.GetNames<PadAxis>().Select(static name => name + " 1")];
        static readonly string[] buttons = [.. Enum.GetNames<PadButton>().Select(static name => name + " 1")];

        string typed = "";

        protected override void OnFrame()
        {
            // Keeps the last 20 characters: with 20 held, one more makes 21 and the oldest drops
            // out.
            typed = (typed + Input.Text) is { Length: > 20 } longer ? longer[^20..] : typed + Input.Text;
            label.Text = $"""
                pointer: {Input.Pointer.X:F0}, {Input.Pointer.Y:F0}
                pointer buttons: {Names(Enum.GetValues<PointerButton>().Where(Input.IsHeld))}
                keys: {Names(Enum.GetValues<Key>().Where(Input.IsHeld))}
                typed: {typed}
                pad buttons: {Names(buttons.Where(Input.IsHeld))}
                {string.Join('\n', axes.Select(static axis => $"{axis}: {Input.Axis(axis):F2}"))}

                {Desktop.DotsPerInch:F0} dots per inch, a drag begins after {Pointers.DragThreshold} units
                the screen {(Desktop.KeepsScreenOn ? "stays on" : "may go dark")}
                """;
        }

        /// <summary>
        /// With nothing held this gives an empty text, so only the heading of that row remains.
        /// </summary>
        static string Names<T>(IEnumerable<T> held) => string.Join(", ", held);
    }
}
