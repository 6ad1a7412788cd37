/*
 * Reads and changes which effects and voices a player's girls use in matches, and which background
 * effects take part in the random choice. GirlEffects works out what a girl has and what is set
 * for her; the player's changes go into StagingChoice, as settings for each girl and as one list
 * of effects left out for all. Choices for a girl are checked one by one against what she has.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>Lets players choose how their girls appear and speak in a match.</summary>
sealed class StagingEndpoints : IEndpointFamily
{
    public void Declare(EndpointList list)
    {
        list.Get("users/effect", Access.Player, static call => new GetEffectResponse { effect = GirlEffects.Of(call.Tables, call.Player, call.QueryOwnedGirl()) });
        list.Post<JSONEffectItems, SetEffectResponseFormat>("users/effect", Access.Player, Choose);
        list.Get("users/full_effect", Access.Player, static call => new GetFullEffectResponse { effects = GirlEffects.OfAll(call.Tables, call.Player) });
        list.Get("users/bg_effect", Access.Player, ListBackgrounds);
        list.Post("users/bg_effect", Access.Player, SwitchBackground);
    }

    /// <summary>What the girl doesn't have stays as it was.</summary>
    static SetEffectResponseFormat Choose(Call call, JSONEffectItems input)
    {
        string girl = call.QueryOwnedGirl();
        var effects = GirlEffects.Of(call.Tables, call.Player, girl);
        var (chosen, voices) = (effects.ef_setting, effects.get_voice);
        // Zip pairs the two sides by position and ignores the second name, so OfYaku has to list
        // the fields in the same order for both. The writes to now change objects that belong to
        // chosen, which is why chosen can be stored afterwards.
        foreach (var ((yaku, now), (_, wanted)) in StagingFields.OfYaku(chosen).Zip(StagingFields.OfYaku(input)))
        {
            // Each field has its own list: moves come from get_effect, addons from get_effect_2,
            // and voices from those for this yaku.
            now.move = Allowed(wanted.move, effects.get_effect, now.move);
            now.addon = Allowed(wanted.addon, effects.get_effect_2, now.addon);
            now.voice = Allowed(wanted.voice, StagingFields.GetVoices(voices, yaku), now.voice);
        }
        chosen.match_voice = Allowed(input.match_voice, voices.match, chosen.match_voice);
        chosen.result_win_voice = Allowed(input.result_win_voice, voices.result_win, chosen.result_win_voice);
        call.Player.Get<StagingChoice>().chosen[girl] = chosen;
        return new() { ef_setting = chosen };
    }

    /// <summary>
    /// None and Random need not be owned. With a and b owned and a set, a wish for b gives b, while
    /// a wish for c leaves a.
    /// </summary>
    static string Allowed(string wanted, string[] owned, string now) =>
        wanted is JSONEffectSetting.None or JSONEffectSetting.Random || owned.Contains(wanted) ? wanted : now;

    static GetBGEffectResponse ListBackgrounds(Call call)
    {
        // The data is kept by girl but wanted by effect, so for each effect all girls are searched
        // for those who have it.
        var girls = GirlEffects.OfAll(call.Tables, call.Player);
        // Holds only the exceptions, so an effect that the player has never switched takes part in
        // the random choice.
        var leftOut = call.Player.Get<StagingChoice>().left_out;
        return new()
        {
            enable_char = girls.Keys.ToDictionary(static girl => girl, static _ => true),
            effect = call.Tables.Staging.Effects.ToDictionary(static effect => effect.Id, effect => new JSONBGEffect
            {
                use_random = !leftOut.Contains(effect.Id),
                char_list = [.. girls.Where(girl => girl.Value.get_effect_2.Contains(effect.Id)).Select(static girl => girl.Key)],
                name = effect.Name,
            }),
        };
    }

    /// <summary>Takes an effect out of the random choice, or back into it.</summary>
    static PostBGEffectResponse SwitchBackground(Call call)
    {
        string effect = call.Query("effect_4_id");
        // Checked before the switch, so that an unknown id doesn't get into the list.
        if (call.Tables.Staging.Effects.All(known => known.Id != effect)) return new() { err = Err.Refused };
        var leftOut = call.Player.Get<StagingChoice>().left_out;
        // Remove tells whether the effect was left out until now. If it was, it is back; if not,
        // it is added. Sending the same request twice therefore restores the first state.
        bool isBack = leftOut.Remove(effect);
        if (!isBack) leftOut.Add(effect);
        return new() { use_random = isBack };
    }
}
