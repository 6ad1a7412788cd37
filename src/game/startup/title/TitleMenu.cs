namespace Zuvanta.Startup;

/// <summary>What a returning player can do at the title besides playing: leave the account, clear the downloads, write to the makers.</summary>
public sealed class TitleMenu : Component
{
    const string ContactAddress = "pages/contact";

    /// <summary>Signs in for the pair with which the account can be taken up again.</summary>
    public LoginManager Login { get; set; } = null!;

    public static void onInformation()
    {
        CommonSE.PlaySE(SEType.s_ok01);
        PageWindow.start("お問い合わせ", ContactAddress, SEType.s_cancel);
    }

    /// <summary>The game server's own page, or the one to which it leads.</summary>
    public static void OpenOfficialPage()
    {
        CommonSE.PlaySE(SEType.s_ok01);
        if (!Desktop.OpenPage(serverURL + "/")) showMsgBox("公式ページ", $"ブラウザーで開けませんでした。\n{serverURL}", [GlobalStates.GetLocalizedString("CLOSE")]);
    }

    public void Open()
    {
        CommonSE.PlaySE(SEType.s_ok01);
        TitleMenuWindow.start(this);
    }

    public void ClearCache() => showMsgBox("キャッシュクリア",
        "<b>キャッシュクリアしますか？</b>\nダウンロード済みのデータを削除し、再度ダウンロードし直します。\n<color=red>※セーブデータは削除されません。</color> ", ["キャンセル", "OK"], static choice =>
        {
            if (choice != 1) return;
            BGM.Stop();
            MemoryManager.gc();
            BundleCache.Clear();
            TitleScene.RebootScene();
        });

    /// <summary>Asks first, and shows on request how to come back to the account.</summary>
    public void onLogout() => LogoutWindow.start(Login, static () =>
    {
        SettingsSaveDataManager.LoadLocalSaveData().fbname = "";
        SettingsSaveDataManager.SaveLocalSaveData();
        showMsgBox("ログアウト完了", "ログアウトしました。\nアプリを再起動します。", [GlobalStates.GetLocalizedString("CLOSE")], static _ => TitleScene.RebootScene());
    });
}
