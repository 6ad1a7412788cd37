/*
 * Shows a rewarded advertisement and checks when the reward is given. RewardStatus is the outcome
 * that both tests read: 0 while the advertisement is open, 1 after closing, 2 when none was
 * loaded.
 */
namespace Zuvanta.Tests.Shop;

public sealed class AdvertisementTests : ServerStage
{
    [Theory]
    [InlineData(1, 0)]
    [InlineData(6, 1)]
    public void Only_whoever_looks_long_enough_is_given_something(float seconds, int gifts)
    {
        var ads = RewardedAdManager.instance!;
        Assert.True(driver.WaitUntil(ads.IsLoadRewardAd));
        int given = 0;
        ads.earned_reward_action = () => given++;
        ads.RewardStatus = 0;
        ads.ShowRewardAd();
        Assert.True(driver.WaitUntil(static () => Stage.Find<RewardedAd>() is { m_mode: ControllerBase.MODE_MAIN }));
        driver.Wait(seconds);
        // Even after 6 seconds nothing has been given yet; the reward comes with closing.
        Assert.Equal((0, 0), (given, ads.RewardStatus));
        driver.Tap("advertisement/window/close");
        // The next one is there at once.
        Assert.True(driver.WaitUntil(() => ads.RewardStatus == 1 && ads.IsLoadRewardAd() && Stage.Find<RewardedAd>() == null));
        Assert.Equal(gifts, given);
    }

    [Fact]
    public void Without_an_advertisement_nothing_is_shown()
    {
        var ads = RewardedAdManager.instance!;
        Assert.True(driver.WaitUntil(ads.IsLoadRewardAd));
        ads.DestroyRewardedAd();
        ads.ShowRewardAd();
        // Read without waiting, because the status is set within ShowRewardAd itself.
        Assert.Equal(2, ads.RewardStatus);
    }
}
