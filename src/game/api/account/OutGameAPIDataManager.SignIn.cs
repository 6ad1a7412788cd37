using System.Globalization;

namespace Zuvanta.Api;

// Signing in: from an account, old or new, to the data of its player.
public sealed partial class OutGameAPIDataManager
{
    public const int VERSION_CODE = 57;

    /// <summary>Seconds before a sign-in is tried again.</summary>
    const float RetryDelay = 3;

    /// <summary>Whose bonuses this run has been told of last, and how far they were.</summary>
    string lastBonuses = "";

    /// <summary>Who has signed in last, also when nothing is kept of the player any more.</summary>
    string lastPlayer = "";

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
        yield return status;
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
        yield return status;
    }

    /// <summary>Signs in and fetches everything about the player.</summary>
    public void AuthorizeUser(string userID, string idToken, string os, OutGameAPIRequestStatus? status) => Authorize(Endpoints.Authorize, status,
        new AuthorizeUserInput { user_id = userID, idtoken = idToken, os = os, app_version_code = VERSION_CODE });

    public Steps RetryAuthorization(string userID, string idToken, string os, OutGameAPIRequestStatus? status)
    {
        yield return Wait.Seconds(RetryDelay);
        AuthorizeUser(userID, idToken, os, status);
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
                if (reply.user_id != lastPlayer) ForgetOtherPlayer();
                lastPlayer = reply.user_id;
                userDataFromServer = reply;
                (authorizationWaiting, authorizationComplete) = (false, true);
                TakeLoginBonus(reply);
                TakeUserData();
                adjustTamsuIds();
                if (status != null) status.csrf_token = reply.csrf_token;
            },
        }));
    }

    /// <summary>Where the player before was on the way to, and what still waited there, isn't for whoever signs in now.</summary>
    void ForgetOtherPlayer()
    {
        LoginBonusChecker.loginBonusInfoBase = null;
        StoryMenuController.info.stop();
        ReturnToBattleMenu(false, "");
        delayedMissions.Clear();
    }

    /// <summary>
    /// Bonuses that haven't been shown yet aren't replaced by later ones. The server tells of the same ones again for a moment, as a reply may be lost;
    /// those that have come here are shown once.
    /// </summary>
    void TakeLoginBonus(AuthorizedUserDataJSONFormat reply)
    {
        if (LoginBonusChecker.loginBonusInfoBase?.user_id == reply.user_id) return;
        string bonuses = string.Join(' ', reply.user_data.login_bonus_info.Select(bonus => $"{reply.user_id}/{bonus.bonus_id}/{bonus.step}"));
        if (bonuses.Length == 0 || bonuses == lastBonuses)
        {
            FinishLoginBonus();
            return;
        }
        lastBonuses = bonuses;
        LoginBonusChecker.loginBonusInfoBase = reply;
        handover.playLoginBonusVoice = true;
    }

    /// <summary>Brings up to date what is worked out from the player's data.</summary>
    void TakeUserData()
    {
        UpdateUnlockedCharacterIDs();
        effects = OwnData.effects.ef_setting;
        foreach (var (character, staging) in OwnData.last_effects) UpdateEffectCounts(staging, character);
        if (OwnData.lost_gacha_data.Length > 0) GachaController.History.add(new(), OwnData.lost_gacha_data, GachaController.History.Type.none);
        if (OwnData.auto_exec_gacha_data.Length > 0) GachaController.History.add(new(), OwnData.auto_exec_gacha_data, GachaController.History.Type.auto);
        lastDateTimeForGetUserData = UtcNow;
    }
}
