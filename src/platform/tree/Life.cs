using System.Diagnostics.CodeAnalysis;

namespace Zuvanta.Platform;

/// <summary>Tests whether references still point to something alive.</summary>
public static class Life
{
    /// <summary>False for none and for what has been destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this SceneObject? subject) => subject is { IsDestroyed: false };

    /// <inheritdoc cref="Exists(SceneObject?)"/>
    public static bool Exists([NotNullWhen(true)] this Component? subject) => subject is { IsDestroyed: false };
}
