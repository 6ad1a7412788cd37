namespace Zuvanta.Api;

// Congratulations: what the player has just reached may bring one.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>What <see cref="ShopOfferTerms.conditions"/> asks for.</summary>
    const int RankReached = 0, WinsInARow = 1, LevelReached = 2;

    const string SalePopUpAddress = "ShopWindowSalePopUpMOD";

    /// <summary>One is being fetched.</summary>
    bool openingSalePopUp;

    /// <summary>It goes with its scene, and the next one is made anew.</summary>
    SceneObject? shopSalePopUp;

    /// <summary>For a rank that the player has never had before.</summary>
    public void RankUpSaleCheck(int rank, SaleDisplayStatus displayStatus)
    {
        if (OwnData.profile.max_battle_rank < rank) OpenFirst(term => term.conditions == RankReached && term.value <= rank, displayStatus);
    }

    public void WinStreakSaleCheck(int count, SaleDisplayStatus displayStatus) => OpenFirst(term => term.conditions == WinsInARow && term.value <= count, displayStatus);

    public void CharLevelSaleCheck(int nowCharLevel, int previousCharLevel, SaleDisplayStatus displayStatus) =>
        OpenFirst(term => term.conditions == LevelReached && previousCharLevel < term.value && term.value <= nowCharLevel, displayStatus);

    /// <summary>Shows a congratulation if the server has one; nothing while it is being asked for another.</summary>
    public void OpenSalePopUp(int condition, SaleDisplayStatus status)
    {
        if (!openingSalePopUp) Run(OpenSalePopUpCoroutine(condition, status));
    }

    public void EnableSalePopUp(bool enabled, OutGameAPIRequestStatus? status) => Run(EnableSalePopUpCoroutine(enabled, status));

    public void CloseSalePopUp() => SalePopUp.instance?.Close();

    void OpenFirst(Predicate<ShopOfferTerms> fits, SaleDisplayStatus displayStatus)
    {
        if (Array.Find(OwnData.shop_offer_terms, fits) is { } term) OpenSalePopUp(term.conditions_id, displayStatus);
    }

    Steps OpenSalePopUpCoroutine(int condition, SaleDisplayStatus displayStatus)
    {
        openingSalePopUp = true;
        var blocker = InputBlocker.start(false, null);
        OutGameAPIRequestStatus<ShopOfferJSONFormat> request;
        try
        {
            request = Ask<ShopOfferJSONFormat>(status => GetShopOffer(status, condition));
            yield return request;
        }
        finally
        {
            if (blocker.Exists()) blocker.stop();
            openingSalePopUp = false;
        }
        if (request.returnData is not { } offer) yield break;
        // The server tells of each once, whatever it has answered.
        OwnData.shop_offer_terms = [.. OwnData.shop_offer_terms.Where(term => term.conditions_id != condition)];
        bool isThere = offer.err is not (ShopOfferJSONFormat.Unknown or ShopOfferJSONFormat.NotReached or ShopOfferJSONFormat.AlreadyShown);
        if (isThere && offer.shop_item?.game_item == null) yield break;
        var enabling = new OutGameAPIRequestStatus();
        yield return Wait.For(EnableSalePopUpCoroutine(isThere, enabling));
        if (!enabling.finished) yield break;
        (displayStatus.loaded, displayStatus.display) = (true, isThere);
        if (isThere) SalePopUp.instance?.UpdateData(offer, false);
    }

    Steps EnableSalePopUpCoroutine(bool enabled, OutGameAPIRequestStatus? status)
    {
        if (!enabled && !shopSalePopUp.Exists())
        {
            if (status != null) status.finished = true;
            yield break;
        }
        var blocker = InputBlocker.start(false, null);
        try
        {
            if (!shopSalePopUp.Exists())
            {
                var placing = new OutGameAPIRequestStatus<SceneObject>();
                InstantiateSceneObject(SalePopUpAddress, getSafeArea(), 1, placing);
                yield return placing;
                shopSalePopUp = placing.returnData;
            }
            yield return Wait.Frame;
            if (shopSalePopUp.Exists())
            {
                // Its opening plays when it is switched on, also for an offer that follows another.
                shopSalePopUp.ActiveSelf = false;
                shopSalePopUp.ActiveSelf = enabled;
            }
            if (status != null) (status.finished, status.failed) = (shopSalePopUp.Exists(), !shopSalePopUp.Exists());
        }
        finally
        {
            if (blocker.Exists()) blocker.stop();
        }
    }
}
