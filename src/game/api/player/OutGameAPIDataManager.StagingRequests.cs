namespace Zuvanta.Api;

// What the server is asked about the staging of characters.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Fetches how a character is staged, and what there is to choose from.</summary>
    public Steps GetEffect(string charID, OutGameAPIRequestStatus<GetEffectResponse>? status) => Send(new ApiRequest<GetEffectResponse>(Endpoints.Effect, status)
    {
        Query = { ["char_id"] = charID },
        Accept = reply =>
        {
            effects = reply.effect.ef_setting;
            if (status != null) UpdateEffectCounts(reply, charID);
        },
    });

    /// <summary>Stores the main character's staging as it stands in the player's data.</summary>
    public void SetEffects() => Run(SetEffect(OwnData.effects.ef_setting, GetMainCharacterID(), null));

    public Steps SetEffect(JSONEffectItems effect, string charID, OutGameAPIRequestStatus<JSONEffectItems>? status) =>
        Send(new ApiRequest<SetEffectResponseFormat>(Endpoints.ChangeEffect, status)
        {
            Query = { ["char_id"] = charID },
            Body = effect,
            Accept = reply =>
            {
                OwnData.effects.ef_setting = reply.ef_setting;
                if (status != null) status.returnData = reply.ef_setting;
            },
        });

    /// <summary>Fetches the staging of all characters.</summary>
    public Steps GetFullEffect(OutGameAPIRequestStatus<GetFullEffectResponse>? status) => Send(new ApiRequest<GetFullEffectResponse>(Endpoints.AllEffects, status)
    {
        Accept = reply =>
        {
            if (status == null) return;
            foreach (var (character, staging) in reply.effects) UpdateEffectCounts(staging, character);
            if (reply.effects.GetValueOrDefault(GetMainCharacterID()) is { } main) effects = main.ef_setting;
        },
    });

    /// <summary>Fetches all background effects.</summary>
    public Steps GetBGEffect(OutGameAPIRequestStatus<GetBGEffectResponse>? status) =>
        Send(new ApiRequest<GetBGEffectResponse>(Endpoints.BackgroundEffects, status));

    /// <summary>Takes a background effect into the random choice, or out of it.</summary>
    public Steps PostBGEffect(string effectID, OutGameAPIRequestStatus<PostBGEffectResponse>? status) =>
        Send(new ApiRequest<PostBGEffectResponse>(Endpoints.ChangeBackgroundEffect, status)
        {
            Query = { ["effect_4_id"] = effectID },
        });
}
