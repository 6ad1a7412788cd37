/*
 * Compares what the game's source and tables name with what the built content holds, so that a
 * missing picture or template fails here and not in play. Addresses are collected from the source
 * by a regular expression and matched with the catalogue; the tables are followed to the
 * templates, sprites and texts they need. The content has to be built before these tests run.
 */
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Zuvanta.Tests;

/// <summary>Reads the addresses out of the game's source and looks each one up.</summary>
public sealed partial class ContentTests
{
    [Fact]
    public void All_content_that_the_game_names_is_there()
    {
        string[] packed = [.. CatalogueIndex.Read(ProjectFolder.PathOf("build/content/" + CatalogueIndex.FileName)).Assets.Select(asset => asset.Address)];
        // The first part of an address is its family. Strings in the source that look like a path
        // but belong to no packed family are dropped by it below.
        var families = packed.Select(FamilyOf).ToHashSet();
        // Splits the addresses into those that code registers itself and those that it loads. One
        // that is continued by + gets a hole at its end, as if it were interpolated.
        var named = Directory.EnumerateFiles(ProjectFolder.PathOf("src/game"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Addresses().Matches(File.ReadAllText(file)))
            .ToLookup(match => match.Groups["registered"].Success, match => match.Groups["address"].Value + (match.Groups["more"].Success ? "{more}" : ""));
        var built = named[true].Select(WithoutNames).ToHashSet();
        string[] loaded = [.. named[false].Where(address => families.Contains(FamilyOf(address))).Distinct()];

        // Assert.All accepts an empty list, so this catches an expression that no longer finds the
        // addresses.
        Assert.True(loaded.Length > 100);
        Assert.All(loaded, address => Assert.True(built.Contains(WithoutNames(address)) || packed.Any(Pattern(address).IsMatch), address));
    }

    [Fact]
    public void All_staging_that_the_server_gives_can_be_shown()
    {
        using var staging = ReadTable("staging");
        // Compares the order as well as the ids.
        Assert.Equal(CharaCutinObj.charaCutinParams.Select(param => param.id), Choices(staging, "movements"));
        Assert.All(Choices(staging, "effects"), id => Assert.NotNull(Catalogue.LoadNow<Template>($"SkillEffect/Skill_eff_{id}").Result));
    }

    [Fact]
    public void All_things_to_win_and_to_choose_have_an_icon()
    {
        using JsonDocument items = ReadTable("items"), staging = ReadTable("staging"), voices = ReadTable("voices");
        string[] ids =
        [
            "10030012", "shogo", "Fuda_61XXXXXX", "Fuda_62XXXXXX", "voice_random", "Motion_random", "Skill_eff_random",
            .. items.RootElement.EnumerateObject().Select(item => item.Name),
            .. Choices(staging, "movements").Select(id => "Motion_" + id),
            .. Choices(staging, "effects").Select(id => "Skill_eff_" + id),
            .. voices.RootElement.EnumerateArray().Select(line => $"voice_{line.GetProperty("number").GetString()}"),
            .. Directory.EnumerateFiles(ProjectFolder.PathOf("content/tables"), "*.json").SelectMany(file => Gifts().Matches(File.ReadAllText(file))).Select(gift => gift.Groups["id"].Value).Distinct(),
        ];
        Assert.All(ids, id =>
        {
            // An icon is a template whose picture "item" names a sprite in turn, so both have to
            // load.
            var icon = Catalogue.LoadNow<Template>($"GatyaIcon/GatyaIcon_{id}").Result!.Build();
            Assert.NotNull(Catalogue.LoadNow<Sprite>(icon.Find<Picture>("item")!.Address!).Result);
        });
    }

    [Fact]
    public void Every_page_of_help_has_its_picture()
    {
        using var help = ReadTable("help");
        Assert.All(
            help.RootElement.EnumerateObject().SelectMany(pages => pages.Value.EnumerateArray()).Select(page => page.GetProperty("imgUrl").GetString()!),
            static address =>
            {
                var picture = Catalogue.LoadNow<Sprite>(address);
                Assert.NotNull(picture.Result);
                picture.Release();
            });
    }

    [Fact]
    public void Goals_and_girls_call_a_yaku_by_its_name()
    {
        using JsonDocument missions = ReadTable("missions"), voices = ReadTable("voices");
        // A lookup gives an empty group for an unknown counter, so Assert.Single below fails on a
        // missing goal just as on a doubled one.
        var goals = missions.RootElement.EnumerateArray().ToLookup(static goal => goal.GetProperty("counter").GetInt32(), TextOf);
        string[] calls = [.. voices.RootElement.EnumerateArray().Select(TextOf)];
        // The position in yakuMissionIDs is also the position in YAKU_NAMES, so the two must stay
        // in step. Entries of 0 or less are passed over.
        Assert.All(Results.ResultView2.yakuMissionIDs.Index().Where(static deed => deed.Item > 0), deed =>
        {
            string name = Rule.YAKU_NAMES[deed.Index];
            Assert.StartsWith(name, Assert.Single(goals[(int)deed.Item]));
            Assert.Contains(name, calls);
        });

        static string TextOf(JsonElement record) => record.GetProperty("text").GetString()!;
    }

    static JsonDocument ReadTable(string name) => JsonDocument.Parse(File.ReadAllText(ProjectFolder.PathOf($"content/tables/{name}.json")));

    /// <summary>
    /// The ids are read lazily, so the document must stay open until they have been used.
    /// </summary>
    static IEnumerable<string> Choices(JsonDocument staging, string kind) =>
        staging.RootElement.GetProperty(kind).EnumerateArray().Select(option => option.GetProperty("id").GetString()!);

    /// <summary>
    /// Regex.Escape escapes the opening brace but not the closing one, so a hole reads \{} at this
    /// point. "Game/Stage{id}/stage" becomes ^Game/Stage.+/stage$, which needs at least one
    /// character in place of the hole.
    /// </summary>
    static Regex Pattern(string address) => new($"^{Regex.Escape(WithoutNames(address)).Replace(@"\{}", ".+")}$");

    /// <summary>The address with all parts that are only known later written alike.</summary>
    static string WithoutNames(string address) => Hole().Replace(address, "{}");

    static string FamilyOf(string address) => address.Split('/')[0];

    /// <summary>Texts such as "ui/icon-menu" and $"Game/Stage{id}/stage"; "more" when something is added to them, "registered" where code builds what they name.</summary>
    [GeneratedRegex("""(?<registered>(Register|Add)\(\$?)?"(?<address>\w+(/[\w .\-{}]+)+(\[[^\]"]+\])?)"(?<more>\s*\+)?""")]
    private static partial Regex Addresses();

    /// <summary>What the tables say that players get.</summary>
    [GeneratedRegex("""
        "item": "(?<id>\w+)"
        """)]
    private static partial Regex Gifts();

    [GeneratedRegex("{[^}]*}")]
    private static partial Regex Hole();
}
