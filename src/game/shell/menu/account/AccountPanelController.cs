namespace Zuvanta.Shell;

/// <summary>Shows the pair with which the account can be taken to another machine, and lets the player give the account up.</summary>
public sealed class AccountPanelController() : SmallWindow("Menu/account")
{
    /// <summary>The pair; empty until it has come. It is never kept on this machine.</summary>
    string userID = "", password = "";

    Routine? deletion;

    /// <summary>Where this window comes from, and which leads out of the house.</summary>
    public MenuController Menu { get; set; } = null!;

    protected override Button Build(SceneObject window)
    {
        Run(UpdateData());
        Reveal(window.Find("userID")!, () => userID);
        Reveal(window.Find("password")!, () => password);
        window.Find<Button>("delete")!.Bound = _ =>
        {
            if (m_mode != MODE_MAIN || deletion is { IsDone: false }) return;
            PlayMoveSE();
            deletion = Run(DeleteAccountCoroutine());
        };
        return window.Find<Button>("button_close")!;
    }

    /// <summary>A tap shows the value, as soon as it is there, and copies it.</summary>
    void Reveal(SceneObject row, Func<string> value)
    {
        var cover = row.Find<Button>("cover")!;
        cover.Bound = _ =>
        {
            PlayConfirmSE();
            Run(Prepare());
        };

        Steps Prepare()
        {
            cover.Interactable = false;
            yield return Wait.Until(() => value().Length > 0);
            cover.Object.ActiveSelf = false;
            row.Find<Label>("text")!.Text = value();
            row.Find("copied")!.ActiveSelf = true;
            Clipboard.Text = value();
        }
    }

    Steps UpdateData()
    {
        var pair = Client.Ask<UserCopyResponseFormat>(Client.PostUserCopyCoroutine);
        yield return pair;
        if (pair.returnData is { } reply) (userID, password) = (reply.copy_user_id, reply.copy_password);
    }

    /// <summary>Asks twice. Nothing is forgotten here before the server has agreed.</summary>
    Steps DeleteAccountCoroutine()
    {
        while (true)
        {
            var warning = MsgBox3.Ask("アカウント削除", "名前も、娘のレベルも、札絵も、\nぜんぶ消えます。元には戻せません。", "やめる", "次へ");
            yield return warning;
            if (warning.Choice != 1) yield break;
            var last = MsgBox3.Ask("アカウント削除", "ほんとうに、消しますか？", "もどる", "削除する");
            yield return last;
            if (last.Choice == 1) break;
            if (last.Choice < 0) yield break;
        }
        var request = Client.Ask<bool>(Client.DeleteUser);
        yield return Wait.For(ConnectEffect.During(request));
        if (request.finished) Leave();
        else yield return MsgBox3.Tell("", "いまは削除できませんでした。\nしばらくしてから、もう一度お試しください。");
    }

    /// <summary>Without an account the title begins with a new player.</summary>
    void Leave()
    {
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        (saved.fbname, saved.fbpass) = ("", "");
        SettingsSaveDataManager.SaveLocalSaveData();
        Menu.LeaveForTitle();
    }
}
