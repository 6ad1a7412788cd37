namespace Zuvanta.Api;

// What players do with their account: take it elsewhere, give it up, choose a name and a title.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Deletes the account. The request has failed if the server doesn't agree.</summary>
    public Steps DeleteUser(OutGameAPIRequestStatus<bool>? status) => Send(new ApiRequest<bool>(Endpoints.DeleteUser, status)
    {
        Refuse = static isDeleted => isDeleted ? 0 : RefusedCode,
    });

    public void PostUserCopy(OutGameAPIRequestStatus<UserCopyResponseFormat>? status) => Run(PostUserCopyCoroutine(status));

    /// <summary>Fetches a pair with which the account can be taken to another machine.</summary>
    public Steps PostUserCopyCoroutine(OutGameAPIRequestStatus<UserCopyResponseFormat>? status) =>
        Send(new ApiRequest<UserCopyResponseFormat>(Endpoints.CopyUser, status));

    /// <summary>Trades such a pair for the account's login name and password.</summary>
    public Steps PostRebirth(string id, string password, OutGameAPIRequestStatus<RebirthResponseFormat> status) =>
        Send(new ApiRequest<RebirthResponseFormat>(Endpoints.Rebirth, status)
        {
            Body = new RebirthPostFormat { copy_user_id = id, copy_password = password },
            Accept = reply =>
            {
                status.failed = reply.err != 0;
                if (status.failed) showMsgBox("プレイデータの引き継ぎ", "有効なIDとパスワードを入力してください。", ["OK"]);
            },
        });

    public Steps ChangeUserNamePost(string name, OutGameAPIRequestStatus<ChangeNameResponseFormat>? status) =>
        Send(new ApiRequest<ChangeNameResponseFormat>(Endpoints.ChangeName, status) { Body = new ChangeNamePostFormat { name = name } });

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

    public Steps ChangeUserTitlePost(string title1, string title2, OutGameAPIRequestStatus<ChangeTitlePostFormat>? status) =>
        Send(new ApiRequest<ChangeTitlePostFormat>(Endpoints.ChangeTitle, status)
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
            yield return attempt;
            (status.returnData, status.finished, status.failed) = (attempt.returnData?.crypt_password, attempt.finished, attempt.failed);
            yield return Wait.Frame;
        }
    }
}
