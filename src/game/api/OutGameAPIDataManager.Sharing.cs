namespace Zuvanta.Api;

// Small services that screens outside of matches share: boxes, sounds, content, and what one scene has to tell the next.
public sealed partial class OutGameAPIDataManager
{
    bool loginBonusFinished, loginNewsFinished, visitedHomeScreen;

    /// <summary>The scene in which the player is outside of matches.</summary>
    public static string outGameSceneName => "75_outGame_main";

    /// <summary>The scene outside of matches opens at the battle menu.</summary>
    public bool returnToBattle { get; private set; }

    /// <summary>Which page of the battle menu: "event", "dojo" or the usual one.</summary>
    public string returnToBattleString { get; private set; } = "";

    /// <summary>The home screen is to greet the player.</summary>
    public bool playHomeVoice { get; private set; } = true;

    /// <summary>The home screen is to speak of the login bonus.</summary>
    public bool playLoginBonusVoice { get; private set; }

    /// <summary>1 shows the buttons for developers, −1 hides them.</summary>
    public int displayDebugButtons { get; private set; } = -1;

    /// <summary>Opens a message box with up to two buttons; the listener gets the index of the pressed one.</summary>
    public static MsgBox3? showMsgBox(string title, string text, string[] buttonTexts, Action<int>? listener = null) =>
        MsgBox3.Open(title, text, buttonTexts, listener);

    public static void PlayConfirmSE() => CommonSE.PlaySE(SEType.s_ok01);

    public static void PlayCancelSE() => CommonSE.PlaySE(SEType.s_cancel);

    public static void PlayBackSE() => CommonSE.PlaySE(SEType.s_return);

    public static void PlayMoveSE() => CommonSE.PlaySE(SEType.s_select01);

    /// <summary>Puts a copy of a template under a parent, at its own size times a factor.</summary>
    public void InstantiateSceneObject(string address, SceneObject parent, float scale, OutGameAPIRequestStatus<SceneObject> status) =>
        Run(loadAssetAsync<Template>(address, template => Finish(status, address, template == null ? null : Place(template, parent, scale))));

    /// <summary>Shows a picture on an object that has one.</summary>
    public void InstantiateSprite(string address, SceneObject target, OutGameAPIRequestStatus<Sprite> status) =>
        Run(loadAssetAsync<Sprite>(address, sprite =>
        {
            if (sprite != null && target.Exists() && target.Get<Picture>() is { } picture) picture.Sprite = sprite;
            Finish(status, address, sprite);
        }));

    /// <summary>Gives back what these two have loaded.</summary>
    public void ReleaseCatalogAssets() => aap().release(true);

    public void ReturnToBattleMenu(bool status, string stateString)
    {
        returnToBattle = status;
        returnToBattleString = stateString;
        if (!status) return;
        ClearMusic();
        playHomeVoice = true;
    }

    public void ClearHomeVoice() => playHomeVoice = false;

    public void ClearLoginBonusVoice() => playLoginBonusVoice = false;

    public void FinishLoginBonus() => loginBonusFinished = true;

    /// <summary>The login bonuses have been seen, though perhaps not yet the news.</summary>
    public bool IsLoginBonusShown => loginBonusFinished;

    public void FinishLoginNews() => loginNewsFinished = true;

    public void ResetLoginBonusFlag() => loginBonusFinished = loginNewsFinished = false;

    /// <summary>Whatever this sign-in has brought has been shown, so that the home screen can begin.</summary>
    public bool LoginBonusFinished() => loginBonusFinished && loginNewsFinished;

    public void VisitedInitialHomeScreen() => visitedHomeScreen = true;

    public bool ShowBattleScreenFirst() => visitedHomeScreen;

    public void ToggleDebugMode() => displayDebugButtons = -displayDebugButtons;

    static SceneObject? Place(Template template, SceneObject parent, float scale)
    {
        if (!parent.Exists()) return null;
        var copy = template.Place(parent);
        copy.Rect.Scale *= scale;
        return copy;
    }

    static void Finish<T>(OutGameAPIRequestStatus<T> status, string address, T? asset) where T : class
    {
        if (asset == null) DebugLogger.LogWarning($"{address} can't be shown.");
        (status.returnData, status.finished, status.failed) = (asset, asset != null, asset == null);
    }
}
