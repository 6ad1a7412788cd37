namespace Zuvanta.Api;

// The store that the game brings itself, where everything is play money. Its cashier sits in the server.
public partial class OutGameAPIDataManager
{
    public sealed class StoreOpeningResponse
    {
        public int err;
        public StoreProductItem[] products = [];

        /// <summary>What the player has paid but not been given yet.</summary>
        public StorePurchase[] open = [];

        public string csrf_token = "";
    }

    public sealed class StoreProductItem
    {
        public string id = "", name = "";

        /// <summary>The icon that shows it, by its id.</summary>
        public string icon = "";

        public int yen;
    }

    /// <summary>A purchase that has been paid.</summary>
    public sealed class StorePurchase
    {
        public string transaction = "", product = "";

        /// <summary>Proves that this player has paid for this product. The part after the last dot is the signature, here and in the other one.</summary>
        public string receipt = "";

        /// <summary>Proves who the player is.</summary>
        public string viewer = "";
    }

    public sealed class StorePayInput
    {
        /// <summary>Chosen by the store for this purchase: however often it is sent, it is paid once.</summary>
        public string transaction = "";

        public string product = "";
    }

    public sealed class StorePayResponse
    {
        public const int NotForSale = 1, LimitReached = 3;

        public int err;

        /// <summary>An earlier one that the player hasn't been given yet takes the place of a second one.</summary>
        public StorePurchase? purchase;

        public string csrf_token = "";
    }
}
