using System.Text.Json.Serialization;

namespace Zuvanta.Shop;

/// <summary>
/// The store's book of purchases that aren't finished, on this machine. Each is written down before it is paid: whatever ends the game from then on,
/// the purchase goes on at the next start.
/// </summary>
sealed class StoreLedger
{
    List<Entry> entries = [];

    static string FilePath => Path.Combine(UserFolder.Data, "purchases.dat");

    public IReadOnlyList<Entry> Entries => entries;

    /// <summary>Without the file nothing is lost that has been paid: the store's cashier knows it too.</summary>
    public void Load() => entries = File.Exists(FilePath) ? LocalFile.Read<List<Entry>>(FilePath, Crypto.Key.Settings) ?? [] : [];

    /// <summary>A player's unfinished purchase of a product; the last one if there are several.</summary>
    public Entry? Find(string product, string player) => entries.FindLast(entry => entry.product == product && entry.player == player);

    /// <summary>Writes an entry down as it is now; false if it can't be written.</summary>
    public bool Keep(Entry entry)
    {
        if (!entries.Contains(entry)) entries.Add(entry);
        return Save();
    }

    public void Remove(string transaction)
    {
        if (entries.RemoveAll(entry => entry.transaction == transaction) > 0) Save();
    }

    bool Save() => LocalFile.Write(FilePath, entries, Crypto.Key.Settings, isSecret: false);

    public sealed class Entry
    {
        public string transaction = "", product = "";

        /// <summary>Who buys it.</summary>
        public string player = "";

        /// <summary>The player will pay later.</summary>
        public bool is_deferred;

        /// <summary>What proves that it has been paid; empty before.</summary>
        public string receipt = "";

        /// <summary>What proves who has paid.</summary>
        public string viewer = "";

        [JsonIgnore]
        public bool IsPaid => receipt.Length > 0;
    }
}
