namespace Zuvanta.Platform;

/// <summary>Draws its object and all below it as one layer; a higher order is drawn later and takes taps first.</summary>
public sealed class Canvas : Component
{
    public Canvas() { }

    public Canvas(int order) => Order = order;

    public int Order { get; set; }
}
