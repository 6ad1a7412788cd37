/*
 * Shows the windows around paying and gifts. Payment and Advertisement give WindowScenes.Ground
 * named openers, whereas Offer starts in a house where Rise lifts the level and then runs the sale
 * check.
 */
using Zuvanta.Scenes.FrameworkScenes;
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.ShopScenes;

public static class StoreScenes
{
    /// <summary>
    /// The second payment window copies this product with another name, icon and amount; its id and
    /// type stay the same.
    /// </summary>
    static readonly StoreProduct gems = new("gems.first", ProductType.Consumable, "gems.first") { Name = "はじめの宝玉", Icon = "20030001" };

    [TestScene("store", "the window in which the store asks whether to pay")]
    public static SceneObject Payment() => WindowScenes.Ground(
        ("pay", "支払い", () => PaymentWindow.start(gems, null, canPutOff: true)),
        ("term", "期間つき", () => PaymentWindow.start(gems with { Name = "こはるを応援", Icon = "10030011", Amount = 1200 }, "三十日間", canPutOff: false)));

    [TestScene("advertisement", "an advertisement that brings a gift to whoever looks at it")]
    public static SceneObject Advertisement() => WindowScenes.Ground(("ad", "広告", () => ControllerBase.start<RewardedAd>()));

    [TestScene("offer", "the congratulation that comes when a girl has reached level 20")]
    public static SceneObject Offer()
    {
        var start = House.At("sorrin", Rise);
        House.TakeDeveloperRequests();
        return start;
    }

    static IEnumerator<Wait> Rise()
    {
        var client = OutGameAPIDataManager.instance!;
        yield return client.Ask<int>(status => client.PostDevelop(20, status));
        // Runs after the server has answered, with the same level 20 that was posted.
        client.CharLevelSaleCheck(20, 1, new());
    }
}
