/*
 * Exercises the sound services: background music, effects, voices, jingles and the mixer groups.
 * The constructor loads AudioController, CommonSE and BGM to the end before a test begins, so
 * tests can take their instances as present. Time moves only when a test drives it: a request is
 * made, the driver waits a chosen number of seconds, and the clip, volume or playing state is read
 * at that moment. Fades are therefore checked by where they stand at a given time, and a changed
 * fade length means changed waits here.
 */
namespace Zuvanta.Tests;

public sealed class SoundTests : GameStage, IDisposable
{
    const string Home = "BGM/39970001", Match = "BGM/39970007";

    readonly PlayerFolder player = new();

    /// <summary>
    /// Looked up anew at each use, so it follows the current BGM instance.
    /// </summary>
    static SoundSource Music => BGM.GetInstance()!.audioSource;

    public SoundTests()
    {
        Finish(AudioController.LoadInstanceCoroutine());
        Finish(CommonSE.LoadInstanceCoroutine());
        Finish(BGM.LoadInstanceCoroutine());
    }

    public void Dispose()
    {
        // The configuration is static and outlives the test, so it is emptied here, or a volume
        // set by one test would reach the next.
        GlobalStates.gameConfig2.Clear();
        player.Dispose();
    }

    [Fact]
    public void Services_start_once_and_survive_scene_changes()
    {
        var services = Services();
        Play(Home);
        driver.Wait(0.5f);
        Stage.ShowScene("next", () => new("next"));
        driver.Wait(0.5f);
        // The loading is asked for twice more after the scene change. The three counts must equal
        // those taken at the start, so a second instance of a service fails the test, and the
        // music must still be playing.
        Finish(GlobalStates.LoadGlobalDataCoroutine(BGM.GetInstance()!));
        Finish(GlobalStates.LoadGlobalDataCoroutine(BGM.GetInstance()!));
        Assert.Equal(services, Services());
        Assert.True(Music.IsPlaying);

        static (int, int, int) Services() => (Stage.FindAll<BGM>().Length, Stage.FindAll<CommonSE>().Length, Stage.FindAll<AudioController>().Length);
    }

    [Fact]
    public void Effects_go_on_loading_when_the_scene_that_asked_for_them_has_gone()
    {
        // The instance from the constructor has to go first, or the load below would find it and
        // have nothing to do.
        CommonSE.GetInstance()!.Object.Destroy();
        var host = new SceneObject("host") { Components = { new SetSafeArea() } };
        Stage.Place(host).Get<SetSafeArea>()!.Run(CommonSE.LoadInstanceCoroutine());
        // Waits only until the instance exists, not until its loading ends, so that the host is
        // destroyed as early as possible. The second load must still come to an end and leave
        // effects that sound.
        driver.WaitUntil(() => CommonSE.GetInstance() != null);
        host.Destroy();
        Finish(CommonSE.LoadInstanceCoroutine());
        CommonSE.PlaySE(SEType.s_39990048);
        Assert.True(CommonSE.GetInstance()!.audioSource.IsPlaying);
    }

    [Fact]
    public void A_missing_effect_silences_no_other()
    {
        var bundle = ContentServer.GetLocations("SE/39990001").Result![0].Bundle;
        var index = CatalogueIndex.Read(Path.Combine(Path.GetDirectoryName(bundle.Path)!, CatalogueIndex.FileName));
        // Leaves an index that names this one bundle's assets without s_ok02. The bundle itself is
        // copied whole, so the effect is missing only as far as the catalogue can tell.
        index.Assets.RemoveAll(asset => asset.Bundle != bundle.Name || asset.Address == CommonSE.GetSEFileName(SEType.s_ok02));
        File.Copy(bundle.Path, Path.Combine(player.Path, bundle.Info.File));
        // The braceless using closes the stream at the end of this line, so the index is
        // completely written before the catalogue is opened on it.
        using (var stream = File.Create(Path.Combine(player.Path, CatalogueIndex.FileName))) index.Write(stream);
        CommonSE.GetInstance()!.Object.Destroy();
        Catalogue.Open(player.Path);
        try
        {
            using var log = new LogCapture();
            Finish(CommonSE.LoadInstanceCoroutine());
            CommonSE.PlaySE(SEType.s_ok02);
            Assert.False(CommonSE.GetInstance()!.audioSource.IsPlaying);
            CommonSE.PlaySE(SEType.s_ok03);
            Assert.True(CommonSE.GetInstance()!.audioSource.IsPlaying);
        }
        finally
        {
            // The catalogue is shared by the tests, so the usual one is opened again even when an
            // assertion fails.
            Catalogue.Open();
        }
    }

    [Theory]
    [InlineData(SEType.s_ok01, true)]
    [InlineData(SEType.CardFlip, true)]
    [InlineData(SEType.Win, false)]
    public void Effects_sound_unless_they_are_silent_ones(SEType type, bool isHeard)
    {
        // The returned flag and the state of the source must agree: Win gives false and starts
        // nothing.
        Assert.Equal(isHeard, CommonSE.PlaySE(type, 0.5f));
        Assert.Equal(isHeard, CommonSE.GetInstance()!.audioSource.IsPlaying);
    }

    [Fact]
    public void A_looped_effect_goes_on_until_it_is_stopped()
    {
        var effects = CommonSE.GetInstance()!;
        Assert.True(effects.PlaySELoop(SEType.s_count, 1));
        driver.Wait(10);
        Assert.True(effects.audioSource.IsPlaying);
        effects.StopSE();
        // The stop is read one frame later, not in the same instant.
        driver.Frame();
        Assert.False(effects.audioSource.IsPlaying);
    }

    [Fact]
    public void Of_two_requests_the_last_one_plays_after_a_short_fade()
    {
        Play(Home);
        driver.Wait(0.2f);
        Assert.Equal((ClipOf(Home), 1f), (Music.Clip, Music.Volume));

        // Both requests are made before the driver waits, so Home must give way to Match. After
        // 0.05 s the volume is on its way between 0 and 1, and 0.2 s after the requests Match
        // plays at full volume with its own pitch.
        Play(Home);
        Play(Match, pitch: 1.15f);
        driver.Wait(0.05f);
        Assert.InRange(Music.Volume, 0.2f, 0.8f);
        driver.Wait(0.15f);
        Assert.Equal((ClipOf(Match), 1f, 1.15f, true), (Music.Clip, Music.Volume, Music.Pitch, Music.IsPlaying));
    }

    [Fact]
    public void Music_asked_for_while_the_old_one_fades_out_plays()
    {
        Play(Home);
        driver.Wait(0.2f);
        // Stopping takes longer than the 0.3 s waited here, so Match is asked for in the middle of
        // the fade. If the old fade went on to its end it would silence the new piece. The second
        // stop shows that the fade is over within 0.7 s.
        BGM.Stop();
        driver.Wait(0.3f);
        Play(Match);
        driver.Wait(2);
        Assert.Equal((ClipOf(Match), 1f, true), (Music.Clip, Music.Volume, Music.IsPlaying));

        BGM.Stop();
        driver.Wait(0.7f);
        Assert.False(Music.IsPlaying);
    }

    [Fact]
    public void Music_fades_in_and_a_missing_piece_leaves_silence()
    {
        // With a fade of 2 s, 1.1 s gives about 1.1 / 2 = 0.55. One more second passes the end,
        // where the volume must be exactly 1 and not beyond it.
        Play(Match, fadeIn: 2);
        driver.Wait(1.1f);
        Assert.InRange(Music.Volume, 0.4f, 0.6f);
        driver.Wait(1);
        Assert.Equal(1, Music.Volume);

        using var log = new LogCapture();
        Play("BGM/none");
        driver.Wait(1);
        Assert.False(Music.IsPlaying);
        Assert.Contains("Asset Load Error: BGM/none", log.Lines);
        // A failed load must not block the music: the next valid request plays as usual.
        Play(Home);
        driver.Wait(0.2f);
        Assert.True(Music.IsPlaying);
    }

    [Fact]
    public void A_voice_ends_and_gives_its_clip_back()
    {
        var voice = AudioVoice.Instance;
        voice.play("001", "1010");
        Assert.True(voice.isPlaying);
        driver.Wait(0.5f);
        // The address contains both arguments: folder Voice_001, then 3, 001 and 1010 joined to
        // 30011010. The asset is registered while the voice sounds and must be gone once it has
        // ended, or each voice would stay in memory.
        Assert.Same(CAddressableAsset.findAsset(typeof(SoundClip), "Voice_001/30011010")!.m_data, voice.audioSource!.Clip);
        Assert.True(driver.WaitUntil(() => !voice.isPlaying));
        Assert.Null(CAddressableAsset.findAsset(typeof(SoundClip), "Voice_001/30011010"));

        using var log = new LogCapture();
        voice.play("001", "none");
        driver.Wait(0.1f);
        Assert.False(voice.isPlaying);
    }

    [Fact]
    public void A_jingle_fades_out_and_the_next_one_doesnt()
    {
        AudioJingle.Instance.play((int)AudioJingle.id._39980005);
        driver.Wait(0.5f);
        AudioJingle.Instance.fadeout();
        Assert.True(AudioJingle.Instance.isPlaying);
        driver.Wait(0.4f);
        Assert.False(AudioJingle.Instance.isPlaying);

        AudioJingle.Instance.play((int)AudioJingle.id._39980005);
        driver.Wait(0.5f);
        AudioJingle.Instance.fadeout();
        // Starts while the first jingle is still fading. The wait of 0.6 s is longer than the 0.4
        // s in which a fade ends, so a fade that carried over would have silenced this one.
        AudioJingle.Instance.play((int)AudioJingle.id._39980006);
        driver.Wait(0.6f);
        Assert.True(AudioJingle.Instance.isPlaying);
    }

    /// <summary>
    /// The decibels are 20 · log10(step / 10): step 1 gives -20 and step 5 gives -6.02. Step 0 has
    /// no logarithm and takes the floor of -80, while 11 is held at 0.
    /// </summary>
    [Theory]
    [InlineData(0, -80)]
    [InlineData(1, -20)]
    [InlineData(5, -6.02f)]
    [InlineData(10, 0)]
    [InlineData(11, 0)]
    public void Volume_steps_set_the_groups(int step, float decibels)
    {
        AudioController.GetInstance()!.SetSEVolume(step, true);
        Assert.Equal(decibels, Mixer.FindGroup("SE")!.Decibels, 0.01f);
        Assert.Equal(decibels, Mixer.FindGroup("JINGLE")!.Decibels, 0.01f);
        // The step is stored as it was given, so 11 is kept as 11 although the groups stop at 0
        // dB.
        Assert.Equal(step, Preferences.GetInt("gameconfig2_volumeSE"));
    }

    /// <summary>
    /// Finishes the request only. A fade goes on afterwards, which is why callers wait before they
    /// read the volume.
    /// </summary>
    void Play(string address, float fadeIn = 0, float pitch = 1) => Finish(BGM.AudioPlayCoroutine(BGM.GetInstance()!, address, fadeIn, pitch, 1));

    static SoundClip ClipOf(string address) => Catalogue.LoadNow<SoundClip>(address).Result!;
}
