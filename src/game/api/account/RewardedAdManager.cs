namespace Zuvanta.Api;

/// <summary>
/// Keeps an advertisement ready that brings a gift when the player looks at it to its end. No service stands behind this game: it shows a still
/// picture of its own.
/// </summary>
public sealed class RewardedAdManager : ControllerBase
{
    const int Nothing = 0, Good = 1, Failed = 2;

    public static RewardedAdManager? instance => Only<RewardedAdManager>.Current;

    /// <summary>0 nothing to tell, 1 there is one or its gift has been earned, 2 there is none. Whoever tells the player sets it back.</summary>
    public int RewardStatus { get; set; } = Nothing;

    /// <summary>Gives the gift.</summary>
    public Action? earned_reward_action { get; set; }

    Template? rewardedAd;

    /// <summary>Gets the next one; <see cref="RewardStatus"/> tells when it is there.</summary>
    public void CreateAndLoadRewardedAd() => Run(loadAssetAsync<Template>(RewardedAd.Still, ad => (rewardedAd, RewardStatus) = (ad, ad == null ? Failed : Good)));

    public bool IsLoadRewardAd() => rewardedAd != null;

    /// <summary>Shows it. The gift is given when it closes: until then the game rests below it.</summary>
    public void ShowRewardAd()
    {
        if (rewardedAd == null) RewardStatus = Failed;
        else Run(Show());
    }

    public void DestroyRewardedAd() => rewardedAd = null;

    public void HandleUserEarnedReward()
    {
        earned_reward_action?.Invoke();
        RewardStatus = Good;
    }

    protected override void OnWake() => Only<RewardedAdManager>.Enter(this);

    protected override void OnStart() => CreateAndLoadRewardedAd();

    protected override void OnDestroy()
    {
        Only<RewardedAdManager>.Leave(this);
        base.OnDestroy();
    }

    Steps Show()
    {
        var ad = start<RewardedAd>();
        yield return ad;
        DestroyRewardedAd();
        if (ad.IsEarned) HandleUserEarnedReward();
        CreateAndLoadRewardedAd();
    }
}
