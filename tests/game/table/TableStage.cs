namespace Zuvanta.Tests;

/// <summary>A table with the views of the seats and the turn's countdown.</summary>
public abstract class TableStage : BareTable
{
    protected readonly TimerObj2 turnTimer;
    protected readonly PlayViews views;

    protected TableStage()
    {
        Finish(CommonSE.LoadInstanceCoroutine());
        var timer = Countdown.Build(Place.Centre(176, 176, 0, -300));
        turnTimer = timer.Get<TimerObj2>()!;
        views = new(turnTimer);
        table.Children.Add([timer, .. views.OverTable, .. views.Windows]);
        driver.Frame();
    }
}
