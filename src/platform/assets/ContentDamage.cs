using System.Collections.Concurrent;

namespace Zuvanta.Platform;

/// <summary>
/// Damage in the bundles of this installation. The player is told of it once, instead of wondering about black pictures; and where the content has been
/// packed on this machine, the next build packs it anew.
/// </summary>
public static class ContentDamage
{
    /// <summary>Lists the damaged bundles, beside them.</summary>
    public const string FileName = "damaged";

    /// <summary>The packer leaves this behind, and releases lack it.</summary>
    public const string PackerFile = "pack.lock";

    static readonly ConcurrentDictionary<string, bool> known = [];
    static bool isTold;

    /// <summary>Runs on the main thread when the first damage is found, and hears whether the next build mends it.</summary>
    public static Action<bool>? Found { get; set; }

    /// <summary>What was found in another folder doesn't count any more.</summary>
    internal static void Forget()
    {
        known.Clear();
        isTold = false;
    }

    internal static void Report(BundleLocation bundle, Exception error)
    {
        if (!known.TryAdd(bundle.Path, true)) return;
        string folder = Path.GetDirectoryName(bundle.Path)!;
        bool isMended = File.Exists(Path.Combine(folder, PackerFile)) && Note(folder, Path.GetFileName(bundle.Path));
        Log.Error($"{bundle} is damaged: {error.Message}");
        if (!Interlocked.Exchange(ref isTold, true)) Dispatcher.Post(() => Found?.Invoke(isMended));
    }

    static bool Note(string folder, string file)
    {
        try
        {
            lock (known) File.AppendAllLines(Path.Combine(folder, FileName), [file]);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
