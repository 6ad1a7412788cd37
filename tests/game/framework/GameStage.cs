using System.Numerics;

namespace Zuvanta.Tests;

/// <summary>An empty scene on which the services of the game run and every error fails the test.</summary>
public abstract class GameStage
{
    protected const float Frame = 1 / 60f;

    protected readonly Driver driver;

    protected GameStage()
    {
        ForgetOthers();
        driver = new Driver();
        Stage.ErrorHandler = static (error, source) => throw new InvalidOperationException($"{source}", error);
        Finish(MsgBox3.InitCoroutine());
        Finish(Fade3.InitCourutine2());
        Fade3.GetInstance()!.StartFadeIn(0, false);
    }

    /// <summary>The test before may have left a match, even one in a room that is gone or only being loaded, other options, and no server or another one.</summary>
    internal static void ForgetOthers()
    {
        GlobalStates.gameStates.Clear();
        GlobalStates.gameConfig2.Clear();
        GlobalStates.networkDataRoomObj.Clear();
        GlobalStates.networkDataSetting.Clear();
        GlobalStates.networkDataUserInfo.Clear();
        OutGameAPIDataManager.serverURL = "http://localhost";
        OutGameAPIDataManager.isTestSvr = GlobalStates.isDebugDisp = false;
        MatchHeadStart.End();
        Catalogue.Slowness = null;
    }

    /// <summary>For <see cref="Driver.BeforeFrame"/>: stage time stands still while a server has something to answer.</summary>
    protected static void AwaitRequests() => SpinWait.SpinUntil(static () => WebRequest.Running == 0, TimeSpan.FromSeconds(20));

    /// <summary>Runs steps to their end, as a loading screen does.</summary>
    protected void Finish(IEnumerator<Wait> steps)
    {
        var routine = Stage.Place(new SceneObject("host") { Components = { new Host() } }).Get<Host>()!.Run(steps);
        Assert.True(driver.WaitUntil(() => routine.IsDone));
    }

    /// <summary>A button in the middle of the scene, or lower, that notes its presses.</summary>
    protected static Button AddButton(string name, List<string> pressed, float y = 0, SceneObject? parent = null)
    {
        var button = Kit.PrimaryButton(name, name, Kit.ButtonAt(0, y), subject => pressed.Add(subject.Name));
        return Stage.Place(button, parent).Get<Button>()!;
    }

    protected void GoBack() => driver.Press(Key.Escape);

    /// <summary>Flicks some way, and lets what comes of it end.</summary>
    /// <param name="rest">Seconds for which the finger keeps still on the way.</param>
    protected void Flick(Vector2 from, Vector2 way, float rest = 0)
    {
        Input.Feed.Move(Stage.WorldToScreen(from));
        Input.Feed.Press(PointerButton.Left);
        for (int i = 1; i <= 4; i++)
        {
            driver.Wait(i == 3 ? rest : 0);
            driver.Frame();
            Input.Feed.Move(Stage.WorldToScreen(from + way * i / 4));
        }
        driver.Frame();
        Input.Feed.Release(PointerButton.Left);
        driver.Wait(0.6f);
    }

    protected static bool IsVisible(string path) => Driver.Find(path) is { } found && Group.AlphaOf(found) > 0;

    protected static string TextOf(string path) => Driver.Find(path)!.Get<Label>()!.Text;

    sealed class Host : Component;
}
