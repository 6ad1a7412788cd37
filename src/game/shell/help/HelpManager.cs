namespace Zuvanta.Shell;

/// <summary>Shows pages of help. There are none yet.</summary>
public sealed class HelpManager : Component
{
    public static HelpManager? instance { get; private set; }

    /// <param name="isFirst">The page opens by itself.</param>
    public void StartHelpMOD(string helpID, bool isFirst) => OutGameAPIDataManager.instance?.ClearHelpPanelStatus();

    protected override void OnWake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
