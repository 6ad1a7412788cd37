namespace Zuvanta.Server.Endpoints;

/// <summary>What there is in the practice hall: the season, the player's run, and what each dan brings.</summary>
sealed class CompetitionEndpoints : IEndpointFamily, IBattleInfo
{
    /// <summary>The rooms in which its matches are looked for.</summary>
    const string RoomType = "1";

    public void Declare(EndpointList list) => list.Get("battle/dojo_battle_reward", Access.Player, static call => new GetDojoBattleRewardResponse
    {
        rewards = [.. call.Tables.Get<CompetitionTable>().Rewards.Select((gifts, dan) => new GetDojoBattleRewardResponse.RewardItem
        {
            no = dan,
            items = [.. gifts.Select(gift => Gifts.Describe(call.Tables, gift))],
        })],
    });

    public void Tell(Call call, GetBattleInfoResponse info)
    {
        var (terms, season, run) = (call.Tables.Get<CompetitionTable>(), DojoSeason.At(call.Now), call.Player.Get<DojoRun>());
        info.dojo_battle = new()
        {
            dojo_id = season.Id,
            text = terms.Title,
            season_text = string.Format(terms.Season, season.Month),
            rule_text = string.Format(terms.Rule, terms.TaskOf(season.Month).Name),
            help_id = terms.Help,
            imgUrl = "Home/banner_dojo",
            room_type = RoomType,
            disp_period = true,
            start = season.Start.ToUnixTimeMilliseconds(),
            end = season.End.ToUnixTimeMilliseconds(),
            cost_type = terms.Entry.Type,
            cost_value = terms.Entry.Value,
            cost_ticket = terms.Entry.Ticket,
            use_ticket_num = terms.Entry.Value,
            use_retry_ticket_num = terms.Return.Value,
            dan = run.dan,
            condition = new() { rank_up = terms.Wins, rank_reset = terms.Losses },
            // A run that is over is seen no more.
            record = run.is_open ? new() { win_count = run.wins, lose_count = run.losses } : new(),
            try_now = run.is_open,
            leading = FindLeader(call),
            musha_training = season.IsHard(call),
            musha_training_character = Dojo.FindTrainee(call, call.Player),
        };
    }

    /// <summary>The girl who has come furthest in this season; none on its first morning.</summary>
    static GetBattleInfoResponse.DojoBattle.Leading? FindLeader(Call call)
    {
        var girls = call.Tables.Rankings.CompetitionRankings.First(static ranking => ranking.Counts == Standings.DansOfGirls);
        return new RankingBoard(call, girls, back: 0).PageFrom(0) is [{ score: > 0 } best, ..] ? new() { character = best.variation_id, dan = (int)best.score } : null;
    }
}
