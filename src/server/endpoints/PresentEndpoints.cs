/*
 * Turns presents from the player's bag into experience for a girl, and lists what her levels
 * bring. Give raises the girl of an owned outfit up to the cap that her breakthroughs allow. At
 * the cap, GiveForBreak takes presents for the main character alone, fills break_exp and then
 * moves her on to the next cap, so that Give works again. Both use Take, which removes the
 * presents as it values them.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>Presents, from which a girl rises, and what her levels bring.</summary>
sealed class PresentEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Get("char/lvup_reward_list", Access.Player, ListRewards);
        list.Post<CharPresentPostFormat, CharPresentResponseJSON>("char/present", Access.Player, Give);
        list.Get("char/limitbreak_info", Access.Player, TellOfBreak);
        list.Post<CharPresentPostFormat, PostCharPresentLimitbreakResponse>("char/present_limitbreak", Access.Player, GiveForBreak);
    }

    static GetLvUpRewardListResponse ListRewards(Call call)
    {
        string girl = call.QueryGirl("char_id");
        // Starts at level 2 and ends at the last cap: if that is 50, the range has 49 numbers.
        var rewards = Enumerable.Range(2, call.Tables.Levels.Caps[^1] - 1)
            .Select(level => new RewardResponse { no = level, reward_text = [.. LevelReward.At(call.Tables, girl, level).Select(static reward => reward.Name)] });
        return new() { rewards = [.. rewards.Where(static level => level.reward_text.Length > 0)] };
    }

    /// <summary>Every present counts what it says, up to the girl's highest level.</summary>
    static CharPresentResponseJSON Give(Call call, CharPresentPostFormat input)
    {
        var (levels, companions) = (call.Tables.Levels, call.Player.Get<Companions>());
        if (!companions.outfits.Contains(input.variation_id)) return new() { err = Err.Refused };
        string girl = Companions.GirlOf(input.variation_id);
        var bond = companions.bonds[girl];
        var (before, cap) = (call.Tables.LevelOf(bond), levels.Caps[bond.breaks]);
        // A girl at her cap is refused before Take is called, since Take removes the presents at
        // once and they would be gone for nothing.
        if (before == cap || Take(call, input.present) is not { } exp) return new() { err = Err.Refused };

        // Added as long, so that a large gift doesn't overflow, and cut at where the cap's level
        // begins: 90 and a present of 50, with that level beginning at 100, give 100. The rest is
        // lost.
        bond.exp = (int)Math.Min(bond.exp + exp, levels.Begin(cap));
        int level = call.Tables.LevelOf(bond);
        // get_data has one entry for each level risen: from 3 to 5 the range begins at 4 and has 2
        // numbers. Without a rise it is empty.
        return new()
        {
            char_lv = Snapshot.LevelOf(call.Tables, girl, bond),
            item_id = input.present.item_id,
            quantity = call.Player.Get<Bag>().Count(input.present.item_id),
            lv_cap = level == cap,
            get_data = Enumerable.Range(before + 1, level - before).ToDictionary(
                static risen => risen.ToString(),
                risen => LevelReward.At(call.Tables, girl, risen).Select(Describe).ToArray()),
            effects = GirlEffects.Of(call.Tables, call.Player, girl),
            player_level = Snapshot.LevelOf(call.Tables, call.Player),
        };
    }

    static GetDataItem Describe(LevelReward reward) => new() { category = reward.Category, some_id = reward.Id, extra_data = new() { name = reward.Name } };

    /// <summary>An error if the main character can't break through now.</summary>
    static GetCharLimitbreakInfoResponse TellOfBreak(Call call)
    {
        var bond = call.Player.Get<Companions>().MainBond;
        if (!CanBreak(call, bond)) return new() { err = Err.Refused };
        return new() { limit_level = call.Tables.Levels.Caps[bond.breaks + 1], limit_exp = call.Tables.Levels.BreakExp[bond.breaks], now_limit_exp = bond.break_exp };
    }

    /// <summary>When enough has been given, the girl can rise again, up to her next highest level.</summary>
    static PostCharPresentLimitbreakResponse GiveForBreak(Call call, CharPresentPostFormat input)
    {
        var companions = call.Player.Get<Companions>();
        var bond = companions.MainBond;
        if (input.variation_id != companions.main || !CanBreak(call, bond) || Take(call, input.present) is not { } exp) return new() { err = Err.Refused };

        // The limits are read before breaks goes up, so that the reply speaks of the breakthrough
        // just worked on.
        var reply = new PostCharPresentLimitbreakResponse { limit_level = call.Tables.Levels.Caps[bond.breaks + 1], limit_exp = call.Tables.Levels.BreakExp[bond.breaks] };
        reply.now_limit_exp = bond.break_exp = (int)Math.Min(bond.break_exp + exp, reply.limit_exp);
        reply.unlock = bond.break_exp == reply.limit_exp;
        // The next breakthrough starts from 0, while the reply keeps the full amount.
        if (reply.unlock) (bond.breaks, bond.break_exp) = (bond.breaks + 1, 0);
        return reply;
    }

    /// <summary>
    /// Caps needs one entry more than BreakExp, since callers read it at breaks + 1 once this is
    /// true. After the last breakthrough breaks equals the length, and the answer is false.
    /// </summary>
    static bool CanBreak(Call call, Companions.Bond bond) =>
        bond.breaks < call.Tables.Levels.BreakExp.Length && call.Tables.LevelOf(bond) == call.Tables.Levels.Caps[bond.breaks];

    /// <summary>Takes presents out of the player's bag; the experience that they are worth, or none if that can't be.</summary>
    static long? Take(Call call, PresentDataJSONFormat present) =>
        call.Tables.Items.GetValueOrDefault(present.item_id) is { Exp: > 0 } item && call.Player.Get<Bag>().Take(present.item_id, present.quantity)
            ? (long)item.Exp * present.quantity
            : null;
}
