namespace Zuvanta.Shell;

/// <summary>What one scene has to tell the next.</summary>
public sealed class Handover
{
    bool loginNewsFinished;

    /// <summary>The login bonuses have been seen, though perhaps not yet the news.</summary>
    public bool loginBonusFinished { get; private set; }

    /// <summary>The scene outside of matches opens at the battle menu.</summary>
    public bool returnToBattle { get; private set; }

    /// <summary>Which page of the battle menu: "event", "dojo" or the usual one.</summary>
    public string returnToBattleString { get; private set; } = "";

    /// <summary>The home screen is to greet the player.</summary>
    public bool playHomeVoice { get; set; } = true;

    /// <summary>The home screen is to speak of the login bonus.</summary>
    public bool playLoginBonusVoice { get; set; }

    public bool visitedHomeScreen { get; set; }

    /// <summary>Whatever this sign-in has brought has been shown, so that the home screen can begin.</summary>
    public bool HasShownSignIn => loginBonusFinished && loginNewsFinished;

    public void ReturnToBattle(bool status, string page)
    {
        returnToBattle = status;
        returnToBattleString = page;
        if (status) playHomeVoice = true;
    }

    public void FinishBonus() => loginBonusFinished = true;

    public void FinishNews() => loginNewsFinished = true;

    public void BeginSignIn() => loginBonusFinished = loginNewsFinished = false;
}
