namespace Zuvanta.Platform;

/// <summary>Three switches for an object and all below it: how opaque it is, whether it can be used, whether it catches taps.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Off: buttons and other controls below don't react. They keep their look, because windows open and close this way.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off: taps go through to what lies behind.</summary>
    public bool CatchesTaps { get; set; } = true;

    /// <summary>Fades everything as one picture, so that nothing shows through its own parts. Dear: for figures and the like.</summary>
    public bool FadesAsOne { get; set; }

    /// <summary>Whether no group above an object keeps it from being used.</summary>
    public static bool IsInteractable(SceneObject subject)
    {
        for (var up = subject; up != null; up = up.Parent)
            if (up.Group is { Enabled: true, Interactable: false }) return false;
        return true;
    }

    /// <summary>How opaque an object is by all groups above it and its own.</summary>
    public static float AlphaOf(SceneObject subject)
    {
        float alpha = 1;
        for (var up = subject; up != null; up = up.Parent)
            if (up.Group is { Enabled: true } group) alpha *= group.Alpha;
        return alpha;
    }
}
