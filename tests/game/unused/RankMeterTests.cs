/*
 * Checks how a score becomes the fill of a rank meter and the two limits beside it. Each row fills
 * a small table of limits and signs in a made-up user before the meter is placed, because the
 * meter reads them then and is checked without a single frame in between.
 */
namespace Zuvanta.Tests;

public sealed class RankMeterTests : GameStage, IDisposable
{
    public void Dispose() => Stage.Reset();

    [Theory]
    [InlineData(1, 1, 50, 0.5f, 0, 100)]
    [InlineData(4, 1, 500, 0.6f, 400, 600)]
    [InlineData(4, 1, 350, 0.1f, 400, 600)]
    [InlineData(4, 1, 400, 0.2f, 400, 600)]
    [InlineData(4, 2, 400, 0, 0, 0)]
    public void The_meter_has_room_for_losing_the_rank(int rank, int grade, int score, float fill, int now, int next)
    {
        using var log = new LogCapture();
        OutGameAPIDataManager.CreateInstance();
        var data = new OutGameAPIDataManager.AuthorizedUserDataJSONFormat();
        (data.user_data.profile.battle_rank, data.user_data.profile.battle_class, data.user_data.profile.battle_score) = (rank, grade, score);
        // The 400 is the upper limit of 031. There is no 032, so rank 4 with grade 2 ends in zeros
        // and a logged error.
        foreach (var (key, down, up) in ((string, int, int)[])[("011", 0, 100), ("031", 200, 400), ("041", 300, 600), ("042", 600, 700)]) data.user_data.rank_score_key_tbl[key] = new() { down = down, up = up };
        OutGameAPIDataManager.instance!.userDataFromServer = data;
        var meter = new RankMeter { meterFilled = new() { Fill = 0 }, currentRank = NewUnit(), nextRank = NewUnit() };
        Stage.Place(new SceneObject("meter") { Components = { meter } });
        Assert.Equal(fill, meter.meterFilled.Fill, 0.001f);
        Assert.Equal((now, next), (meter.currentRank.rankExp, meter.nextRank.rankExp));
        Assert.Equal(now == 0 && rank > 1, log.Lines.Contains("ランク表示エラー"));
    }

    static RankDisplayUnit NewUnit() => new() { rankNumImage = new(), rankExpTMP = new() };
}
