namespace Zuvanta.Api;

/// <summary>
/// Would show a film of advertising for a gift. This game shows none: every load fails, as without a network, and whoever asks tells the player so.
/// </summary>
public sealed class RewardedAdManager : Component
{
    const int Earned = 1, Failed = 2;

    public static RewardedAdManager? instance => Only<RewardedAdManager>.Current;

    /// <summary>0 nothing to tell, 1 the gift has been earned, 2 there is no film. Whoever tells the player sets it back.</summary>
    public int RewardStatus { get; set; }

    /// <summary>Gives the gift.</summary>
    public Action? earned_reward_action { get; set; }

    public void CreateAndLoadRewardedAd() => RewardStatus = Failed;

    public bool IsLoadRewardAd() => false;

    public void ShowRewardAd() => RewardStatus = Failed;

    public void HandleUserEarnedReward()
    {
        earned_reward_action?.Invoke();
        RewardStatus = Earned;
    }

    protected override void OnWake() => Only<RewardedAdManager>.Enter(this);

    protected override void OnDestroy() => Only<RewardedAdManager>.Leave(this);
}
