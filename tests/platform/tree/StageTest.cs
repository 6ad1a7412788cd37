namespace Zuvanta.Platform.Tests;

/// <summary>Gives each test an empty stage on which every error fails the test.</summary>
public abstract class StageTest
{
    protected StageTest()
    {
        Stage.Reset();
        Stage.ErrorHandler = (error, source) => throw new InvalidOperationException($"{source}", error);
        Stage.SetScreen(540, 960);
    }

    protected static void Frames(int count, float seconds = 0.02f)
    {
        for (int i = 0; i < count; i++) Stage.Step(seconds);
    }
}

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
