namespace Zuvanta.Results;

// After a defeat in a ranked match: the offer to take it back.
public sealed partial class PointView2
{
    PointViewFinalGuardArea? finalGuardArea;

    /// <summary>Lets the rank score bar show that nothing is lost.</summary>
    public void ScoreGuardUpdate()
    {
        // It still knows how the player stood before the match.
        var profile = Client.userDataFromServer!.user_data.profile;
        Run(RenewBar(profile.battle_rank, profile.battle_score));
    }

    /// <summary>Slides the offer in, if there is something to take back and something to do it with.</summary>
    Steps OfferGuardCoroutine()
    {
        if (!States.IsNetworkGame() || plusScore >= 0 || Result?.guard_info == null) yield break;
        var load = LoadAssetAsync<Template>("GameKoikoi/PointViewFinalGuardArea");
        yield return Wait.For(load);
        if (load.Result is not { } template) yield break;
        finalGuardArea = template.Place(allParent).Get<PointViewFinalGuardArea>()!;
        finalGuardArea.SetPoint(plusScore);
        yield return Wait.For(pointViewScoreBar.HideResultLogo());
        yield return Wait.For(finalGuardArea.ShowCoroutine());
    }

    Steps GuardCoroutine()
    {
        if (Result?.guard_info is not { } offer) yield break;
        var window = ScoreGuardConfirmWindow.start(offer);
        yield return window;
        if (window.Reply == null) yield break;
        ScoreGuardUpdate();
        yield return Wait.For(finalGuardArea!.HideCoroutine());
    }

    Steps RenewBar(int rank, int score)
    {
        var group = pointViewScoreBar.allParent.GetOrAdd<Group>();
        CommonSE.PlaySE(SEType.s_39990048);
        group.FadeTo(AlphaName, 1, 0, FADE_DURATION);
        yield return Wait.Seconds(FADE_DURATION);
        pointViewScoreBar.SetRank(rank, score);
        group.FadeTo(AlphaName, 0, 1, FADE_DURATION);
        yield return Wait.Seconds(FADE_DURATION);
    }
}
