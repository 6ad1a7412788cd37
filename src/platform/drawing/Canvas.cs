namespace Zuvanta.Platform;

/// <summary>Draws its object and all below it as one layer; a higher order is drawn later and takes taps first.</summary>
public sealed class Canvas : Component
{
    public int Order { get; set; }

    /// <summary>Not drawn with the rest and out of reach for taps: a <see cref="SideStage"/> shows it.</summary>
    public bool IsOffStage { get; init; }

    /// <summary>While it is there, keys and pads reach nothing below it; taps are caught by what it draws.</summary>
    public bool IsModal { get; set; }

    public Canvas() { }

    public Canvas(int order) => Order = order;

    /// <summary>Whether a modal canvas lies over an object.</summary>
    public static bool IsCovered(SceneObject subject)
    {
        int order = OrderOf(subject);
        foreach (var canvas in Stage.FindAll<Canvas>())
            if (canvas.IsModal && canvas.Order > order) return true;
        return false;
    }

    /// <summary>The order of the canvas that draws an object.</summary>
    public static int OrderOf(SceneObject subject) => subject.GetInParents<Canvas>()?.Order ?? 0;
}
