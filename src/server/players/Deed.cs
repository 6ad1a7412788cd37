namespace Zuvanta.Server.Players;

/// <summary>
/// What players do that goals count, by the number under which games know it. The first ones have four counters in a row: ever, today, and both for
/// the girl who plays.
/// </summary>
enum Deed
{
    Matches = 1,
    WonMatches = 5,
    WonRounds = 9,

    // Games report these themselves.
    Koikoi = 13,
    Presents = 17,
    FirstYaku = 21,
    RuleMovie = 87,
    Staging = 89,
    Points = 95,

    // Read from what the player has; nobody has to count them.
    Visits = 92,
    Outfits = 102,
    Stories = 103,
    Rank = 105,
    GirlsLevel = 106,
    CardLevels = 107,
    Supports = 109,

    Defeats = 101,
    Draws = 104,
    Monsters = 108,

    // Of the festival that is on; they begin anew every week.
    FestivalMedals = 110,
    FestivalMonsters = 111,

    // Of the week.
    MatchesOfWeek = 112,
    WonRoundsOfWeek = 113,
}
