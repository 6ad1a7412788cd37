using Zuvanta.Online;

namespace Zuvanta.Server.Endpoints;

/// <summary>Battles of raid events: each is paid for when it starts, and counts once.</summary>
sealed class RaidEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Post<NetworkDataSetting.RaidBattleStartPostFormat, NetworkDataSetting.RaidBattleStartResponse>("offline/raid_battle_start", Access.Player, Start);
        list.Post<NetworkGame.RaidBattleEndPostFormat, NetworkGame.RaidBattleEndData>("offline/raid_battle_end", Access.Player, End);
    }

    static NetworkDataSetting.RaidBattleStartResponse Start(Call call, NetworkDataSetting.RaidBattleStartPostFormat input)
    {
        if (FindOpen(call, input.event_id) is not { } raid) return new() { err = NetworkDataSetting.PeriodOver };
        if (raid.Opponents.GetValueOrDefault(input.request_id) is not { } opponent || !Till.Pay(call.Player, opponent.Price)) return new() { err = Err.Refused };

        var events = call.Player.Get<RaidRun>().events;
        if (!events.TryGetValue(input.event_id, out var progress)) events[input.event_id] = progress = new() { remain_hp = raid.Hp };
        progress.pass = Secret.NewToken();
        return new()
        {
            user_setting = Appearance.OfPlayer(call.Tables, call.Player),
            com_setting = Appearance.OfComputer(call.Tables, opponent.ComputerLevel, call.Player.Get<Companions>().MainGirl),
            com_level = opponent.ComputerLevel,
            damega_value = opponent.Damage,
            battle_pass = progress.pass,
            remain_hp = progress.remain_hp,
            max_hp = raid.Hp,
        };
    }

    static NetworkGame.RaidBattleEndData End(Call call, NetworkGame.RaidBattleEndPostFormat input)
    {
        var progress = call.Player.Get<RaidRun>().events.GetValueOrDefault(input.event_id);
        if (progress == null || input.battle_pass.Length == 0) return new() { err = Err.Refused };
        if (input.battle_pass == progress.last_pass) return progress.last_result!;
        if (input.battle_pass != progress.pass) return new() { err = Err.Refused };
        if (FindOpen(call, input.event_id) is not { } raid) return new() { err = NetworkDataSetting.PeriodOver };

        var result = Strike(raid, progress, Math.Clamp(input.max_damage, 0, raid.MostDamage));
        result.zeni = raid.Coins;
        Gifts.Give(call.Player, Item.Coins, raid.Coins);
        if (result.count > 0) result.bonus_item.Add(Gifts.GiveBonus(call.Tables, call.Player, raid.Reward, result.count));
        (progress.pass, progress.last_pass, progress.last_result) = ("", input.battle_pass, result);
        return result;
    }

    /// <summary>What is left of a blow when a monster falls goes to the next one.</summary>
    static NetworkGame.RaidBattleEndData Strike(Raid raid, RaidRun.Progress progress, int damage)
    {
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
        return result;
    }

    static Raid? FindOpen(Call call, string id) => call.Tables.Get<RaidTable>().GetValueOrDefault(id) is { } raid && raid.IsOpen(call.Now) ? raid : null;
}
