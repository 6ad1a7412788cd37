using Zuvanta.Platform;
using Zuvanta.Scenes.FrameworkScenes;
using Zuvanta.Shop;

namespace Zuvanta.Scenes.ShopScenes;

public static class StoreScenes
{
    static readonly StoreProduct gems = new("gems.first", ProductType.Consumable, "gems.first") { Name = "はじめの宝玉", Icon = "20030001" };

    [TestScene("store", "the window in which the store asks whether to pay")]
    public static SceneObject Payment() => WindowScenes.Ground(
        ("pay", "支払い", () => PaymentWindow.start(gems, null, canPutOff: true)),
        ("term", "期間つき", () => PaymentWindow.start(gems with { Name = "こはるを応援", Icon = "10030011", Amount = 1200 }, "三十日間", canPutOff: false)));
}
