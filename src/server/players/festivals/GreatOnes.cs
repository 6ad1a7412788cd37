using Zuvanta.Online;

namespace Zuvanta.Server.Players;

/// <summary>The great ones who weep until enough has been done to calm them; then the next one comes.</summary>
static class GreatOnes
{
    /// <summary>How many each computer player calms on a day of the festival.</summary>
    const double EachDay = 1;

    /// <summary>The factor that a player gets for supporting girls: each adds a tenth. 0 for none.</summary>
    public static float SupportOf(Raid raid, Player player) => player.Get<Supports>().girls.Count is var girls and > 0 ? Math.Min(raid.Support, 1 + girls / 10f) : 0;

    /// <summary>What is left when one is calm goes to the next.</summary>
    public static NetworkGame.RaidBattleEndData Calm(Work work, Player player, Raid raid, RaidRun.Progress progress, int damage)
    {
        progress.most = Math.Max(progress.most, damage);
        var result = new NetworkGame.RaidBattleEndData();
        while (damage >= progress.remain_hp)
        {
            damage -= progress.remain_hp;
            result.count_info.Add(new() { remain_hp = 0, max_hp = raid.Hp });
            result.count++;
            progress.remain_hp = raid.Hp;
        }
        progress.remain_hp -= damage;
        result.count_info.Add(new() { remain_hp = progress.remain_hp, max_hp = raid.Hp });
        result.total_count = progress.fallen += result.count;
        Deeds.Add(work, player, Deed.Monsters, result.count);
        Deeds.Add(work, player, Deed.FestivalMonsters, result.count);
        return result;
    }

    /// <summary>How many have been calmed by everybody until now, the computer players included.</summary>
    public static int CountAll(Work work, string festival)
    {
        var table = work.Tables.Get<FestivalTable>();
        if (table.LastOf(festival, work.Now) is not { } last) return 0;
        double days = Math.Min((work.Now - last.Start).TotalDays, table.Days) + Math.Max(0, last.Turn / table.Turns.Length) * (double)table.Days;
        long byPlayers = work.Data.Find<long>("SELECT sum(json_extract(value, @1)) FROM states WHERE name = @2", $"$.events.\"{festival}\".fallen", RaidRun.Name);
        return (int)Math.Min(byPlayers + (long)(days * EachDay * work.Tables.Rankings.Computers.Count), int.MaxValue);
    }
}
