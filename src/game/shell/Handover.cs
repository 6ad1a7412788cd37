namespace Zuvanta.Shell;

/// <summary>What one scene has to tell the next.</summary>
public sealed class Handover
{
    bool loginNewsFinished;

    /// <summary>The login bonuses have been seen, though perhaps not yet the news.</summary>
    public bool HasShownBonus { get; private set; }

    /// <summary>The scene outside of matches opens at the battle menu.</summary>
    public bool ReturnsToBattle { get; private set; }

    /// <summary>Which page of the battle menu: "event", "dojo" or the usual one.</summary>
    public string BattlePage { get; private set; } = "";

    /// <summary>The home screen is to greet the player.</summary>
    public bool GreetsAtHome { get; set; } = true;

    /// <summary>The home screen is to speak of the login bonus.</summary>
    public bool SpeaksOfBonus { get; set; }

    public bool HasVisitedHome { get; set; }

    /// <summary>Whatever this sign-in has brought has been shown, so that the home screen can begin.</summary>
    public bool HasShownSignIn => HasShownBonus && loginNewsFinished;

    public void ReturnToBattle(bool status, string page)
    {
        ReturnsToBattle = status;
        BattlePage = page;
        if (status) GreetsAtHome = true;
    }

    public void FinishBonus() => HasShownBonus = true;

    public void FinishNews() => loginNewsFinished = true;

    public void BeginSignIn() => HasShownBonus = loginNewsFinished = false;
}
