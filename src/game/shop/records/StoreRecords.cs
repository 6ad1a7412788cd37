namespace Zuvanta.Api;

// The store that the game brings itself, where everything is play money. Its cashier sits in the server.
public partial class OutGameAPIDataManager
{
    public sealed class StoreProductsResponse
    {
        public int err;
        public StoreProductItem[] products = [];
    }

    public sealed class StoreProductItem
    {
        public string id = "", name = "";
        public int yen;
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

        /// <summary>Proves that this player has paid for this product. The part after the last dot is the signature, here and in the other one.</summary>
        public string receipt = "";

        /// <summary>Proves who the player is.</summary>
        public string viewer = "";

        public string csrf_token = "";
    }
}
