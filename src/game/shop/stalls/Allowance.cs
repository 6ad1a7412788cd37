namespace Zuvanta.Shop;

/// <summary>Asks whoever is about to spend money for the month of birth, as long as the server wants it, and keeps minors from spending more in a month than they may.</summary>
/// <param name="info">The list of the stalls; what is found out stays in it until the next one.</param>
/// <param name="parent">Where the window opens; none for the safe area.</param>
public sealed class Allowance(ShopItemsListResult info, SceneObject? parent = null)
{
    public bool IsGranted { get; private set; }

    /// <summary>Sees whether a product may be bought now.</summary>
    public Steps Check(string iapid)
    {
        IsGranted = false;
        if (info.disp_iap_birth_dialog)
        {
            var window = ShopSmallWindowBuyAge.start(false, null, null, parent);
            yield return window;
            if (!window.isOK) yield break;
            yield return Wait.For(connectUsersIapBirthAsync(window.Year, window.Month));
            if (info.disp_iap_birth_dialog) yield break;
        }
        if (info.max_price_count > 0 && info.now_price_count + IAPManager.Instance.getLocalizedPrice(iapid) > info.max_price_count)
        {
            yield return MsgBox3.Tell("屋台", "購入制限に達しています。");
            yield break;
        }
        IsGranted = true;
    }

    /// <summary>Lowers the most that may be spent, if the player is that young.</summary>
    public void applyData(PostUsersIapBirthResponse birth, DateTime today)
    {
        info.disp_iap_birth_dialog = false;
        int most = BuyerAge.MostFor(birth.year, birth.month, today);
        if (most != BuyerAge.NoLimit) info.max_price_count = most;
    }

    Steps connectUsersIapBirthAsync(int year, int month)
    {
        yield return Wait.For(Client.AskUntilDone<PostUsersIapBirthResponse>(status => Client.PostUsersIapBirth(year, month, status), static reply => reply.err, out var request));
        if (request.returnData is { } reply) applyData(reply, DateTime.Today);
    }
}
