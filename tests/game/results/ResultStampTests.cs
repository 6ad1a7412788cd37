/*
 * Plays a match of a single month and sends a stamp from the view of the round and from that of
 * the whole match, each as soon as it is in its Main mode.
 */
using Zuvanta.Tests.Match;

namespace Zuvanta.Tests;

public sealed class ResultStampTests
{
    [Fact]
    public void Stamps_can_be_sent_while_results_are_shown()
    {
        var match = new TableMatch(seed: 5, choose: static rules => rules.roundMode = RuleSettingKoikoi.RoundMode.Month1);
        match.PlayUntil(static () => ResultView2.GetInstance() is { activeMode: ResultView2.Mode.Main });
        Send(match, "result_button_stamp_inner", ResultView2.GetInstance()!.gameStamps);
        match.PlayUntil(static () => PointView2.GetInstance() is { activeMode: PointView2.Mode.Main });
        Send(match, "final_button_stamp", PointView2.GetInstance()!.gameStamps);
    }

    static void Send(TableMatch match, string button, GameStampObj[] slots)
    {
        match.Press(button);
        match.Press("stamp1");
        match.Driver.Wait(0.3f);
        // Only the first slot may show the stamp; the second stays empty.
        Assert.Equal([true, false], slots.Select(static slot => slot.IsShow));
    }
}
