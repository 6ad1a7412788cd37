/*
 * Lays a SupporterPage into a framed window, with a button below it to see the girls who can be
 * supported.
 */
namespace Zuvanta.Rewards;

/// <summary>Tells what supporting a girl brings, on the rack of the goals.</summary>
static class SupporterBanner
{
    /// <summary>
    /// 48 + 984 leaves 48 free on the right as well, on a stage 1080 wide.
    /// </summary>
    public static SceneObject Build() => new("mission_subscription_image")
    {
        Place = Place.Box(48, 690, 984, 856),
        Components = { new Group() },
        Children =
        {
            new SceneObject("contents_group")
            {
                Place = Place.Fill(),
                Children =
                {
                    Kit.Piece("shop_window_subscription_new", "ui/page-ground", Place.Fill(0, 0, 0, 144),
                        new SceneObject("window") { Place = Place.Fill(52, 52, 52, 40), Children = { SupporterPage.Build() } }),
                    Kit.PrimaryButton("mission_button_subscription", "応援できる子を見る", Place.Bottom(Kit.ButtonHeight, 0, 142)),
                },
            },
        },
    };
}
