namespace Zuvanta.Api;

// The way back from a match.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>The scene in which the player is outside of matches.</summary>
    public static string outGameSceneName => "75_outGame_main";

    /// <summary>The scene outside of matches opens at the battle menu.</summary>
    public static bool returnToBattle { get; private set; }

    /// <summary>Which page of the battle menu: "event", "dojo" or the usual one.</summary>
    public static string returnToBattleString { get; private set; } = "";

    public static void ReturnToBattleMenu(bool status, string stateString)
    {
        returnToBattle = status;
        returnToBattleString = stateString;
    }
}
