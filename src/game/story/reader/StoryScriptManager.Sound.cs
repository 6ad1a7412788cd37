using SkiaSharp;

namespace Zuvanta.Story;

// What is heard, and what falls over the whole picture.
public sealed partial class StoryScriptManager
{
    const string ColourTween = "ColorUpdate";

    /// <summary>Seconds in which music changes while the story is skipped.</summary>
    const float SkippedMusicChange = 0.1f;

    public required SoundSource voiceAudioSource { get; init; }

    public required SoundSource seAudioSource { get; init; }

    public required SoundSource jingleAudioSource { get; init; }

    /// <summary>Colours over the place, and over place and girls.</summary>
    public required Fill backColorImage { get; init; }

    /// <inheritdoc cref="backColorImage"/>
    public required Fill frontColorImage { get; init; }

    static string Address(string folder, string id) => id.Length == 0 ? "" : folder + id;

    /// <summary>A voice is found by its girl, whose number is part of its id.</summary>
    static string VoiceAddress(string id) => id.Length < 4 ? "" : $"Voice_{id.Substring(1, 3)}/{id}";

    /// <summary>Plays a sound over those that still sound; it ends when the sound has begun.</summary>
    Steps? PlayCoroutine(SoundSource source, string address) =>
        IsSkipping || address.Length == 0 ? null : LoadCoroutine<SoundClip>(address, clip => source.PlayOneShot(clip, 1));

    /// <summary>Several girls say something at the same moment.</summary>
    Steps PlayVoiceList(string[] ids)
    {
        var clips = new List<SoundClip>();
        foreach (string address in ids.Select(VoiceAddress).Where(static address => address.Length > 0))
            yield return Wait.For(LoadCoroutine<SoundClip>(address, clips.Add));
        foreach (var clip in clips) voiceAudioSource.PlayOneShot(clip, 1);
    }

    Steps? PlayMusic(StoryCommand command)
    {
        string address = Address("BGM/", command.Text("bgm_id"));
        return address.Length == 0 ? null : BGM.AudioPlayCoroutine(this, address, 0, 1, command.Volume("volume"));
    }

    /// <summary>What is said after the music is heard in a room, unless other music was asked for meanwhile.</summary>
    Steps StopMusic(float duration)
    {
        yield return Wait.For(BGM.AudioStopCoroutine(duration));
        if (BGM.instance is { IsSilent: true }) yield return Wait.For(BGM.AudioPlayCoroutine(this, BGM.Room, 1, 1, 1));
    }

    Steps? ChangeMusicVolume(StoryCommand command) =>
        BGM.instance?.AudioVolumeChangeCoroutine(command.Volume("volume"), IsSkipping ? SkippedMusicChange : command.Number("time"), command.Easing);

    Steps? ChangePlane(Fill plane, StoryCommand command)
    {
        Tween.Stop(plane.Object, ColourTween);
        SKColor colour = command.Colour(0);
        float time = Time(command);
        if (time > 0) return ChangePlaneCoroutine(plane, colour, time, command.Easing);
        plane.Color = colour;
        return null;
    }

    static Steps ChangePlaneCoroutine(Fill plane, SKColor colour, float time, string easing)
    {
        Tween.Value(plane.Object, ColourTween, plane.Color, colour, time, now => plane.Color = now, Ease.Named(easing));
        yield return Wait.Seconds(time);
        yield return Wait.Frame;
    }

    Steps? Shake(float time) => IsSkipping || time <= 0 ? null : ShakeObj.GetInstance()?.ShakeCoroutine(time);
}
