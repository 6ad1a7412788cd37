/*
 * Registers a factory for each sound object under its address, so that every run of a factory
 * builds a fresh object whose source is tied to a mixer group by name.
 */
namespace Zuvanta.Framework;

/// <summary>The players of music, effects, voices and jingles.</summary>
static class SoundTemplates
{
    public static void Register()
    {
        Template.Register("etc_common/AudioController", static () => new("AudioController") { Components = { new AudioController() } });
        Template.Register("etc_common/BGM", static () =>
        {
            var source = Source("BGM");
            source.Loop = true;
            // One source serves twice, as a component of the object and as the source its BGM
            // works with, so both must stay the same instance.
            return new("BGM") { Components = { source, new BGM { audioSource = source } } };
        });
        Template.Register("etc_common/CommonSE", static () =>
        {
            var source = Source("SE");
            return new("CommonSE") { Components = { source, new CommonSE { audioSource = source } } };
        });
        Template.Register("Prefab/AudioVoice", static () => new("AudioVoice") { Components = { Source("VOICE") } });
        Template.Register("Prefab/AudioJingle", static () => new("AudioJingle") { Components = { Source("JINGLE") } });
    }

    static SoundSource Source(string group) => new() { Group = Mixer.FindGroup(group) };
}
