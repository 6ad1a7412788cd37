namespace Zuvanta.Items;

/// <summary>What the player of this game can pay with, as far as the server has told.</summary>
public static class Wallet
{
    /// <param name="ticket">The item in which a price is asked, if it is one.</param>
    public static Funds Open(string ticket = "") => Open(Client.userDataFromServer!.user_data, ticket);

    public static Funds Open(UserDataJSONFormatChild user, string ticket)
    {
        var money = user.savedata;
        return new(money.coin, money.free_gem, money.paid_gem, user.item.Find(item => item.item_id == ticket)?.quantity ?? 0);
    }
}
