namespace Zuvanta.Server.Endpoints;

/// <summary>Accounts of players who come from a launcher, which has already found out who they are.</summary>
sealed class LauncherEndpoints : IEndpointFamily
{
    const int Unknown = 1, NoAccount = 1;

    public void Declare(EndpointList list)
    {
        list.Ask<DMMLoginCheck, DMMLoginCheckResponse>("dmm/login_check", Access.Anyone,
            static (call, input) => new() { result_code = IsFromLauncher(call, input.onetime_token) ? 0 : Unknown });
        list.Post<DMMAccountCheck, DMMAccountCheckResponse>("dmm/account_check", Access.Anyone, FindAccount);
        list.Post<NewDMMUserInput, NewUserResult>("users/dmm", Access.Anyone, Create);
        list.Post<AuthorizeDMMUserInput, AuthorizedUserDataJSONFormat>("users/authorize/dmm", Access.Anyone, Authorize);
    }

    /// <summary>There is no launcher to ask, so that it has to be set up with a token of its own. Without one nobody comes that way.</summary>
    static bool IsFromLauncher(Call call, string token) => call.Settings.LauncherToken.Length > 0 && Secret.AreEqual(token, call.Settings.LauncherToken);

    /// <summary>The password isn't known here, so that there is a new one each time.</summary>
    static DMMAccountCheckResponse FindAccount(Call call, DMMAccountCheck input)
    {
        if (!IsFromLauncher(call, input.onetime_token)) throw new Refusal(Refusal.NotSignedIn);
        if (Viewers.AccountOf(call.Data, input.viewer_id) is not { } user) return new() { err = NoAccount };
        var account = Account.Renew(call.Data, user);
        return new() { user_id = account.user_id, password = account.password };
    }

    static NewUserResult Create(Call call, NewDMMUserInput input)
    {
        if (!IsFromLauncher(call, input.onetime_token)) throw new Refusal(Refusal.NotSignedIn);
        var account = Newcomer.Register(call, Viewers.AccountOf(call.Data, input.viewer_id), input.name, input.select_chara_id);
        Viewers.Link(call.Data, input.viewer_id, account.user_id);
        return account;
    }

    static AuthorizedUserDataJSONFormat Authorize(Call call, AuthorizeDMMUserInput input)
    {
        if (!Account.Exists(call.Data, input.user_id)) throw new Refusal(Refusal.NoAccount);
        if (!IsFromLauncher(call, input.onetime_token) || Viewers.AccountOf(call.Data, input.viewer_id) != input.user_id) throw new Refusal(Refusal.NotSignedIn);
        return SignIn.Open(call, input.user_id);
    }
}
