/*
 * Ties the addresses of the shrine's prefabs to the methods that build them. Register only hands
 * the methods over; what they build comes from ShrinePage, ShrineOffers, ShrineWindows and
 * ShrineBell.
 */
namespace Zuvanta.Shop;

/// <summary>The shrine before its box, and its windows.</summary>
static class ShrineTemplates
{
    public static void Register()
    {
        Template.Register("Panels/gacha", ShrinePage.Build);
        // The part in braces is read from the address that is asked for and passed on as text: an
        // address ending in "type3" gives "3".
        Template.Register("Main/Gacha/Panel/gacha_panel_type{type}", static values => ShrineOffers.Build(values["type"]));
        Template.Register("Gacha/Prefab/Button/gacha_button_3shot_taypE", ShrineOffers.ThreeShot);
        Template.Register("Main/Gacha/gacha_small_window", ShrineWindows.Pay);
        Template.Register("Main/Gacha/gacha_small_window_free", ShrineWindows.Free);
        Template.Register("Main/Gacha/gacha_small_window_gaugegacha", ShrineWindows.Wish);
        // Both windows for a lack share one builder, so a lambda supplies the thing and the hint.
        Template.Register("Main/Gacha/gacha_small_window_lacking_item_free", static () => ShrineWindows.Lacking("お代", "屋台に、引きかえる品があります。"));
        Template.Register("Main/Gacha/gacha_small_window_lacking_item_paid", static () => ShrineWindows.Lacking("宝玉", "宝玉は、対戦や目標でも集まります。"));
        Template.Register("Main/Gacha/small_window_gachadetail", ShrineWindows.Detail);
        Template.Register("Gacha_ogami/gacha_gauge_animation", static () => ShrineBell.Build(false));
        Template.Register("Gacha_ogami/gacha_gauge_animation_hosi3", static () => ShrineBell.Build(true));
    }
}
