/*
 * Answers whether an id in a script has content behind it, by building the address it would have
 * and looking that up among all addresses. Outfits are looked up in a set made from the table of
 * characters.
 */
using System.Text.Json;

namespace Zuvanta.Scripts;

/// <summary>What the scripts of stories can show and play.</summary>
/// <param name="addresses">Of all the content.</param>
/// <param name="characters">The table of girls and their outfits.</param>
sealed class StoryContent(IEnumerable<string> addresses, string characters)
{
    readonly HashSet<string> addresses = [.. addresses];
    readonly HashSet<string> outfits = [.. FindOutfits(characters)];

    public bool HasOutfit(string id) => outfits.Contains(id);

    public bool HasSound(string folder, string id) => addresses.Contains($"{folder}/{id}");

    /// <summary>
    /// The three characters after the first name the folder: "a0120034" is sought as
    /// "Voice_012/a0120034". The length check keeps Substring within the id.
    /// </summary>
    public bool HasVoice(string id) => id.Length > 4 && addresses.Contains($"Voice_{id.Substring(1, 3)}/{id}");

    /// <summary>
    /// Ids from "6003" on may also be stages: "600312" is sought as "Game/Stage12/stage".
    /// </summary>
    public bool HasGround(string id) =>
        addresses.Contains($"GameStory/ground_{id}") || addresses.Contains($"Home/homeBG/ground_{id}") || id.StartsWith("6003", StringComparison.Ordinal) && addresses.Contains($"Game/Stage{id[4..]}/stage");

    static IEnumerable<string> FindOutfits(string characters)
    {
        using var table = JsonDocument.Parse(characters);
        // The list is filled before the document is disposed; a lazy query would read it too late.
        // Id "05" with variation "02" gives "10502".
        return
        [
            .. from girl in table.RootElement.GetProperty("characters").EnumerateArray()
               from outfit in girl.GetProperty("variations").EnumerateObject()
               select $"1{girl.GetProperty("id").GetString()}{outfit.Name}",
        ];
    }
}
