using System.Globalization;

namespace Zuvanta.Server.Players;

/// <summary>
/// One of those who fill the rankings and sit in for missing opponents. Nothing is kept of them: who one is follows from her number, and what she has
/// done on a day from that and the date. So a look back shows the same each time.
/// </summary>
sealed class ComputerPlayer
{
    const string Prefix = "C";

    /// <summary>Throws of the dice that don't belong to a day.</summary>
    const int OfSkill = -1, OfGirl = -2, OfTitle = -3, OfSupport = -4;

    /// <summary>Share of matches that end in a draw.</summary>
    const double Drawn = 0.02;

    readonly GameTables tables;
    readonly int number, habitIndex;

    /// <summary>The share of matches that she wins.</summary>
    readonly double strength;

    public ComputerPlayer(GameTables tables, int number)
    {
        (this.tables, this.number) = (tables, number);
        var dice = new Dice(number, OfSkill);
        int lot = dice.Next(100);
        habitIndex = Array.FindIndex(Table.Habits, habit => (lot -= habit.Percent) < 0);
        // Most are near the middle.
        strength = Table.Wins[0] + (Table.Wins[1] - Table.Wins[0]) * (dice.Next() + dice.Next()) / 2;
    }

    public string Id => Prefix + number.ToString();

    public string Name => Table.NameOf(number);

    /// <summary>The one who always plays for her.</summary>
    public string Girl => tables.Girls.Keys.ElementAt(new Dice(number, OfGirl).Next(tables.Girls.Count));

    /// <summary>Whoever plays more has a finer one.</summary>
    public string Outfit => Appearance.OutfitFor(tables, Girl, habitIndex);

    public string Title
    {
        get
        {
            var dice = new Dice(number, OfTitle);
            return dice.Pick(tables.Titles.HalvesOf(1)).Text + dice.Pick(tables.Titles.HalvesOf(2)).Text;
        }
    }

    /// <summary>The girls whom she supports, her own first, and how much.</summary>
    public Dictionary<string, int> Badges
    {
        get
        {
            var dice = new Dice(number, OfSupport);
            var badges = new Dictionary<string, int>();
            int count = habitIndex + dice.Next(2);
            for (string girl = Girl; badges.Count < count; girl = dice.Pick([.. tables.Girls.Keys.Except(badges.Keys)])) badges[girl] = 1 + dice.Next(habitIndex + 2);
            return badges;
        }
    }

    RankingTable.ComputerTable Table => tables.Rankings.Computers;

    RankingTable.Habit Habit => Table.Habits[habitIndex];

    public static IEnumerable<ComputerPlayer> All(GameTables tables) => Enumerable.Range(0, tables.Rankings.Computers.Count).Select(number => new ComputerPlayer(tables, number));

    /// <summary>None if the id is somebody else's.</summary>
    public static ComputerPlayer? Find(GameTables tables, string id) =>
        id.StartsWith(Prefix, StringComparison.Ordinal) && int.TryParse(id.AsSpan(Prefix.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int number)
        && number < tables.Rankings.Computers.Count ? new(tables, number) : null;

    /// <summary>A player rises fast at first, and has all levels of all girls in the end.</summary>
    public int LevelAfter(int matches) => 1 + (int)Math.Min(Math.Pow(matches, 0.75), tables.Girls.Count * (tables.Levels.Caps[^1] - 1));

    /// <summary>How much of a deed she has done in some days; none if she hasn't taken part.</summary>
    public long? CountOf(Work work, string deed, int first, int last)
    {
        if (deed == Standings.Score) return ScoreAt(work);
        var record = Play(work, first, last);
        var (matches, count) = deed switch
        {
            Standings.Wins => (record.Matches, record.Wins),
            Standings.Medals => (record.Festivals, record.Medals),
            _ => (record.Competitions, record.Dans),
        };
        return matches > 0 ? count : null;
    }

    /// <summary>What she has done from one day to another, as far as it has happened by now.</summary>
    public Record Play(Work work, int first, int last)
    {
        var (record, won, lost) = (new Record(), 0, 0);
        var (medals, dans) = (tables.Get<FestivalTable>().Medals, tables.Get<CompetitionTable>());
        for (int day = first; day <= Math.Min(last, work.Today); day++)
        {
            var dice = new Dice(number, day);
            if (dice.Next() >= Habit.Days) continue;
            int matches = CountOn(day, ref dice);
            if (day == work.Today) matches = CountUntil(work, matches);
            if (matches > 0) record.Days++;
            for (int match = 0; match < matches; match++)
            {
                double result = dice.Next(), place = dice.Next();
                bool isWon = result < strength, isLost = !isWon && result < 1 - Drawn;
                record.Matches++;
                if (isWon) record.Wins++;
                if (isLost) record.Losses++;
                if (place < Table.Festivals)
                {
                    record.Festivals++;
                    record.Medals += medals.Played + (isWon ? medals.Won : 0) + dice.Next(medals.Most + 1);
                }
                else if (place < Table.Festivals + Table.Competitions)
                {
                    record.Competitions++;
                    (won, lost) = (won + (isWon ? 1 : 0), lost + (isLost ? 1 : 0));
                    if (won < dans.Wins && lost < dans.Losses) continue;
                    if (won == dans.Wins) record.Dans++;
                    (won, lost) = (0, 0);
                }
            }
        }
        return record;
    }

    /// <summary>The score of her rank: where somebody of her strength comes to a balance, and a little with the last week.</summary>
    int ScoreAt(Work work)
    {
        const int week = 7, few = 15, perWin = 10;
        double matches = week * Habit.Days * Habit.Matches.Average();
        double share = (strength - Table.Wins[0]) / (Table.Wins[1] - Table.Wins[0]) * matches / (matches + few);
        return (int)(share * tables.Ranks.Highest) + perWin * Play(work, work.Today - week + 1, work.Today).Wins;
    }

    int CountOn(int day, ref Dice dice)
    {
        const int week = 7, workdays = 5;
        int matches = Habit.Matches[0] + dice.Next(Habit.Matches[1] - Habit.Matches[0] + 1);
        return day % week < workdays ? matches : (int)Math.Round(matches * Table.Weekend);
    }

    /// <summary>How many of today's matches are over.</summary>
    int CountUntil(Work work, int matches)
    {
        double hour = work.TimeOfDay.TotalHours;
        double passed = Table.Hours.Index().Sum(each => each.Item * Math.Clamp(hour - each.Index, 0, 1)) / Table.Hours.Sum();
        var dice = new Dice(-number, work.Today);
        int count = 0;
        for (int match = 0; match < matches; match++)
            if (dice.Next() < passed) count++;
        return count;
    }

    /// <summary>What somebody has done in some days.</summary>
    public struct Record
    {
        public int Days, Matches, Wins, Losses;

        /// <summary>Matches of these kinds, and what they have brought.</summary>
        public int Festivals, Medals, Competitions, Dans;
    }
}
