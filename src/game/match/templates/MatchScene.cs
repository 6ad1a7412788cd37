using SkiaSharp;

namespace Zuvanta.Match;

/// <summary>The scene of a match: stage, table, cards and all views that come over them.</summary>
public static class MatchScene
{
    public const string Address = "Scenes/GameKoikoi";

    public static SceneObject Build()
    {
        var cards = new CardLayer();
        return new("GameKoikoi")
        {
            Place = Place.Fill(),
            Components = { new GameInput(), new InputTargetManager() },
            Children =
            {
                Stage(),
                new SceneObject("table")
                {
                    Place = Place.Fill(),
                    Components = { new Group(), new ShakeObj() },
                    Children = { Furniture(), Slips(0), Slips(1), cards.Object },
                },
                Header(),
            },
        };
    }

    static SceneObject Stage() => new("stage")
    {
        Place = Place.Fill(),
        Components = { new Picture("Game/Stage0009/blurred"), new Fill(Palette.Night.WithAlpha(77)) },
    };

    static SceneObject Furniture() => new("furniture")
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Piece("mat", "ui/table-mat", TablePlaces.Mat),
            Kit.Piece("rest", "ui/table-rest", TablePlaces.Rest),
            Shelf(0, 0, "光", "たね"), Shelf(0, 1, "たん", "かす"),
            Shelf(1, 0, "光", "たね"), Shelf(1, 1, "たん", "かす"),
        },
    };

    static SceneObject Shelf(int seat, int level, string left, string right)
    {
        var corner = TablePlaces.Shelves[seat];
        return Kit.Piece($"shelf{seat}{level}", "ui/table-tray",
            Place.Box(corner.X, corner.Y + level * TablePlaces.ShelfStep, TablePlaces.ShelfWidth, TablePlaces.ShelfHeight),
            Kind(0, left), Kind(1, right));

        static SceneObject Kind(int part, string name) =>
            Kit.Text("kind", name, ShelfText, Place.Box(TablePlaces.ShelfParts[part].Left + 14, 8, 100, 40));
    }

    static readonly TextStyle ShelfText = new() { Font = FontRole.SerifBold, Size = 26, Color = new SKColor(0x8C, 0x8A, 0x5C), Align = TextAlign.Left };

    static SceneObject Slips(int seat)
    {
        var slips = new SceneObject($"yaku{seat}") { Place = Place.Fill(), Components = { new YakuGroupManager() } };
        float scale = TablePlaces.SlipScales[seat];
        foreach (var corner in TablePlaces.Slips[seat])
        {
            slips.Children.Add(new SceneObject("row")
            {
                Place = Place.Box(corner.X, corner.Y, 122 * scale, 54 * scale) with { Size = new(122, 54), Scale = new(scale) },
                Components = { new YakuGroup() },
            });
        }
        return slips;
    }

    static SceneObject Header() => new("header")
    {
        Place = Place.Top(150),
        Components = { new Picture("ui/stage-header") },
    };
}
