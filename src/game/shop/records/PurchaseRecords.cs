namespace Zuvanta.Api;

// Purchases in a store, on their way to the server.
public partial class OutGameAPIDataManager
{
    public sealed class ShopItemInput
    {
        /// <summary>As it came from the server. Nothing but its stall and its number is believed.</summary>
        public ShopItemJSONFormat shopitem = new();

        public int count;

        /// <summary>None for what no store has sold.</summary>
        public Receipt? payload;

        /// <summary>With what the store proves a purchase.</summary>
        public sealed class Receipt
        {
            public string Payload = "", Store = "", TransactionID = "";
        }
    }

    /// <summary>The same from the launcher's store.</summary>
    public class ShopItemDMM
    {
        public string iapid = "", transactionID = "";

        /// <summary>Whom the store knows, signed by it.</summary>
        public string viewerIdStr = "", viewerIdSignature = "";

        /// <summary>The purchase in Base64, signed by the store.</summary>
        public string receipt = "", receiptSignature = "";
    }

    public sealed class ShopItemInputDMM : ShopItemDMM
    {
        public ShopItemJSONFormat shopitem = new();
        public int count;
        public bool is_sandbox;
    }

    public sealed class PostRetryPurchaseInput
    {
        public RestoreIapItem[] restore_iap = [];
    }

    public sealed class RestoreIapItem
    {
        public string iapid = "";
        public ShopItemInput.Receipt payload = new();
    }

    public sealed class PostRetryPurchaseInputDMM : ShopItemDMM
    {
        public bool is_sandbox;
    }

    public class PostRetryPurchaseResponse
    {
        public int err;
        public ResultIap[] result_iap = [];
        public int remain_paid_gem, remain_free_gem;
        public JSONSupport? support;

        /// <summary>Signs the next request, so that the same purchases again are no repetition of this one.</summary>
        public string csrf_token = "";
    }

    public sealed class PostRetryPurchaseResponseDMM : PostRetryPurchaseResponse;

    public sealed class ResultIap
    {
        /// <summary>Credited now, before, or to the account that has bought it. Anything below 0 hasn't been credited.</summary>
        public const int Credited = 0, CreditedBefore = 1, OfOtherAccount = 2, Refused = -1;

        public string iapid = "";
        public int iap_response;
        public long iap_expire_time;
    }

    /// <summary>Everything that stores sell.</summary>
    public sealed class GetIapListResponse
    {
        public int err;
        public IapKeyDataItem[] iap_key_data = [];
    }

    public sealed class IapKeyDataItem
    {
        public const int Consumable = 0, Subscription = 1;

        public string iapid = "";

        /// <summary>What each store calls it.</summary>
        public string androidkey = "", ioskey = "", dmmkey = "";

        public int consume_type;
        public string? dmm_periodTime, dmm_image_id, char_id;
    }

    public sealed class PostUsersIapBirthInput
    {
        public int year, month;
    }

    public sealed class PostUsersIapBirthResponse
    {
        public int err, year, month;
        public string csrf_token = "";
    }

    public sealed class PostSbscPurchaseInputDMM
    {
        public int char_id;
        public string store = "";
    }

    public sealed class PostSbscPurchaseResponseDMM
    {
        public int err;
        public bool isRegistered;
        public string csrf_token = "";
    }
}
