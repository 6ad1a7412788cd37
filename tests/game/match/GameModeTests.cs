/*
 * Checks what changes when a match is part of a story, a practice game or is played without a
 * server. Most tests call Start, which plays a fixed deal up to the first hand choice and only
 * then switches the mode, and go on from there to the end, the menu or a window. The story's
 * result is passed on through a shared story variable, which Dispose sets back to 0 together with
 * the game state.
 */
namespace Zuvanta.Tests.Match;

/// <summary>What is different in matches that belong to something larger.</summary>
public sealed class GameModeTests : IDisposable
{
    const string StoryVariable = "koikoi_result";

    public void Dispose()
    {
        GlobalStates.gameStoryState.SetVariableValue(StoryVariable, 0);
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
    }

    [Fact]
    public void A_story_learns_who_has_won()
    {
        var match = Start(GameStates2.GameMode.StoryBattle);
        match.PlayUntil(static () => PointView2.GetInstance() is { activeMode: PointView2.Mode.Main });
        // The story gets only the sign of the difference in points: 1 for a win, 0 for a draw and
        // -1 for a loss.
        Assert.Equal(Math.Sign(GameKoikoi2.GetScore(false, 0) - GameKoikoi2.GetScore(false, 1)), GlobalStates.gameStoryState.GetVariableValue(StoryVariable));
    }

    [Fact]
    public void Whoever_resigns_in_a_story_has_lost()
    {
        var match = Start(GameStates2.GameMode.StoryBattle);
        Assert.True(match.TryResign());
        match.WaitForResult();
        // Resigning gives -1 whatever the points are at that moment.
        Assert.Equal(-1, GlobalStates.gameStoryState.GetVariableValue(StoryVariable));
    }

    [Fact]
    public void A_practice_match_is_left_without_a_result()
    {
        var match = Start(GameStates2.GameMode.Training);
        match.Press("MenuButton");
        // In practice the resign button carries the text for leaving instead. Pressing it leads
        // out of the scene, and the match must never have entered its GiveUp mode on the way.
        Assert.Equal(GameMenuSelect2.TEXT_EXIT, GameMenuSelect2.GetInstance()!.resignButtonText.Text);
        match.Press("main_button_resign");
        Assert.True(match.Driver.WaitUntil(static () => Stage.SceneName != "GameKoikoi"));
        Assert.DoesNotContain(GameKoikoi2.Mode.GiveUp, match.Modes);
    }

    [Fact]
    public void The_first_turn_is_explained()
    {
        var match = Start(GameStates2.GameMode.Training);
        Assert.True(match.Driver.WaitUntil(static () => WorkHandSelect.GetInstance()!.IsBusy()));
        // The explanation is read one frame after the choice has opened, to give its text time to
        // appear.
        match.Driver.Frame();
        var think = GlobalStates.think;
        // The legend may speak of gold frames only if the hand has a card for which IsExistAifuda
        // holds. The deal decides this, so the expected value is worked out from it.
        bool hasFrames = Rule.CardsToCardList(think.m_hand[think.m_playerToMove]).Exists(think.IsExistAifuda);
        Assert.Equal(hasFrames, Driver.Find("legend")!.Get<Label>()!.Text.Contains("金の枠", StringComparison.Ordinal));
    }

    [Fact]
    public void A_tap_on_the_slips_opens_the_list_of_yaku()
    {
        var match = Start(GameStates2.GameMode.Training);
        match.Press("yaku0");
        Assert.True(match.Driver.WaitUntil(static () => GameYakuView.GetInstance() is { activeMode: TableWindow.Mode.Wait }));
    }

    [Fact]
    public void A_match_without_a_server_shows_the_guests()
    {
        GlobalStates.networkDataSetting.IsRead = true;
        // This match doesn't go through Start, so it keeps the mode that TableMatch gives it from
        // the beginning.
        var match = new TableMatch(seed: 5);
        Assert.True(match.Driver.WaitUntil(static () => GameKoikoi2.GetInstance() is { IsInit: true }));
        Assert.Equal(GameKoikoi2.variationIDs, Enumerable.Range(0, 2).Select(GameKoikoi2.GetVariationID));
    }

    /// <summary>A match of this kind at the first own turn. The server's part has been passed over.</summary>
    static TableMatch Start(GameStates2.GameMode mode)
    {
        var match = new TableMatch(seed: 5, choose: static rules => rules.roundMode = RuleSettingKoikoi.RoundMode.Month1);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        // Set only after the first hand choice is reached; any earlier, the opening of the match
        // would already run under this mode.
        GlobalStates.gameStates.gameMode = mode;
        return match;
    }
}
