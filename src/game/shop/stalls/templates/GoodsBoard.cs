using Category = Zuvanta.Shop.ShopController.CategoryGroup.Category;

namespace Zuvanta.Shop;

/// <summary>Boards with lamps on the wall below a counter, so that a stall with little to sell still looks like one. What stands there isn't for sale.</summary>
static class GoodsBoard
{
    const int Wares = 4;
    const float Height = 336, Wood = 262, WareSize = 186, WareStep = 190;

    /// <summary>From the lower one: its upper edge, and how many rows leave room for it.</summary>
    static readonly (float Top, int Rows)[] places = [(1238, 3), (900, 1)];

    public static SceneObject[] Build() =>
        [.. places.Select(static place => Kit.Piece("board", "ui/goods-board", Place.Box(0, place.Top, 1080, Height), Enumerable.Range(0, Wares).Select(Ware)))];

    public static void Fill(SceneObject[] boards, Category opened)
    {
        string[] goods = GoodsOf(opened.cid);
        foreach (var (index, board) in boards.Index())
        {
            board.ActiveSelf = goods.Length > 0 && opened.Listed.Count <= places[index].Rows;
            if (!board.ActiveSelf) continue;
            foreach (var (place, ware) in board.Children.Index()) ware.Get<Picture>()!.Address = goods[index * Wares + place];
        }
    }

    static SceneObject Ware(int index) => Kit.Icon("ware", null, Place.Box(162 + index * WareStep, Wood - WareSize + 6, WareSize, WareSize), keepsAspect: true);

    /// <summary>None where the list fills the wall, or signs do.</summary>
    static string[] GoodsOf(Category.id stall) => stall switch
    {
        Category.id.sale or Category.id.limited =>
            ["items/20010103", "items/20010003", "items/20010011", "items/20010042", "items/20010123", "ui/icon-cracker", "items/20010015", "items/20010061"],
        Category.id.card => ["62000080", "items/20019002", "62000010", "items/20019003", "61000003", "62000021", "items/20019001", "62000100"],
        Category.id.supporter =>
            ["ui/icon-drum", "items/20010113", "items/20010034", "items/20010053", "items/20010", "items/20010093", "items/20010111", "items/20010095"],
        _ => [],
    };
}
