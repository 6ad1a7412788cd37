namespace Zuvanta.Server.Players;

/// <summary>How far the player has come in the practice hall. A run goes on until there are enough wins or losses, however long that takes.</summary>
sealed class DojoRun : IPlayerState
{
    public static string Name => "dojo";

    /// <summary>Never falls.</summary>
    public int dan;

    public int wins, losses;

    /// <summary>A run has begun and isn't over.</summary>
    public bool is_open;

    /// <summary>The outfit that plays the whole run; empty for whichever the player chooses.</summary>
    public string outfit = "";

    /// <summary>The match that is being played; empty for none. No other one counts.</summary>
    public string match = "";

    /// <summary>The match by which the last run was lost, as long as that can be taken back.</summary>
    public string lost_match = "";

    /// <summary>Begins a match, and a new run if there is none.</summary>
    public void Begin(string room)
    {
        if (!is_open) (is_open, wins, losses, outfit) = (true, 0, 0, "");
        (match, lost_match) = (room, "");
    }

    /// <summary>Counts the end of a match; true if the dan rises by it.</summary>
    /// <param name="lead">Above 0 for a win, below 0 for a defeat.</param>
    /// <param name="isDouble">A win counts as two.</param>
    public bool Count(int lead, bool isDouble, CompetitionTable terms)
    {
        if (lead > 0) wins += isDouble ? 2 : 1;
        if (lead < 0) losses++;
        bool hasRisen = wins >= terms.Wins;
        if (hasRisen) dan++;
        else if (losses >= terms.Losses) lost_match = match;
        is_open = !hasRisen && lost_match.Length == 0;
        match = "";
        return hasRisen;
    }

    /// <summary>Takes back the defeat that has ended the run; false if it isn't the last thing that has happened here.</summary>
    public bool Return(string room)
    {
        if (lost_match.Length == 0 || lost_match != room) return false;
        losses--;
        (is_open, lost_match) = (true, "");
        return true;
    }
}
