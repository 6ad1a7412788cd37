/*
 * Drives LoginManager and the API client against prepared answers: the constructor fills Replies
 * by path, a test swaps the one it is about, and Asked lists the requests in their order. A
 * sign-in runs either directly through SignInAtTitle, which leaves its outcome in result, or
 * through the title scene that StartGame loads. KeepAccount comes first wherever the player is
 * known already; the tests without it are about newcomers. What the player is told is read from
 * BoxText, and Answer replies to that box.
 */
namespace Zuvanta.Tests;

public sealed class SignInTests : ServerStage
{
    /// <summary>
    /// The order matters, as each step needs the one before: the custom token leads to the id
    /// token, and that is sent with the authorization.
    /// </summary>
    static readonly string[] UsualWay = ["POST users/login", "POST auth/custom", "POST auth/id_token", "POST users/authorize"];

    readonly LogCapture log = new();
    readonly LoginManager login = new();
    /// <summary>
    /// Null until the callback has come. The waits rely on that, since false is an outcome too.
    /// </summary>
    bool? result;

    public SignInTests()
    {
        Stage.Place(new("login") { Components = { login } });
        Replies["users/login"] = """{"custome_token":"custom"}""";
        // A known player asks the first and a newcomer the second; both go on from there with
        // auth/id_token.
        Replies["auth/custom"] = Replies["auth/anonymous"] = """{"uid":"u7","secret":"s"}""";
        Replies["auth/id_token"] = """{"idtoken":"id"}""";
        Replies["users"] = """{"user_id":"koharu","password":"月見"}""";
        Replies["users/authorize"] = Authorized;
        Replies["check/system"] = """{"server_time":1}""";
    }

    public override void Dispose()
    {
        log.Dispose();
        base.Dispose();
    }

    [Fact]
    public void An_account_signs_in_over_the_service()
    {
        KeepAccount();
        SignInAtTitle();
        Assert.True(result);
        Assert.True(client.authorizationComplete);
        Assert.Equal(UsualWay, Asked);
        client.RequestAuthorization();
        Assert.True(driver.WaitUntil(static () => client.authorizationComplete));
        Assert.Equal("""{"user_id":"koharu","idtoken":"id","os":"Android","app_version_code":57}""", LastRequest.Body);
        // The log may hold neither the password nor the name of the account.
        Assert.DoesNotContain(log.Lines, static line => line.Contains("月見") || line.Contains("koharu"));
    }

    [Theory]
    [InlineData("auth/custom", 500)]
    [InlineData("auth/custom", "no JSON")]
    [InlineData("auth/id_token", 401)]
    [InlineData("auth/id_token", """{"idtoken":""}""")]
    public void Without_the_service_the_way_ends_and_can_be_begun_again(string path, object reply)
    {
        KeepAccount();
        // The good reply is put back for the second attempt, which shows that a failure leaves
        // nothing behind that blocks the next sign-in.
        object good = Replies[path];
        Replies[path] = reply;
        SignInAtTitle();
        Assert.False(result);
        Assert.DoesNotContain("POST users/authorize", Asked);
        Replies[path] = good;
        SignInAtTitle();
        Assert.True(result);
    }

    [Fact]
    public void Who_waits_to_be_signed_in_again_is_told_when_that_fails()
    {
        KeepAccount();
        SignInAtTitle();
        // The first sign-in has succeeded, so only the repeated one meets the failure. It has to
        // end in a message and leave the account as it was.
        Replies["auth/custom"] = 500;
        SignInServiceMod.instance!.LoginUserButtonClick();
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Equal("通信状況を確認してから\n再度お試しください。", BoxText);
        Assert.Equal("koharu", SettingsSaveDataManager.LoadLocalSaveData().fbname);
    }

    [Fact]
    public void A_late_answer_finds_the_player_still_waiting()
    {
        KeepAccount();
        login.LoginUserTest();
        Assert.True(driver.WaitUntil(static () => LoginManager.status.finished));
        // Set only after LoginUserTest has finished, so that what is held back belongs to the
        // coroutine below.
        Held = new();
        login.Run(login.DoLoginCoroutine(succeeded => result = succeeded));
        driver.Wait(20);
        Assert.Null(result);
        // Released before the field is cleared, for afterwards there would be no reference left to
        // release the waiting answer with.
        Held.Set();
        Held = null;
        Assert.True(driver.WaitUntil(() => result != null));
        Assert.True(result);
    }

    [Fact]
    public void A_new_player_gets_an_account_that_stays_on_this_machine()
    {
        client.SetUserNameInput("ねね");
        login.Run(login.CreateUserCoroutine("003", succeeded => result = succeeded));
        Assert.True(driver.WaitUntil(() => result != null));
        Assert.True(result);
        // There is no users/login here: the account comes into being with POST users, whose reply
        // holds the name and password that are saved below.
        Assert.Equal(["POST auth/anonymous", "POST auth/id_token", "POST users", "POST users/authorize"], Asked);
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        Assert.Equal(("koharu", "月見"), (saved.fbname, saved.fbpass));
    }

    [Fact]
    public void Games_that_are_started_together_share_one_account()
    {
        SettingsSaveDataManager.LoadLocalSaveData();
        // While this turn is held, the creation can't go on. The account saved meanwhile plays the
        // other game's part, and once the turn is given back the coroutine has to take that one
        // instead of asking for its own.
        using (AccountData.TakeTurn())
        {
            login.Run(login.CreateUserCoroutine("003", succeeded => result = succeeded));
            driver.Wait(3);
            new AccountData { UserID = "sakura", Password = "花見" }.save();
        }
        Assert.True(driver.WaitUntil(() => result != null));
        Assert.True(result);
        Assert.DoesNotContain("POST users", Asked);
        Assert.Equal(("sakura", "花見"), (SettingsSaveDataManager.LoadLocalSaveData().fbname, AccountData.load().Password));
    }

    [Fact]
    public void A_failed_creation_goes_on_only_when_it_is_repeated()
    {
        Replies["users"] = 500;
        login.Run(login.CreateUserCoroutine("003", succeeded => result = succeeded));
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // Much longer than a request takes, so a creation that went on without the player would
        // have set result by now.
        driver.Wait(40);
        Assert.Null(result);
        Assert.Equal("POST users", Asked[^1]);
        // The reply has to be good before the box is answered, as the answer repeats the request.
        Replies["users"] = """{"user_id":"koharu","password":"月見"}""";
        Answer(1);
        Assert.True(driver.WaitUntil(() => result != null));
        Assert.True(result);
    }

    [Fact]
    public void A_bonus_waits_until_it_is_seen_and_is_shown_once()
    {
        KeepAccount();
        Replies["users/authorize"] = """{"user_id":"koharu","csrf_token":"t1","user_data":{"profile":{"main_character":"10010011"},"login_bonus_info":[{"bonus_id":"daily","step":2}]}}""";
        SignInAtTitle();
        SignInAtTitle();
        Assert.False(client.loginBonusFinished);
        // Clearing the info stands for a bonus that has been seen. The server still sends the same
        // one, daily with step 2, and the third sign-in must not bring it back.
        LoginBonusChecker.loginBonusInfoBase = null;
        SignInAtTitle();
        Assert.True(client.loginBonusFinished);
    }

    /// <summary>A story that couldn't be told to the server any more would be told for whoever plays next.</summary>
    [Fact]
    public void Only_the_same_player_is_led_on_to_where_the_way_was_broken_off()
    {
        KeepAccount();
        // The first sign-in of each round uses the reply left by the round before. In round one
        // koharu follows koharu and both flags stay true; in round two koharu signs in first, then
        // sakura, and both have to be false.
        foreach (var (user, isLedOn) in new[] { ("koharu", true), ("sakura", false) })
        {
            SignInAtTitle();
            StoryMenuController.info.active = true;
            client.ReturnToBattleMenu(true, "");
            Replies["users/authorize"] = Authorized.Replace("koharu", user);
            SignInAtTitle();
            Assert.Equal((isLedOn, isLedOn), (StoryMenuController.info.active, client.returnToBattle));
        }
    }

    [Fact]
    public void A_newcomer_who_cannot_be_signed_in_is_told_once()
    {
        Replies["char/first_select_list"] = """{"character":[{"char_id":"001","name":"ねね","profiles":["x"]}]}""";
        Replies["users/name_test"] = """{"result":true}""";
        Replies["auth/anonymous"] = 500;
        // The girls are asked for before the scene is loaded, since the page offers them for
        // choice.
        Ask(new OutGameAPIRequestStatus<OutGameAPIDataManager.CharacterJSONFormat>(), client.GetFirstSelectList);
        Stage.LoadScene("18_webView_outGame_first_test");
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput")?.Get<TextField>() is { IsFocused: true }));
        Input.Feed.Type("さくや");
        driver.Frame();
        foreach (string button in (string[])["name_button_confirm", "choice_button_confirm", "button1"])
        {
            Assert.True(driver.WaitUntil(() => Driver.Find(button) is { } found && Driver.IsReachable(found)), button);
            driver.Wait(0.3f);
            driver.Tap(button);
        }
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // Leaves time for a second box to open, which a single look at the first would miss.
        driver.Wait(4);
        Assert.Single(Stage.FindAll<MsgBox3>(), static box => box.IsShow);
        Answer(0);
        Assert.True(driver.WaitUntil(static () => Stage.SceneName == OutGameAPIDataManager.loginSceneName));
    }

    [Fact]
    public void The_title_leads_home()
    {
        KeepAccount();
        StartGame();
        Assert.True(driver.WaitUntil(static () => Stage.SceneName == OutGameAPIDataManager.outGameSceneName));
        // Only the first six are compared, two of the title and four of the sign-in, because the
        // house may ask for more.
        Assert.Equal(["GET check/system", "GET char/first_select_list", .. UsualWay], Asked[..6]);
    }

    [Theory]
    [InlineData("users/login", 400, "アカウントが削除または停止された\n可能性がございます。\n異議がある場合はお問い合わせください。\n(code: 400)")]
    [InlineData("check/system", 500, "通信状況を確認してから\n再度お試しください。")]
    [InlineData("check/system", """{"maintenance_info":{"name":"月見の支度中です。"}}""", "月見の支度中です。")]
    public void Whoever_cant_sign_in_is_told_why_and_keeps_everything(string path, object reply, string text)
    {
        KeepAccount();
        Replies[path] = reply;
        StartGame();
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Equal(text, BoxText);
        // The maintenance case ends with this one box; the two statuses each lead to another,
        // handled below.
        Answer(0);
        // Whose account is unknown may begin anew, but needn't.
        if (reply is 400)
        {
            Assert.True(driver.WaitUntil(static () => BoxText?.Contains("新しいアカウント") == true));
            Answer(0);
        }
        // The title begins anew, and asks the server before the first tap too.
        if (reply is 500)
        {
            Assert.True(driver.WaitUntil(static () => BoxText != null));
            Answer(0);
        }
        Assert.True(driver.WaitUntil(static () => Driver.Find("Title_tap") is { } title && Driver.IsReachable(title)));
        Assert.Equal("koharu", SettingsSaveDataManager.LoadLocalSaveData().fbname);
    }

    [Fact]
    public void Whose_account_is_unknown_can_begin_anew()
    {
        KeepAccount();
        Replies["users/login"] = 400;
        StartGame();
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Answer(0);
        Assert.True(driver.WaitUntil(static () => BoxText?.Contains("新しいアカウント") == true));
        // Answer 1 gives the account up, where 0 in the test above keeps it.
        Answer(1);
        Assert.True(driver.WaitUntil(static () => Driver.Find("Title_tap") is { } title && Driver.IsReachable(title)));
        Assert.Equal("", SettingsSaveDataManager.LoadLocalSaveData().fbname);
    }

    void KeepAccount() => login.ChangeUsernameAndPassword("koharu", "月見");

    /// <summary>
    /// The link has to be open before the scene is loaded, and GoesOnByItself lets the title go on
    /// without a tap.
    /// </summary>
    static void StartGame()
    {
        ServerLink.Open(static () => ApiSettings.Current).Wait();
        TitleScene.GoesOnByItself = true;
        Stage.LoadScene(OutGameAPIDataManager.loginSceneName);
    }

    void SignInAtTitle()
    {
        // Without this a second call would take the outcome of the first for its own and return
        // too early.
        result = null;
        login.LoginUserTest();
        Assert.True(driver.WaitUntil(static () => LoginManager.status.finished));
        login.Run(login.DoLoginCoroutine(succeeded => result = succeeded));
        Assert.True(driver.WaitUntil(() => result != null));
    }
}
