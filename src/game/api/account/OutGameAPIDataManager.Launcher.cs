namespace Zuvanta.Api;

// Accounts of players who come from a store's launcher.
public sealed partial class OutGameAPIDataManager
{
    DmmAuth? Launcher => Get<DmmAuth>();

    bool IsSandbox => Launcher?.sandbox ?? false;

    /// <summary>Asks whether the launcher's player is who it says.</summary>
    public void LoginUserDmm(string viewer, string token, OutGameAPIRequestStatus? status, Action<DMMLoginCheckResponse> callback)
    {
        BeginLogin();
        Run(Send(new ApiRequest<DMMLoginCheckResponse>(Endpoints.DmmLoginCheck, status)
        {
            Body = new DMMLoginCheck { viewer_id = viewer, onetime_token = token, is_sandbox = IsSandbox },
            Refuse = static reply => reply.result_code,
            Accept = callback,
        }));
    }

    /// <summary>Asks the same and only logs the HTTP status of the answer.</summary>
    public void FixedLoginDmm(string viewer, string token)
    {
        var request = new ApiRequest<DMMLoginCheckResponse>(Endpoints.DmmLoginCheck, null)
        {
            Body = new DMMLoginCheck { viewer_id = viewer, onetime_token = token, is_sandbox = IsSandbox },
        };
        Run(Connect(request, static web => DebugLogger.Log($"{Endpoints.DmmLoginCheck.Path}: {web.Status}")));
    }

    /// <summary>Fetches the account that belongs to the launcher's player, if there is one.</summary>
    public void AccountCheckDmm(string viewer, string token, OutGameAPIRequestStatus? status, Action<DMMAccountCheckResponse> callback)
    {
        const int none = 1, otherPlayer = 409;
        Run(Send(new ApiRequest<DMMAccountCheckResponse>(Endpoints.DmmAccountCheck, status)
        {
            Body = new DMMAccountCheck { viewer_id = viewer, onetime_token = token, is_sandbox = IsSandbox },
            Refuse = static reply => reply.err is 0 or none ? 0 : otherPlayer,
            Failed = () =>
            {
                if (Launcher is { } launcher) launcher.dmm_accountcheck_status_code = -1;
            },
            Accept = reply =>
            {
                if (reply.err == none) KeepAccount("", "");
                else KeepAccount(reply.user_id, reply.password);
                callback(reply);
            },
        }));
    }

    public Steps CreateUserOnDmm(string viewer, string token, string name, string charaID, Action<NewUserResult> callback,
        OutGameAPIRequestStatus<NewUserResult>? status)
    {
        ResetLoginBonusFlag();
        status ??= new();
        yield return Wait.For(Send(new ApiRequest<NewUserResult>(Endpoints.CreateUserOnDmm, status)
        {
            Body = new NewDMMUserInput { viewer_id = viewer, onetime_token = token, name = name, select_chara_id = NumberOf(charaID), is_sandbox = IsSandbox },
            Accept = reply =>
            {
                KeepNewAccount(reply);
                callback(reply);
            },
        }));
        yield return status;
    }

    public void AuthorizeUserDmm(string userID, string viewer, string token, string os, OutGameAPIRequestStatus? status) => Authorize(Endpoints.AuthorizeOnDmm, status,
        new AuthorizeDMMUserInput { user_id = userID, viewer_id = viewer, onetime_token = token, os = os, app_version_code = VERSION_CODE, is_sandbox = IsSandbox });
}
