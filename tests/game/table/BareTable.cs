namespace Zuvanta.Tests;

/// <summary>A table on which nothing lies yet, with something to press below whatever a test puts over it.</summary>
public abstract class BareTable : GameStage, IDisposable
{
    protected readonly SceneObject table = new("table") { Place = Place.Fill(), Components = { new GameInput(), new InputTargetManager(), new GameInputTarget() } };

    protected static RuleSettingKoikoi Rules => GlobalStates.gameStates.GetRuleSettingKoikoi();

    protected BareTable()
    {
        Forget();
        GlobalStates.think.Init(Think.RuleType.Koikoi, 1);
        GlobalStates.think.GetStatus();
        AddButton("below", [], -700);
        Stage.Place(table);
    }

    public void Dispose() => Forget();

    /// <summary>Whether the buttons and the cards of the table can be used.</summary>
    protected bool IsTableFree()
    {
        // A claim on the input counts from the next frame on.
        driver.Frame();
        return Driver.IsReachable(Driver.Find("below")!) && GameInput.GetInstance()!.IsActiveTarget(table);
    }

    static void Forget()
    {
        GlobalStates.networkDataSetting.Clear();
        GlobalStates.networkDataRoomObj.Clear();
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
    }
}
