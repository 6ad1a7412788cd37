using RankingItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.RankingItem;

namespace Zuvanta.Rewards;

/// <summary>The players' ranking: the own place above, the page of twenty on which it is below, and the ways to all others and their profiles.</summary>
public sealed partial class RankingController : RankingScreen
{
    /// <summary>Coming back from a profile, and hidden behind one with everything kept as it is.</summary>
    public const int MODE_SHOW = 20, MODE_HIDE_FOR_NOT_RELEASE = 30;

    public required PlayerArea playerArea { get; init; }

    public required ButtonArea buttonArea { get; init; }

    /// <summary>The first and the last place that are shown.</summary>
    public required Label rangeTMP { get; init; }

    public Kind kind { get; private set; }

    protected override string PanelBefore => "battle";

    /// <summary>The name of the word for what a ranking counts.</summary>
    public static string getMainCoinsLabelType(int icon) => icon switch
    {
        0 => "shinki",
        2 => "event",
        3 => "dan",
        _ => "win",
    };

    /// <summary>Chooses what the screen shows when it opens.</summary>
    public void changeType(RankingItem ranking, Kind kind)
    {
        Choose(ranking);
        this.kind = kind;
    }

    public override void hide() => hide(MODE_HIDE);

    /// <param name="mode"><see cref="PanelScreen.MODE_HIDE"/>, or <see cref="MODE_HIDE_FOR_NOT_RELEASE"/> for who comes back.</param>
    public void hide(int mode)
    {
        if (m_mode == MODE_HIDE_FOR_NOT_RELEASE && mode == MODE_HIDE)
        {
            setMode(mode);
            if (!Object.IsActive) Release();
        }
        else Leave(mode);
    }

    /// <summary>Back from a profile to what was there before, without asking the server.</summary>
    public void comeBack()
    {
        // It may still be on its way out.
        Object.ActiveSelf = false;
        setMode(MODE_SHOW);
        Object.SetAsLastSibling();
        show();
        // Pictures that were still on their way stayed behind.
        ranking_scrollArea.Get<RowList>()!.Count = data.Length;
        playerArea.create(this, _info.ranking ?? new());
    }

    protected override void OnWake()
    {
        base.OnWake();
        Let(buttonArea.ranking_button_top20, () => ShowPage(0));
        Let(buttonArea.ranking_button_myRank, () => connectRankingAsync(daily.offset));
        Let(buttonArea.ranking_button_before, () => ShowPage(buttonArea.offset - ITEM_CNT));
        Let(buttonArea.ranking_button_next, () => ShowPage(buttonArea.offset + ITEM_CNT));
    }

    protected override void OnEnable()
    {
        if (m_mode == MODE_SHOW) setMode(MODE_MAIN);
        else base.OnEnable();
    }

    protected override Steps Request(string type, int day, OutGameAPIRequestStatus<GetRankingResponseFormat> status) =>
        kind == Kind.dojo ? Client.GetDojoRanking(type, day, status) : Client.GetRanking(type, day, status);

    protected override void create(RankingChildDataFormat[] rows, bool isOwnPage)
    {
        base.create(rows, isOwnPage);
        int from = data.FirstOrDefault()?.ranking_num + 1 ?? 0, to = data.LastOrDefault()?.ranking_num + 1 ?? 0;
        rangeTMP.Text = $"{from:N0}～{to:N0}<space=0.05em><size=70%>位</size>";
        if (isOwnPage)
        {
            playerArea.create(this, _info.ranking ?? new());
            buttonArea.offset = (playerArea.ranking_num - 1) / ITEM_CNT * ITEM_CNT;
            setVisibleRank(playerArea.ranking_num);
        }
        buttonArea.update(playerArea.total_ranking_cnt);
    }

    /// <summary>Fetches a page of all places. The own place above stays as it was.</summary>
    Steps ShowPage(int offset)
    {
        buttonArea.offset = offset;
        yield return Wait.For(Client.AskUntilDone<RankingChildDataFormat[]>(
            status => kind == Kind.dojo
                ? Client.GetDojoRankingList(offset, ranking.type, daily.offset, null, status)
                : Client.GetRankingList(offset, ranking.type, daily.offset, null, status),
            static _ => 0, out var request));
        if (request.returnData is { } rows) create(rows, isOwnPage: false);
    }

    /// <summary>Scrolls the own row to the top.</summary>
    void setVisibleRank(int place)
    {
        var view = ranking_scrollArea.Get<ScrollView>()!;
        int index = (place - 1) % ITEM_CNT;
        view.Offset = new(0, index <= 0 ? 0 : Math.Min(RankingRow.Step * index, view.Room.Y));
    }

    /// <summary>Fills the row of a place.</summary>
    internal void FillRow(SceneObject row, int index)
    {
        var player = data[index];
        RankingRow.Fill(this, row, player, _info.ranking?.icon ?? 0, player.user_id == Client.userDataFromServer!.user_id, () => ShowProfile(player.user_id));
    }

    void ShowProfile(string user)
    {
        if (m_mode != MODE_MAIN || SceneMenuButtonsController.instance?.Panels is not { } panels) return;
        CommonSE.PlaySE(SEType.s_select01);
        panels.Require(RankingProfileController.Key)!.Get<RankingProfileController>()!.changeUser(user);
        hide(MODE_HIDE_FOR_NOT_RELEASE);
        panels.Show(RankingProfileController.Key);
    }

    /// <summary>Of which list of rankings the shown one is.</summary>
    public enum Kind { none, dojo }
}
