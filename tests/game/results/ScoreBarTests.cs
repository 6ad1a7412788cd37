/*
 * Checks a score bar against a small table of rank limits: how far it is filled, which rank badges
 * it passes while a score changes, and how it takes a tap or its own removal. The constructor puts
 * the table into OutGameAPIDataManager before the bar is built, and Dispose resets the stage.
 * Tests of movement start a coroutine of the bar and mostly hand it to FollowRanks, which waits
 * for its end and notes the badges in ranks.
 */
namespace Zuvanta.Tests;

public sealed class ScoreBarTests : GameStage, IDisposable
{
    readonly PointViewScoreBar bar;
    /// <summary>
    /// xUnit makes a new instance for each case, so this starts empty. Two calls of FollowRanks in
    /// one test add to the same list.
    /// </summary>
    readonly List<string> ranks = [];

    public ScoreBarTests()
    {
        OutGameAPIDataManager.CreateInstance();
        var data = new OutGameAPIDataManager.AuthorizedUserDataJSONFormat();
        (string Key, int Down, int Up)[] classes =
        [
            ("010", 0, 100), ("020", 0, 600), ("021", 600, 1200), ("030", 1000, 1400), ("031", 1400, 1800), ("032", 1800, 2200), ("040", 2100, 3000),
        ];
        // The middle digit of a key is the rank, and a rank spans its classes: "020" and "021" let
        // rank 2 run from 0 to 1,200 with one border inside. Ranks 2 and 3 overlap from 1,000 to
        // 1,200.
        foreach (var (key, down, up) in classes) data.user_data.rank_score_key_tbl[key] = new() { down = down, up = up };
        OutGameAPIDataManager.instance!.userDataFromServer = data;
        bar = Stage.Place(ScoreBar.Build(0, 0, 1000)).Get<PointViewScoreBar>()!;
    }

    public void Dispose() => Stage.Reset();

    /// <summary>
    /// Score 1,400 in rank 3, counted from 1,001 to 2,200, fills 399 / 1,199 = 0.3328. Scores
    /// outside the rank, 5,000 and 0, stop at 1 and 0.
    /// </summary>
    [Theory]
    [InlineData(1, 50, 0.5f, 0, false)]
    [InlineData(2, 300, 0.25f, 1, false)]
    [InlineData(3, 1400, 0.3328f, 2, true)]
    [InlineData(3, 5000, 1, 2, true)]
    [InlineData(3, 0, 0, 2, true)]
    public void A_score_has_its_place_in_the_rank(int rank, int score, float part, int marks, bool canFall)
    {
        bar.SetRank(rank, score);
        Assert.Equal(part, bar.fillImage.Fill, 0.001f);
        Assert.Equal(marks, bar.passingPointImages.Count(static mark => mark.ActiveSelf));
        Assert.Equal(canFall, bar.fillMarginImage.ActiveSelf);
        if (canFall) Assert.Equal(("1,001", "1,200", "2,200"), (bar.rankDownText.Text, bar.rankNowText.Text, bar.rankNextText.Text));
    }

    /// <summary>
    /// Reaching the upper limit is enough to rise: 2,200 leads from 3 to 4. Rank 2 begins at 0, so
    /// a loss down to 0 keeps it, and rank 4 is the last in the table, so 3,100 stays there.
    /// </summary>
    [Theory]
    [InlineData(3, 1300, 2500, "+1200", "3 4", true)]
    [InlineData(3, 1300, 2200, "+900", "3 4", true)]
    [InlineData(3, 1100, 900, "-200", "3 2", false)]
    [InlineData(1, 90, 120, "+30", "1 2", true)]
    [InlineData(2, 50, 0, "-50", "2", false)]
    [InlineData(4, 2900, 3100, "+200", "4", false)]
    [InlineData(3, 1300, 1300, "", "3", false)]
    public void A_change_leads_through_the_ranks(int rank, int from, int to, string change, string way, bool isRise)
    {
        FollowRanks(bar.Run(bar.PlayCoroutine(rank, from, to, isSkip: false)));
        Assert.Equal((change, way, isRise), (bar.plusText!.Text, string.Join(' ', ranks), bar.IsRankUp));
    }

    [Theory]
    [InlineData(3112)]
    [InlineData(3088)]
    public void Above_the_last_rank_the_score_goes_on(int to)
    {
        FollowRanks(bar.Run(bar.PlayCoroutine(4, 3100, to, isSkip: false)));
        Assert.Equal((to.ToString("N0"), 1, "4"), (bar.nowText.Text, bar.fillImage.Fill, string.Join(' ', ranks)));
    }

    /// <summary>
    /// Unlike the bar above, this one drops from 2 to 1 when the score comes down to the lower
    /// limit, 0.
    /// </summary>
    [Theory]
    [InlineData(2, 50, 0, "2 1")]
    [InlineData(3, 1300, 2500, "3 4")]
    public void On_the_earlier_bar_the_lower_end_costs_any_rank(int rank, int from, int to, string way)
    {
        var earlier = new PointBarMod
        {
            allParent = bar.allParent, fillImage = bar.fillImage, fillMarginImage = bar.fillMarginImage, startMark = bar.startMark, rankDownImage = bar.rankDownImage, rankNowImage = bar.rankNowImage,
            rankNextImage = bar.rankNextImage, rankDownText = bar.rankDownText, rankNowText = bar.rankNowText, rankNextText = bar.rankNextText, nowText = bar.nowText, nowImage = bar.nowImage, passingPointImages = bar.passingPointImages,
        };
        Stage.Place(new SceneObject("earlier") { Components = { earlier } });
        driver.Frame();
        FollowRanks(earlier.Run(earlier.PlayCoroutine(rank, from)));
        FollowRanks(earlier.Run(earlier.MoveCoroutine(rank, from, to)));
        Assert.Equal(way, string.Join(' ', ranks));
    }

    [Fact]
    public void The_badge_of_the_rank_below_covers_no_digit()
    {
        bar.SetRank(4, 2101);
        driver.Frame();
        var (score, badge) = (bar.nowText.Rect, bar.rankDownImage.Rect);
        // The digits end at the label's right edge, so their left edge is that edge less the width
        // of the text.
        float left = score.PointToWorld(new(score.Max.X - bar.nowText.GetPreferredSize().X, 0)).X;
        Assert.True(badge.PointToWorld(badge.Max).X <= left);
    }

    [Fact]
    public void A_tap_brings_the_score_to_its_end()
    {
        var playing = bar.Run(bar.PlayCoroutine(3, 1300, 2000, isSkip: false));
        driver.Wait(1);
        bar.SetSkip();
        driver.Frame();
        driver.Frame();
        // The skip brings the number to its end within two frames, but the coroutine itself still
        // has to run out.
        Assert.Equal(("2,000", false), (bar.nowText.Text, playing.IsDone));
    }

    [Fact]
    public void Nobody_who_leaves_meanwhile_goes_on_hearing_it()
    {
        // The sound has to be loaded first, because its source is taken from the instance.
        Finish(CommonSE.LoadInstanceCoroutine());
        var sound = CommonSE.GetInstance()!.audioSource;
        bar.Run(bar.MoveCoroutine(3, 1300, 2000, isSkip: false));
        driver.Wait(0.5f);
        Assert.True(sound.IsPlaying);
        bar.Object.Destroy();
        driver.Frame();
        Assert.False(sound.IsPlaying);
    }

    void FollowRanks(Routine playing)
    {
        Assert.True(driver.WaitUntil(() =>
        {
            string badge = bar.rankNowImage.Address ?? "";
            // The rank is the last but one character of the badge's address. An address that is
            // missing or too short is passed over, and a badge that stays is noted once.
            if (badge.Length > 2 && badge[^2..^1] is var shown && (ranks.Count == 0 || ranks[^1] != shown)) ranks.Add(shown);
            return playing.IsDone;
        }));
    }
}
