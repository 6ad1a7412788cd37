namespace Zuvanta.Server.Players;

/// <summary>Tells how far a player is with all goals, and gives what they bring, once.</summary>
sealed class Goals(Work work, Player player)
{
    /// <summary>Entries of the log.</summary>
    const int Remembered = 200;

    readonly Deeds deeds = player.Get<Deeds>();
    readonly Trophies trophies = player.Get<Trophies>();

    /// <summary>The day for which the counters are read.</summary>
    int day = work.Today;

    /// <summary>How many rewards can be taken.</summary>
    public int Ready => List(AllGirls).Count(HasReached);

    /// <summary>
    /// Counts a new day or week from the beginning. What had been reached until then and wasn't taken waits in the box.
    /// </summary>
    public static void Begin(Work work, Player player)
    {
        var deeds = player.Get<Deeds>();
        if (deeds.HasBegun(work.Today)) return;
        if (deeds.days.Count > 0)
        {
            var before = new Goals(work, player) { day = deeds.days[^1] };
            foreach (var milestone in before.List(AllGirls).Where(before.HasReached).Where(milestone => deeds.Ends(milestone.Goal.Counter, work.Today)).ToArray())
                Box.Put(work, player, milestone.Reward, TitleOf(milestone.Goal.Tab), milestone.Id);
        }
        deeds.Begin(work.Today);
    }

    /// <summary>What is listed: all that can be taken, and of each goal what comes next.</summary>
    /// <param name="girl">Only hers; those of every girl are also listed for everybody as soon as they can be taken.</param>
    public IEnumerable<Milestone> List(string girl)
    {
        foreach (var goal in work.Tables.Get<GoalTable>())
        {
            if (!goal.OfGirl && girl != AllGirls) continue;
            foreach (string whose in WhoseOf(goal, girl))
            {
                for (int step = 0; step < goal.At.Length; step++)
                {
                    var milestone = new Milestone(goal, step, whose);
                    if (IsTaken(milestone)) continue;
                    bool isReached = HasReached(milestone);
                    if (isReached || goal.OfGirl == (girl != AllGirls) && IsOffered(goal)) yield return milestone;
                    if (!isReached) break;
                }
            }
        }
    }

    public JSONMissionItem Describe(Milestone milestone, string girl)
    {
        var (goal, tables) = (milestone.Goal, work.Tables);
        string text = string.Format(goal.Text, milestone.Target);
        return new()
        {
            mission_id = milestone.Id,
            any_id = milestone.Girl,
            mission_category = goal.Tab.ToString(),
            mission_text = goal.OfGirl && girl == AllGirls ? $"{tables.Figures[milestone.Girl].Name}　{text}" : text,
            variable_list = [goal.Counter],
            comparison = 1,
            standard_value1 = milestone.Target,
            standard_value2 = 0,
            display = true,
            display_id = milestone.Step > 0 ? (milestone with { Step = milestone.Step - 1 }).Id : "",
            end_date = EndOf(goal),
            item_data = Gifts.Describe(tables, milestone.Reward),
            achieved_cnt = Math.Min(CountOf(milestone), milestone.Target),
            clearFlag = HasReached(milestone),
            recivedFlag = IsTaken(milestone),
        };
    }

    /// <summary>Gives the reward; none if the player hasn't earned it or has it already.</summary>
    public ItemDataJSONFormat? Take(Milestone milestone)
    {
        if (IsTaken(milestone) || !HasReached(milestone)) return null;
        trophies.taken[milestone.Id] = deeds.PeriodOf(milestone.Goal.Counter, day);
        trophies.log.Add(new() { id = milestone.Id, at = work.Now.UtcDateTime });
        if (trophies.log.Count > Remembered) trophies.log.RemoveAt(0);
        return Gifts.Give(work.Tables, player, milestone.Reward);
    }

    /// <summary>What a girl keeps for her supporters can be seen by others, but not reached.</summary>
    bool HasReached(Milestone milestone) =>
        CountOf(milestone) >= milestone.Target && (milestone.Goal is not { Tab: GoalTab.Supporters, OfGirl: true } || player.Get<Supports>().girls.Contains(milestone.Girl));

    bool IsTaken(Milestone milestone) => trophies.taken.TryGetValue(milestone.Id, out int period) && period == deeds.PeriodOf(milestone.Goal.Counter, day);

    int CountOf(Milestone milestone)
    {
        var companions = player.Get<Companions>();
        return (Deed)milestone.Goal.Counter switch
        {
            Deed.Visits => player.Get<Attendance>().days,
            Deed.Outfits => companions.outfits.Count,
            Deed.Stories => player.Get<Readings>().read.Count,
            Deed.Rank => player.Get<Career>().highest_rank,
            Deed.GirlsLevel => companions.bonds.TryGetValue(milestone.Girl, out var bond) ? work.Tables.LevelOf(bond) : 0,
            Deed.CardLevels => player.Get<CardArt>().exp.Values.Sum(exp => work.Tables.CardArts.LevelAt(exp) - work.Tables.CardArts.LevelAt(0)),
            Deed.Supports => player.Get<Supports>().girls.Count,
            _ => deeds.Count(milestone.Goal.Counter, milestone.Girl, day),
        };
    }

    IEnumerable<string> WhoseOf(Goal goal, string girl)
    {
        var girls = player.Get<Companions>().bonds.Keys;
        return !goal.OfGirl ? [AllGirls] : girl == AllGirls ? girls : girls.Where(one => one == girl);
    }

    /// <summary>Supporters have theirs to themselves, and not every festival has great ones.</summary>
    bool IsOffered(Goal goal) => (Deed)goal.Counter switch
    {
        Deed.FestivalMonsters => work.Tables.Get<FestivalTable>().At(work.Now).Kind.IsRaid,
        _ => goal.OfGirl || goal.Tab != GoalTab.Supporters || player.Get<Supports>().girls.Count > 0,
    };

    long? EndOf(Goal goal) =>
        Deeds.EndOf(goal.Counter, work.Today) is { } end ? new DateTimeOffset(end * TimeSpan.TicksPerDay, Work.Zone).ToUnixTimeMilliseconds() : null;

    static string TitleOf(GoalTab tab) => tab switch
    {
        GoalTab.Day => "日課のごほうび",
        GoalTab.Week => "今週の目標のごほうび",
        _ => "祭りの目標のごほうび",
    };
}
