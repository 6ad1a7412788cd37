/*
 * Adds its name and the kind of call to a list owned by the test, so that several diaries sharing
 * one list show the order of calls across objects.
 */
namespace Zuvanta.Platform.Tests;

/// <summary>Writes down which of its calls came.</summary>
public class Diary(List<string> lines, string name = "") : Component
{
    protected override void OnWake() => lines.Add(name + "wake");
    protected override void OnEnable() => lines.Add(name + "enable");
    protected override void OnStart() => lines.Add(name + "start");
    protected override void OnFrame() => lines.Add(name + "frame");
    protected override void OnDisable() => lines.Add(name + "disable");
    protected override void OnDestroy() => lines.Add(name + "destroy");
}
