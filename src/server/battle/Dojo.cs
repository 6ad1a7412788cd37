namespace Zuvanta.Server.Battle;

/// <summary>
/// Matches of the practice hall. Both begin with the same points and win them from each other; whoever has none left has lost. They don't
/// touch the rank: wins and losses make up a run, which decides about the dan.
/// </summary>
sealed class Dojo : Contest, IMatchFollower
{
    const int Stake = 20, MostRounds = 8;

    /// <summary>How games know a match of the competition.</summary>
    const int BattleMode = 1;

    /// <summary>How they know the task to make a yaku.</summary>
    const int MakeYaku = 1;

    /// <summary>Where games go after it.</summary>
    const string ScreenOfGames = "dojo";

    /// <summary>Whoever has entered in the last moment of a season still gets a match.</summary>
    static readonly TimeSpan grace = TimeSpan.FromMinutes(1);

    /// <summary>The outfit that has to play all matches of the run; none if the player chooses anew each time.</summary>
    public static string? FindTrainee(Work work, Player player)
    {
        var run = player.Get<DojoRun>();
        // One that the tables don't know any more has left the player.
        return run.is_open && DojoSeason.At(work.Now).IsHard(work) && player.Get<Companions>().outfits.Contains(run.outfit) ? run.outfit : null;
    }

    public override bool Admits(Work work, Player player) => player.Get<DojoRun>().is_open || Till.CanPay(player, TermsOf(work).Entry);

    public override void Begin(Work work, Player player, RoomRecord room)
    {
        var (run, terms) = (player.Get<DojoRun>(), TermsOf(work));
        // Admitted a moment ago, so that it can't fail but for whoever has spent it meanwhile elsewhere. She may play nevertheless.
        if (!run.is_open) Till.Pay(player, terms.Entry);
        run.Begin(room.room_id);
        if (DojoSeason.At(work.Now).IsHard(work)) run.outfit = FindTrainee(work, player) ?? player.Get<Companions>().main;
        (room.battle_mode, room.game_count, room.start_mon) = (BattleMode, MostRounds, [Stake, Stake]);
        room.rule = new() { rule_type = MakeYaku, rule_yaku = terms.TaskOf(DojoSeason.At(work.Now).Month).Yaku, rule_num = 1 };
        var setting = room.setting![player.Id];
        (setting.bgm, setting.back) = (terms.Music, ScreenOfGames);
    }

    public override string? FindOutfit(Work work, Player player) => FindTrainee(work, player);

    public override int? FindComputerLevel(Work work, Player player) => TermsOf(work).ComputerAt(player.Get<DojoRun>().dan);

    public void Follow(Work work, Player player, MatchOutcome match, MatchResults.Entry entry)
    {
        var (run, terms) = (player.Get<DojoRun>(), TermsOf(work));
        if (run.match != match.Room) return;
        // Nobody gains anything by leaving, even if whoever played on for her has won.
        string outfit = FindTrainee(work, player) ?? player.Get<Companions>().main;
        bool hasRisen = run.Count(match.IsDeserted ? Math.Min(0, match.Lead) : match.Lead, match.HasDoneTask, terms);
        entry.result.battle_dan = run.dan;
        Standings.Add(work, player, Standings.Dans, hasRisen ? 1 : 0, Companions.GirlOf(outfit));
        if (hasRisen)
            entry.result.dan_up_bonus_item = [.. terms.RewardsOf(run.dan).Select(gift => Gifts.GiveBonus(work.Tables, player, gift.Item, gift.Count))];
        // Whoever has no charm isn't asked for one, and games don't know yet of what this very match has brought.
        int brought = entry.result.bonus_item.Where(item => item.item_id == terms.Return.Ticket).Sum(static item => item.quantity);
        if (run.lost_match.Length > 0 && player.Get<Bag>().Count(terms.Return.Ticket) - brought >= terms.Return.Value)
            entry.result.return_info = new() { cost_type = terms.Return.Type, cost_value = terms.Return.Value, cost_ticket = terms.Return.Ticket };
    }

    protected override bool IsOpen(Work work, string id) => id == DojoSeason.At(work.Now).Id || id == DojoSeason.At(work.Now - grace).Id;

    static CompetitionTable TermsOf(Work work) => work.Tables.Get<CompetitionTable>();
}
