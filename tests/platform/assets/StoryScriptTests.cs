using Zuvanta.Scripts;

namespace Zuvanta.Platform.Tests;

/// <summary>What keeps a script of a story from being packed.</summary>
public sealed class StoryScriptTests
{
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

    static readonly StoryContent content = new(["GameStory/ground_60050001", "SE/39990001"], """{"characters":[{"id":"001","variations":{"0011":[]}}]}""");

    [Theory]
    [InlineData($"{Stage}\n{Say}\n{Ask}\n{Say}\n{{\"api\": \"label\", \"name\": \"no\"}}\n{End}", 0, "")]
    [InlineData($"{Stage}\n{Say}", 6, "never comes to its \"end\"")]
    [InlineData($"{Say}\n{End}", 1, "a speaks but isn't there")]
    [InlineData($"{Stage}\n{Ask}\n{End}", 8, "no label no")]
    [InlineData($"{Stage}\n{End}\n{Say}", 5, "nobody ever gets here")]
    [InlineData("""{"api": "bgm", "bgm_id": "39970001"}""", 1, "can't be \"39970001\"")]
    [InlineData("""{"api": "se", "se_id": "39990001", "volume": 1}""", 1, "takes no \"volume\"")]
    [InlineData("""{"api": "chara_pose", "name": "a"}""", 1, "no such command")]
    [InlineData("""{"api": "end" """, 1, "")]
    [InlineData("一行には、長すぎることばを書いてしまいました。", 1, "too many for a line")]
    public void Faults_are_told_with_their_line(string script, int line, string message)
    {
        var faults = new Script(script, content).Faults;
        if (line == 0) Assert.Empty(faults);
        else Assert.Contains(faults, fault => fault.Line == line && fault.Message.Contains(message, StringComparison.Ordinal));
    }

    [Fact]
    public void A_few_ways_lead_over_every_line()
    {
        var ways = new Script($"{Stage}\n{Ask}\n{Say}\n{{\"api\": \"label\", \"name\": \"no\"}}\n{{\"api\": \"koikoi\"}}\n{End}", content).Ways;
        Assert.Equal(["1w"], ways);
    }
}
