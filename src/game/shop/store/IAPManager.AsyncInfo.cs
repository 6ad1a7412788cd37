namespace Zuvanta.Shop;

// The one operation that runs at a time.
public abstract partial class IAPManager
{
    public enum State
    {
        None,

        /// <summary>Talks to the game server.</summary>
        Connect,

        /// <summary>Opens the store.</summary>
        Initialize,

        Purchase,
        Restore,
    }

    /// <summary>What is under way, and who hears of its end. It ends with the scene in which it has begun: whoever goes to the title is called no more.</summary>
    protected sealed class AsyncInfo
    {
        State running;
        SceneObject? scene;
        ConnectEffect? connectEffect;

        public State state => scene == Stage.Scene ? running : State.None;

        /// <summary>Hears whether it has succeeded, once.</summary>
        public Action<bool>? completed { get; set; }

        /// <summary>What the player will be told; empty for nothing.</summary>
        public string error { get; set; } = "";

        /// <summary>The product that the player is buying; empty if it is something else.</summary>
        public string product { get; private set; } = "";

        /// <summary>What the store has delivered meanwhile, by product.</summary>
        public Dictionary<string, List<ProductInfo>> products { get; } = [];

        public Result result { get; } = new();

        public InitInfo ii { get; } = new();

        /// <summary>Takes the place of whatever is under way.</summary>
        public void start(State state, Action<bool>? completed, string product = "")
        {
            HideCover();
            (running, scene, this.completed, error, this.product) = (state, Stage.Scene, completed, "", product);
            products.Clear();
            connectEffect = ConnectEffect.start(ConnectEffect.Type.Center);
        }

        public void finish(bool success)
        {
            if (state == State.None) return;
            (running, product) = (State.None, "");
            products.Clear();
            HideCover();
            var callback = completed;
            completed = null;
            if (callback == null) return;
            if (result.use) (result.use, success) = (false, result.success);
            callback(success);
        }

        public ProductInfo addProduct(StoreProduct product)
        {
            var info = new ProductInfo(product);
            if (!products.TryGetValue(product.Id, out var delivered)) products[product.Id] = delivered = [];
            delivered.Add(info);
            return info;
        }

        void HideCover()
        {
            if (connectEffect.Exists()) connectEffect.stop();
            connectEffect = null;
        }
    }

    /// <summary>One purchase that the store has delivered.</summary>
    protected sealed record ProductInfo(StoreProduct product)
    {
        public string originalTransactionID => product.TransactionId;
    }

    /// <summary>What the caller hears whatever the outcome, if it is used.</summary>
    protected sealed class Result
    {
        public bool use, success;
    }

    /// <summary>How the store is being opened. From the second time on it may keep silent, and then its last answer is taken again.</summary>
    protected sealed class InitInfo
    {
        public float timeOut = 5;

        /// <summary>How often it was opened.</summary>
        public int cnt;

        /// <summary>The store has answered.</summary>
        public bool done;

        /// <summary>An answer is being taken again.</summary>
        public bool emulated;

        public InitializationFailureReason reason;

        /// <summary>Waits for the answer, and takes the last one if there is none.</summary>
        public Steps emulateCallback(Action replay)
        {
            done = false;
            yield return Patience.Until(() => done, timeOut);
            if (done) yield break;
            emulated = true;
            try
            {
                replay();
            }
            finally
            {
                emulated = false;
            }
        }
    }
}
