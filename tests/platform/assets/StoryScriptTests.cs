/*
 * Feeds short scripts to Script and checks the line and wording of its faults, which stop packing,
 * and of its warnings, which don't. The scripts are put together from the constants below, so the
 * expected line numbers depend on how many lines each of them has. The last tests look at Ways,
 * the routes that together lead over the whole script.
 */
using Zuvanta.Scripts;

namespace Zuvanta.Platform.Tests;

/// <summary>What keeps a script of a story from being packed, and what only looks like a mistake.</summary>
public sealed class StoryScriptTests
{
    /// <summary>
    /// This and the pieces below must stay const, because they are built into attribute arguments.
    /// Stage and Say have three lines each and Ask has five, so a line added to one shifts the
    /// numbers expected further down.
    /// </summary>
    const string Stage = """
        {"api": "bg", "screen_id": "60050001"}
        {"api": "chara", "name": "a", "variation_id": "10010011", "anime_name": "Neutral/Normal"}
        {"api": "message_show"}
        """;

    const string Say = """
        {"api": "message", "active": "a"}
        はい。
        {"api": "message_end"}
        """;

    const string Ask = """
        {"api": "select", "var": "x"}
        {"api": "select_item", "caption": "はい", "value": 1}
        {"api": "select_item", "caption": "いいえ", "value": 2}
        {"api": "select_show"}
        {"api": "if", "value1": "x", "operator": "==", "value2": 2, "goto": "no"}
        """;

    const string End = """{"api": "end"}""";

    /// <summary>
    /// The ids in the scripts are checked against this list: screen 60050001 and sound 39990001 are
    /// in it, while 39970001 is not and makes a fault.
    /// </summary>
    static readonly StoryContent content = new(["GameStory/ground_60050001", "SE/39990001"], """{"characters":[{"id":"001","variations":{"0011":[]}}]}""");

    [Theory]
    [InlineData("""{"api": "bgm", "bgm_id": "39970001"}""", 1, "no \"39970001\"")]
    [InlineData("""{"api": "chara_pose", "name": "a"}""", 1, "no such command")]
    [InlineData("""{"api": "end" """, 1, "")]
    [InlineData("""{"api": "message", "chara_name": "\ud83d"}""", 1, "")]
    [InlineData($"{Stage}\n{Ask}\n{End}", 8, "no label no")]
    public void Faults_are_told_with_their_line(string script, int line, string message) => AssertTold(new Script(script, content).Faults, line, message);

    [Theory]
    [InlineData($"{Stage}\n{Say}\n{Ask}\n{Say}\n{{\"api\": \"label\", \"name\": \"no\"}}\n{End}", 0, "")]
    [InlineData($"{Stage}\n{Say}", 6, "never comes to its \"end\"")]
    [InlineData($"{Say}\n{End}", 1, "a speaks but isn't there")]
    [InlineData($"{Stage}\n{End}\n{Say}", 5, "nobody ever gets here")]
    [InlineData("""{"api": "se", "se_id": "39990001", "volume": 1}""", 1, "takes no \"volume\"")]
    [InlineData("""{"api": "if", "operator": "~"}""", 1, "the default is taken")]
    [InlineData("一行には、長すぎることばを書いてしまいました。", 1, "too many for a line")]
    public void What_the_game_takes_is_only_warned_of(string script, int line, string message)
    {
        var read = new Script(script, content);
        Assert.Empty(read.Faults);
        AssertTold(read.Warnings, line, message);
    }

    /// <summary>Everything has a default, and a reader that finds none would lead nowhere.</summary>
    [Fact]
    public void Commands_may_leave_out_what_they_are_given()
    {
        // Each line also ends in a trailing comma and a comment, which the reader has to accept.
        string[] commands = ["bg", "chara", "chara_pos", "message", "message_end", "var", "var_add", "if", "label", "select", "select_show", "select", "select_item", "select_show", "koikoi", "end"];
        var script = new Script(string.Join('\n', commands.Select(static api => $$"""{"api": "{{api}}", /* no more */}""")), content);
        Assert.Empty(script.Faults);
        Assert.Equal(["1w"], script.Ways);
    }

    static void AssertTold(IReadOnlyCollection<(int Line, string Message)> told, int line, string message)
    {
        if (line == 0) Assert.Empty(told);
        else Assert.Contains(told, each => each.Line == line && each.Message.Contains(message, StringComparison.Ordinal));
    }

    [Fact]
    public void A_few_ways_lead_over_every_line()
    {
        // Choosing the item with value 1 doesn't jump, so that one way passes Say, the label and
        // everything after it. The way with value 2 would only skip Say and adds no line.
        var ways = new Script($"{Stage}\n{Ask}\n{Say}\n{{\"api\": \"label\", \"name\": \"no\"}}\n{{\"api\": \"koikoi\"}}\n{End}", content).Ways;
        Assert.Equal(["1w"], ways);
    }
}
