namespace Zuvanta.Api;

// What the server is asked about characters and their voices.
public sealed partial class OutGameAPIDataManager
{
    public void GetFirstSelectListFn(OutGameAPIRequestStatus<CharacterJSONFormat>? status) => Run(GetFirstSelectList(status));

    /// <summary>Fetches all characters.</summary>
    public Steps GetFirstSelectList(OutGameAPIRequestStatus<CharacterJSONFormat>? status) => Send(new ApiRequest<CharacterJSONFormat>(Endpoints.Characters, status)
    {
        Accept = reply => characterData = reply,
    });

    /// <summary>Fetches a character with the texts about her that the player may read.</summary>
    public Steps GetCharInfo(string charID, OutGameAPIRequestStatus<CharacterJSONFormatChild>? status) =>
        Send(new ApiRequest<AuthorizedCharacterJSONFormat>(Endpoints.CharacterInfo, status)
        {
            Query = { ["char_id"] = charID },
            Accept = reply =>
            {
                currentCharacterData = reply.info;
                if (status != null) status.returnData = reply.info;
            },
        });

    /// <summary>Changes the main character without waiting for what comes of it.</summary>
    public void ChangeChar(string id) => Run(PostCharacterChange(id, null));

    /// <summary>Makes an outfit's character the main one. The player's data follow only if there is a status.</summary>
    public Steps PostCharacterChange(string variationID, OutGameAPIRequestStatus<UserDataJSONFormatChild>? status) =>
        Send(new ApiRequest<CharChangeResponseFormat>(Endpoints.ChangeVariation, status)
        {
            Body = new CharChangePostFormat { variation_id = variationID },
            Accept = reply =>
            {
                if (status == null) return;
                // A refusal brings nothing that could take the place of the player's data.
                if (reply.err == 0) TakeCharacterChange(reply);
                status.returnData = OwnData;
            },
        });

    /// <summary>Fetches what each level of a character brings.</summary>
    public Steps GetLvUpRewardList(string charID, OutGameAPIRequestStatus<GetLvUpRewardListResponse>? status) =>
        Send(new ApiRequest<GetLvUpRewardListResponse>(Endpoints.LevelRewards, status)
        {
            Query = { ["char_id"] = charID },
        });

    /// <summary>Fetches the lines of a character, also those that can't be heard yet.</summary>
    public Steps GetVoicePlayList(string charID, OutGameAPIRequestStatus<GetVoicePlayListResponse>? status) =>
        Send(new ApiRequest<GetVoicePlayListResponse>(Endpoints.VoiceList, status)
        {
            Query = { ["char_id"] = charID },
        });

    /// <summary>Reports that a line has been heard.</summary>
    public Steps PostVoicePlay(string voice_id, OutGameAPIRequestStatus<string>? mainStatus) => Send(new ApiRequest<string>(Endpoints.PlayVoice, mainStatus)
    {
        Body = new PlayVoicePostFormat { voice_id = voice_id },
    });

    /// <summary>Fetches what the main character needs to rise above her highest level.</summary>
    public Steps GetCharLimitbreakInfo(OutGameAPIRequestStatus<GetCharLimitbreakInfoResponse>? status) =>
        Send(new ApiRequest<GetCharLimitbreakInfoResponse>(Endpoints.LimitBreak, status));

    /// <summary>Gives a character presents, from which she gains experience.</summary>
    public Steps PostCharacterPresent(string itemID, int quantity, string itemType, string variationID, OutGameAPIRequestStatus<CharPresentResponseJSON>? status) =>
        Send(new ApiRequest<CharPresentResponseJSON>(Endpoints.Present, status) { Body = PresentOf(itemID, quantity, itemType, variationID) });

    /// <summary>Gives a character presents that raise her highest level.</summary>
    public Steps PostCharPresentLimitbreak(string itemID, int quantity, string itemType, string variationID,
        OutGameAPIRequestStatus<PostCharPresentLimitbreakResponse>? status) =>
        Send(new ApiRequest<PostCharPresentLimitbreakResponse>(Endpoints.LimitBreakPresent, status) { Body = PresentOf(itemID, quantity, itemType, variationID) });

    /// <summary>Fetches the characters of honour.</summary>
    public Steps GetCharMVP(OutGameAPIRequestStatus<GetCharMVPResponseFormat>? status) => Send(new ApiRequest<GetCharMVPResponseFormat>(Endpoints.MostValued, status)
    {
        Accept = reply => mvpData = reply.mvp_char_id,
    });

    static CharPresentPostFormat PresentOf(string itemID, int quantity, string itemType, string variationID) => new()
    {
        variation_id = variationID,
        present = { item_id = itemID, item_type = itemType, quantity = quantity },
    };

    void TakeCharacterChange(CharChangeResponseFormat reply)
    {
        OwnData.profile = reply.change.profile;
        OwnData.effects = reply.change.effects;
        OwnData.home_voice_tbl = reply.home_voice_tbl;
        OwnData.item = reply.item;
        OwnData.savedata = reply.savedata;
    }
}
