namespace Zuvanta.Shop;

/// <summary>Places by a point of the screen about which something turns and grows.</summary>
static class Spot
{
    /// <param name="x">Counted from the upper left corner of the parent, like y.</param>
    /// <param name="pivotX">The point within the object that lies there, in shares from its upper left corner.</param>
    public static Place At(float x, float y, float width = 0, float height = 0, float pivotX = 0.5f, float pivotY = 0.5f) => new()
    {
        AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(pivotX, 1 - pivotY), Position = new(x, -y), Size = new(width, height),
    };
}
