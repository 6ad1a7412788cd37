namespace Zuvanta.Shell;

// Help for a player who need not be the one who is signed in.
public sealed partial class HelpManager
{
    public void StartHelp(string userID, int rank, string helpID, bool isFirst) => Run(LoadHelpAsync(userID, rank, helpID, isFirst));

    public Steps LoadHelpAsync(string userID, int rank, string helpID, bool isFirst) => PrepareHelpPanel(userID, rank, helpID, isFirst);
}
