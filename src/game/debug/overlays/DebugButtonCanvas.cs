namespace Zuvanta.Debug;

/// <summary>A button at the title that switches what developers see on and off. Players never meet the server for which it appears.</summary>
public sealed class DebugButtonCanvas : Component
{
    public required SceneObject allParent;
    public required Label dispText;

    public bool IsInit { get; private set; }

    public static DebugButtonCanvas? GetInstance() => Stage.Find<DebugButtonCanvas>();

    /// <summary>Called when the server has been asked which one it is; only the first time counts.</summary>
    public void Init()
    {
        if (IsInit) return;
        IsInit = true;
        allParent.ActiveSelf = GlobalStates.isDebugDisp = OutGameAPIDataManager.isTestSvr;
        Refresh();
    }

    /// <summary>Bound to the button.</summary>
    public void OnChangeButtonClick(SceneObject sender)
    {
        GlobalStates.isDebugDisp = !GlobalStates.isDebugDisp;
        Refresh();
    }

    protected override void OnWake() => allParent.ActiveSelf = false;

    void Refresh() => dispText.Text = GlobalStates.isDebugDisp ? "Debug Disp:ON" : "Debug Disp:OFF";
}
