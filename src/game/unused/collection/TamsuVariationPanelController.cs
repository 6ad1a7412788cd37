/*
 * Builds tiles from a template and places them in rows, left to right and then downwards. tileNum
 * counts the tiles made so far and gives the next one its place; OnStart makes the first three.
 */
using System.Numerics;

namespace Zuvanta.Collection;

/// <summary>Lays the tiles of the earlier grid out, four in a row.</summary>
public sealed class TamsuVariationPanelController : Component
{
    public required SceneObject blockParent { get; init; }

    public required Template tamsuVariationBlock { get; init; }

    public float xInterval = 250, yInterval = -250;
    public int rowWidth = 4;
    public Vector2 startPos = new(-375, 195);

    int tileNum;

    public void MakeTiles(string characterName, string variationName, bool locked)
    {
        var tile = tamsuVariationBlock.Build();
        // Set before the tile is placed, because the block's own OnStart chooses its picture from
        // these values.
        tile.Get<UnlockedVariationBlock>()!.SetInitialData(characterName, variationName, locked);
        // The remainder gives the column and the quotient the row: tile 5 has column 1 and row 1,
        // so it lies at (-125, -55). A rowWidth of 0 would throw here.
        Stage.Place(tile, blockParent).Rect.LocalPosition = startPos + new Vector2(xInterval * (tileNum % rowWidth), yInterval * (tileNum / rowWidth));
        tileNum++;
    }

    /// <summary>Has no effect.</summary>
    public void LoadTileData(string characterName) { }

    protected override void OnStart()
    {
        for (int i = 1; i <= 3; i++) MakeTiles("mouse", $"test{i}", false);
    }
}
