/*
 * Counts a finished match in the player's career, moves the rank, pays coins, gems and items, and
 * then lets the followers add to the entry. Grant leads through these steps in a fixed order, and
 * MoveRank and Pay fill the entry it has stored under the match's room. That entry also marks the
 * match as paid.
 */
namespace Zuvanta.Server.Players;

/// <summary>Gives players what their matches against others bring, once, and keeps it for their games to ask.</summary>
static class MatchRewards
{
    /// <summary>The table is made for matches of three rounds; longer ones bring more.</summary>
    const int UsualRounds = 3;

    /// <summary>Results are asked for right after the match; later ones push them out.</summary>
    const int KeptResults = 10;

    static readonly IMatchFollower[] followers = OneOfEach.Of<IMatchFollower>();

    public static void Grant(Work work, Player player, MatchOutcome match)
    {
        var rooms = player.Get<MatchResults>().rooms;
        // A room that is still kept has been paid, so a second call changes nothing.
        if (rooms.ContainsKey(match.Room)) return;
        // Numbers grow with the count of matches, so the lowest belongs to the oldest entry.
        if (rooms.Count >= KeptResults) rooms.Remove(rooms.MinBy(static room => room.Value.number).Key);

        var career = player.Get<Career>();
        // Must come before the entry is numbered and before Pay, which both read the new count of
        // matches.
        career.Count(match.Lead, match.Points);
        if (match.IsDeserted) career.deserted++;
        var entry = rooms[match.Room] = new() { number = career.Matches };
        if (match is { IsRanked: true, IsForDan: false }) MoveRank(work.Tables, player, match, entry);
        if (!match.IsDeserted) Pay(work, player, match, entry.result);

        var result = entry.result;
        (result.battle_rank, result.battle_score, result.last_mon) = (career.rank, career.score, match.Points);
        (result.renzoku_win_cnt, result.renzoku_lose_cnt) = (Math.Max(0, career.streak), Math.Max(0, -career.streak));
        // Read after Pay, which may have used up one of the day's rested matches.
        int rested = player.Get<Rest>().CountOn(work.Today, work.Tables.Rewards.Rest);
        result.online_bonus = [rested, rested];
        foreach (var follower in followers) follower.Follow(work, player, match, entry);
    }

    static void MoveRank(GameTables tables, Player player, MatchOutcome match, MatchResults.Entry entry)
    {
        var (terms, career) = (tables.Rewards.Score, player.Get<Career>());
        // Kept from before the move, to tell afterwards what was lost and from which rank.
        var (score, rank) = (career.score, career.rank);
        // Nobody gains anything by leaving, even if whoever played on for her has won.
        int moved = match.Lead > 0 ? terms.Won : match.Lead == 0 ? terms.Drawn : -terms.Lost[rank - 1];
        // Whoever deserted can still lose score. The score stops at zero: with 5 points and a loss
        // of 20, score_lost becomes 5.
        Ladder.Move(tables, career, match.IsDeserted ? Math.Min(0, moved) : moved);
        (entry.score_lost, entry.rank_before) = (Math.Max(0, score - career.score), rank);
        // The guard is offered only if score was really lost and the bag holds enough tickets to
        // pay for it.
        if (entry.score_lost > 0 && player.Get<Bag>().Count(terms.Guard.Ticket) >= terms.Guard.Value)
            entry.result.guard_info = new() { cost_type = terms.Guard.Type, cost_value = terms.Guard.Value, cost_ticket = terms.Guard.Ticket };
    }

    static void Pay(Work work, Player player, MatchOutcome match, Online.NetworkGame.ResutData result)
    {
        var (tables, terms) = (work.Tables, work.Tables.Rewards);
        // Whole division: 6 rounds count as 2, 5 as 1, and fewer than 3 still as 1.
        int length = Math.Max(1, match.Rounds / UsualRounds);
        // Among friends nobody is shown what a match has brought: one that counts double would be gone unseen.
        int times = match.IsRanked && player.Get<Rest>().Take(work.Today, terms.Rest) ? terms.Rest.Times : 1;

        result.zeni = length * times * (terms.Coins.At(match.Lead) + terms.Coins.Point * Math.Clamp(match.Points, 0, terms.Coins.MostPoints));
        result.free_gem = length * terms.Gems.At(match.Lead);
        Gifts.Give(player, Item.Coins, result.zeni);
        Gifts.Give(player, Item.FreeGems, result.free_gem);

        var gifts = new Dictionary<string, int>();
        // Adds up equal items, so that each appears once in the result.
        void Add(string item, int count) => gifts[item] = gifts.GetValueOrDefault(item) + count;
        string[] favourites = tables.Girls[player.Get<Companions>().MainGirl].Presents;
        // A longer match brings more draws, a rested one more of each: length 2, a count of 3 and
        // times 2 make 6 draws of 2 items.
        for (int i = 0; i < length * terms.Presents.Count; i++) Add(Draw(terms.Presents.Lots), times);
        // Her presents and the weights are paired by position.
        for (int i = 0; i < length * terms.Favourites.At(match.Lead); i++) Add(Draw(favourites.Zip(terms.Favourites.Lots).ToDictionary()), times);
        if (player.Get<Career>().Matches % terms.CharmEvery == 0) Add(terms.Score.Guard.Ticket, 1);
        foreach (var (item, count) in gifts) result.bonus_item.Add(Gifts.GiveBonus(tables, player, item, count));
    }

    static string Draw(Dictionary<string, int> lots)
    {
        // Each weight is taken off until the number falls below zero. With weights 5, 3 and 2, a
        // lot of 6 leaves 1, then -2, and picks the second.
        int lot = Random.Shared.Next(lots.Values.Sum());
        return lots.First(item => (lot -= item.Value) < 0).Key;
    }
}
