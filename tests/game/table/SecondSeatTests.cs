/*
 * Stages a koi-koi call and then a yaku with the player sitting second, where player 1 of the
 * engine has seat 0 on the screen. Both announcements get the player's number, and the test checks
 * that the side, the voice and the girl shown are those of that player's seat.
 */
namespace Zuvanta.Tests;

/// <summary>The staging of a round for the player who moves second online: she still sits below.</summary>
public sealed class SecondSeatTests : ResultStage
{
    const string Line = "39961030";

    static SecondSeatTests() => Catalogue.Register("Voice_996/" + Line, static () => new SoundClip(new short[8000], 1, 8000));

    [Theory]
    [InlineData(1, 0, "own", "tiger-bamboo")]
    [InlineData(0, 1, "other", "rat-snow")]
    public void Yaku_and_calls_belong_to_the_player_who_makes_them(int player, int seat, string side, string girl)
    {
        StagedMatch.SitSecond();
        string caller = GlobalStates.networkDataRoomObj.client_param.teban_uid[player];
        var settings = GlobalStates.networkDataSetting.setting[caller];
        // The settings are kept by user id, not by seat, and must be filled before the voices are
        // loaded below.
        settings.voice["koikoi"] = [Line];
        settings.effect["red"] = new() { move = ["0033"], addon = ["1464"] };
        table.Children.Add(Announcements.Build());
        for (int teban = 0; teban < 2; teban++) Finish(GameVoice.OfSeat(GameKoikoi2.GetSeat(teban))!.LoadCoroutine(teban));
        driver.Frame();

        KoikoiAnime.GetInstance()!.Show(player, () => calls.Add("called"));
        driver.Wait(0.6f);
        Assert.True(IsVisible("KoikoiAnime/all/" + side));
        // Comparing the list of playing seats also proves that the other seat stays silent.
        Assert.Equal([seat], Enumerable.Range(0, 2).Where(static seat => GameVoice.OfSeat(seat)!.audioSource!.IsPlaying));
        Assert.True(driver.WaitUntil(() => calls.Count > 0));

        var view = YakuAnime2.GetInstance()!;
        Finish(view.LoadCoroutine());
        view.Show(player, Yakus.Akatan, Rule.GetYakuCards(Yakus.Akatan), () => calls.Add("announced"));
        Assert.True(driver.WaitUntil(static () => Driver.Find("yaku_akatan") != null));
        Assert.Equal(girl, view.charaCutinObj.charaParent.Children[0].Name);
        // The first entry came from the koi-koi call, so the second one marks the end of the yaku.
        Assert.True(driver.WaitUntil(() => calls.Count > 1));
        Assert.True(IsTableFree());
    }
}
