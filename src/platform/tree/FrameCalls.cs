/*
 * Finds out by reflection whether a component's type overrides OnFrame or OnLateFrame, and keeps
 * the answer per type, as it can't change.
 */
using System.Reflection;

namespace Zuvanta.Platform;

/// <summary>Which of the calls of a frame a type of component wants.</summary>
static class FrameCalls
{
    static readonly Dictionary<Type, (bool Frame, bool Late)> Known = [];

    public static (bool Frame, bool Late) Of(Component component)
    {
        var type = component.GetType();
        if (!Known.TryGetValue(type, out var calls))
            Known[type] = calls = (Overrides(type, "OnFrame"), Overrides(type, "OnLateFrame"));
        return calls;
    }

    /// <summary>
    /// Without an override the lookup ends at Component itself; the empty parameter list passes
    /// over overloads.
    /// </summary>
    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType != typeof(Component);
}
