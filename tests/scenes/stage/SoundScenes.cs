/*
 * Builds a small mixing desk: one source loops music, another plays effects over it, and the keys
 * and sliders act on these sources and on the mixer. Key makes a button from an action, and Volume
 * ties a slider to one mixer parameter.
 */
using SkiaSharp;

namespace Zuvanta.Scenes.StageScenes;

public static class SoundScenes
{
    [TestScene("mixer", "music at two speeds, effects over it, and the groups' volumes")]
    public static SceneObject MixerDesk()
    {
        var music = new SoundSource { Group = Mixer.FindGroup("BGM"), Loop = true };
        var effects = new SoundSource { Group = Mixer.FindGroup("SE") };
        return new("mixer")
        {
            Place = Place.Fill(),
            Components = { music, effects, new Column { Spacing = 40 }, new AtStart(Start) },
            Children =
            {
                Key("music", "音楽", () => { if (music.IsPlaying) music.Stop(); else music.Play(); }),
                Key("faster", "こいこいの速さ", () => music.Pitch = music.Pitch > 1 ? 1 : 1.15f),
                Key("card", "札", () => effects.PlayOneShot(Load("SE/39990016"))),
                Key("yaku", "役", () => effects.PlayOneShot(Load("SE/39990026"))),
                Volume("BGMVolume"), Volume("SEVolume"),
            },
        };

        // Runs through AtStart; the clip has to be set before Play.
        void Start()
        {
            music.Clip = Load("BGM/39970007");
            music.Play();
        }
    }

    /// <summary>
    /// The exclamation mark only quiets the compiler and checks nothing at run time.
    /// </summary>
    static SoundClip Load(string address) => Catalogue.LoadNow<SoundClip>(address).Result!;

    static SceneObject Key(string name, string label, Action pressed) => new(name)
    {
        Place = Place.Centre(400, 116),
        Components = { new ButtonLook("ui/button-indigo"), new Button { Bound = _ => pressed() } },
        Children = { new SceneObject("label") { Place = Place.Fill(20, 0, 20, 9), Components = { new Label(label, new() { Size = 40, Font = FontRole.SansBold, Color = SKColors.White }) } } },
    };

    static SceneObject Volume(string parameter)
    {
        var knob = new SceneObject("knob") { Place = Place.Anchored(0, 0.5f, 64, 64), Components = { new Picture("ui/slider-knob") } };
        // The value is set before Changed has a listener, so building the slider leaves the mixer
        // as it was.
        var slider = new Slider { Knob = knob, Value = 1 };
        // Turns the slider's share into decibels: 1 gives 0 and 0.5 gives about -6. Zero has no
        // finite logarithm, so it is sent as -80.
        slider.Changed += value => Mixer.SetVolume(parameter, value <= 0 ? -80 : 20 * MathF.Log10(value));
        return new(parameter) { Place = Place.Centre(632, 18), Components = { new Picture("ui/slider-track"), slider }, Children = { knob } };
    }
}
