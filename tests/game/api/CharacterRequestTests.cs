using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Tests;

public sealed class CharacterRequestTests : ServedGame
{
    static UserDataJSONFormatChild Own => client.userDataFromServer!.user_data;

    [Fact]
    public void The_main_character_changes_with_everything_that_hangs_on_her()
    {
        Own.profile.main_character = "10010011";
        Own.savedata.coin = 5;
        var status = new OutGameAPIRequestStatus<UserDataJSONFormatChild>();
        Reply("""{"err":1,"csrf_token":"t1"}""");
        Ask(client.PostCharacterChange("10020011", status), status);
        Assert.Equal(("10010011", 5, "t1"), (Own.profile.main_character, Own.savedata.coin, client.cachedCsrfToken));

        Reply("""{"err":0,"change":{"profile":{"main_character":"10020011"},"effects":{"char_id":"002"}},"savedata":{"coin":6},"csrf_token":"t2"}""");
        Ask(client.PostCharacterChange("10020011", status = new()), status);
        Assert.Equal(("002", "002", 6), (client.GetMainCharacterID(), Own.effects.char_id, Own.savedata.coin));
        Assert.Same(Own, status.returnData);
        Assert.Equal(new Request("POST /api/v1/char/change_variation?user_id=U%201", """{"variation_id":"10020011"}""", null, "U 1:t1"), requests.Last());

        Reply("""{"err":0,"csrf_token":"t3"}""");
        client.ChangeChar("003");
        Assert.True(driver.WaitUntil(static () => client.cachedCsrfToken == "t3" && client.RequestIDsEmpty()));
        Assert.Equal("002", client.GetMainCharacterID());
    }

    [Fact]
    public void The_characters_stay_known_when_the_server_has_none()
    {
        Reply("""{"character":[{"char_id":"001","name":"ねね"}]}""");
        var status = new OutGameAPIRequestStatus<CharacterJSONFormat>();
        Ask(client.GetFirstSelectList(status), status);
        Reply("null");
        Ask(client.GetFirstSelectList(status = new()), status);
        Assert.Equal((true, "ねね"), (status.failed, client.GetCharacterProfileData("001")?.name));
        Assert.Null(Stage.Find<MsgBox3>());
    }

    [Fact]
    public void Staging_is_changed_on_the_server()
    {
        Own.profile.main_character = "10030011";
        Reply("""{"effect":{"ef_setting":{"red":{"voice":"v","move":"m","addon":"a"}},"get_effect":["1","2"]},"csrf_token":"t1"}""");
        var fetched = new OutGameAPIRequestStatus<GetEffectResponse>();
        Ask(client.GetEffect("003", fetched), fetched);
        Assert.Equal(2, client.calculatedCharacterEffectCounts["003"]);

        client.UpdateEffects("1150", "V", null, null);
        Reply("""{"ef_setting":{"red":{"voice":"W"}},"csrf_token":"t2"}""");
        var stored = new OutGameAPIRequestStatus<JSONEffectItems>();
        Ask(client.SetEffect(Own.effects.ef_setting, client.GetMainCharacterID(), stored), stored);
        Assert.Equal("POST /api/v1/users/effect?user_id=U%201&char_id=003", requests.Last().Line);
        Assert.Contains("""red":{"move":"m","addon":"a","voice":"V"}""", requests.Last().Body);
        Assert.Equal("W", Own.effects.ef_setting.red.voice);
        Assert.Same(stored.returnData, Own.effects.ef_setting);
    }

    [Fact]
    public void Replies_may_be_bare_values()
    {
        Reply("heard");
        var heard = new OutGameAPIRequestStatus<string>();
        Ask(client.PostVoicePlay("30011010", heard), heard);
        Reply("7");
        var level = new OutGameAPIRequestStatus<PostDevelopResponseFormat>();
        Ask(client.PostDevelop(7, level), level);
        Reply("true");
        var support = new OutGameAPIRequestStatus<bool>();
        Ask(client.PostAddCharSupport("001", support), support);
        Assert.Equal(("heard", 7, true), (heard.returnData, level.returnData!.develop_level, support.returnData));
    }
}
