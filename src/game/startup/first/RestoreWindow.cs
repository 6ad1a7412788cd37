namespace Zuvanta.Startup;

/// <summary>Takes the pair with which an account is taken up again on this machine.</summary>
public sealed class RestoreWindow() : SmallWindow("First/restore")
{
    UserCreationFirstPanel panel = null!;

    protected override bool NeedsPlayer => false;

    public static RestoreWindow start(UserCreationFirstPanel panel)
    {
        var window = start<RestoreWindow>();
        window.panel = panel;
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        TextField id = window.FindDeep("restoreUsernameInput")!.Get<TextField>()!, password = window.FindDeep("restorePasswordInput")!.Get<TextField>()!;
        window.Find<Button>("restoreButton")!.Bound = _ =>
        {
            if (m_mode != MODE_MAIN) return;
            bool isWhole = id.Text.Length > 0 && password.Text.Length > 0;
            CommonSE.PlaySE(isWhole ? SEType.s_ok01 : SEType.s_miss);
            if (!isWhole) return;
            panel.Run(panel.RestoreAccount(id.Text.Trim(), password.Text.Trim(), restored =>
            {
                if (restored) stop();
            }));
        };
        id.Focus();
        return window.Find<Button>("button_cancel")!;
    }
}
