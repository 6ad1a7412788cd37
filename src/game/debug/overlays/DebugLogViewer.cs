namespace Zuvanta.Debug;

/// <summary>Shows the last messages of the log. It is switched off: it goes as soon as it wakes.</summary>
public sealed class DebugLogViewer : Component
{
    const int MostMessages = 200;

    int logcnt;

    public required ScrollView DebugWindow;
    public required Label tmpText;

    public void LoggedCallBack(string logstr, string stacktrace, int type)
    {
        if (logcnt > MostMessages) tmpText.Text = tmpText.Text[(tmpText.Text.IndexOf('\n') + 1)..];
        else logcnt++;
        tmpText.Text += logstr + "\n";
        DebugWindow.VerticalPosition = 0;
    }

    protected override void OnWake() => Object.Destroy();
}
