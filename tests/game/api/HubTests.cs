/*
 * Exercises services that the client offers to all screens: music and voices, automatic help,
 * content for scenes, the clock and the choice of server. The sound tests finish
 * LoadGlobalDataCoroutine before they read BGM.instance or the volume settings. Much of the state
 * is static and is changed through the shared client, so the steps within a test depend on their
 * order.
 */
using Zuvanta.Shell;
using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Tests;

public sealed class HubTests : ServerStage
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
        // Asking for the song that is already playing must not fade it out; a drop in volume would
        // show after this half second.
        Assert.Equal(1, music.Volume);

        client.PauseMusic();
        driver.Wait(1);
        Assert.False(music.IsPlaying);
        client.UnpauseMusic();
        driver.Wait(1);
        // The pause keeps the clip, so the music goes on with the same object.
        Assert.Same(first, music.Clip);
        Play("39970019");
        Assert.NotSame(first, music.Clip);

        // The song named here takes the place of 39970002, which therefore gives the first clip
        // again, but not of 39970003.
        HomeEffect.info = new() { bgm = "39970001" };
        Play("39970002");
        Assert.Same(first, music.Clip);
        Play("39970003");
        Assert.NotSame(first, music.Clip);
        Assert.True(music.IsPlaying);
        // Static, so it would change the music of later tests if it were left set.
        HomeEffect.info = null;
    }

    [Fact]
    public void Music_is_softer_while_a_girl_speaks()
    {
        Finish(GlobalStates.LoadGlobalDataCoroutine(client));
        SettingsSaveDataManager.LoadLocalSaveData().bgmVolume = 0.55f;
        Finish(client.SetVolumes());
        // 0.55 on the saved scale becomes 5 in the settings: ten times as much, without the
        // fraction.
        Assert.Equal(5, GlobalStates.gameConfig2.volumeBGM);
        client.PlayVoice("30011010", null, false);
        Assert.Equal(1, GlobalStates.gameConfig2.volumeBGM);
        driver.Wait(0.2f);
        // The second voice starts while the music is already down at 1. If that were remembered as
        // the usual volume, the music would stay soft, and the 5 at the end would not come back.
        client.PlayVoice("30011010", null, false);
        driver.Wait(0.2f);
        Assert.Equal(1, GlobalStates.gameConfig2.volumeBGM);
        Assert.True(driver.WaitUntil(static () => !AudioVoice.Instance.isPlaying));
        // One more frame lets the client notice that the voice has ended and raise the volume.
        driver.Frame();
        Assert.Equal(5, GlobalStates.gameConfig2.volumeBGM);
    }

    [Fact]
    public void Help_opens_by_itself_once_and_about_ranks_again_at_the_second()
    {
        SignIn();
        var profile = client.userDataFromServer!.user_data.profile;
        // An empty id opens nothing, and a help that has been shown doesn't open a second time.
        Assert.Equal([false, true, false], new[] { "", "100001", "100001" }.Select(client.OpenAutoHelp));
        Assert.Equal([true, true, false], new[] { 1, 2, 3 }.Select(rank =>
        {
            profile.battle_rank = rank;
            return client.OpenAutoHelp("100005");
        }));
    }

    [Fact]
    public void Content_is_put_into_a_scene_or_fails()
    {
        using var log = new LogCapture();
        var parent = Stage.Place(new("parent"));
        OutGameAPIRequestStatus<SceneObject> good = new(), bad = new();
        client.InstantiateSceneObject("Main/main_icon_stay", parent, 2, good);
        client.InstantiateSceneObject("Main/nothing", parent, 2, bad);
        // Both loads run side by side; IsOver covers success as well as failure.
        Assert.True(driver.WaitUntil(() => good.IsOver && bad.IsOver));
        // The number passed in becomes the scale of the new object under its parent.
        Assert.Equal((parent, 2f), (good.returnData!.Parent, good.returnData.Rect.Scale.X));
        Assert.True(bad.failed);
    }

    /// <summary>
    /// Only the year 2000 is replaced by that of the moment: its 20 to 31 December holds on 25
    /// December 2031, but not on the 19th.
    /// </summary>
    [Theory]
    [InlineData("2000-12-20 00:00:00", "2000-12-31 23:59:59", "2031-12-25 12:00:00", true)]
    [InlineData("2000-12-20 00:00:00", "2000-12-31 23:59:59", "2031-12-19 12:00:00", false)]
    [InlineData("2000-2-1T0:0:0", "2000-2-29T0:0:0", "2031-02-28 00:00:00", true)]
    [InlineData("2031-12-20 00:00:00", "2031-12-31 23:59:59", "2032-12-25 12:00:00", false)]
    [InlineData("", "2031-12-31 23:59:59", "2031-12-25 12:00:00", false)]
    [InlineData("soon", "2031-12-31 23:59:59", "2031-12-25 12:00:00", false)]
    public void Dates_of_the_year_2000_come_round_every_year(string start, string end, string now, bool isValid) =>
        Assert.Equal(isValid, IsValidDate(start, end, ParseDateTime(now)));

    [Fact]
    public void The_clock_is_the_servers()
    {
        // An offset that the local clock can't reach by chance proves that server_time is used.
        var later = DateTimeOffset.UtcNow.AddHours(5);
        Replies["check/system"] = $$"""{"server_time":{{later.ToUnixTimeMilliseconds()}}}""";
        Finish(client.CheckServerStatus());
        Assert.Equal(0, UtcNow.Ticks % TimeSpan.TicksPerSecond);
        Assert.InRange(UtcNow, later.UtcDateTime.AddSeconds(-1), later.UtcDateTime.AddMinutes(5));
        // Written without leading zeros, so 03-05 becomes 3-5.
        Assert.Equal("2024-3-5T7:4:9", DateTimeToString(ParseDateTime("2024-03-05 07:04:09")));
    }

    /// <summary>
    /// "same" stands for the address used before: an empty one or one with ftp is ignored, one with
    /// http is taken.
    /// </summary>
    [Theory]
    [InlineData("", "same")]
    [InlineData("ftp://elsewhere", "same")]
    [InlineData("http://127.0.0.1:1", "http://127.0.0.1:1")]
    public void The_server_can_send_the_game_elsewhere(string address, string result)
    {
        string before = serverURL;
        Replies["check/system"] = $$"""{"test_svr":true,"test_svr_url":"{{address}}"}""";
        Ask(new OutGameAPIRequestStatus<SystemCheckResult>(), status => Ask(status));
        Assert.Equal(result == "same" ? before : result, serverURL);
    }

    /// <summary>
    /// GetSystemCheck starts its request by itself and gives nothing to wait on. This wraps it as a
    /// coroutine that ends at once, which the inherited Ask can run while it watches the status.
    /// </summary>
    static IEnumerator<Wait> Ask(OutGameAPIRequestStatus<SystemCheckResult> status)
    {
        client.GetSystemCheck(status);
        yield break;
    }

    void Play(string song)
    {
        client.PlayMusic(song);
        // Gives the old song time to leave and the new one time to load before the clip is read.
        driver.Wait(2);
    }
}
