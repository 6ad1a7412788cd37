/*
 * Plays an online story up to its match and checks how the story goes on from there. BeginMatch
 * opens the story and reads until a match exists; a test then plays on, resigns or restarts.
 * ReadToEnd compares the stored result and reads the rest. The shared reader does one step for
 * each check of a wait.
 */
using Zuvanta.Tests.Story;

namespace Zuvanta.Tests;

/// <summary>A match in the middle of a story, with the terms that the server sets for it.</summary>
public sealed class StoryMatchTests : OnlineStage
{
    const string Prologue = "61100101";

    readonly StoryReader reader = new() { Skips = true, LeavesMatches = true };

    [Fact]
    public void The_story_goes_on_with_the_result_of_the_match()
    {
        BeginMatch();
        PlayUntil(static () => IsAtResult);
        // Read while the result is still shown. 5 points against 9 give -1, the same value that a
        // resignation has to leave.
        int lead = Math.Sign(Points[0] - Points[1]);
        Tap("main_button_end");
        ReadToEnd(lead);
    }

    [Fact]
    public void The_story_goes_on_after_a_resignation()
    {
        BeginMatch();
        PlayUntil(static () => Match is { activeMode: GameKoikoi2.Mode.HandSelect } match && match.workHandSelect.IsBusy());
        foreach (string button in (string[])["MenuButton", "main_button_resign", GameResignSelect.ResignButton])
        {
            Tap(button);
            driver.Wait(0.3f);
        }
        Await(static () => IsAtResult);
        Tap("main_button_end");
        ReadToEnd(-1);
    }

    /// <summary>Nothing of it was kept, neither the match nor the story, which begins anew.</summary>
    [Fact]
    public void A_game_that_was_closed_in_the_match_comes_home_again()
    {
        BeginMatch();
        Restart();
        Assert.True(Arrival.Pass(driver));
        Assert.False(StoryMenuController.info.clear);
        StoryReader.Open(Prologue);
        Await(static () => GameStory.GetInstance() != null);
        Await(() => reader.Act() && Match != null, limit: 600);
    }

    void BeginMatch()
    {
        StartGame();
        // Cleared first, so that the true which ReadToEnd expects must be set by this reading.
        StoryMenuController.info.clear = false;
        StoryReader.Open(Prologue);
        Await(() => reader.Act() && Match != null, limit: 600);
        Assert.Equal((Prologue, 1), (GlobalStates.gameStates.story_id, GlobalStates.gameStates.story_battle_no));
    }

    void ReadToEnd(int result)
    {
        Await(static () => GameStory.GetInstance() != null);
        Assert.Equal(result, GlobalStates.gameStoryState.GetVariableValue(GameStoryState.VARIABLE_KOIKOI_RESULT));
        // The condition does the reading itself: each check calls Act, until it returns false.
        Await(() => !reader.Act(), limit: 600);
        Assert.True(StoryMenuController.info.clear);
    }
}
