using System.Text.Json;

namespace Zuvanta.Characters;

/// <summary>What the girls mean by the lines that they hum outside of matches, for a balloon.</summary>
public static class GirlWords
{
    const string Address = "figures/greetings";

    static Dictionary<string, Dictionary<string, string>>? words;

    /// <param name="girl">Three digits.</param>
    /// <param name="line">The number of the voice line, such as "0340".</param>
    /// <returns>Empty for a line without words.</returns>
    public static string Find(string girl, string line)
    {
        words ??= JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string>>>(Catalogue.LoadNow<string>(Address).Result ?? "{}")!;
        return words.GetValueOrDefault(girl)?.GetValueOrDefault(line) ?? "";
    }
}
