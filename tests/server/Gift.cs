namespace Zuvanta.Server.Tests;

/// <summary>Presents for a girl, and the experience that each of them is worth.</summary>
static class Gift
{
    /// <summary>Every new player has ten of it.</summary>
    public const string Tea = "20010001";

    public const int TeaExp = 10;

    /// <summary>No sign-in brings it before the fourth day, so that midnight changes no count.</summary>
    public const string Bun = "20010002";

    public const int BunExp = 20;

    public const string Brocade = "20010005";

    public const int BrocadeExp = 160;

    /// <param name="outfit">What the girl wears; usually that of the player whom <see cref="GameClient.Join"/> makes.</param>
    public static CharPresentPostFormat Of(string item, int count, string outfit = "10030011") =>
        new() { variation_id = outfit, present = new() { item_id = item, item_type = "001", quantity = count } };

    /// <summary>How many a player has left.</summary>
    public static int Count(UserDataJSONFormatChild data, string item) => data.item.Single(owned => owned.item_id == item).quantity;
}
