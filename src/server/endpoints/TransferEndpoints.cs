namespace Zuvanta.Server.Endpoints;

/// <summary>Takes accounts to other machines. A pair stays good, so that one that was written down long ago still works.</summary>
sealed class TransferEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Post("users/copy", Access.Player, GivePair);
        list.Post<RebirthPostFormat, RebirthResponseFormat>("users/rebirth", Access.Anyone, Restore);
    }

    static UserCopyResponseFormat GivePair(Call call)
    {
        var (id, password) = Transfers.Create(call.Data, call.Player.Id);
        return new() { copy_user_id = id, copy_password = password };
    }

    static RebirthResponseFormat Restore(Call call, RebirthPostFormat input)
    {
        if (Transfers.FindAccount(call.Data, input.copy_user_id, input.copy_password) is not { } user) return new() { err = Err.Refused };
        // The machine from which the account comes can't play with it any more.
        Sessions.Close(call.Data, user);
        HostedUsers.RemoveFrom(call.Data, user);
        call.Presence.Forget(user);
        var account = Account.Renew(call.Data, user);
        return new() { user_id = account.user_id, password = account.password };
    }
}
