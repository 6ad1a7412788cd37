/*
 * Drives the ranking panels and the player profiles with answers made up by the tests, and checks
 * titles, pages, the ways back and what is asked of the server. The constructor signs in and lays
 * down the answers that stay the same, Open brings up one ranking with a given standing, and
 * Press, Tell and ShowProfile go on from there. An answer has to be in Replies before the tap that
 * asks for it. Rows and Standing build such answers, counting places from 0 as the server does,
 * while the screen counts from 1.
 */
using System.Text.Json;

namespace Zuvanta.Tests;

/// <summary>The rankings and the profiles in them, whatever the server tells.</summary>
public sealed class RankingScreenTests : ServerStage
{
    const string Title = "period/main_panel_titleTMP", Back = "ranking_button_date_before", Next = "ranking_button_date_next";

    /// <summary>
    /// The answers keep their values in fields, which System.Text.Json leaves out unless told
    /// otherwise.
    /// </summary>
    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    static SceneMenuButtonsController Navigator => SceneMenuButtonsController.instance!;

    static RankingController Ranking => Stage.Find<RankingController>()!;

    public RankingScreenTests()
    {
        SignIn();
        client.FinishLoginBonus();
        client.FinishLoginNews();
        // The mode decides how far back a ranking goes: 1 by days, 2 by weeks, 3 by terms. Type
        // "0" in the first list has none and can't be turned back.
        Replies["battle/info"] = """
            {"ranking":[{"type":"1","text":"A","mode":1},{"type":"2","text":"B","mode":2},{"type":"3","text":"C","mode":3},{"type":"0","text":"D"}],
             "dojo_battle":{"end":99999999999999},
             "dojo_ranking":[{"type":"0","text":"G","mode":3},{"type":"1","text":"P","mode":3}]}
            """;
        Replies["users/profile"] = """{"profile":{"user_id":"C16","player_name":"星姫","player_level":64,"win_cnt":3,"lose_cnt":1,"draw_cnt":5,"variation_id":"10010011","badge":["001","002"],"badge_info":{"001":2}}}""";
    }

    /// <summary>
    /// Days go back seven steps and terms one. Weeks go back to the first: week id 2 is shown as
    /// the third week, so there are two steps.
    /// </summary>
    [Theory]
    [InlineData("1", "今日のA ランキング", 7, "7日前のA ランキング")]
    [InlineData("2", "B ランキング 3週目", 2, "B ランキング 1週目")]
    [InlineData("3", "今期のC ランキング", 1, "前期のC ランキング")]
    [InlineData("0", "D ランキング", 0, "D ランキング")]
    public void One_can_look_back_as_far_as_there_is_something(string type, string now, int steps, string first)
    {
        Open(type);
        Assert.Equal((now, steps > 0), (TextOf(Title), IsVisible(Back)));
        for (int step = 1; step <= steps; step++)
        {
            // The answer for the earlier week has to be ready before the button asks for it: 1
            // after the first step and 0 after the second, which is shown as week 1.
            Tell(week: 2 - step);
            Press(Back);
        }
        Assert.Equal((first, -steps), (TextOf(Title), Ranking.daily.offset));
        // The first request came from opening the ranking. Each step back may add only one.
        Assert.Equal(steps, Requests.Count(static request => request.Path == "users/ranking") - 1);
        if (steps == 0) return;
        Assert.False(Ranking.ranking_button_date_before.Interactable);
        // On the way forward the answers carry the present week again, so that the title ends
        // where it began.
        Tell(week: 2);
        for (int step = 0; step < steps; step++) Press(Next);
        Assert.Equal((now, false), (TextOf(Title), Ranking.ranking_button_date_next.Interactable));
    }

    [Fact]
    public void The_own_place_is_in_sight_and_pages_are_turned_from_there()
    {
        Open("2");
        // Place 37 lies on the second page of 20, which the panel opens by itself.
        Assert.Equal("21～40<space=0.05em><size=70%>位</size>", TextOf("period/rangeTMP"));
        Assert.True(Driver.IsReachable(RowOf(37)!));
        // Rows that aren't in sight aren't there.
        Assert.Null(RowOf(21));

        // Five rows from index 40 are places 41 to 45, the last there are, so the button for the
        // next page has to go dead.
        Replies["ranking/list"] = JsonSerializer.Serialize(Rows(40, 5), options);
        Press("ranking_button_next/button");
        Assert.Equal(("41～45<space=0.05em><size=70%>位</size>", false), (TextOf("period/rangeTMP"), Ranking.buttonArea.ranking_button_next.Interactable));
        Assert.Equal("?offset=40&type=2&day=0", LastRequestTo("ranking/list").Query);
        // Turning the page changes the rows but not the own place shown beside them.
        Assert.StartsWith("37", TextOf("playerArea/rankTMP"));

        // The answer holds 25 rows, yet the page still ends at 20.
        Replies["ranking/list"] = JsonSerializer.Serialize(Rows(0, 25), options);
        Press("ranking_button_top20/button");
        Assert.Equal("1～20<space=0.05em><size=70%>位</size>", TextOf("period/rangeTMP"));
        Assert.False(Ranking.buttonArea.ranking_button_before.Interactable);
    }

    [Fact]
    public void Who_isnt_ranked_and_an_empty_ranking_are_told()
    {
        // Place 0 is sent as −1, which means unranked and is shown as a dash.
        Open("2", place: 0, total: 0);
        Assert.Equal(("-", "0～0<space=0.05em><size=70%>位</size>", true), (TextOf("playerArea/rankTMP"), TextOf("period/rangeTMP"), IsVisible("text_onpresent")));
        // An answer without any ranking in it has to be borne as well.
        Replies["users/ranking"] = "{}";
        Press("ranking_button_myRank/button");
        Assert.Equal("-", TextOf("playerArea/rankTMP"));
    }

    [Fact]
    public void A_profile_leads_back_to_the_same_place_without_asking_again()
    {
        Open("2");
        float offset = Ranking.ranking_scrollArea.Get<ScrollView>()!.Offset.Y;
        ShowProfile();
        // Three wins and one defeat make 3 / 4 = 75.00 percent. The five draws don't count.
        Assert.Equal(("星姫", "75.00<size=46%>％</size>"), (TextOf("plate/playernameTMP"), Stage.FindAll<Label>().First(static label => label.Text.EndsWith("％</size>")).Text));
        int asked = Asked.Length;
        driver.Tap("profile_panel/back/main_button_return/button");
        driver.Wait(1);
        // The ranking has only been covered by the profile, so no new request goes out and the
        // list hasn't moved.
        Assert.Equal((asked, offset, ControllerBase.MODE_MAIN), (Asked.Length, Ranking.ranking_scrollArea.Get<ScrollView>()!.Offset.Y, Ranking.m_mode));
        Assert.True(Driver.IsReachable(RowOf(37)!));

        // From a profile one may also go elsewhere, and come to the ranking anew.
        ShowProfile();
        Navigator.ChangePanel("home");
        driver.Wait(1);
        Assert.Null(Stage.Find<RankingProfileController>());
        Show("2");
        // One request came from Open and one from the second Show. Leaving by another panel drops
        // the old ranking, so it has to be asked for anew.
        Assert.Equal(2, Requests.Count(static request => request.Path == "users/ranking"));
    }

    [Fact]
    public void Whoever_was_shown_takes_no_memory_afterwards()
    {
        Open("2");
        Navigator.ChangePanel("home");
        driver.Wait(1);
        // Only what nobody holds any more can be cleared away, so a picture still listed
        // afterwards is being held by something.
        CAddressableAsset.gcAssets();
        Assert.DoesNotContain("Character_upperBody", CAddressableAsset.dumpADB());
    }

    [Fact]
    public void The_pages_of_a_profile_lie_in_a_ring()
    {
        Open("2");
        ShowProfile();
        var carousel = Stage.Find<RankingProfileController>()!.carousel;
        // The pages are numbered 2 to 6 and the first shown is 2. One step left leads round to 6,
        // and one step right from there back to 2.
        foreach (var (button, page) in new[] { ("main_button_triangleB_toLeft", 6), ("main_button_triangleB_toRight", 2), ("main_button_triangleB_toRight", 3) })
        {
            driver.Tap(button);
            driver.Wait(0.5f);
            var pages = Driver.Find("profile_recordcard_area")!.Children;
            // The number less 2 is the index among the children, and the page being shown stands
            // at 0.
            Assert.Equal((page, 0f), (carousel.page, pages[page - 2].Rect.Position.X));
        }
        var records = Driver.Find("profile_recordcard_area")!.Rect;
        // A flick to the left turns to the next page, as the right button does.
        Flick(records.PointToWorld(default), new(-300, 0));
        Assert.Equal(4, carousel.page);
        // A flick that begins while a page still slides is as little heard as a tap.
        driver.Tap("main_button_triangleB_toRight");
        Flick(records.PointToWorld(default), new(-300, 0), rest: 0.5f);
        // Only the button has counted, leading from 4 to 5. Had the flick been heard too, it would
        // be page 6.
        Assert.Equal(5, carousel.page);
    }

    [Fact]
    public void A_day_that_ends_while_one_looks_stays_on_the_screen()
    {
        Open("1");
        // The server's time moves on by a day, and asking for its status hands the new time to the
        // client.
        Replies["check/system"] = $$"""{"server_time":{{new DateTimeOffset(UtcNow, TimeSpan.Zero).AddDays(1).ToUnixTimeMilliseconds()}}}""";
        Finish(client.CheckServerStatus());
        Replies["ranking/list"] = JsonSerializer.Serialize(Rows(40, 5), options);
        Press("ranking_button_next/button");
        // The ranking on the screen hasn't changed, but seen from the new day it is yesterday's.
        // The next page has to be asked for with day −1, or it would come from another ranking
        // than the first.
        Assert.Equal(("?offset=40&type=1&day=-1", "昨日のA ランキング"), (LastRequestTo("ranking/list").Query, TextOf(Title)));
        Press(Next);
        Assert.Equal("今日のA ランキング", TextOf(Title));
    }

    [Fact]
    public void A_profile_that_was_lost_on_its_way_can_be_asked_for_again()
    {
        Open("2");
        string good = (string)Replies["users/profile"];
        // This isn't JSON, so the answer arrives but can't be read.
        Replies["users/profile"] = "lost";
        driver.Tap(RowOf(37)!);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Replies["users/profile"] = good;
        // The good answer is already in place, because answer 1 sends the request again.
        Answer(1);
        Assert.True(driver.WaitUntil(static () => IsVisible("plate/playernameTMP")));
    }

    [Fact]
    public void A_refused_period_leaves_what_was_shown_and_can_be_asked_for_again()
    {
        Open("2");
        string good = (string)Replies["users/ranking"];
        Replies["users/ranking"] = """{"err":3}""";
        Press(Back);
        // The request is refused, so neither the offset nor the title may move before a good
        // answer has come.
        Answer(0);
        Assert.Equal((0, "B ランキング 3週目"), (Ranking.daily.offset, TextOf(Title)));
        Press(Back);
        Replies["users/ranking"] = good;
        // Here the same refusal is answered with another try, and the step back is made after all.
        Answer(1);
        driver.Wait(0.5f);
        Assert.Equal(-1, Ranking.daily.offset);
    }

    [Fact]
    public void A_ranking_that_doesnt_open_leads_back()
    {
        OpenHouse();
        Replies["users/ranking"] = """{"err":3}""";
        Navigator.ChangePanelToRankingWithType("2");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Answer(0);
        driver.Wait(1);
        // Without a ranking to show, the way leads to the battle panel and not to an empty screen.
        Assert.Equal("battle", Navigator.lastPanel);
    }

    [Fact]
    public void The_girls_ranking_leads_to_the_players_and_back()
    {
        OpenHouse();
        // Nobody's own place is needed here: she is unranked among three.
        Replies["users/dojo_ranking"] = Standing(place: 0, total: 3);
        Navigator.ChangePanelToRankingCompeWithType("0");
        driver.Wait(1);
        Assert.Equal("ねね", TextOf("charaNameTMP"));
        driver.Tap("ranking_button_players/button");
        driver.Wait(1);
        // The players' ranking opens as the dojo kind, and its way back leads to the girls'
        // ranking instead of the battle panel.
        Assert.Equal(("ranking", RankingController.Kind.dojo), (Navigator.lastPanel, Ranking.kind));
        driver.Tap("main_button_return/button");
        driver.Wait(1);
        Assert.Equal("ranking-sorrin", Navigator.lastPanel);
        driver.Tap("main_button_return/button");
        driver.Wait(1);
        Assert.Equal("compe", Navigator.lastPanel);
    }

    /// <summary>
    /// Start and end are seconds from now, multiplied by 1,000 for the milliseconds that
    /// checkPeriod takes. A limited ranking that ended a second ago is closed.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 1, true)]
    [InlineData(true, -1000, 1000, true)]
    [InlineData(true, -1000, -1, false)]
    public void Some_rankings_can_be_chosen_for_a_time_only(bool isLimited, long start, long end, bool isOpen)
    {
        long now = new DateTimeOffset(UtcNow, TimeSpan.Zero).ToUnixTimeMilliseconds();
        Assert.Equal(isOpen, RankingWindowSelect.checkPeriod(isLimited, now + start * 1000, now + end * 1000));
    }

    /// <summary>
    /// The first place is an index from 0: index 36 becomes "P37" with ranking_num 36. Scores fall
    /// by one from row to row.
    /// </summary>
    static RankingChildDataFormat[] Rows(int first, int count) =>
        [.. Enumerable.Range(first, count).Select(static place => new RankingChildDataFormat { user_id = $"C{place}", player_name = $"P{place + 1}", ranking_num = place, score = 100 - place, variation_id = "10010011" })];

    static string Standing(int place, int total, int week = 2)
    {
        // The page with the own place is chosen by whole division: 37 gives 36 / 20 * 20 = 20, so
        // the rows are places 21 to 40. Place 0 gives the first page.
        int first = Math.Max(0, place - 1) / 20 * 20;
        return JsonSerializer.Serialize(new GetRankingResponseFormat
        {
            ranking = new() { total_ranking_cnt = total, ranking_num = place - 1, data = Rows(first, Math.Min(20, total - first)) },
            now_week_id = week,
        }, options);
    }

    /// <summary>
    /// Finds a row by the name that Rows gave it. Null means that it isn't built, as with rows out
    /// of sight.
    /// </summary>
    static SceneObject? RowOf(int place) => Ranking.ranking_scrollArea.Get<ScrollView>()!.Content.Children.FirstOrDefault(row => row.ActiveSelf && row.Find<Label>("nameArea/playernameTMP")!.Text == $"P{place}");

    /// <summary>
    /// Changes the week and leaves the own place at 37 of 45, which is also what Open uses unless
    /// told otherwise.
    /// </summary>
    void Tell(int week) => Replies["users/ranking"] = Standing(37, 45, week);

    void OpenHouse()
    {
        Stage.LoadScene(outGameSceneName);
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance is { lastPanel: "home" }));
        // The battle info has to be there before a ranking opens, as the names and modes of the
        // rankings come from it.
        Ask(new OutGameAPIRequestStatus<GetBattleInfoResponse>(), client.GetBattleInfo);
        driver.Wait(0.5f);
    }

    void Open(string type, int place = 37, int total = 45)
    {
        OpenHouse();
        Replies["users/ranking"] = Standing(place, total);
        Show(type);
    }

    /// <summary>
    /// Unlike Open, it neither loads the scene nor changes the answer, so the house has to be open
    /// already.
    /// </summary>
    void Show(string type)
    {
        Navigator.ChangePanelToRankingWithType(type);
        Assert.True(driver.WaitUntil(static () => Stage.Find<RankingController>() is { m_mode: ControllerBase.MODE_MAIN }));
        driver.Wait(0.5f);
    }

    void ShowProfile()
    {
        // Row 37 has to be in sight, as it is after Open with its usual standing.
        driver.Tap(RowOf(37)!);
        Assert.True(driver.WaitUntil(static () => Stage.Find<RankingProfileController>() is { m_mode: ControllerBase.MODE_MAIN }));
        driver.Wait(0.5f);
    }

    /// <summary>
    /// The half second gives the answer and the movement time to finish. It checks nothing, so the
    /// caller has to look at the outcome.
    /// </summary>
    void Press(string button)
    {
        driver.Tap(button);
        driver.Wait(0.5f);
    }
}
