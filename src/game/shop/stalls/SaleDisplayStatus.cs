namespace Zuvanta.Shop;

/// <summary>What came of looking for a congratulation after a match or a present.</summary>
public sealed class SaleDisplayStatus
{
    /// <summary>The server has answered.</summary>
    public bool loaded;

    /// <summary>There was one, and the player sees it.</summary>
    public bool display;
}
