/*
 * Makes, opens and deletes accounts. A new player first needs a signed token for a hosted user,
 * and Create ties that user to the account it registers. Login trades an account's password for a
 * custom token. Authorize opens the account only when an id token names the hosted user linked to
 * it. Delete answers true for an account that is already gone.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>Making accounts, signing in to them, and ending them.</summary>
sealed class AccountEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Post<NewUserInput, NewUserResult>("users", Access.Anyone, Create);
        list.Ask<LoginUserInput, LoginUserResult>("users/login", Access.Anyone, Login);
        list.Post<AuthorizeUserInput, AuthorizedUserDataJSONFormat>("users/authorize", Access.Anyone, Authorize);
        list.Get("users", Access.Player, static call => new UserDataJSONFormat { user_data = Snapshot.Of(call, call.Player) });
        list.Delete("users", Access.Anyone, Delete);
    }

    static NewUserResult Create(Call call, NewUserInput input)
    {
        // Here user_id is the hosted user's id, while Login and Authorize take the account's id
        // under the same name. The token must name this very user, who must also exist.
        if (SignedToken.Id.Read(call.Settings, input.idtoken) != input.user_id || !HostedUsers.Exists(call.Data, input.user_id)) throw new Refusal(Refusal.NotSignedIn);
        var account = Newcomer.Register(call, HostedUsers.AccountOf(call.Data, input.user_id), input.name, input.select_chara_id);
        HostedUsers.Link(call.Data, input.user_id, account.user_id);
        return account;
    }

    static LoginUserResult Login(Call call, LoginUserInput input) => Account.IsPassword(call.Data, input.user_id, input.password)
        ? new() { custome_token = SignedToken.Custom.Issue(call.Settings, Account.MarkOf(call.Data, input.user_id)!) }
        : throw new Refusal(Refusal.NoAccount);

    static AuthorizedUserDataJSONFormat Authorize(Call call, AuthorizeUserInput input)
    {
        if (!Account.Exists(call.Data, input.user_id)) throw new Refusal(Refusal.NoAccount);
        string? user = SignedToken.Id.Read(call.Settings, input.idtoken);
        if (user == null || HostedUsers.AccountOf(call.Data, user) != input.user_id) throw new Refusal(Refusal.NotSignedIn);
        return SignIn.Open(call, input.user_id);
    }

    /// <summary>An account that isn't there any more has been deleted by a request whose reply was lost.</summary>
    static bool Delete(Call call)
    {
        if (!Account.Exists(call.Data, call.Signature.User)) return true;
        // The route admits anyone, so that a repeated deletion still gets its answer. The signer
        // therefore has to be admitted here, before call.Player is used.
        call.AdmitSigner();
        Account.Delete(call.Data, call.Player.Id);
        call.Presence.Forget(call.Player.Id);
        return true;
    }
}
