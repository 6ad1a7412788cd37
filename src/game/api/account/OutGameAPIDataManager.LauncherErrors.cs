namespace Zuvanta.Api;

// What players from a store's launcher are told when that has refused them.
public sealed partial class OutGameAPIDataManager
{
    const string CheckConnection = "電波強度、ネットワーク設定などを\n確認してください。";

    /// <summary>Tells of the launcher's result, and goes to the title or ends the game where there is no other way.</summary>
    public Steps showErrorMessageAsyncDMM(int code)
    {
        isErrorMessageBusy = true;
        var (title, text, buttons, after) = LauncherMessageOf(code);
        yield return MsgBox3.Ask(title, text, buttons);
        if (after == AfterError.Title) yield return Wait.For(goToTitleAsync());
        if (after == AfterError.End) App.Quit();
        isErrorMessageBusy = false;
    }

    static (string Title, string Text, string[] Buttons, AfterError After) LauncherMessageOf(int code) => code switch
    {
        0 => ("通信エラー", CheckConnection, ["OK"], AfterError.Nothing),
        100 or 101 or 102 => ("", $"再接続が必要です。\nタイトルへ戻ります。\n(code: {code})", ["OK"], AfterError.Title),
        901 => ("", $"メンテナンス中\n再接続が必要です。\nタイトルへ戻ります。\n(code: {code})", ["OK"], AfterError.Title),
        -1 => ("", $"ログインに失敗しました。\nアプリを終了します。\n(code: {code})", ["OK"], AfterError.End),
        < 0 => ("通信エラー", CheckConnection, ["キャンセル", "リトライ"], AfterError.Nothing),
        _ => ("サーバーエラー", $"しばらくしてから再度お試しください。\n(code: {code})", ["キャンセル", "リトライ"], AfterError.Nothing),
    };

    enum AfterError { Nothing, Title, End }
}
