using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Rewards;

/// <summary>What a row of a list brings: its picture with the number, and a tap tells more of it.</summary>
static class RewardIcon
{
    /// <param name="place">The rows are used again for others, so that a picture which comes too late is left out.</param>
    public static void Show(ControllerBase screen, SceneObject place, ItemDataJSONFormat item)
    {
        place.DestroyChildren();
        var holder = Stage.Place(new("holder")
        {
            Place = Place.Fill(),
            Components = { new Fill(SkiaSharp.SKColors.Transparent), new Group { Alpha = 0 }, new Button { Bound = _ => Explain(screen, item) } },
        }, place);
        screen.Run(ShopController.loadGatyaIconAsync(screen, holder, item, icon =>
        {
            if (icon != null && holder.Exists()) holder.Get<Group>()!.FadeTo("fade", 0, 1, ControllerBase.FADE_SECONDS);
        }));
    }

    static void Explain(ControllerBase screen, ItemDataJSONFormat item)
    {
        if (screen.m_mode != ControllerBase.MODE_MAIN) return;
        CommonSE.PlaySE(SEType.s_select01);
        string id = item.extra is { some_id.Length: > 0 } extra ? extra.some_id : item.item_id;
        if (IsEffect(item)) EffectPreviewController.start(null, id.Substring(3, 4));
        else SmallWindowItemInfo.start(item, Catalogue.LoadNow<Template>("GatyaIcon/GatyaIcon_" + (item.icon_id.Length > 0 ? item.icon_id : item.item_id)).Result);
    }

    public static bool IsEffect(ItemDataJSONFormat item) => item.item_type is "013" or "014";
}
