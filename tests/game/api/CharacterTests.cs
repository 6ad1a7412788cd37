/*
 * Calls the client's lookups on data filled in by hand, without a server or a scene. An outfit id
 * such as 10020011 carries its character in the second to fourth digits, here 002, and several
 * lookups depend on that. Each test has a client of its own, since xUnit makes a new instance for
 * each.
 */
namespace Zuvanta.Tests;

public sealed class CharacterTests
{
    readonly OutGameAPIDataManager client = new() { userDataFromServer = new() };

    UserDataJSONFormatChild Own => client.userDataFromServer!.user_data;

    [Fact]
    public void The_main_character_is_known_by_her_outfit()
    {
        Own.profile.main_character = "10010013";
        // From 10010013 come the character 001 and, from the last digit, the variation 3.
        Assert.Equal(("001", "3", "10010013"), (client.GetMainCharacterID(), client.GetMainCharacterVariation(), client.GetFullMainCharacterID()));
        Assert.Null(client.GetCurrentCharacterProfileData());
        client.characterData = new() { character = [new() { char_id = "001", name = "ねね", starter_img = 10010011 }] };
        // starter_img is a number but is returned as text; a character missing from the list gives
        // null.
        Assert.Equal(("ねね", "10010011", null),
            (client.GetCurrentCharacterProfileData()?.name, client.getVariationIDFromCharID("001"), client.getVariationIDFromCharID("002")));
    }

    [Fact]
    public void Owned_outfits_tell_the_owned_characters()
    {
        Own.variation = [.. new[] { "10020011", "10010011", "10020012", "10010011" }.Select(static id => new JSONVariationData { variation_id = id })];
        // Four outfits, one of them twice, give two characters, in order of id and not in the
        // order they were listed.
        Assert.Equal(["001", "002"], client.GetUnlockedCharacterIDs());
        Assert.Equal(["10020011", "10020012"], client.GetCharacterVariations("002"));
        Assert.Equal((true, false), (client.HasCharacter("001"), client.HasCharacter("003")));
    }

    [Fact]
    public void Levels_begin_where_the_table_says()
    {
        // Without a table the answer is 0 at any rate for level 3, rather than an exception.
        Assert.Equal(0, client.GetLevelToMinExperience(3));
        Own.exp_tbl = [100, 300, 600];
        // Level n reads entry n - 1, so level 2 gives 300. Level 0 and below give 0, and level 7
        // stops at the last entry, 600.
        Assert.Equal([0, 0, 100, 300, 600, 600], new[] { -1, 0, 1, 2, 3, 7 }.Select(client.GetLevelToMinExperience));
    }

    [Fact]
    public void Each_battle_rank_has_its_character_of_honour()
    {
        Own.profile.battle_rank = 2;
        Assert.Equal("", client.CurrentMVPValue());
        client.mvpData = ["003", "999"];
        // Rank 2 reads the second entry. Rank 3 lies beyond the list and gives an empty text, as
        // does a missing list.
        Assert.Equal("999", client.CurrentMVPValue());
        Own.profile.battle_rank = 3;
        Assert.Equal("", client.CurrentMVPValue());
    }

    [Theory]
    [InlineData(-2, -1, false, 0)]
    [InlineData(1, 2, false, 0)]
    [InlineData(-2, -1, true, 1)]
    [InlineData(-1, 1, false, 1)]
    [InlineData(-2, null, false, 1)]
    public void Characters_show_in_their_time_or_when_owned(int? start, int? end, bool isOwned, int flag)
    {
        // Counted from the client's clock, so the rows don't age. A null leaves that limit open.
        static DateTime? DaysFromNow(int? days) => days is { } count ? UtcNow.AddDays(count) : null;
        if (isOwned) client.unlockedCharacterIDs.Add("005");
        client.characterData = new()
        {
            character = [new() { char_id = "005", disp_info = new() { disp_start_limit_time = DaysFromNow(start), disp_end_limit_time = DaysFromNow(end) } }],
            tamsu_ids = { ["005"] = 1 },
        };
        client.adjustTamsuIds();
        // The entry began as 1, so a 0 shows that adjustTamsuIds cleared it: out of its time and
        // not owned.
        Assert.Equal(flag, client.characterData.tamsu_ids["005"]);
    }
}
