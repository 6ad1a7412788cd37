/*
 * Moves the server's clock forward to see when HandleGetUserData fetches again and what the client
 * takes over from the reply. SetClock must run CheckServerStatus, through which the client learns
 * the time.
 */
namespace Zuvanta.Tests;

public sealed class UserDataTests : ServerStage
{
    [Fact]
    public void The_players_data_are_fetched_again_after_an_hour()
    {
        SetClock(minutes: 0);
        SignIn();
        SetClock(minutes: 30);
        // Null means that nothing is fetched, as the data are only half an hour old.
        Assert.Null(client.HandleGetUserData());
        SetClock(minutes: 120);
        Replies["users"] = """{"user_data":{"savedata":{"coin":7},"auto_exec_gacha_data":null,"variation":[{"variation_id":"10020011"}],"last_effects":{"002":{"get_effect":["1"]}}},"csrf_token":"t2"}""";
        var status = client.HandleGetUserData()!;
        Assert.True(driver.WaitUntil(() => status.IsOver));
        // The reply names no user, so the id has to be kept from the sign-in.
        Assert.Equal((7, "koharu", true), (status.returnData!.savedata.coin, client.userDataFromServer!.user_id, client.HasCharacter("002")));
        Assert.Equal(1, client.calculatedCharacterEffectCounts["002"]);
        Assert.Same(client.effects, status.returnData.effects.ef_setting);
        // The fetch has started a new hour.
        Assert.Null(client.HandleGetUserData());
    }

    /// <summary>Puts the server's clock before this machine's.</summary>
    void SetClock(int minutes)
    {
        Replies["check/system"] = $$"""{"server_time":{{DateTimeOffset.UtcNow.AddMinutes(minutes).ToUnixTimeMilliseconds()}}}""";
        Finish(client.CheckServerStatus());
    }
}
