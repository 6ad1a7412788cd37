/*
 * Runs the client's account requests against replies set by path, and compares the status object
 * with what the player is told. A number in Replies is an HTTP status, a string is the body.
 */
namespace Zuvanta.Tests;

public sealed class AccountTests : ServerStage
{
    [Fact]
    public void An_account_is_deleted_as_soon_as_the_player_is_signed_in()
    {
        var status = new OutGameAPIRequestStatus<bool>();
        client.Run(client.DeleteUser(status));
        driver.Wait(60);
        // DeleteUser holds its request back until there is a signed-in player, then goes on by
        // itself once SignIn is through.
        Assert.Empty(Asked);
        Replies["users"] = "true";
        SignIn();
        Assert.True(driver.WaitUntil(() => status.finished));
        Assert.True(status.returnData);

        Replies["users"] = 500;
        status = Ask(new OutGameAPIRequestStatus<bool>(), client.DeleteUser);
        // A 500 fails this request without a message box, so the caller has to react to the
        // status.
        Assert.Equal((true, 500L, null), (status.failed, status.responseCode, BoxText));

        // The account lives on, so that this machine has to keep the way to it.
        Replies["users"] = "false";
        status = Ask(new OutGameAPIRequestStatus<bool>(), client.DeleteUser);
        // The request itself succeeds here; it is the body "false" that makes it a failure.
        Assert.Equal((true, false), (status.failed, status.finished));
    }

    [Fact]
    public void A_wrong_pair_restores_nothing()
    {
        Replies["users/rebirth"] = """{"err":2}""";
        var status = Ask(new OutGameAPIRequestStatus<RebirthResponseFormat>(), status => client.PostRebirth("a", "b", status));
        // The reply is kept in returnData although the status has failed, so err can still be
        // read.
        Assert.Equal((false, true, 2), (status.finished, status.failed, status.returnData!.err));
        Assert.Equal("有効なIDとパスワードを入力してください。", BoxText);
    }

    [Fact]
    public void The_password_of_the_content_is_asked_for_until_it_comes()
    {
        Replies["crypt/asset_str"] = 500;
        var status = new OutGameAPIRequestStatus<string>();
        client.Run(client.GetAssetPassword(status));
        driver.Wait(0.5f);
        Assert.True(status.failed);
        // The status fails at the first refusal, but the coroutine keeps asking, and the same
        // status finishes once a good reply comes. Here failed doesn't mean that it is over.
        Assert.True(Asked.Length > 2);
        Replies["crypt/asset_str"] = """{"crypt_password":"pine"}""";
        Assert.True(driver.WaitUntil(() => status.finished));
        Assert.Equal("pine", status.returnData);
    }

    [Fact]
    public void Login_bonuses_wait_until_they_have_been_shown()
    {
        const string bonus = """{"user_id":"koharu","csrf_token":"t","user_data":{"profile":{"main_character":"10010011"},"login_bonus_info":[{}]}}""";
        // This field is static, so it is cleared before and after to keep tests apart.
        Rewards.LoginBonusChecker.loginBonusInfoBase = null;
        Replies["users/authorize"] = bonus;
        client.FinishLoginNews();
        for (int i = 0; i < 2; i++)
        {
            client.AuthorizeUser("koharu", "id", "Android", null);
            Assert.True(driver.WaitUntil(static () => client.authorizationComplete));
            Assert.Equal((true, false), (client.playLoginBonusVoice, client.LoginBonusFinished()));
            // The first sign-in leaves its data with the checker. The second doesn't put its own
            // there, as the bonus hasn't been shown yet.
            Assert.Equal(i == 0, Rewards.LoginBonusChecker.loginBonusInfoBase == client.userDataFromServer);
        }
        Rewards.LoginBonusChecker.loginBonusInfoBase = null;
    }
}
