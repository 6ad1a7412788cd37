using ItemData = Zuvanta.Api.OutGameAPIDataManager.ItemDataJSONFormat;
using GachaResult = Zuvanta.Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result;

namespace Zuvanta.Items;

/// <summary>Tells what an item is, with the icon under which the calling screen shows it.</summary>
public sealed class SmallWindowItemInfo() : SmallWindow("Main/small_window_itemInfo")
{
    ItemData item = new();
    Template? gatyaIcon;

    /// <summary>The icon also has the number of them, as where the player looks at her own things.</summary>
    public bool TellsQuantity { get; set; }

    public static SmallWindowItemInfo start(ItemData item, Template? icon, SceneObject? parent = null)
    {
        var window = start<SmallWindowItemInfo>(parent);
        window.item = item;
        window.gatyaIcon = icon;
        return window;
    }

    /// <summary>Characters and effects are no items; they bring their own name and description.</summary>
    public static SmallWindowItemInfo start(GachaResult result, Template? icon, SceneObject? parent = null)
    {
        if (result.category is not ("char" or "effect") && result.item_data != null) return start(result.item_data, icon, parent);
        return start(new ItemData
        {
            item_name = result.extra_data?.name ?? result.category,
            description = result.extra_data?.description ?? result.some_id,
        }, icon, parent);
    }

    protected override Button Build(SceneObject window)
    {
        window.Find<Label>("text_main")!.Text = item.extra is { some_description.Length: > 0 } extra ? extra.some_description : item.description;
        window.Find<Label>("text_title")!.Text = item.item_name;
        window.Find("text_sub")!.ActiveSelf = false;
        var area = window.Find("GatyaIconArea")!;
        area.DestroyChildren();
        if (gatyaIcon?.Place(area) is { } icon)
        {
            icon.Rect.Scale = area.Rect.Size / icon.Rect.Size;
            if (TellsQuantity) icon.Find<Label>("numTMP")!.Text = item.quantity.ToString("N0");
        }
        return window.Find<Button>("main_button_close")!;
    }
}
