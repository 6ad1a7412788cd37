namespace Zuvanta.Rewards;

// What goals count. The game and its server number it alike.
public static partial class MissionManager
{
    /// <summary>Up to the last yaku each deed has so many counters in a row: ever, today, and both again for the girl who plays.</summary>
    public const int BlockSize = 4;

    /// <summary>A deed: what players do that goals count, by the number of its first counter.</summary>
    public enum VariableID
    {
        Matches = 1, WonMatches = 5, WonRounds = 9, Koikoi = 13, Presents = 17,

        // The yaku have the names that the engine gives them.
        Goko = 21, Shiko = 25, AmeShiko = 29, Sanko = 33, HanamideIppai = 37, TsukimideIppai = 41, Nomi = 45, Inoshikacho = 49,
        Akatan = 53, Aotan = 57, Akaaotan = 61, Tane = 65, Tan = 69, Kasu = 73, Teshi = 77, Kuttsuki = 81,

        RuleFilm = 87, Profile = 88, Staging = 89, Points = 95,

        // Read from what the player has; nobody has to count them.
        Visits = 92, Outfits = 102, Stories = 103, Rank = 105, GirlsLevel = 106, CardLevels = 107, Supports = 109,

        Defeats = 101, Draws = 104, Monsters = 108,

        // From here on all begin anew every week, and with it every festival.
        FestivalMedals = 110, FestivalMonsters = 111, MatchesOfWeek = 112, WonRoundsOfWeek = 113,
    }

    public static VariableID DeedOf(int counter) => (VariableID)(counter < (int)VariableID.Kuttsuki + BlockSize ? counter - (counter - 1) % BlockSize : counter);

    /// <summary>Whether games report it; the server counts everything else itself.</summary>
    public static bool IsReported(int counter) => DeedOf(counter) is >= VariableID.Koikoi and <= VariableID.Staging or VariableID.Points;

    public static bool IsOfDay(int counter) => DeedOf(counter) <= VariableID.Kuttsuki && counter % 2 == 0;

    public static bool IsOfWeek(int counter) => DeedOf(counter) >= VariableID.FestivalMedals;
}
