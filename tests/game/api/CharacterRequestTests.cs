/*
 * Checks how replies about characters, staging and support find their way into the client's user
 * data. The constructor signs in; each test then sets a reply by path, sends a request and reads
 * both its status and the shared client. Tokens are numbered t2, t3 and so on to show which reply
 * was taken over.
 */
namespace Zuvanta.Tests;

public sealed class CharacterRequestTests : ServerStage
{
    public CharacterRequestTests() => SignIn();

    /// <summary>
    /// Looked up at each use, so it follows the client when userDataFromServer is replaced.
    /// </summary>
    static UserDataJSONFormatChild Own => client.userDataFromServer!.user_data;

    [Fact]
    public void The_main_character_changes_with_everything_that_hangs_on_her()
    {
        Own.savedata.coin = 5;
        Replies["char/change_variation"] = """{"err":1,"csrf_token":"t2"}""";
        Ask(new OutGameAPIRequestStatus<UserDataJSONFormatChild>(), static status => client.PostCharacterChange("10020011", status));
        // With err 1 the outfit and coins stay as they were, yet the token is taken from the
        // refusal.
        Assert.Equal(("10010011", 5, "t2"), (Own.profile.main_character, Own.savedata.coin, client.cachedCsrfToken));

        Replies["char/change_variation"] =
            """{"err":0,"change":{"profile":{"main_character":"10020011"},"effects":{"char_id":"002"}},"savedata":{"coin":6},"csrf_token":"t3"}""";
        client.ChangeChar("10020011");
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        // ChangeChar sends the request and takes the token t3, but leaves the character at 001,
        // although the reply names 10020011. Only PostCharacterChange below merges the same reply
        // into the user data.
        Assert.Equal(("001", "t3"), (client.GetMainCharacterID(), client.cachedCsrfToken));

        var changed = Ask(new OutGameAPIRequestStatus<UserDataJSONFormatChild>(), static status => client.PostCharacterChange("10020011", status));
        // The outfit and effects come from "change", the coins from "savedata" beside it.
        Assert.Equal(("002", "002", 6), (client.GetMainCharacterID(), Own.effects.char_id, Own.savedata.coin));
        // The status hands out the client's own object, so whoever changes it changes the user
        // data.
        Assert.Same(Own, changed.returnData);
        Assert.Equal("""{"variation_id":"10020011"}""", LastRequest.Body);
    }

    [Fact]
    public void The_characters_stay_known_when_the_server_has_none()
    {
        Replies["char/first_select_list"] = """{"character":[{"char_id":"001","name":"ねね"}]}""";
        Ask(new OutGameAPIRequestStatus<CharacterJSONFormat>(), client.GetFirstSelectList);
        Replies["char/first_select_list"] = "null";
        var status = Ask(new OutGameAPIRequestStatus<CharacterJSONFormat>(), client.GetFirstSelectList);
        // A body of null fails the status without a message box and doesn't overwrite the list
        // fetched before.
        Assert.Equal((true, "ねね", null), (status.failed, client.GetCharacterProfileData("001")?.name, BoxText));
    }

    [Fact]
    public void Staging_is_changed_on_the_server()
    {
        Replies["users/effect"] =
            """{"effect":{"ef_setting":{"red":{"voice":"v","move":"m","addon":"a"}},"get_effect":["1","2"]},"ef_setting":{"red":{"voice":"W"}},"csrf_token":"t2"}""";
        Ask(new OutGameAPIRequestStatus<GetEffectResponse>(), static status => client.GetEffect("001", status));
        // The number of entries in get_effect, "1" and "2", is counted for the character asked
        // about.
        Assert.Equal(2, client.calculatedCharacterEffectCounts["001"]);

        client.UpdateEffects("1150", "V", null, null);
        var stored = Ask(new OutGameAPIRequestStatus<JSONEffectItems>(), static status => client.SetEffect(Own.effects.ef_setting, "001", status));
        Assert.Equal("?user_id=koharu&char_id=001", LastRequest.Query);
        // Null arguments leave a value alone: only the voice becomes V, while m and a are sent as
        // they came.
        Assert.Contains("""red":{"move":"m","addon":"a","voice":"V"}""", LastRequest.Body);
        // The server has the last word: its W replaces the V that was sent.
        Assert.Equal("W", Own.effects.ef_setting.red.voice);
        Assert.Same(stored.returnData, Own.effects.ef_setting);
    }

    [Fact]
    public void Replies_may_be_bare_values()
    {
        (Replies["voice/play"], Replies["users/develop"], Replies["users/add_char_support"]) = ("heard", "7", "true");
        Assert.Equal("heard", Ask(new OutGameAPIRequestStatus<string>(), static status => client.PostVoicePlay("30011010", status)).returnData);
        // The body is just the digit 7, yet the status holds an object with that number as its
        // develop_level.
        Assert.Equal(7, Ask(new OutGameAPIRequestStatus<PostDevelopResponseFormat>(), static status => client.PostDevelop(7, status)).returnData!.develop_level);
        Assert.True(Ask(new OutGameAPIRequestStatus<bool>(), static status => client.PostAddCharSupport("001", status)).returnData);
        Replies["users/add_char_support"] = "soon";
        using var log = new LogCapture();
        // "soon" can't be read as a bool, so the request doesn't finish and the player gets a
        // message box.
        Assert.False(Ask(new OutGameAPIRequestStatus<bool>(), static status => client.PostAddCharSupport("001", status)).finished);
        Assert.NotNull(BoxText);
    }
}
