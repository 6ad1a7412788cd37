using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Online;

/// <summary>Knows which competition is on, and who may enter it.</summary>
public static class BattleButtonCompetitionController
{
    /// <summary>The one that is on now; none if there isn't any, or if the server hasn't told yet.</summary>
    public static DojoBattle? GetCurrentItem() => GetCurrentItem(OutGameAPIDataManager.UtcNow);

    /// <summary>The one that was on at a time, for a match that began then.</summary>
    public static DojoBattle? GetCurrentItem(DateTime now) =>
        OutGameAPIDataManager.instance?.battleInfo?.dojo_battle is { } dojo && ContestFlag.IsOpenAt(dojo, now) ? dojo : null;

    public static bool IsEligibility(DojoBattle item) => ContestFlag.IsAdmitted(item);
}
