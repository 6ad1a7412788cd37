/*
 * Runs the care of art from opening its page to showing what it has earned. Opening asks the
 * server for the usable items, and the reply fills a CareWindow whose slots call back into
 * ConnectFudaePresentAsync. That sends the item and either undoes the preview or lets Rise carry
 * the new level into the decks, the art and the open views. The list of level rewards is asked for
 * separately, from a button on the same page.
 */
using System.Globalization;

namespace Zuvanta.Collection;

// Art rises by care, and its levels bring rewards.
public sealed partial class FudaeSettingManager
{
    /// <summary>Opens the page on which art is cared for, instead of one that is open. There is none for no art.</summary>
    public void OnClickFudaeLevelWindowOpen(int id)
    {
        // The old page goes before the request is sent, so that it can't be used while other art
        // is being fetched.
        fudae_level_window.Drop();
        if (id != 0) Run(ConnectFudaeLevelUpItemAsync(id));
    }

    Steps ConnectFudaeLevelUpItemAsync(int id) => Connect<GetFudaeLevelUpItemDataResponse>(
        status => Client.GetFudaeLevelUpItemData(id, status),
        static reply => reply.err,
        reply => Run(LoadFudaeLevelWindow(id, reply)));

    Steps LoadFudaeLevelWindow(int id, GetFudaeLevelUpItemDataResponse items) => fudae_level_window.Open(window =>
    {
        var art = FindArt(id);
        var view = window.Find(Main + "Object_SelectedFuda")!;
        LetTap(view.Find("HudaeSetting_Button_HudaView"), () => OnClickFudaePreview(IsBack(id) ? 1 : 0, id));
        LetTap(view.Find("FudaeSetting_Button_FudaLevelReward"), () => Run(ConnectFudaeLevelUpDataAsync(id)));
        window.Find<Label>(Main + "Object_LevelUpItem/ItemArea_2/Header/Text")!.Text = $"使用期限：あと{DaysUntil(items.limit_item_expire_at)}日";
        // The order matters: CareWindow matches these to its slots by position and takes the
        // second half for items that have to be used up in time. A null keeps its place and
        // becomes an empty slot.
        PresentData?[] slots =
        [
            items.present01, items.present02, items.present03, items.present04, items.present05,
            items.present11, items.present12, items.present13, items.present14, items.present15,
        ];
        window.Get<CareWindow>()!.Fill(art, TableOf(art), slots, (slot, item) => Run(ConnectFudaePresentAsync(id, item, slot)));
    });

    /// <summary>Sends what is given to art, and shows what it has done.</summary>
    Steps ConnectFudaePresentAsync(int id, FudaePresentData item, CareSlot slot)
    {
        // Set only by the callback for a successful reply, so null after the wait means that
        // nothing was taken.
        PostFudaePresentResponse? taken = null;
        yield return Wait.For(Connect<PostFudaePresentResponse>(status => Client.PostFudaePresent(id, [item], status), static reply => reply.err, reply => taken = reply));
        if (taken == null)
        {
            // The page may have been closed during the wait, and its slot with it. TakeBack
            // restores the count; the reload then resets the level and experience that Expect had
            // run ahead.
            if (slot.Exists()) slot.TakeBack();
            ReloadFudaeLevelWindow(id);
            yield break;
        }
        if (slot.Exists()) slot.Confirm();
        Rise(id, taken.update_fuda);
        if (taken.get_data.Count > 0)
        {
            CommonSE.PlaySE(SEType.s_levelup);
            var received = SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.Present,
                [.. taken.get_data.Values.SelectMany(static level => level).Select(Describe)]);
            yield return received;
        }
        yield return Client.Ask<UserDataJSONFormatChild>(Client.GetUserData);
    }

    /// <summary>The new level of art, everywhere in the album.</summary>
    void Rise(int id, UpdateFudae risen)
    {
        // The same art can be in several decks, each with an entry of its own, so all decks are
        // searched.
        foreach (var deck in getFudaeDataResponse!.deck)
            if (deck.select_id.FirstOrDefault(entry => entry.fuda_id == id) is { } entry) entry.level = risen.level;
        // The reloads below look the art up again by its id, so level and experience have to be
        // set first.
        var art = FindArt(id);
        (art.level, art.exp) = (risen.level, risen.exp);
        if (IsBack(id)) ReLoadFudaeBackList();
        else
        {
            ReLoadFudaeFrontList(id);
            ReloadSettingFudaeFrontWindow(id);
        }
        ReloadFudaeLevelWindow(id);
    }

    void ReloadFudaeLevelWindow(int id) => fudae_level_window.Panel?.Get<CareWindow>()!.Take(FindArt(id));

    Steps ConnectFudaeLevelUpDataAsync(int id) => Connect<GetFudaeLevelUpDataResponse>(
        status => Client.GetFudaeLevelUpData(id, status),
        static reply => reply.err,
        reply => Run(LoadFudaeLevelUpDataWindow(id, reply)));

    Steps LoadFudaeLevelUpDataWindow(int id, GetFudaeLevelUpDataResponse reply) => fudae_level_up_data_window.Open(window =>
    {
        window.Find<Label>("main_panel/main_panel_titleTMP")!.Text = "レベルアップ報酬一覧";
        var list = window.Find("main_panel/mainArea/scrollArea/Viewport/Content")!;
        int level = FindArt(id).level;
        bool isNext = true;
        foreach (var reward in reply.rewards)
        {
            bool isGot = level >= reward.no;
            var row = Stage.Place(RewardRow.Build(isGot, !isGot && isNext, reward.items.Length), list);
            // Relies on rewards sorted by rising level. At level 5, with rewards at 3, 5, 10 and
            // 15, the first two are got, 10 is marked as next, and its round clears isNext, so 15
            // is neither.
            isNext &= isGot;
            row.Find<Label>("headTMP")!.Text = reward.no.ToString();
            row.Find<Label>("rewardTMP")!.Text = TextOf(reward.items);
            row.Find("gotCover")!.ActiveSelf = isGot;
        }
    });

    /// <summary>A single item is followed by an empty line, so that it stands where the first of two does.</summary>
    static string TextOf(ItemData[] items) => string.Concat(items.Select(item =>
        item.quantity <= 0 ? item.item_name + "\n" : $"{item.item_name}×{item.quantity}{(items.Length == 1 ? "\n\n" : "\n")}"));

    /// <summary>
    /// A reward without item_data is shown as one piece, named by its extra_data or, failing that,
    /// by its category.
    /// </summary>
    static ItemDataJSONFormat Describe(GetDataItem reward) => reward.item_data ?? new()
    {
        item_id = reward.some_id, item_name = reward.extra_data?.name ?? reward.category, quantity = 1,
    };

    /// <summary>
    /// Parts of a day are cut off: 2 days and 23 hours give 2, and less than a day gives 0, as does
    /// a time that can't be read. A time without a zone counts as local, hence the comparison with
    /// local time.
    /// </summary>
    static int DaysUntil(string time) =>
        DateTime.TryParse(time, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal, out var end) ? (int)(end - UtcNow.ToLocalTime()).TotalDays : 0;
}
