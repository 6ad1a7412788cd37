/*
 * Assembles the scene tree that holds the cards and hands out the groups that manage them. The
 * constructor first makes the capture layers, rows, hands and piles, then hangs their objects into
 * one tree under Object. Rows and piles are components that get a scene object of their own at
 * once, since the tree is built from those objects. Other code reaches the cards through Hands,
 * Table, Captured, DrawPile and Flying.
 */
using System.Numerics;

namespace Zuvanta.Match;

/// <summary>All cards of the table: the draw pile, the rows, both hands and captured piles, and above them the cards in flight.</summary>
sealed class CardLayer
{
    public SceneObject Object { get; }
    public SceneObject DrawPile { get; } = Layer("yama", TablePlaces.DrawPile);
    public SceneObject Flying { get; } = Layer("move", Place.Fill());
    public TefudaGroup[] Hands { get; }
    public BafudaGroupManager Table { get; }
    public AifudaGroupManager[] Captured { get; }
    BafudaGroup[] Rows { get; }

    public CardLayer()
    {
        // These layers come first because each row keeps a reference to its own; they enter the
        // tree only later, after the table, and so lie above its rows.
        SceneObject[] captures = [Layer("capture0", TablePlaces.Rows[0]), Layer("capture1", TablePlaces.Rows[1])];
        Rows = [Row(0, captures[0]), Row(1, captures[1])];
        Table = new() { bafudaGroups = Rows };
        Hands = [new() { seatNo = 0 }, new() { seatNo = 1 }];
        Captured = [Piles(0), Piles(1)];
        Object = new("cards")
        {
            Place = Place.Fill(),
            Components = { new Group { FadesAsOne = true }, new TweenSceneObject() },
            Children =
            {
                Holder("tefuda1", Hands[1]),
                CardFlash.BuildDust(),
                Captured.Select(static (piles, seat) => Holder($"aifuda{seat}", piles, piles.aifudaGroups.Select(static pile => pile.Object))),
                DrawPile,
                Holder("bafuda", Table, Rows.Select(static row => row.Object)),
                captures,
                Held(Holder("tefuda0", Hands[0])),
                Flying,
                CardFlash.Build(),
            },
        };
    }

    static SceneObject Layer(string name, Place place) => new(name) { Place = place };

    static SceneObject Held(SceneObject hand)
    {
        hand.Place = Place.Fill(0, TablePlaces.HandDrop, 0, -TablePlaces.HandDrop);
        return hand;
    }

    static SceneObject Holder(string name, Component component, params IEnumerable<SceneObject> children) =>
        new(name) { Place = Place.Fill(), Components = { component }, Children = { children } };

    static BafudaGroup Row(int index, SceneObject captures)
    {
        // Adding the row to a layer gives it the object that the constructor reads as row.Object.
        // The component is returned, as the table manager needs that and not the layer.
        var row = new BafudaGroup { aifudsParent = captures };
        Layer($"row{index}", TablePlaces.Rows[index]).Add(row);
        return row;
    }

    /// <summary>
    /// The position in this array is the card type by which a captured card finds its pile, so the
    /// order must follow the values of Rule.GetCardType. Type 0 goes to level 1, part 1, and type 3
    /// to level 0, part 0.
    /// </summary>
    static AifudaGroupManager Piles(int seat) => new() { aifudaGroups = [Pile(seat, 1, 1), Pile(seat, 1, 0), Pile(seat, 0, 1), Pile(seat, 0, 0)] };

    /// <summary>A pile grows to the left from the right end of its part of a shelf, and closes up before it covers the name of its kind.</summary>
    static AifudaGroup Pile(int seat, int level, int part)
    {
        const float interval = 62;
        var (left, width) = TablePlaces.ShelfParts[level][part];
        var first = TablePlaces.Shelves[seat] + new Vector2(left + width - TablePlaces.FirstCaptured.X, level * TablePlaces.ShelfStep + TablePlaces.FirstCaptured.Y);
        // Room is what remains for the steps between cards after the name, the margin and half a
        // card. With a room of 200, 200 / 62 gives 3 whole steps, so 4 cards lie loosely and span
        // 186; a fifth would need 248.
        float card = TablePlaces.CapturedScale * CardObj.CARD_SIZE_BASE_W, room = width - TablePlaces.KindWidth - TablePlaces.FirstCaptured.X - card / 2;
        int loose = 1 + (int)(room / interval);
        var pile = new AifudaGroup { cardScale = TablePlaces.CapturedScale, shortIntrerval = -interval, shortLength = loose, longLength = loose, overLenghtWidth = card - room };
        Layer("pile", Place.Box(first.X, first.Y, 0, 0)).Add(pile);
        return pile;
    }
}
