namespace Zuvanta.Server.Players;

/// <summary>What the player has told of others.</summary>
sealed class Reports : IPlayerState
{
    public static string Name => "reports";

    public List<Report> made = [];

    public sealed class Report
    {
        public long time;
        public string room = "", target = "", reason = "";
    }
}
