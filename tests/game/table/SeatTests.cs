/*
 * Covers what is drawn at a player's seat: the counting number, the plate with its lights, the
 * girl's picture and the thinking logo. The tests build these pieces on the stage or take them
 * from the shared views, then let frames pass and look at values halfway as well as at the end.
 */
namespace Zuvanta.Tests;

public sealed class SeatTests : TableStage
{
    [Theory]
    [InlineData(0, 100, 1.5f, 1 / 60f)]
    [InlineData(0, 100, 1.5f, 0.1f)]
    [InlineData(50, -80, 0.5f, 0.1f)]
    [InlineData(3, 4, 0, 1 / 60f)]
    public void A_number_counts_steadily_to_its_target(int from, int add, float seconds, float frame)
    {
        var number = Stage.Place(new SceneObject("number") { Components = { new Label(), new ValueText { value = from } } }).Get<ValueText>()!;
        var routine = number.Run(number.AddValueCoroutine(add, seconds, false));
        List<int> shown = [from];
        int frames = 0;
        // The limit of 1000 frames lets a count that never ends fail the test instead of hanging
        // it.
        for (; !routine.IsDone && frames < 1000; frames++)
        {
            Stage.Step(frame);
            shown.Add(number.value);
        }
        // The tolerance leaves room for one long frame of 0.1 s.
        Assert.Equal(seconds, frames * frame, 0.12f);
        Assert.Equal($"{from + add}", number.Get<Label>()!.Text);
        // The shown values equal their sorted copy only if the number never steps back on its way.
        Assert.Equal(add > 0 ? shown.Order() : shown.OrderDescending(), shown);
    }

    [Fact]
    public void A_tap_finishes_the_counting()
    {
        var number = Stage.Place(new SceneObject("number") { Components = { new Label(), new ValueText { format = "{0}文" } } }).Get<ValueText>()!;
        // A skip asked for before the counting starts must not count: after 1 of 5 seconds the
        // number stands at 50 / 5 = 10.
        number.SetSkip();
        var routine = number.Run(number.AddValueCoroutine(50, 5, false));
        driver.Wait(1);
        Assert.Equal("10文", number.Get<Label>()!.Text);
        number.SetSkip();
        driver.Frame();
        Assert.True(routine.IsDone);
        Assert.Equal("50文", number.Get<Label>()!.Text);
    }

    [Theory]
    [InlineData(GameStates2.GameMode.Training, false)]
    [InlineData(GameStates2.GameMode.NetworkFriends, true)]
    public void The_plate_shows_whose_turn_it_is(GameStates2.GameMode mode, bool canMute)
    {
        GlobalStates.gameStates.gameMode = mode;
        var area = Stage.Place(SeatPlate.BuildOther()).Get<GameStateArea>()!;
        float[] Lights() => [.. new[] { area.overImage, area.oyaImage0, area.oyaImage1, area.tebanImage }.Select(static piece => piece.Get<Group>()!.Alpha)];

        area.SetActive(true, false);
        // The first call takes effect at once. Its first argument lights the frame and the turn
        // mark, the second chooses which of the two oya images is lit.
        Assert.Equal([1, 0, 1, 1], Lights());
        area.SetActive(false, true);
        driver.Wait(0.1f);
        // The second call fades instead, so after 0.1 s the four lights are near one half, whether
        // they rise or fall.
        Assert.All(Lights(), static alpha => Assert.Equal(0.5f, alpha, 0.1f));
        driver.Wait(0.15f);
        Assert.Equal([0, 1, 0, 0], Lights());
        Assert.Equal(canMute, area.stampButton.Object.ActiveSelf);
    }

    [Fact]
    public void A_girl_without_a_picture_leaves_her_place_empty()
    {
        var icon = Stage.Place(SeatPlate.BuildOwn()).Get<GameStateArea>()!.iconObj;
        Finish(icon.LoadCoroutine("10030011"));
        Assert.Single(icon.Object.Children);
        Finish(icon.LoadCoroutine("19990011"));
        Assert.Empty(icon.Object.Children);
    }

    [Fact]
    public void The_thinking_logo_comes_back_from_where_it_was()
    {
        var logo = views.Thinking;
        logo.Hide();
        logo.Show();
        driver.Wait(0.3f);
        logo.Hide();
        driver.Wait(0.1f);
        logo.Show();
        // Hidden for 0.1 s, the logo is about half faded, and Show must go on from there rather
        // than jump to 0 or 1.
        Assert.Equal(0.5f, logo.targetObj.Get<Group>()!.Alpha, 0.1f);
        driver.Wait(0.5f);
        Assert.True(logo.targetObj.IsActive);
        logo.Hide();
        driver.Wait(0.3f);
        Assert.False(logo.targetObj.IsActive);
    }
}
