using System.Globalization;

namespace Zuvanta.Api;

// Accounts: making them, signing in, and what belongs to the player alone.
public sealed partial class OutGameAPIDataManager
{
    public const int VERSION_CODE = 57;

    /// <summary>Seconds before a sign-in is tried again.</summary>
    const float RetryDelay = 3;

    /// <summary>The name of the next new player.</summary>
    public string userNameRegistrationInput { get; private set; } = "testname";

    /// <summary>When the player's data were last fetched whole.</summary>
    public DateTime lastDateTimeForGetUserData { get; private set; }

    public void SetUserNameInput(string name) => userNameRegistrationInput = name;

    /// <summary>Fetches the player's data anew if they are older than an hour; none if they aren't.</summary>
    public OutGameAPIRequestStatus<UserDataJSONFormatChild>? HandleGetUserData()
    {
        if (UtcNow - lastDateTimeForGetUserData < TimeSpan.FromHours(1)) return null;
        var status = new OutGameAPIRequestStatus<UserDataJSONFormatChild>();
        Run(GetUserData(status));
        return status;
    }

    /// <summary>Fetches the player's data anew.</summary>
    public Steps GetUserData(OutGameAPIRequestStatus<UserDataJSONFormatChild>? status) => Send(new ApiRequest<UserDataJSONFormat>(Endpoints.User, status)
    {
        Accept = reply =>
        {
            userDataFromServer!.user_data = reply.user_data;
            TakeUserData();
            if (status != null) status.returnData = reply.user_data;
        },
    });

    /// <summary>Trades login name and password for a token of the sign-in service, which the status then holds.</summary>
    /// <param name="callback">Is never called.</param>
    public void LoginUserTest(string user, string password, OutGameAPIRequestStatus? status, Action<LoginUserResult>? callback)
    {
        BeginLogin();
        Run(Send(new ApiRequest<LoginUserResult>(Endpoints.Login, status)
        {
            Body = new LoginUserInput { user_id = user, password = password },
            Accept = reply =>
            {
                if (status != null) status.csrf_token = reply.custome_token;
            },
        }));
    }

    /// <summary>The same without a word to the player; the callback gets none after a failure.</summary>
    public Steps LoginUserTestEx(string user, string password, Action<LoginUserResult?> callback)
    {
        BeginLogin();
        var status = new OutGameAPIRequestStatus<LoginUserResult>();
        yield return Wait.For(Send(new ApiRequest<LoginUserResult>(Endpoints.Login with { HasDialog = false }, status)
        {
            Body = new LoginUserInput { user_id = user, password = password },
        }));
        yield return Wait.Until(() => status.IsOver);
        callback(status.returnData);
    }

    public Steps RetryLogin(string user, string password, OutGameAPIRequestStatus? status, Action<LoginUserResult>? callback)
    {
        yield return Wait.Seconds(RetryDelay);
        LoginUserTest(user, password, status, callback);
    }

    /// <summary>Makes an account for a user of the sign-in service and keeps it on this machine. The steps end when it is there.</summary>
    public Steps CreateUserTestEx(string user, string idToken, string name, string charaID, Action<NewUserResult> callback,
        OutGameAPIRequestStatus<NewUserResult>? status)
    {
        ResetLoginBonusFlag();
        status ??= new();
        yield return Wait.For(Send(new ApiRequest<NewUserResult>(Endpoints.CreateUser, status)
        {
            Body = new NewUserInput { user_id = user, idtoken = idToken, name = name, select_chara_id = NumberOf(charaID) },
            Accept = reply =>
            {
                KeepNewAccount(reply);
                callback(reply);
            },
        }));
        yield return Wait.Until(() => status.IsOver);
    }

    /// <summary>Signs in and fetches everything about the player.</summary>
    public void AuthorizeUser(string userID, string idToken, string os, OutGameAPIRequestStatus? status) => Authorize(Endpoints.Authorize, status,
        new AuthorizeUserInput { user_id = userID, idtoken = idToken, os = os, app_version_code = VERSION_CODE });

    public Steps RetryAuthorization(string userID, string idToken, string os, OutGameAPIRequestStatus? status)
    {
        yield return Wait.Seconds(RetryDelay);
        AuthorizeUser(userID, idToken, os, status);
    }

    /// <summary>Deletes the account if the server agrees, which the status then tells.</summary>
    public Steps DeleteUser(OutGameAPIRequestStatus<bool>? status) => Send(new ApiRequest<bool>(Endpoints.DeleteUser, status));

    public void PostUserCopy(OutGameAPIRequestStatus<UserCopyResponseFormat>? status) => Run(PostUserCopyCoroutine(status));

    /// <summary>Fetches a pair with which the account can be taken to another machine.</summary>
    public Steps PostUserCopyCoroutine(OutGameAPIRequestStatus<UserCopyResponseFormat>? status) => Send(new ApiRequest<UserCopyResponseFormat>(Endpoints.CopyUser, status));

    /// <summary>Trades such a pair for the account's login name and password.</summary>
    public Steps PostRebirth(string id, string password, OutGameAPIRequestStatus<RebirthResponseFormat> status) => Send(new ApiRequest<RebirthResponseFormat>(Endpoints.Rebirth, status)
    {
        Body = new RebirthPostFormat { copy_user_id = id, copy_password = password },
        Accept = reply =>
        {
            status.failed = reply.err != 0;
            if (status.failed) showMsgBox("プレイデータの引き継ぎ", "有効なIDとパスワードを入力してください。", ["OK"]);
        },
    });

    public Steps ChangeUserNamePost(string name, OutGameAPIRequestStatus<ChangeNameResponseFormat>? status) => Send(new ApiRequest<ChangeNameResponseFormat>(Endpoints.ChangeName, status)
    {
        Body = new ChangeNamePostFormat { name = name },
    });

    /// <summary>Asks whether a name may be used, and tells the player if not.</summary>
    public void CheckUserNamePost(OutGameAPIRequestStatus<CheckUserOutput>? status, string name) => Run(Send(new ApiRequest<CheckUserOutput>(Endpoints.TestName, status)
    {
        Body = new CheckUserInput { name = name },
        Accept = static reply =>
        {
            if (!reply.result) showMsgBox("名前登録", "登録できない名前です。", ["OK"]);
        },
    }));

    public void GetUserTitleFn(OutGameAPIRequestStatus<GetTitleResponseFormat>? status) => Run(GetUserTitle(status));

    /// <summary>Fetches the halves of which the player can make a title.</summary>
    public Steps GetUserTitle(OutGameAPIRequestStatus<GetTitleResponseFormat>? status) => Send(new ApiRequest<GetTitleResponseFormat>(Endpoints.Titles, status));

    public void ChangeUserTitlePostFn(string title1, string title2, OutGameAPIRequestStatus<ChangeTitlePostFormat>? status) =>
        Run(ChangeUserTitlePost(title1, title2, status));

    public Steps ChangeUserTitlePost(string title1, string title2, OutGameAPIRequestStatus<ChangeTitlePostFormat>? status) => Send(new ApiRequest<ChangeTitlePostFormat>(Endpoints.ChangeTitle, status)
    {
        Query = { ["title_1_id"] = title1, ["title_2_id"] = title2 },
        Accept = reply =>
        {
            if (reply.mission_item_cnt >= 0) OwnData.mission_item_cnt = reply.mission_item_cnt;
        },
    });

    /// <summary>Tells the server where messages for this device can be sent.</summary>
    public void PostPushToken(string token, OutGameAPIRequestStatus<PushTokenResult>? status) => Run(Send(new ApiRequest<PushTokenResult>(Endpoints.PushToken, status)
    {
        Body = new PushTokenPostData { token = token },
    }));

    /// <summary>Fetches the password of the content, again and again until it comes.</summary>
    public Steps GetAssetPassword(OutGameAPIRequestStatus<string> status)
    {
        while (!status.finished)
        {
            var attempt = new OutGameAPIRequestStatus<AssetPasswordResult>();
            yield return Wait.For(Send(new ApiRequest<AssetPasswordResult>(Endpoints.AssetPassword, attempt)));
            yield return Wait.Until(() => attempt.IsOver);
            (status.returnData, status.finished, status.failed) = (attempt.returnData?.crypt_password, attempt.finished, attempt.failed);
            yield return Wait.Frame;
        }
    }

    /// <summary>What still waits for its turn was meant for an earlier sign-in.</summary>
    void BeginLogin()
    {
        ClearRequestIDs();
        ResetLoginBonusFlag();
    }

    static int NumberOf(string charaID) => int.Parse(charaID, CultureInfo.InvariantCulture);

    static void KeepNewAccount(NewUserResult account)
    {
        SettingsSaveDataManager.LoadLocalSaveData();
        SettingsSaveDataManager.ResetLocalSaveData();
        KeepAccount(account.user_id, account.password);
    }

    static void KeepAccount(string user, string password)
    {
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        (saved.fbname, saved.fbpass) = (user, password);
        SettingsSaveDataManager.SaveLocalSaveData();
    }

    void Authorize(Endpoint endpoint, OutGameAPIRequestStatus? status, object input)
    {
        authorizationWaiting = true;
        authorizationComplete = false;
        Run(Send(new ApiRequest<AuthorizedUserDataJSONFormat>(endpoint, status)
        {
            Body = input,
            Accept = reply =>
            {
                userDataFromServer = reply;
                (authorizationWaiting, authorizationComplete) = (false, true);
                TakeLoginBonus(reply);
                TakeUserData();
                adjustTamsuIds();
                if (status != null) status.csrf_token = reply.csrf_token;
            },
        }));
    }

    /// <summary>Bonuses that haven't been shown yet aren't replaced by later ones.</summary>
    void TakeLoginBonus(AuthorizedUserDataJSONFormat reply)
    {
        playLoginBonusVoice = LoginBonusChecker.loginBonusInfoBase == null && reply.user_data.login_bonus_info.Length > 0;
        if (playLoginBonusVoice) LoginBonusChecker.loginBonusInfoBase = reply;
        else FinishLoginBonus();
    }

    /// <summary>Brings up to date what is worked out from the player's data.</summary>
    void TakeUserData()
    {
        UpdateUnlockedCharacterIDs();
        effects = OwnData.effects.ef_setting;
        foreach (var (character, staging) in OwnData.last_effects) UpdateEffectCounts(staging, character);
        if (OwnData.auto_exec_gacha_data.Length > 0) GachaController.History.add(new(), OwnData.auto_exec_gacha_data, GachaController.History.Type.auto);
        lastDateTimeForGetUserData = UtcNow;
    }
}
