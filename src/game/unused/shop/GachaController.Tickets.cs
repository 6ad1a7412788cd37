namespace Zuvanta.Shop;

// What the present offers don't ask about their tickets.
public sealed partial class GachaController
{
    public sealed partial class PanelGroup
    {
        public sealed partial class Item
        {
            public static string getItemType(string item_id) => item_id.Substring(1, 3);

            public static bool isTicketType(string item_id) => getItemType(item_id) is "010" or "011";
        }
    }
}
