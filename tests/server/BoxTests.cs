/*
 * Tests the box in which presents wait until the player takes them, they grow too old or the box
 * is full. Put lays a present straight into the stored player, and Take asks for presents as a
 * game would; what happened is then read from the box and the player's data. Feasts and birthdays
 * depend on Clock.Now, which starts on the first of April.
 */
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests;

public sealed class BoxTests : ServerFixture
{
    [Fact]
    public async Task A_present_is_taken_once_and_remembered()
    {
        var client = await NewClient().Join();
        await Put(client, new("20020001", 100), "one");
        await Put(client, new("10016", 1), "two");
        await Put(client, new("10016", 1), "three");
        Assert.Equal(4, (await client.LogIn()).Told.user_data.box_item_cnt);
        var box = await client.Get<GetBoxItemResponseFormat>("boxitem");
        // The newest comes first, so the present from joining is last.
        Assert.Equal(["three", "two", "one", "月替わり亭へ、ようこそ"], box.boxitem.Select(static present => present.description2));
        string[] all = [.. box.boxitem.Select(static present => present.unique_id)];

        int coins = client.Told.user_data.savedata.coin;
        // The ids go in the order of the list above, and the results come back in the same order.
        // "99" is no present and fails alone, without spoiling the rest.
        var taken = await Take(client, [.. all, "99"]);
        Assert.Equal([0, 0, 0, 0, 1], taken.Select(static one => one.err));
        // Both "three" and "two" hold 10016. The first is taken as it is, the second is a thing
        // the player now has, and 20030001 is reported for it.
        Assert.Equal([null, "20030001", null], taken[..3].Select(static one => one.item.confirm_item?.item_id));
        Assert.All(await Take(client, all), static one => Assert.Equal(1, one.err));
        Assert.Equal((coins + 100, 0), ((await client.LogIn()).Told.user_data.savedata.coin, client.Told.user_data.box_item_cnt));
        Assert.Equal(4, (await client.Get<GetBoxItemResponseFormat>("boxitem")).recive_boxitem.Length);
    }

    [Fact]
    public async Task What_waits_too_long_or_finds_no_room_comes_by_itself()
    {
        var client = await NewClient().Join();
        int coins = client.Told.user_data.savedata.coin;
        for (int present = 0; present < 102; present++) await Put(client, new("20020001", 1), "coin");
        // With the present from joining, 103 were put in and 100 may wait. The three oldest come
        // out: that first one, which holds no coins, and two of one coin each.
        Assert.Equal((coins + 2, 100), ((await client.Get<UserDataJSONFormat>("users")).user_data.savedata.coin, (await client.Get<GetBoxItemResponseFormat>("boxitem")).boxitem.Length));
        Clock.Now = Clock.Now.AddDays(366);
        await client.LogIn();
        Assert.DoesNotContain((await client.Get<GetBoxItemResponseFormat>("boxitem")).boxitem, static present => present.description2 == "coin");
        // At least, not exactly, because the login after a year can bring coins of its own.
        Assert.True(client.Told.user_data.savedata.coin >= coins + 102);
    }

    [Fact]
    public async Task Feasts_bring_their_presents_once_a_year_also_to_who_comes_later()
    {
        // The first of April.
        var client = await NewClient().Join();
        Assert.Equal(1, client.Told.user_data.box_item_cnt);
        await client.Post<BirthdayResponseFormat>("users/birth", new BirthdayPostFormat { month = 2, day = 29 });
        var feasts = new List<int>();
        // Expected in turn: nothing; New Year, still given on the third; nothing twice; the
        // birthday on 28 February, as 2027 has no 29th; nothing after the clock went back; and
        // both feasts of 2029, but none for the skipped 2028.
        foreach (var date in new DateTime[] { new(2026, 12, 31), new(2027, 1, 3), new(2027, 1, 3), new(2027, 2, 27), new(2027, 2, 28), new(2026, 12, 31), new(2029, 3, 1) })
        {
            // Three o'clock UTC is noon in Japan, so the date is the same in both places.
            Clock.Now = new(date.AddHours(3), TimeSpan.Zero);
            await client.LogIn();
            string[] waiting = [.. (await client.Get<GetBoxItemResponseFormat>("boxitem")).boxitem.Select(static present => present.description2)];
            feasts.Add(waiting.Count(static text => text is "お誕生日おめでとう" or "あけましておめでとう"));
            // The box is emptied so that the next round counts only what it brought itself.
            await Change(client, static player => player.Get<Box>().waiting.Clear());
        }
        Assert.Equal([0, 1, 0, 0, 1, 0, 2], feasts);
    }

    [Fact]
    public async Task Who_tells_of_a_birthday_on_the_day_itself_gets_the_present_at_once()
    {
        var client = await NewClient().Join();
        await client.Post<BirthdayResponseFormat>("users/birth", new BirthdayPostFormat { month = 4, day = 1 });
        Assert.Single((await client.Get<GetBoxItemResponseFormat>("boxitem")).boxitem, static present => present.description2 == "お誕生日おめでとう");
    }

    /// <summary>
    /// The player is looked up inside the change, so the present goes into the data that is being
    /// written.
    /// </summary>
    Task Put(GameClient client, Tables.Gift gift, string text) => PlayerData.Change(work =>
    {
        Box.Put(work, work.Find(client.User), gift, text);
        return true;
    });

    static async Task<BoxItemAllResponseFormat.Result[]> Take(GameClient client, string[] presents) =>
        (await client.Post<BoxItemAllResponseFormat>("boxitem/all", new BoxItemAllPostFormat { unique_ids = presents })).result;
}
