using System.Text.Json;
using SkiaSharp;

namespace Zuvanta.Characters;

/// <summary>All girls and their outfits, found by the ids that players, servers and stories use.</summary>
public sealed class CharacterTable
{
    /// <summary>Address of the text that <see cref="Parse"/> reads.</summary>
    public const string Address = "figures/characters";

    static CharacterTable? shared;

    readonly Dictionary<string, Character> characters = [];
    readonly Dictionary<string, Variation> variations = [];
    readonly Dictionary<string, SKRect> views = [];

    /// <summary>The table of the game's content, read when it is first needed.</summary>
    public static CharacterTable Shared =>
        shared ??= Parse(Catalogue.LoadNow<string>(Address).Result ?? throw new InvalidDataException("The table of characters is missing."));

    public IReadOnlyCollection<Character> Characters => characters.Values;

    public IReadOnlyCollection<Variation> Variations => variations.Values;

    public static CharacterTable Parse(string json)
    {
        using var document = JsonDocument.Parse(json);
        var table = new CharacterTable();
        foreach (var view in document.RootElement.GetProperty("views").EnumerateObject())
        {
            float[] area = [.. view.Value.EnumerateArray().Select(number => number.GetSingle())];
            table.views[view.Name] = SKRect.Create(area[0], area[1], area[2], area[3]);
        }
        foreach (var girl in document.RootElement.GetProperty("characters").EnumerateArray())
        {
            string Text(string field) => girl.GetProperty(field).GetString()!;
            var character = new Character(Text("id"), Text("name"), Text("sign"), SKColor.Parse(Text("colour")));
            table.characters.Add(character.Id, character);
            foreach (var outfit in girl.GetProperty("variations").EnumerateObject())
            {
                string id = "1" + character.Id + outfit.Name;
                table.variations.Add(id, new Variation(id, character, outfit.Value[1].GetString()!, outfit.Value[0].GetString()!));
            }
        }
        return table;
    }

    public Character? FindCharacter(string id) => characters.GetValueOrDefault(id);

    public Variation? FindVariation(string id) => variations.GetValueOrDefault(id);

    /// <summary>The part of a figure's space that a view shows: "view" the whole girl, "upperBody", "face".</summary>
    public SKRect Crop(string view) => views[view];
}
