namespace Zuvanta.Api;

// What the player is told when a request has failed, and the way back to the title.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Stands in place of an HTTP status for a request that got no connection.</summary>
    public const int NoConnection = 0;

    const int Maintenance = 503, NoRoom = 507;

    /// <summary>A box about a failure is open; further ones wait.</summary>
    bool isErrorMessageBusy;

    /// <summary>The scene in which the player signs in.</summary>
    public static string loginSceneName => "TitleScene";

    /// <summary>Tells of a failed request. The player may have it repeated if it can be, and goes to the title otherwise.</summary>
    public Steps showErrorMessageAsync(OutGameAPIRequestStatus status)
    {
        yield return Wait.Until(() => !isErrorMessageBusy);
        isErrorMessageBusy = true;
        var (title, text, isFinal) = MessageOf(status.responseCode);
        bool canRetry = !isFinal && status.completed != null && Stage.SceneName != loginSceneName;
        var answer = MsgBox3.Ask(title, text, canRetry ? ["タイトルへ", "再接続"] : ["OK"]);
        yield return answer;
        if (answer.Choice < 0 && canRetry)
        {
            // The scene has changed meanwhile, and nobody is there any more who needs the reply.
            status.completed!(false);
            isErrorMessageBusy = false;
        }
        else if (answer.Choice == 1)
        {
            status.completed!(true);
            isErrorMessageBusy = false;
        }
        else yield return Wait.For(goToTitleAsync());
    }

    /// <summary>Leaves everything and shows the title, which drops whatever is still asked of the server.</summary>
    public Steps goToTitleAsync()
    {
        StopMusic();
        if (Get<ReauthorizationController>() is { } change) yield return Wait.For(change.StartFadeOut(loginSceneName));
        isErrorMessageBusy = false;
    }

    /// <summary>Tells the player when the sign-in service has refused a new one.</summary>
    public void CheckFailedRegistration()
    {
        if (SignInServiceMod.instance is not { creationFailed: true } signIn) return;
        signIn.creationFailed = false;
        KeepAccount("", "");
        HandleServerError(NoConnection, null, null);
    }

    /// <summary>The third value tells that trying again can't help.</summary>
    static (string Title, string Text, bool IsFinal) MessageOf(long code) => code switch
    {
        100 or 101 or 102 or 401 or 403 => ("データが更新されました", $"タイトルへ戻ります。\n(code: {code})", true),
        400 => ("アカウントが見つかりません", $"アカウントが削除または停止された\n可能性がございます。\n異議がある場合はお問い合わせください。\n(code: {code})", true),
        409 => ("DMMアカウントが異なります", $"正しいアカウントでログインしてください。\n(code: {code})", true),
        502 => ("メンテナンス中", $"毎朝3:55～04:00は\n定期メンテナンスです。\n(code: {code})", true),
        Maintenance => ("メンテナンス中", $"ただいまメンテナンス中です。\nタイトルへ戻ります。\n(code: {code})", true),
        NoRoom => ("保存できません", $"ディスクに空きがなく、\n保存できませんでした。\n{ApiSettings.Current.DataFolder}".TrimEnd(), false),
        NoConnection => (MsgBox3.NoNetworkTitle, MsgBox3.NoNetworkText, false),
        _ => ("通信失敗", $"しばらくしてから再度お試しください。\n(code: {code})", false),
    };
}
