/*
 * Checks the character table and the figure movements against the files under content, so that a
 * missing file or a wrong name is found here. The table gives the variations, a variation names
 * its figure, and the figure's JSON names its manner and the pictures of its parts. The tests
 * follow these names to their end and mostly pass the name in question as the message, which tells
 * what to look for when one leads nowhere.
 */
using System.Text.Json;

namespace Zuvanta.Tests;

public sealed class CharacterTableTests
{
    static readonly CharacterTable table = CharacterTable.Parse(File.ReadAllText(ProjectFolder.PathOf($"content/text/{CharacterTable.Address}.json")));

    [Fact]
    public void Every_variation_has_its_figure_and_icon()
    {
        Assert.NotEmpty(table.Variations);
        foreach (var variation in table.Variations)
        {
            Assert.True(File.Exists(ProjectFolder.PathOf($"content/text/figures/{variation.Figure}.json")), variation.Id);
            Assert.True(Directory.Exists(ProjectFolder.PathOf($"content/art/figures/parts/{variation.Figure}.sheet")), variation.Id);
            Assert.True(File.Exists(ProjectFolder.PathOf($"content/art/{variation.IconAddress}.svg")), variation.Id);
        }
    }

    [Fact]
    public void A_variation_is_found_by_its_id()
    {
        var tiger = table.FindVariation("10030011")!;
        Assert.Equal(("こはる", "寅", 1), (tiger.Character.Name, tiger.Character.Sign, tiger.Stars));
        Assert.Null(table.FindVariation("19990011"));
        Assert.Equal(2, table.FindVariation("10210012")!.Stars);
    }

    [Fact]
    public void Every_animation_of_the_cut_ins_exists_and_loops_without_a_jump()
    {
        var movements = FigureMovements.Parse(File.ReadAllText(ProjectFolder.PathOf("content/text/figures/movements.json")));
        string[] moves =
        [
            "Left", "Right", "Lower", "Upper", "SlideIn_end", "BustUp_Left", "BustUp_Left_loop", "BustUp_Left_end",
            "BustUp_Right", "BustUp_Right_loop", "BustUp_Right_end", "Cutin", "Cutin_loop", "Cutin_end",
        ];
        // 4 expressions with 14 moves each and 5 neutral ones make 61 names.
        string[] names =
        [
            .. new[] { "Normal", "Smile1", "Smile2", "Smile3" }.SelectMany(expression => moves.Select(move => $"{expression}/{move}")),
            "Neutral/Normal", "Neutral/Smile1", "Neutral/Smile2", "Neutral/Smile3", "Neutral/Sad",
        ];
        foreach (string name in names)
        {
            Assert.True(movements.TryFind(name, out var found), name);
            if (!name.EndsWith("_loop")) continue;
            // A loop goes from its end straight back to 0, so a track with different values at the
            // two would make the figure jump.
            foreach (var track in found.Movement.Tracks) Assert.Equal(track.At(0), track.At(found.Movement.Length));
        }
    }

    /// <summary>A picture with a wrong name would leave her as she stood, and nobody would notice.</summary>
    [Fact]
    public void Every_girl_waits_wins_and_loses_in_a_manner_of_her_own()
    {
        var movements = FigureMovements.Parse(File.ReadAllText(ProjectFolder.PathOf("content/text/figures/movements.json")));
        var figures = table.Variations.Select(variation => JsonDocument.Parse(File.ReadAllText(ProjectFolder.PathOf($"content/text/figures/{variation.Figure}.json"))).RootElement).ToArray();
        // The set holds pairs of part and picture, since a picture of the same name in another
        // part wouldn't do. It is gathered from all figures together, and a part without pictures
        // adds nothing.
        var pictures = figures.SelectMany(figure => figure.GetProperty("parts").EnumerateArray())
            .SelectMany(part => part.TryGetProperty("pictures", out var all) ? all.EnumerateObject().Select(picture => (part.GetProperty("name").GetString(), picture.Name)) : [])
            .ToHashSet();
        // Figures may share a manner, so each manner is looked at once.
        foreach (string manner in figures.Select(figure => figure.GetProperty("manner").GetString()!).Distinct())
            foreach (string name in (string[])["Habit", "Glad", "Triumph", "Defeat"])
            {
                Assert.True(movements.Of(manner).TryFind("Normal/" + name, out var found), $"{manner}: {name}");
                foreach (var track in found.Movement.Tracks)
                {
                    // An empty name asks for no picture, so it isn't looked up.
                    Assert.All(track.Pictures, picture => Assert.True(picture.Name.Length == 0 || pictures.Contains((track.Part, picture.Name)), $"{manner}: {name}: {picture.Name}"));
                    // These two must end as they began; Glad and Triumph may end in another pose.
                    if (name is "Habit" or "Defeat") Assert.Equal(track.At(0), track.At(found.Movement.Length));
                }
            }
    }
}
