namespace Zuvanta.Shell;

/// <summary>Holds a voice that is heard at most once in a run.</summary>
public sealed class HomeVoiceManager : Component
{
    bool canPlayVoice = true;

    public static HomeVoiceManager? instance { get; private set; }

    public required SoundSource startupVoice { get; init; }

    public void SetStartupVoice(SoundClip clip) => startupVoice.Clip = clip;

    public void PlayVoice()
    {
        if (!canPlayVoice) return;
        canPlayVoice = false;
        startupVoice.Play();
    }

    protected override void OnStart()
    {
        if (instance.Exists()) Object.Destroy();
        else instance = this;
    }
}
