/*
 * Creates hosted users, with no account or with the one that a custom token names, and exchanges a
 * hosted user's secret for an id token.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>The sign-in service, which vouches for its users to the game server.</summary>
sealed class SignInEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Post("/auth/anonymous", Access.Anyone, static call => HostedUsers.Create(call.Data, account: null));
        list.Post<CustomSignInInput, HostedUser>("/auth/custom", Access.Anyone, SignIn);
        list.Ask<HostedUser, IdTokenResult>("/auth/id_token", Access.Anyone, GiveToken);
    }

    static HostedUser SignIn(Call call, CustomSignInInput input)
    {
        string? mark = SignedToken.Custom.Read(call.Settings, input.token);
        // The token yields a mark, and the mark an account; if either is missing, the request is
        // refused before a hosted user is created.
        return mark != null && Account.FindByMark(call.Data, mark) is { } account ? HostedUsers.Create(call.Data, account) : throw new Refusal(Refusal.NotSignedIn);
    }

    /// <summary>
    /// The uid is only put into a token after IsSecret has accepted the input it came with.
    /// </summary>
    static IdTokenResult GiveToken(Call call, HostedUser input) => HostedUsers.IsSecret(call.Data, input)
        ? new() { idtoken = SignedToken.Id.Issue(call.Settings, input.uid) }
        : throw new Refusal(Refusal.NotSignedIn);
}
