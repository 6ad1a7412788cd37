/*
 * Picks the picture for a goal from the number of its counter. IconOf has MissionManager turn the
 * counter into a deed and matches that to an asset path, which it returns without loading
 * anything.
 */
namespace Zuvanta.Rewards;

/// <summary>The pictures of what goals are about, by the counter that they go by.</summary>
static class GoalSubjects
{
    /// <summary>A plain red tile, on which the word for a win is written.</summary>
    public const string Won = "Result/round_won";

    /// <summary>
    /// The order must follow the deeds from Goko to Kuttsuki, since IconOf finds a name by its
    /// position.
    /// </summary>
    static readonly string[] yaku =
        ["gokou", "youkou", "ameyoukou", "sankou", "hanami", "tukimi", "nomi", "inosikatyou", "akatan", "aotan", "buku", "tane", "tan", "kasu", "teyotu", "kutuki"];

    /// <summary>
    /// Deeds in that range lie BlockSize apart, so the distance from Goko divided by it is the
    /// index: three blocks on gives sankou. A deed without an arm gets the general mission picture.
    /// </summary>
    public static string IconOf(int counter) => MissionManager.DeedOf(counter) switch
    {
        Deed.Matches or Deed.MatchesOfWeek => "ui/icon-battle",
        Deed.WonMatches or Deed.WonRounds or Deed.WonRoundsOfWeek => Won,
        Deed.Koikoi => "ui/icon-koikoi",
        Deed.Presents => "ui/icon-present",
        >= Deed.Goko and <= Deed.Kuttsuki and var made => "ui/yaku-" + yaku[(made - Deed.Goko) / MissionManager.BlockSize],
        Deed.RuleFilm => "ui/icon-rules",
        Deed.Profile => "ui/icon-profile",
        Deed.Staging => "ui/icon-staging",
        Deed.Visits => "ui/icon-calendar",
        Deed.Points => "ui/icon-points",
        Deed.Defeats => "ui/icon-daruma",
        Deed.Outfits => "ui/icon-outfit",
        Deed.Stories => "ui/icon-story",
        Deed.Draws => "ui/icon-shrine",
        Deed.Rank => "ui/icon-ranking",
        Deed.GirlsLevel => "ui/icon-heart",
        Deed.CardLevels => "ui/icon-polish",
        Deed.Monsters or Deed.FestivalMonsters => "ui/icon-storm",
        Deed.Supports => "ui/icon-drum",
        Deed.FestivalMedals => "items/20110001",
        _ => "ui/icon-mission",
    };
}
