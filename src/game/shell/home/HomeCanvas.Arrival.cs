namespace Zuvanta.Shell;

// What the player sees on coming home, each thing only once. Whoever leaves in the middle finds the rest on the next visit.
public sealed partial class HomeCanvas
{
    /// <summary>The page of help for somebody who has just moved in.</summary>
    const string HomeHelp = "100001";

    /// <summary>The arrival is over, so that she chatters.</summary>
    bool canPlayIdleVoice;

    /// <summary>The news have been checked, which is done once for each time that the house is entered.</summary>
    bool hasCheckedNews;

    Steps AwaitLoginBonus()
    {
        mainPanel.ActiveSelf = false;
        // The parts of the screen are switched on after it.
        yield return Wait.Frame;
        Client.ClearLoginBonusVoice();
        var characters = Client.characterData == null ? Client.Ask<CharacterJSONFormat>(Client.GetFirstSelectList) : null;
        var userData = Client.HandleGetUserData();

        bool isLoginBonusViewed = !Client.LoginBonusFinished() && LoginBonusChecker.loginBonusInfoBase != null;
        if (isLoginBonusViewed)
        {
            yield return Wait.Until(() => Client.loginBonusFinished);
            if (CommonWindowModalBanner.start() is { } banner) yield return banner;
        }
        if (!hasCheckedNews) Client.Run(NewsPanelController.StartForHome());
        hasCheckedNews = true;
        yield return Wait.Until(static () => Client.LoginBonusFinished());
        yield return Wait.For(loginStoryAsync(isLoginBonusViewed));
        if (characters != null) yield return characters;
        if (userData != null) yield return userData;
        mainPanel.ActiveSelf = true;
        Run(LoadChara());
        if (Client.OpenAutoHelp(HomeHelp)) yield return Wait.Until(static () => !Client.helpPanelOpen);
        yield return Wait.For(GachaController.History.showAsync());
        greeting = Run(PlayHomeVoiceCoroutine(forcePlay: false));
        canPlayIdleVoice = true;
    }
}
