namespace Zuvanta;

// Brings the player's data up to date after a reply of the server has changed them, and the badges with them.
public static partial class CUtil
{
    public const string FreeGems = "20030001", PaidGems = "20030002";

    static UserDataJSONFormatChild UserData => Client.userDataFromServer!.user_data;

    static SceneMenuButtonsController? Menu => SceneMenuButtonsController.instance;

    /// <summary>Adds received items to what the player owns, and tells how many counted.</summary>
    public static int applyUserItems(IEnumerable<ItemDataJSONFormat> items)
    {
        int applied = 0;
        foreach (var item in items)
            if (Apply(item)) applied++;
        return applied;
    }

    /// <summary>Replaces owned items by newer records of them; those that aren't owned yet are added.</summary>
    public static void applyUserLastItem(JSONItem[]? last_item)
    {
        foreach (var item in last_item ?? [])
        {
            int index = UserData.item.FindIndex(owned => owned.item_id == item.item_id);
            if (index < 0) UserData.item.Add(item);
            else UserData.item[index] = item;
        }
    }

    public static void applyUserItemQuantity(string item_id, int quantity)
    {
        if (FindItem(item_id) is { } owned) owned.quantity += quantity;
    }

    /// <summary>Sets the currencies; a negative value leaves one as it is.</summary>
    public static void applyUserGem(int coin, int paid_gem, int free_gem)
    {
        var saved = UserData.savedata;
        if (coin >= 0) saved.coin = coin;
        if (paid_gem >= 0) saved.paid_gem = paid_gem;
        if (free_gem >= 0) saved.free_gem = free_gem;
    }

    public static void applyUserSupport(JSONSupport? support)
    {
        if (support != null) UserData.support = support;
    }

    public static void applyUserMissionItemCnt(int mission_item_cnt)
    {
        UserData.mission_item_cnt = mission_item_cnt;
        UpdateHomeBadges();
    }

    public static void applyUserBoxItemCnt(int box_item_cnt)
    {
        UserData.box_item_cnt = box_item_cnt;
        UpdateHomeBadges();
    }

    public static void applyUserHomeStoryCnt(int home_story_cnt)
    {
        UserData.home_story_cnt = home_story_cnt;
        UpdateHomeBadges();
    }

    public static void applyUserFreeGachaCnt(int free_gacha_cnt)
    {
        UserData.free_gacha_cnt = free_gacha_cnt;
        Menu?.UpdateBottomActionButtons();
    }

    /// <summary>Sets how many new stories these characters have.</summary>
    public static void applyUserCharStoryCnt(Dictionary<string, int>? char_story_cnt)
    {
        if (char_story_cnt == null) return;
        foreach (var (character, count) in char_story_cnt) UserData.char_story_cnt[character] = count;
        UpdateCharacterBadges();
    }

    public static void applyUserCharaLv(CharPresentLv? src)
    {
        int index = src == null ? -1 : Array.FindIndex(UserData.chara_lv, level => level.char_id == src.char_id);
        if (index < 0) return;
        UserData.chara_lv[index] = Copy<JSONCharacterLevelData>(src!);
        UpdateCharacterBadges();
        Menu?.UpdateBottomActionButtons();
    }

    /// <summary>Takes over a character's staging; that of the main character is used from now on.</summary>
    public static void applyUserEffects(JSONEffects? effects)
    {
        if (effects == null) return;
        if (UserData.profile.main_character is { Length: > 3 } main && effects.char_id == main[1..4])
        {
            UserData.effects = effects;
            Client.effects = effects.ef_setting;
        }
        Client.UpdateEffectCounts(effects, effects.char_id);
    }

    public static void applyUserLastEffects(Dictionary<string, JSONEffects>? last_effects)
    {
        foreach (var (character, effects) in last_effects ?? [])
        {
            UserData.last_effects[character] = effects;
            applyUserEffects(effects);
        }
    }

    static bool Apply(ItemDataJSONFormat item)
    {
        switch (item.item_type)
        {
            case ItemType.Coins:
                UserData.savedata.coin += item.quantity;
                return true;
            case ItemType.Gems when item.item_id == FreeGems:
                UserData.savedata.free_gem += item.quantity;
                return true;
            case ItemType.Gems when item.item_id == PaidGems:
                UserData.savedata.paid_gem += item.quantity;
                return true;
            case ItemType.Present or ItemType.Ticket or ItemType.EventTicket:
                if (FindItem(item.item_id) is { } owned) owned.quantity += item.quantity;
                else UserData.item.Add(Copy<JSONItem>(item));
                return true;
            default:
                // The other types are kept elsewhere in the player's data and come with replies of their own.
                return false;
        }
    }

    static JSONItem? FindItem(string id) => UserData.item.Find(owned => owned.item_id == id);

    static T Copy<T>(object source) => fromJson<T>(toJson(source, prettyPrint: false))!;

    static void UpdateHomeBadges()
    {
        Menu?.UpdateHomeActionButtons();
        Menu?.UpdateBottomActionButtons();
    }

    static void UpdateCharacterBadges()
    {
        Menu?.UpdateTamsuActionButtons();
        Menu?.UpdateCharacterSelectorActionButton();
    }
}
