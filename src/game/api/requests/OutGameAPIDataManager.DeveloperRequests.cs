namespace Zuvanta.Api;

// For developers. Only a server that is set up for it gives things away.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>This client fetches at its start what a scene under development needs that is opened without the title.</summary>
    public bool testFlag { get; init; }

    /// <summary>Signs in and asks for the test user of the settings; the answer only goes into the log.</summary>
    public Steps GetTest()
    {
        var status = new OutGameAPIRequestStatus();
        AuthorizeUser(SettingsSaveDataManager.LoadLocalSaveData().fbname, SignInServiceMod.LastIdToken, SignInServiceMod.OSString, status);
        yield return status;
        yield return Wait.For(Send(new ApiRequest<string>(Endpoints.Test, null)
        {
            Body = new Dictionary<string, string> { ["user_id"] = ApiSettings.Current.TestUserID },
            Accept = static reply => DebugLogger.Log($"users/test: {reply.Length} letters"),
        }));
    }

    /// <summary>Writes a character's lines to the log.</summary>
    public Steps GetVoiceListTest(OutGameAPIRequestStatus? status) => Send(new ApiRequest<Dictionary<int, VoiceInfoJSONFormat>>(Endpoints.AllVoices, status)
    {
        Query = { ["char_id"] = "001" },
        Accept = static reply =>
        {
            foreach (var (id, voice) in reply) DebugLogger.Log($"{id}: {voice.text}");
        },
    });

    public Steps PostAddGem(int paidGem, int freeGem, int coin, OutGameAPIRequestStatus<AddGemResponseFormat>? mainStatus) =>
        Send(new ApiRequest<AddGemResponseFormat>(Endpoints.AddGems, mainStatus) { Body = new AddGemPostFormat { paid_gem = paidGem, free_gem = freeGem, coin = coin } });

    /// <summary>Sets the account's level.</summary>
    public Steps PostDevelop(int develop_level, OutGameAPIRequestStatus<PostDevelopResponseFormat>? mainStatus) => Send(new ApiRequest<int>(Endpoints.Develop, mainStatus)
    {
        Query = { [nameof(develop_level)] = develop_level.ToString() },
        Accept = level =>
        {
            if (mainStatus != null) mainStatus.returnData = new() { develop_level = level };
        },
    });

    /// <inheritdoc cref="PostDevelop(int, OutGameAPIRequestStatus{PostDevelopResponseFormat}?)"/>
    public Steps PostDevelop(int developLevel, OutGameAPIRequestStatus<int>? mainStatus) => Send(new ApiRequest<int>(Endpoints.Develop, mainStatus)
    {
        Query = { ["develop_level"] = developLevel.ToString() },
    });

    public void AddItem(string itemID, int quantity) => Run(PostAddItem(itemID, quantity, null));

    public Steps PostAddItem(string itemID, int quantity, OutGameAPIRequestStatus<AddItemResponseJSON>? status) =>
        Send(new ApiRequest<AddItemResponseJSON>(Endpoints.AddItem, status) { Body = new AddItemPostFormat { item_id = itemID, quantity = quantity } });

    public Steps PostAddVariation(string variationID, OutGameAPIRequestStatus<AddVariationResponseFormat>? status) =>
        Send(new ApiRequest<AddVariationResponseFormat>(Endpoints.AddVariation, status) { Body = new CharChangePostFormat { variation_id = variationID } });

    /// <summary>Makes the player a supporter of a character.</summary>
    public Steps PostAddCharSupport(string charID, OutGameAPIRequestStatus<bool>? status) =>
        Send(new ApiRequest<bool>(Endpoints.AddSupport, status) { Query = { ["char_id"] = charID } });

    void StartTest()
    {
        Run(GetAssetPassword(new()));
        GetFirstSelectListFn(null);
        Run(GlobalStates.LoadGlobalDataCoroutine(this));
    }
}
