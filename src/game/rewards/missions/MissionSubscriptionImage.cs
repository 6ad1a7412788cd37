namespace Zuvanta.Rewards;

/// <summary>Stands in place of the goals for supporters while the player is none: what supporting a girl brings, and the way to the stall.</summary>
public sealed class MissionSubscriptionImage(MissionController controller, SceneObject parent)
{
    const string Address = "Main/Mission/mission_subscription_image_new", Example = "001";

    SceneObject? image;
    bool isWanted;

    /// <summary>It is made when it is wanted for the first time.</summary>
    public void setVisible(bool on)
    {
        if (on == isWanted) return;
        isWanted = on;
        if (image != null) image.ActiveSelf = on;
        else if (on) controller.Run(createAsync());
    }

    Steps createAsync()
    {
        yield return Wait.For(controller.loadAssetAsync<Template>(Address, template => image ??= template?.Place(parent)));
        if (image == null) yield break;
        image.ActiveSelf = isWanted;
        image.Find<Button>("contents_group/mission_button_subscription")!.Bound = _ => controller.OpenSupporters();
        controller.Run(ControllerBase.fadeAnimAsync(image, 0, 1, ControllerBase.FADE_SECONDS));
        yield return Wait.For(ShopSmallWindow.createSubscriptionAsync(controller, image.Find("contents_group/shop_window_subscription_new/window/object_item")!, Example, null));
    }
}
