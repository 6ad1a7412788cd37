/*
 * Checks that a spoiled game table is refused on loading and that what the tables name has its
 * picture or sound. The constructor copies the tables into a temporary folder, and GameTables.Load
 * reads them from there. xunit builds a new instance for each case and disposes it afterwards, so
 * a test can spoil its own copy without touching another's.
 */
using Zuvanta.Server.Tables;

namespace Zuvanta.Server.Tests;

public sealed class TableTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("zuvanta-tables");

    public TableTests()
    {
        foreach (string path in Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "tables")))
            File.Copy(path, Path.Combine(folder.FullName, Path.GetFileName(path)));
    }

    [Theory]
    [InlineData("characters", "\"20010011\"", "\"20020001\"", "001 likes 20020001")]
    [InlineData("characters", "[12, 7]", "[13, 7]", "birthday of 001")]
    [InlineData("characters", "\"kana\"", "\"kanna\"", "characters.json")]
    [InlineData("voices", "\"koikoi\"", "\"koi\"", "\"koi\"")]
    [InlineData("staging", "\"1001\"", "\"1002\"", "no effect 1002")]
    [InlineData("levels", "800, 1200, 1600", "800, 1200", "break")]
    [InlineData("start", "\"20010001\"", "\"29990001\"", "29990001")]
    [InlineData("ranks", "[0, 20]", "[20, 0]", "010")]
    [InlineData("rewards", "[0, 0, 4,", "[0, 4,", "12 ranks")]
    [InlineData("stories", "\"20030001\"", "\"20030003\"", "20030003")]
    [InlineData("stories", "\"event\": \"16\"", "\"event\": \"15\"", "festival 15")]
    [InlineData("events", "\"id\": \"7\"", "\"id\": \"8\"", "nobody to calm")]
    [InlineData("events", "\"mode\": 1", "\"mode\": 3", "16 is no number")]
    [InlineData("events", "61300101", "61300102", "16 begins with 61300102")]
    public void A_slip_in_a_table_is_told(string table, string right, string wrong, string told)
    {
        string path = Path.Combine(folder.FullName, table + ".json");
        string text = File.ReadAllText(path);
        // Only the first occurrence is changed. A text that is no longer in the table gives -1, on
        // which AsSpan throws, so an outdated row fails instead of passing unnoticed.
        int place = text.IndexOf(right, StringComparison.Ordinal);
        File.WriteAllText(path, string.Concat(text.AsSpan(0, place), wrong, text.AsSpan(place + right.Length)));
        // Assert.Throws wants exactly InvalidDataException, no derived type; the message has only
        // to contain the text.
        Assert.Contains(told, Assert.Throws<InvalidDataException>(() => GameTables.Load(folder.FullName)).Message);
    }

    [Fact]
    public void Every_item_can_be_seen()
    {
        foreach (string item in GameTables.Load(folder.FullName).Items.Keys) Assert.True(Content.Has($"art/items/{item}.svg"), item);
    }

    [Fact]
    public void Every_line_can_be_heard()
    {
        var tables = GameTables.Load(folder.FullName);
        // Lines are not tied to one girl here: each number needs a file in the folder of every
        // girl.
        string[] numbers = [.. tables.Voices.Select(static line => line.Number)];
        foreach (string girl in tables.Girls.Keys)
            Assert.All(numbers, number => Assert.True(Content.Has($"sound/Voice_{girl}/{GameTables.VoiceOf(girl, number)}.ogg"), girl + number));
    }

    public void Dispose() => folder.Delete(recursive: true);
}
