/*
 * Ties the addresses of the shop's panel and windows to the methods that build them, so that a
 * template loaded by address can be built on demand. Nothing is built while registering.
 */
namespace Zuvanta.Shop;

/// <summary>The stalls with their windows.</summary>
static class StallTemplates
{
    public static void Register()
    {
        Template.Register("Panels/shop", StallPanel.Build);
        // One pattern serves six windows: an address ending in buy_age_confirm gives that kind and
        // so Birth with isConfirm true. An unknown kind throws.
        Template.Register("Main/Shop/shop_small_window_{kind}", static values => values["kind"] switch
        {
            "exchange_select_on" => StallWindows.Exchange(hasNumber: true),
            "exchange_select_off" => StallWindows.Exchange(hasNumber: false),
            "buy_select_off" => StallWindows.Buy(),
            "buy_subscription_new" => SupporterPage.Window(),
            "buy_age" => StallWindows.Birth(isConfirm: false),
            "buy_age_confirm" => StallWindows.Birth(isConfirm: true),
            var other => throw new InvalidKeyException(other),
        });
        Template.Register("Shop/Prefab/Shop_Small_Window_CharaSelect", StallWindows.Girls);
        Template.Register("Shop/Prefab/Shop_Window_LineUp", StallWindows.LineUp);
        PriceMarks.Register();
    }
}
