/*
 * Asks the client for songs and looks at the one audio source behind BGM.instance. Clips are
 * compared by reference: the same object means that the song has gone on, another that it has been
 * replaced. The global data must be loaded first, and changes show only as the driver moves stage
 * time.
 */
namespace Zuvanta.Tests;

public sealed class MusicTests : ServerStage
{
    [Fact]
    public void The_same_song_goes_on_and_another_takes_its_place()
    {
        Finish(GlobalStates.LoadGlobalDataCoroutine(client));
        var music = BGM.instance!.audioSource;
        Play("39970001");
        var first = music.Clip;
        Assert.True(music.IsPlaying);
        client.PlayMusic("39970001");
        driver.Wait(0.5f);
        Assert.Equal(1, music.Volume);

        client.PauseMusic();
        driver.Wait(1);
        Assert.False(music.IsPlaying);
        client.UnpauseMusic();
        driver.Wait(1);
        Assert.Same(first, music.Clip);
        Play("39970019");
        Assert.NotSame(first, music.Clip);

        // While this info is set, asking for 39970002 brings its bgm, 39970001, but asking for
        // 39970003 doesn't.
        HomeEffect.info = new() { bgm = "39970001" };
        Play("39970002");
        Assert.Same(first, music.Clip);
        Play("39970003");
        Assert.NotSame(first, music.Clip);
        Assert.True(music.IsPlaying);
        // The field is static and would carry over into other tests.
        HomeEffect.info = null;
    }

    [Fact]
    public void Whoever_comes_back_at_once_hears_the_song_of_where_she_is()
    {
        Finish(GlobalStates.LoadGlobalDataCoroutine(client));
        Play("39970001");
        var here = BGM.instance!.audioSource.Clip;
        client.PlayMusic("39970019");
        // Far less than the two seconds of Play, so the first song is asked for again early in the
        // change.
        driver.Wait(0.3f);
        Play("39970001");
        Assert.Same(here, BGM.instance!.audioSource.Clip);
        Assert.True(BGM.instance!.audioSource.IsPlaying);
    }

    [Fact]
    public void Music_is_softer_while_a_girl_speaks()
    {
        Finish(GlobalStates.LoadGlobalDataCoroutine(client));
        SettingsSaveDataManager.LoadLocalSaveData().bgmVolume = 0.55f;
        Finish(client.SetVolumes());
        // 0.55 becomes 5, so the half step is dropped.
        Assert.Equal(5, GlobalStates.gameConfig2.volumeBGM);
        client.PlayVoice("30011010", null, false);
        Assert.Equal(1, GlobalStates.gameConfig2.volumeBGM);
        driver.Wait(0.2f);
        // The second voice starts with the music already lowered to 1; that 1 must not be taken
        // for the volume to return to.
        client.PlayVoice("30011010", null, false);
        driver.Wait(0.2f);
        Assert.Equal(1, GlobalStates.gameConfig2.volumeBGM);
        Assert.True(driver.WaitUntil(static () => !AudioVoice.Instance.isPlaying));
        driver.Frame();
        Assert.Equal(5, GlobalStates.gameConfig2.volumeBGM);
    }

    void Play(string song)
    {
        client.PlayMusic(song);
        driver.Wait(2);
    }
}
