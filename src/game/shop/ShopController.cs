using System.Globalization;
using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Shop;

/// <summary>What the shop does for other screens. The shop itself is still to be opened.</summary>
public static class ShopController
{
    /// <summary>Fetches what the server knows of the player, under the connecting sign.</summary>
    public static Steps connectUserDataAsync() => ConnectEffect.During(Client.Ask<UserDataJSONFormatChild>(Client.GetUserData));

    /// <summary>Puts the picture of an item under a parent, with how many there are; the callback gets none if there is no picture.</summary>
    public static Steps loadGatyaIconAsync(ControllerBase controller, SceneObject parent, ItemDataJSONFormat item_data, Action<SceneObject?> completed)
    {
        string id = item_data.icon_id.Length > 0 ? item_data.icon_id : item_data.item_id;
        SceneObject? icon = null;
        yield return Wait.For(controller.loadAssetAsync<Template>("GatyaIcon/GatyaIcon_" + id, template => icon = template?.Place(parent)));
        if (icon?.Find<Label>("numTMP") is { } number) number.Text = string.Create(CultureInfo.InvariantCulture, $"+{item_data.quantity:N0}");
        completed(icon);
    }
}
