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
