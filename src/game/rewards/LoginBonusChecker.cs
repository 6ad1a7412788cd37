namespace Zuvanta.Rewards;

/// <summary>Shows what a sign-in has brought.</summary>
public static class LoginBonusChecker
{
    /// <summary>The sign-in whose bonuses are still to be shown.</summary>
    public static OutGameAPIDataManager.AuthorizedUserDataJSONFormat? loginBonusInfoBase { get; set; }
}
