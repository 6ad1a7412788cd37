/*
 * Plays matches with keys alone, to show that each question can be answered without a pointer and
 * that stray keys do no harm. The tests wait until a choice reads keys, press them, and look at
 * the scene, the key cursor or the mode of the match. IsAsked gathers the moments at which the
 * match waits for the player.
 */
namespace Zuvanta.Tests.Match;

/// <summary>A match without a pointer.</summary>
public sealed class KeyTests
{
    [Fact]
    public void A_match_can_be_played_and_left_by_keys_alone()
    {
        var match = new TableMatch(seed: 3, choose: static rules => rules.roundMode = RuleSettingKoikoi.RoundMode.Month1);
        Assert.True(match.Driver.WaitUntil(static () => GameKoikoi2.GetInstance() != null));
        // The limit of 200 turns keeps a match that hangs from looping for ever; the check after
        // the loop then fails.
        for (int turn = 0; turn < 200 && Stage.SceneName == "GameKoikoi"; turn++)
        {
            // The result of the wait is not checked, so a screen that IsAsked doesn't know gets
            // the same keys once the wait runs out.
            match.Driver.WaitUntil(IsAsked);
            match.Driver.Press(Key.Right);
            match.Driver.Press(Key.Enter);
            match.Driver.Wait(0.5f);
        }
        Assert.NotEqual("GameKoikoi", Stage.SceneName);
        // No timeout was counted, so the keys made the choices and not the timer.
        Assert.Equal(0, GlobalStates.gameStates.gameTimeoutCount[0]);
    }

    [Fact]
    public void Keys_that_come_too_early_open_nothing()
    {
        var match = new TableMatch(seed: 3);
        match.Driver.WaitUntil(static () => WorkHandSelect.GetInstance() is { ReadsKeys: true });
        match.Driver.Press(Key.Right);
        match.Driver.Press(Key.Enter);
        match.Driver.Wait(0.1f);
        // A card has just been played and nothing is being asked, so these keys must not pick a
        // button.
        foreach (var key in (Key[])[Key.Right, Key.Enter, Key.Enter]) match.Driver.Press(key);
        Assert.Null(KeyCursor.GetInstance()!.Chosen);
        // Down does pick something at the same moment, which shows that the cursor works and only
        // ignored the earlier keys.
        match.Driver.Press(Key.Down);
        Assert.NotNull(KeyCursor.GetInstance()!.Chosen);
    }

    [Fact]
    public void Koi_koi_and_shobu_are_chosen_by_keys()
    {
        var match = new TableMatch(seed: 5);
        match.PlayUntil(static () => KoikoiSelect.GetInstance()?.Get<GameInputTarget>() is { targetEnable: true });
        // The buttons can be enabled before the window is ready, so its Wait mode is awaited as
        // well before keys are pressed.
        match.Driver.WaitUntil(static () => KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.Wait });
        // The second Right leads to the choice that ends the round, which the mode reached within
        // 6 seconds confirms.
        foreach (var key in (Key[])[Key.Right, Key.Right, Key.Enter]) match.Driver.Press(key);
        Assert.True(match.Driver.WaitUntil(() => match.Game.activeMode == GameKoikoi2.Mode.YakuMatchRoundEnd, 6));
    }

    static bool IsAsked() => WorkHandSelect.GetInstance() is { ReadsKeys: true } || WorkBafudaSelect.GetInstance() is { ReadsKeys: true }
        || KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.Wait } || PointView2.GetInstance() is { activeMode: PointView2.Mode.Main };
}
