namespace Zuvanta.Startup;

/// <summary>Takes the pair with which an account is taken up again on this machine.</summary>
public sealed class RestoreWindow() : SmallWindow("First/restore")
{
    UserCreationFirstPanel panel = null!;
    TextField? id, password;

    protected override bool NeedsPlayer => false;

    public static RestoreWindow start(UserCreationFirstPanel panel)
    {
        var window = start<RestoreWindow>();
        window.panel = panel;
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        id = window.FindDeep("restoreUsernameInput")!.Get<TextField>()!;
        password = window.FindDeep("restorePasswordInput")!.Get<TextField>()!;
        id.Submitted += _ => Type(password);
        password.Submitted += _ => Restore(id.Text.Trim(), password.Text.Trim());
        window.Find<Button>("restoreButton")!.Bound = _ => Restore(id.Text.Trim(), password.Text.Trim());
        id.Focus();
        return window.Find<Button>("button_cancel")!;
    }

    /// <summary>Tab leads from either line to the other.</summary>
    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.Tab) && m_mode == MODE_MAIN && !Canvas.IsCovered(Object)) Type(id!.IsFocused ? password! : id);
    }

    /// <summary>From the next frame on: what has come with the key belongs to the line before.</summary>
    static void Type(TextField line) => Dispatcher.Post(line.Focus);

    void Restore(string id, string password)
    {
        if (m_mode != MODE_MAIN) return;
        bool isWhole = id.Length > 0 && password.Length > 0;
        CommonSE.PlaySE(isWhole ? SEType.s_ok01 : SEType.s_miss);
        if (!isWhole) return;
        panel.Run(panel.RestoreAccount(id, password, restored =>
        {
            if (restored) stop();
        }));
    }
}
