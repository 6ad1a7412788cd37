namespace Zuvanta;

// Texts that many screens share.
public static partial class GlobalStates
{
    static readonly Dictionary<string, string> commonStrings = new() { ["CLOSE"] = "閉じる" };

    /// <summary>The text of a key; the key itself where there is none.</summary>
    public static string GetLocalizedString(string key) => commonStrings.GetValueOrDefault(key, key);
}
