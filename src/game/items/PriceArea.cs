namespace Zuvanta.Items;

/// <summary>
/// The part of a window that asks whether to pay: the price at the left, and at the right what the player has of it before and after.
/// Windows of the shrine, the stalls, festivals and the practice hall all have it, so the names of its pieces are theirs.
/// </summary>
public static class PriceArea
{
    /// <summary>Of a window of 958.</summary>
    public const float Width = 902, Height = 180;

    /// <summary>Fills the area below a window for a price; whether the player can pay it.</summary>
    /// <param name="times">How often it is paid.</param>
    public static bool Show(SceneObject window, Price price, int times = 1)
    {
        var funds = Wallet.Open(price.Ticket);
        var payment = price.PayFrom(funds, times);
        // Nobody should think that the other gems are gone when only bought ones count.
        var shown = price.Type == Price.PaidGems ? (price with { Type = Price.Gems }).PayFrom(funds, times) : payment;
        var icon = Catalogue.LoadNow<Template>(IconOf(price.Type, price.Ticket)).Result;

        Write("requireditems", "text_number", payment.Cost);
        Write("consumptionitems/number_group", " beforeitem/text_before_number", shown.Held);
        Write("consumptionitems/number_group", "text_after_number", shown.Left);
        foreach (string place in (string[])["requireditems/icon_space", "consumptionitems/number_group/ beforeitem/icon_space"])
            if (window.Find(place) is { } space)
            {
                space.DestroyChildren();
                icon?.Place(space);
            }
        return payment.IsCovered;

        void Write(string group, string name, long number)
        {
            if (window.Find<Label>($"{group}/{name}") is { } label) label.Text = $"{number:N0}";
        }
    }

    /// <summary>The address of the icon for a kind of price: it is a template with looks for buttons too.</summary>
    public static string IconOf(int type, string ticket) => "Main/Common/icon_" + type switch
    {
        Price.Coins => "money",
        Price.TicketOrVideo or Price.Item => ticket,
        _ => "hogyoku",
    };
}
