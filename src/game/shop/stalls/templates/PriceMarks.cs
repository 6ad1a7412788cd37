namespace Zuvanta.Shop;

/// <summary>The small pictures that stand before a price, as sprites for its text.</summary>
static class PriceMarks
{
    /// <summary>Coins and gems, in this order.</summary>
    public static SpriteSheet Money => Catalogue.LoadNow<SpriteSheet>("Main/Common/fontImg_Currency").Result!;

    public static void Register()
    {
        Catalogue.Register("Main/Common/fontImg_Currency", static () => new SpriteSheet([Mark("money", "ui/icon-coin"), Mark("hogyoku", "ui/icon-gem")]));
        // Things that are taken in place of money have a set of their own each.
        Catalogue.Register("Main/Common/fontImg_Currency_{id}.asset", static values => new SpriteSheet([Mark($"Itemicon_{values["id"]}_Small", "items/" + values["id"])]));
    }

    /// <summary>The price as it stands on a tag, with the sprites for it.</summary>
    public static (string Text, SpriteSheet Marks) Write(Price price)
    {
        string number = $"{price.Value:N0}";
        var marks = Money;
        if (price.Type == Price.TicketOrVideo) return (number, marks);
        int mark = ShopController.CategoryGroup.Category.Item.getCostTypeSpriteIndex(price.Type, price.Ticket, marks);
        if (mark < 0)
        {
            marks = Catalogue.LoadNow<SpriteSheet>($"Main/Common/fontImg_Currency_{price.Ticket}.asset").Result!;
            mark = marks.IndexOf($"Itemicon_{price.Ticket}_Small");
        }
        return ($"{(price.Type == Price.PaidGems ? "有償" : "")}<sprite={mark}>{number}", marks);
    }

    static Sprite Mark(string name, string picture)
    {
        var sprite = Catalogue.LoadNow<Sprite>(picture).Result!;
        return new() { Name = name, Pixels = sprite.Pixels, Source = sprite.Source, Size = sprite.Size, Edge = sprite.Edge };
    }
}
