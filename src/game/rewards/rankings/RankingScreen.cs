using RankingItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.RankingItem;

namespace Zuvanta.Rewards;

/// <summary>Base of the rankings: one of them is shown for a day, a week or a season, from which one gets to those before.</summary>
public abstract class RankingScreen : PanelScreen
{
    /// <summary>A page; what a reply holds beyond it isn't shown.</summary>
    public const int ITEM_CNT = 20;

    /// <summary>The page of help about rankings.</summary>
    public const string HelpID = "100010";

    /// <summary>How far one can look back.</summary>
    const int MostDays = 7, MostTerms = 1;

    /// <summary>The number of the period that was the present one when the player last did something. It may end while she looks.</summary>
    int present;

    /// <summary>Everything of the screen; hidden until the ranking is there.</summary>
    public required SceneObject ranking_panel { get; init; }

    public required Label main_panel_titleTMP { get; init; }

    public required Button ranking_button_date_before { get; init; }

    public required Button ranking_button_date_next { get; init; }

    public required Button main_button_return { get; init; }

    /// <summary>Builds its rows when they come into sight.</summary>
    public required SceneObject ranking_scrollArea { get; init; }

    /// <summary>Stands in place of rows where there are none.</summary>
    public required SceneObject text_onpresent { get; init; }

    public RankingItem ranking { get; private set; } = new() { type = "0" };

    public Daily daily { get; } = new();

    /// <summary>What the server has told last about the player's place.</summary>
    protected GetRankingResponseFormat _info { get; private set; } = new();

    /// <summary>The rows that are shown.</summary>
    protected RankingChildDataFormat[] data { get; private set; } = [];

    protected override SceneObject Content => ranking_panel;

    int PeriodNow => RankingPeriod.NumberAt(ranking.mode, UtcNow);

    protected override void OnWake()
    {
        Let(ranking_button_date_before, () => connectRankingAsync(daily.offset - 1));
        Let(ranking_button_date_next, () => connectRankingAsync(daily.offset + 1));
    }

    protected override void OnDisable()
    {
        if (m_mode == MODE_HIDE) Release();
    }

    protected override Steps Open()
    {
        present = PeriodNow;
        yield return Wait.For(connectRankingAsync(daily.offset));
        LetClose(main_button_return);
    }

    /// <summary>Chooses a ranking, beginning with its present period. It is fetched when the screen opens.</summary>
    protected void Choose(RankingItem chosen) => (ranking, daily.offset) = (chosen, 0);

    /// <summary>Keeps nothing of a ranking that the player has left.</summary>
    protected void Release()
    {
        foreach (var row in ranking_scrollArea.Get<ScrollView>()!.Content.Children) RankingRow.LetGo(row);
        ShowRows([]);
    }

    protected abstract Steps Request(string type, int day, OutGameAPIRequestStatus<GetRankingResponseFormat> status);

    /// <summary>Shows where the player stands in a period, with those around her. If that can't be told, what was shown stays.</summary>
    protected Steps connectRankingAsync(int offset) => Fetch<GetRankingResponseFormat>(status => Request(ranking.type, offset, status), static reply => reply.err, reply =>
    {
        if (offset != daily.offset) ClimbOn();
        (_info, daily.offset) = (reply, offset);
        ranking_panel.ActiveSelf = true;
        create(reply.ranking?.data ?? [], isOwnPage: true);
    });

    /// <summary>Fills the screen with a page.</summary>
    /// <param name="isOwnPage">It is the one on which the player stands, and has come with her place.</param>
    protected virtual void create(RankingChildDataFormat[] rows, bool isOwnPage)
    {
        main_panel_titleTMP.Text = TitleOf(ranking, daily.offset, _info.now_week_id);
        foreach (var button in new[] { ranking_button_date_before, ranking_button_date_next })
            button.Object.ActiveSelf = ranking.mode is >= RankingPeriod.Daily and <= RankingPeriod.Term;
        ranking_button_date_before.Interactable = ranking.mode switch
        {
            RankingPeriod.Daily => daily.offset > -MostDays,
            RankingPeriod.Weekly => _info.now_week_id > 0,
            _ => daily.offset > -MostTerms,
        };
        ranking_button_date_next.Interactable = daily.offset < 0;
        ShowRows(rows);
        ranking_scrollArea.Get<ScrollView>()!.Offset = default;
    }

    /// <summary>Lets a button do something while the screen is open.</summary>
    protected void Let(Button button, Func<Steps> steps) => Let(button, SEType.s_select01, () =>
    {
        // What was today's may be yesterday's by now: the player stays with what she sees.
        int passed = PeriodNow - present;
        (present, daily.offset) = (present + passed, daily.offset - passed);
        Run(steps());
    });

    static string TitleOf(RankingItem ranking, int offset, int week)
    {
        string period = (ranking.mode, offset) switch
        {
            (RankingPeriod.Daily, 0) => "今日の",
            (RankingPeriod.Daily, -1) => "昨日の",
            (RankingPeriod.Daily, _) => $"{-offset}日前の",
            (RankingPeriod.Term, 0) => "今期の",
            (RankingPeriod.Term, -1) => "前期の",
            (RankingPeriod.Term, _) => $"{-offset}期前の",
            _ => "",
        };
        string number = ranking.mode == RankingPeriod.Weekly && week >= 0 ? $" {week + 1}週目" : "";
        return $"{period}{ranking.text} ランキング{number}";
    }

    /// <summary>The steps run past behind the girl.</summary>
    void ClimbOn()
    {
        const float way = 260, seconds = 0.7f;
        var ground = ranking_panel.Find("steps/ground")!;
        Tween.Value(ground, "climb", way, 0, seconds, height => ground.Rect.Position = ground.Rect.Position with { Y = height }, Ease.OutCubic);
    }

    void ShowRows(RankingChildDataFormat[] rows)
    {
        data = [.. rows.Take(ITEM_CNT)];
        text_onpresent.ActiveSelf = data.Length == 0;
        // The girls of all pages together would take more memory than the rest of the game.
        aap().release(true);
        ranking_scrollArea.Get<RowList>()!.Count = data.Length;
        Catalogue.ReleaseUnused();
    }

    public sealed class Daily
    {
        /// <summary>The day, week or season that is shown, counted back from the present one: 0, −1 and so on.</summary>
        public int offset { get; internal set; }
    }
}
