/*
 * Asks the player whether to play on and checks when the answer comes and what the window shows.
 * Ask writes the yaku into the engine's table and opens the window, whose answer lands in the
 * answers list. The tests then tap, stay silent or read the labels.
 */
namespace Zuvanta.Tests;

public sealed class KoikoiSelectTests : TableStage
{
    readonly List<bool> answers = [];

    [Theory]
    [InlineData("game_button_koikoi", true)]
    [InlineData("game_button_shobu", false)]
    public void The_answer_comes_once_when_the_window_is_gone(string button, bool isKoikoi)
    {
        Ask(12, (Yakus.Inoshikacho, 5));
        driver.Wait(0.2f);
        Assert.False(IsTableFree());
        // This tap at 0.2 s comes too early: half a second later there is still no answer.
        driver.Tap(button);
        driver.Wait(0.5f);
        Assert.Empty(answers);
        // Two taps in a row may give one answer only, and it comes between 0.3 and 0.6 s after
        // them.
        driver.Tap(button);
        driver.Tap(button);
        driver.Wait(0.3f);
        Assert.Empty(answers);
        driver.Wait(0.3f);
        Assert.Equal([isKoikoi], answers);
        Assert.True(IsTableFree());
    }

    [Fact]
    public void Silence_is_koikoi()
    {
        Ask(0, (Yakus.Tane, 1));
        driver.Wait(10.3f);
        Assert.Empty(answers);
        driver.Wait(0.8f);
        Assert.Equal([true], answers);
    }

    [Fact]
    public void The_sheet_lists_the_yaku_and_adds_them_up()
    {
        Ask(12, (Yakus.Inoshikacho, 5));
        driver.Wait(0.5f);
        Assert.Equal("猪鹿蝶…5文", TextOf("few/yaku/text"));
        Assert.Equal("<size=70%>所持: 12文　獲得: 5文</size>　合計: 17文", TextOf("sheet/total"));
        Assert.True(Driver.Find("seals/over7") == null && Driver.Find("seals/koikoi") == null);
    }

    [Theory]
    [InlineData(0, 6, "few")]
    [InlineData(1, 7, "many")]
    public void Many_yaku_get_a_list_of_their_own(int player, int count, string list)
    {
        // Must be set before Ask, which files the points under the player to move.
        GlobalStates.think.m_playerToMove = player;
        GlobalStates.gameStates.koikoiCount[1 - player] = 1;
        Ask(0, [.. Enumerable.Range(0, 34).Where(static yaku => Rule.YAKU_NAMES[yaku].Length > 0).Take(count).Select(static yaku => ((Yakus)yaku, 2))]);
        driver.Wait(0.5f);
        var rows = Driver.Find("sheet/" + list)!;
        Assert.Equal(count, rows.Children.Count(static row => row.ActiveSelf));
        // Six yaku of 2 points make 12, doubled to 24 for reaching seven and to 48 for the other's
        // koi-koi, which is 6 * 8.
        Assert.Contains($"獲得: {count * 8}文", TextOf("sheet/total"));
        Assert.True(Driver.Find("seals/over7") != null && Driver.Find("seals/koikoi") != null);
    }

    void Ask(int score, params (Yakus Yaku, int Points)[] yaku)
    {
        var think = GlobalStates.think;
        foreach (var (made, points) in yaku) think.m_yakuMatch[think.m_playerToMove, (int)made] = points;
        KoikoiSelect.GetInstance()!.Show(null, score, answers.Add);
    }
}
