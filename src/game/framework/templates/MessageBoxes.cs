/*
 * Registers a builder for each type of message box, under its ordinary and its light name, and one
 * for the sound source of the boxes. A builder lays a framed window over a cover and hands the
 * labels, buttons and animators to a MsgBox3, which runs the box from then on. Title, text and
 * button labels start empty, so the height comes from the layout components and not from fixed
 * numbers.
 */
using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>The message boxes: with and without a title, with no, one or two buttons. They grow with their text, and what is too long for the screen can be scrolled.</summary>
static class MessageBoxes
{
    /// <summary>
    /// A text of 788 in a window of 900 leaves 56 free on either side.
    /// </summary>
    const float Width = 900, TextWidth = 788, LeastTextHeight = 180, MostTextHeight = 1230;

    public static void Register()
    {
        for (int type = 0; type < (int)MsgBoxType.Len; type++)
        {
            // Declared inside the loop so that each builder keeps its own values; a builder that
            // read type itself would run after the loop and find Len.
            bool isTitled = type >= (int)MsgBoxType.Title_0Button;
            // The types have to run in threes, with no, one and two buttons: type 4 gives 4 % 3 =
            // 1.
            int buttons = type % 3;
            Template.Register(MsgBox3.msgboxFileNames[type], () => Box(isTitled, buttons));
            Template.Register(MsgBox3.msgboxFileNames_light[type], () => Box(isTitled, buttons));
        }
        Template.Register("MsgBox/MsgBoxAudio", () => new("MsgBoxAudio") { Components = { new MsgBoxAudio(), new SoundSource { Group = Mixer.FindGroup("SE") } } });
    }

    static SceneObject Box(bool isTitled, int buttonCount)
    {
        var cover = Kit.Cover();
        var text = new Label("", Lettering.Message);
        SceneObject[] buttons = buttonCount switch
        {
            0 => [],
            1 => [Kit.PrimaryButton("button0", "", Kit.ButtonAt(0, 0))],
            _ => [Kit.SecondaryButton("button0", "", Kit.ButtonAt(-200, 0, 372)), Kit.PrimaryButton("button1", "", Kit.ButtonAt(200, 0, 372))],
        };
        var frame = Kit.Frame(isTitled ? Kit.Window("", Place.Centre(Width, 0), Contents()) : Kit.PlainWindow(Place.Centre(Width, 0), Contents()));
        var window = frame.Children[0];
        // A title needs 168 above the text for its band, otherwise 72 is enough.
        window.Add(new Column { Padding = new SKRect(0, isTitled ? 168 : 72, 0, buttonCount > 0 ? 50 : 72), Spacing = 54 });
        window.Add(new SizeFitter { Width = false });
        // Takes its parts by reference, so they must exist by now; textTitle stays null without a
        // title. The order of buttons is that of the array, button0 first.
        var box = new MsgBox3
        {
            coverAnimator = cover.Get<Animator>()!,
            windowAnimator = frame.Get<Animator>()!,
            textTitle = window.Find<Label>("text_title"),
            text = text,
            buttons = [.. buttons.Select(static button => button.Get<Button>()!)],
        };
        foreach (var button in box.buttons) button.Bound = box.OnButtonClick;
        return new("MsgBox3")
        {
            Place = Place.Fill(),
            // The clear ground keeps taps from the screen below also while the cover comes and goes.
            Components = { new Canvas(Layer.MessageBox) { IsModal = true }, new Fill(SKColors.Transparent), box },
            Children = { cover, frame },
        };

        IEnumerable<SceneObject> Contents()
        {
            // The strut has no width but is 180 high, so a text of 60 still gets a row of 180,
            // while one of 600 stretches it to 600.
            var lines = new SceneObject("lines")
            {
                Place = Place.Top(0),
                Components = { new Row(), new SizeFitter { Width = false } },
                Children =
                {
                    new SceneObject("strut") { Place = Place.Centre(0, LeastTextHeight) },
                    new SceneObject("text") { Place = Place.Centre(TextWidth, 0), Components = { text, new SizeFitter { Width = false } } },
                },
            };
            yield return new("message")
            {
                Place = Place.Centre(TextWidth, 0),
                Components = { new Fill(SKColors.Transparent), new Mask(), new ScrollView { Content = lines }, new SizeFitter { Width = false, MaxHeight = MostTextHeight } },
                Children = { lines },
            };
            if (buttonCount > 0) yield return new("buttons") { Place = Place.Centre(Width, Kit.ButtonHeight), Children = { buttons } };
        }
    }
}
