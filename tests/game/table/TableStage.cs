using Zuvanta.Table;

namespace Zuvanta.Tests;

/// <summary>A bare table with the views of the seats, the turn's countdown, and something below to press.</summary>
public abstract class TableStage : GameStage
{
    protected readonly TimerObj2 turnTimer;
    protected readonly PlayViews views;

    readonly SceneObject table;

    protected TableStage()
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        GlobalStates.think.Init(Think.RuleType.Koikoi, 1);
        GlobalStates.think.GetStatus();
        Finish(CommonSE.LoadInstanceCoroutine());
        AddButton("below", [], -700);
        var timer = Countdown.Build(Place.Centre(176, 176, 0, -300));
        turnTimer = timer.Get<TimerObj2>()!;
        views = new(turnTimer);
        table = Stage.Place(new SceneObject("play")
        {
            Place = Place.Fill(),
            Components = { new GameInput(), new InputTargetManager(), new GameInputTarget() },
            Children = { timer, views.OverTable, views.Windows },
        });
        driver.Frame();
    }

    protected static RuleSettingKoikoi Rules => GlobalStates.gameStates.GetRuleSettingKoikoi();

    protected static string TextOf(string path) => Driver.Find(path)!.Get<Label>()!.Text;

    /// <summary>Whether the buttons and the cards of the table can be used.</summary>
    protected bool IsTableFree() => Driver.IsReachable(Driver.Find("below")!) && GameInput.GetInstance()!.IsActiveTarget(table);
}
