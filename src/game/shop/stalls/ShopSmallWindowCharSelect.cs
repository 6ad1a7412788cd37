/*
 * Offers a banner for each listed girl and keeps the one that is tapped. start opens the window
 * and hands it the item, Build makes the banners and dims those the item can't be bought for, and
 * Choose stores the girl in char_id before it closes the window.
 */
namespace Zuvanta.Shop;

/// <summary>Lets the player choose the girl for whom something is bought.</summary>
public sealed class ShopSmallWindowCharSelect() : SmallWindow("Shop/Prefab/Shop_Small_Window_CharaSelect")
{
    ShopItemJSONFormat item = new();

    /// <summary>Who has been chosen; none if the player has closed the window.</summary>
    public string? char_id { get; private set; }

    public static ShopSmallWindowCharSelect start(ShopItemJSONFormat item)
    {
        var window = start<ShopSmallWindowCharSelect>();
        window.item = item;
        return window;
    }

    /// <summary>Whether something can be bought for a girl.</summary>
    public static bool checkEnable(Dictionary<string, bool>? enable_char, string char_id) => enable_char?.GetValueOrDefault(char_id) == true;

    protected override Button Build(SceneObject window)
    {
        var banners = window.Find<ScrollView>("main_window_mainArea_withTitle/scrollArea")!.Content;
        foreach (var (girl, isListed) in Client.characterData?.tamsu_ids ?? [])
        {
            // A girl is passed over when her value in tamsu_ids is 0 or no variation is found for
            // her.
            if (isListed == 0 || CharacterTable.Shared.FindVariation(Client.getVariationIDFromCharID(girl) ?? "") is not { } outfit) continue;
            var banner = Stage.Place(StoryGroupWindow.CharacterBanner(outfit.Id), banners);
            banner.FindDeep("main_iconDecoration_new")!.ActiveSelf = false;
            var button = banner.Get<Button>()!;
            // Without enable_char, or without an entry for the girl, checkEnable gives false and
            // the banner can't be tapped.
            button.Interactable = checkEnable(item.enable_char, girl);
            banner.GetOrAdd<Group>().Alpha = button.Interactable ? 1 : 0.45f;
            button.Bound = _ => Choose(girl);
        }
        return window.Find<Button>("main_button_cancel")!;
    }

    void Choose(string girl)
    {
        if (m_mode != MODE_MAIN) return;
        CommonSE.PlaySE(SEType.s_select01);
        // Set before stop(), so that whatever runs on closing already finds the choice.
        char_id = girl;
        stop();
    }
}
