/*
 * Leads a new player from her first ranked match to the weekly ranking, on to the profile of
 * whoever stands above her, and back to the start of a match. It runs against the online stage
 * with a clock set to a Wednesday, so that the week already has results. Each step waits for the
 * controller it leads to before the next tap, and the place of the list is kept before the profile
 * opens, to be compared afterwards.
 */
using System.Numerics;

namespace Zuvanta.Tests;

/// <summary>A new player's way into the rankings.</summary>
public sealed class FirstRankingTests() : OnlineStage(clock: new Wednesday())
{
    const string Choice = "ranking_button_select_blank", PlayerName = "nameArea/playernameTMP";

    /// <summary>
    /// Looked up on each use. It may only be used while the ranking is on the stage.
    /// </summary>
    static RankingController Ranking => Stage.Find<RankingController>()!;

    [Fact]
    public void After_a_first_ranked_match_she_stands_in_this_weeks_ranking_and_visits_who_is_above_her()
    {
        StartGame();
        Tap("tamsuBattleButton");
        PlayUntil(static () => IsAtResult);
        LeaveResult();
        Await(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
        driver.Wait(0.5f);
        Tap("main_button_ranking/button");
        Await(static () => IsVisible(Choice));
        // The page of help that opens over it for the first time.
        driver.Wait(0.5f);
        Assert.True(Arrival.PassTo(driver, Choice));
        Tap(Choice);
        Await(static () => Stage.Find<RankingController>() is { m_mode: ControllerBase.MODE_MAIN });
        driver.Wait(0.5f);

        int place = Ranking.playerArea.ranking_num;
        // The place counts from 1. She mustn't be first, or there would be nobody above her to
        // visit.
        Assert.InRange(place, 2, Ranking.playerArea.total_ranking_cnt);
        var own = RowOf(place)!;
        Assert.True(Driver.IsReachable(own));
        Assert.Equal(OutGameAPIDataManager.instance!.userDataFromServer!.user_data.profile.player_name, own.Find<Label>(PlayerName)!.Text);

        // Whoever is first on her page finds her at the end of the one before.
        var view = Ranking.ranking_scrollArea.Get<ScrollView>()!;
        // With 20 to a page, place 21 opens a page and place 20 closes the one before. The range
        // then ends in "～20<", which shows that the new page has come, and 0 scrolls to its
        // bottom, where that row is.
        if (place % RankingScreen.ITEM_CNT == 1)
        {
            Tap("ranking_button_before/button");
            Await(() => Ranking.rangeTMP.Text.Contains($"～{place - 1}<"));
            view.VerticalPosition = 0;
        }
        else view.Offset = Vector2.Max(default, view.Offset - new Vector2(0, 166));
        var (offset, above) = (view.Offset, RowOf(place - 1)!);
        string name = above.Find<Label>(PlayerName)!.Text;
        driver.Tap(above);
        Await(static () => Stage.Find<RankingProfileController>() is { m_mode: ControllerBase.MODE_MAIN });
        Assert.Equal(name, TextOf("profilecard/playerdata/plate/playernameTMP"));

        Tap("profile_panel/back/main_button_return/button");
        Await(() => Driver.IsReachable(RowOf(place - 1)!));
        // The list has to come back exactly where it was left, not at the own row.
        Assert.Equal(offset, view.Offset);
        Tap("ranking_panel/buttonArea/buttons/main_button_return/button");
        Await(static () => IsVisible("tamsuBattleButton"));
    }

    /// <summary>
    /// Rows out of sight may not exist, so null means that the place isn't built at the moment, not
    /// that nobody holds it.
    /// </summary>
    static SceneObject? RowOf(int place) => Ranking.ranking_scrollArea.Get<ScrollView>()!.Content.Children.FirstOrDefault(row => row.ActiveSelf && row.Find<Label>("rankTMP")!.Text == $"{place}");

    /// <summary>Somebody has always played by then, whenever the test runs.</summary>
    sealed class Wednesday : TimeProvider
    {
        /// <summary>
        /// The distance is taken once, so the clock starts at the chosen hour and then runs on at
        /// its usual speed.
        /// </summary>
        readonly TimeSpan distance = new DateTimeOffset(2026, 4, 8, 9, 0, 0, TimeSpan.Zero) - DateTimeOffset.UtcNow;

        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UtcNow + distance;
    }
}
