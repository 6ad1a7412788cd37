namespace Zuvanta.Results;

// After a match of the practice hall: the new star, the dan that turns over, and the offer to go on.
public sealed partial class PointView2
{
    const float DanPause = 1, RowFade = 0.2f;

    /// <summary>From so many wins on, the rows are long.</summary>
    const int LongRow = 5;

    SceneObject? competitionWinLoseParent;
    PointViewCompetitionWinLoseArea? targetWinLoseArea;

    static OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle? Competition =>
        BattleButtonCompetitionController.GetCurrentItem(DateTimeOffset.FromUnixTimeMilliseconds(GlobalStates.networkDataRoomObj.start_time).UtcDateTime);

    /// <summary>Whether the defeat may be taken back. The hall has to be open still.</summary>
    bool CanReturn => Result?.return_info != null && BattleButtonCompetitionController.GetCurrentItem() != null;

    /// <summary>Shows what a match has changed in the run; nothing if nobody has won it.</summary>
    public Steps CompetitionAddWinCoroutine(int winPlayer, bool isWin)
    {
        if (winPlayer < 0 || Competition is not { } dojo || (isWin ? dojo.condition.rank_up : dojo.condition.rank_reset) <= 0) yield break;
        var load = LoadAssetAsync<Template>("GameKoikoi/PointViewCompetition");
        yield return Wait.For(load);
        if (load.Result is not { } template) yield break;
        competitionWinLoseParent = template.Place(allParent);
        targetWinLoseArea = competitionWinLoseParent.GetAllInChildren<PointViewCompetitionWinLoseArea>()
            .Where(area => area.type == (isWin ? PointViewCompetitionWinLoseArea.Type.Win : PointViewCompetitionWinLoseArea.Type.Lose))
            .ElementAt(dojo.condition.rank_up > LongRow ? 1 : 0);

        yield return Wait.For(pointViewScoreBar.HideResultLogo());
        bool isDouble = GlobalStates.networkDataRoomObj.client_param.extra.GetRuleExtraComplete();
        var (wins, losses) = (dojo.record.win_count, dojo.record.lose_count);
        yield return Wait.For(targetWinLoseArea.ShowCoroutine(wins, losses, dojo.condition.rank_up, dojo.condition.rank_reset, isDouble, CanReturn));
        if (!isWin || wins + (isDouble ? 2 : 1) < dojo.condition.rank_up) yield break;

        yield return Wait.Seconds(DanPause);
        var rows = competitionWinLoseParent.Find("rows")!;
        rows.GetOrAdd<Group>().FadeTo(AlphaName, 1, 0, RowFade);
        yield return Wait.Seconds(RowFade);
        yield return Wait.For(competitionWinLoseParent.GetInChildren<PointViewCompetitionRankUp>()!.ShowCoroutine(dojo.dan, dojo.dan + 1));
        if (Result?.dan_up_bonus_item is not { Count: > 0 } items) yield break;
        yield return Wait.Seconds(DanPause);
        yield return SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.RankUp, [.. items.Select(static item => item.CreateItemData())]);
    }

    /// <summary>The defeat that has ended the run is taken back.</summary>
    public Steps CompetitionRetryCoroutine()
    {
        if (targetWinLoseArea != null && Competition is { } dojo) yield return Wait.For(targetWinLoseArea.RetryCoroutine(dojo.record.win_count, dojo.condition.rank_reset));
    }

    Steps OfferReturnCoroutine()
    {
        if (Result?.return_info is not { } offer) yield break;
        var window = CompetitionFailedConfirmWindow.start(offer);
        yield return window;
        if (window.Reply != null) yield return Wait.For(CompetitionRetryCoroutine());
    }
}
