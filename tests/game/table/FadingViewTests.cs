/*
 * Plays a small fading view above the table and checks that the input is freed and the listener
 * called whichever way its coroutine finishes. The test shows the same view twice, so a claim or a
 * call left over from the first round would spoil the second.
 */
namespace Zuvanta.Tests;

public sealed class FadingViewTests : TableStage
{
    /// <summary>However a view's story ends, the player can go on.</summary>
    [Theory]
    [InlineData("to its end")]
    [InlineData("before the fade")]
    [InlineData("by a mistake")]
    public void The_table_is_free_and_the_listener_called_after_a_view_that_ended(string how)
    {
        Stage.ErrorHandler = static (_, _) => { };
        var all = new SceneObject("all");
        var view = new Story { allParent = all, How = how };
        Stage.Place(new SceneObject("view") { Components = { new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MODAL }, view }, Children = { all } });
        int closed = 0;
        for (int round = 1; round <= 2; round++)
        {
            view.Show(() => closed++);
            driver.Wait(0.15f);
            // At 0.15 s the fade-in of 0.2 s still runs, so the table is blocked in the three
            // cases alike.
            Assert.False(IsTableFree());
            driver.Wait(0.5f);
            Assert.True(IsTableFree());
            // Two of the endings never reach FadeOut, so the alpha of 0 must come from the closing
            // of the view itself.
            Assert.Equal((round, 0f), (closed, all.Get<Group>()!.Alpha));
        }
    }

    sealed class Story : FadingView
    {
        public required string How;

        public void Show(Action listener) => Run(PlayCoroutine(Steps(), listener));

        IEnumerator<Wait> Steps()
        {
            yield return Wait.For(FadeIn(0.2f));
            if (How == "by a mistake") throw new InvalidOperationException(How);
            if (How == "to its end") yield return Wait.For(FadeOut(0.2f));
        }
    }
}
