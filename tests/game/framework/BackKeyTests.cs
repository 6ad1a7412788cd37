/*
 * Drives BackKeyManager with real frames: buttons are registered with Regist, GoBack gives the
 * back key, and the list pressed records which button or box answered. The key belongs to the
 * registered button in front, and one that is hidden or covered has to give it up. The waits let
 * DELAY and the window animations pass before the next step.
 */
namespace Zuvanta.Tests;

public sealed class BackKeyTests : GameStage
{
    readonly List<string> pressed = [];

    [Fact]
    public void It_presses_the_button_of_the_window_in_front_each_time_it_opens()
    {
        var table = AddButton("table", pressed, -700);
        var window = Stage.Place(new SceneObject("frame") { Place = Place.Fill(), Components = { new Animator(WindowMoves.Window) }, Children = { Kit.PlainWindow(Place.Centre(900, 600)) } });
        var animator = window.Get<Animator>()!;
        var close = AddButton("close", pressed, 0, window.Find("window"));
        // The button only starts the hiding animation; the object stays in the stage. It is
        // registered once, before the loop, so the same registration has to work again in each
        // round.
        close.Bound += _ => animator.SetTrigger("hideTrigger");
        BackKeyManager.Regist(table, BackKeyManager.DELAY);
        BackKeyManager.Regist(close, BackKeyManager.DELAY);
        driver.Wait(0.5f);

        for (int round = 0; round < 3; round++)
        {
            GoBack();
            Assert.Equal(["table"], Taken());
            animator.SetTrigger("viewTrigger");
            driver.Wait(0.5f);

            var box = MsgBox3.Create_2Buttons()!;
            box.SetOnSelectListener(result => pressed.Add($"box {result}"));
            box.Show();
            driver.Wait(0.25f);
            // The box has been up for just 0.25 s, so this press has to be swallowed: neither the
            // box nor the window behind it may answer. The next press comes 0.35 s later and
            // counts.
            GoBack();
            driver.Wait(0.35f);
            Assert.Empty(Taken());
            GoBack();
            driver.Wait(0.6f);
            Assert.Equal(["box 0"], Taken());

            GoBack();
            driver.Wait(0.6f);
            Assert.Equal(["close"], Taken());
        }
    }

    [Fact]
    public void A_button_that_was_answered_with_no_can_be_pressed_again()
    {
        var quit = AddButton("quit", pressed, -700);
        quit.Bound += _ =>
        {
            var box = MsgBox3.Create_2Buttons()!;
            box.SetOnSelectListener(_ => pressed.Add("no"));
            box.Show();
        };
        BackKeyManager.Regist(quit, BackKeyManager.DELAY);
        driver.Wait(0.5f);
        // The presses alternate: one opens the box through quit, the next answers it. After a
        // "no", quit has to take the key again.
        for (int i = 0; i < 4; i++)
        {
            GoBack();
            driver.Wait(0.8f);
        }
        Assert.Equal(["quit", "no", "quit", "no"], pressed);
    }

    [Fact]
    public void A_window_hidden_by_its_group_gives_the_key_away()
    {
        var table = AddButton("table", pressed, -700);
        var group = new Group();
        var window = Stage.Place(new SceneObject("window") { Components = { group } });
        var close = AddButton("close", pressed, 0, window);
        BackKeyManager.Regist(table, BackKeyManager.DELAY);
        BackKeyManager.Regist(close, BackKeyManager.DELAY);
        driver.Wait(0.5f);
        Assert.Equal(2, BackKeyManager.StackCount);
        // The window stays active and is hidden by its group alone. The count still falls from 2
        // to 1, without a call of Unregist.
        group.Alpha = 0;
        group.CatchesTaps = false;
        driver.Wait(0.5f);
        GoBack();
        Assert.Equal(["table"], pressed);
        Assert.Equal(1, BackKeyManager.StackCount);
    }

    [Fact]
    public void Windows_that_go_behind_a_box_or_never_came_dont_keep_the_key()
    {
        var table = AddButton("table", pressed, -700);
        var window = Stage.Place(new SceneObject("window"));
        var close = AddButton("close", pressed, 0, window);
        var later = Stage.Place(new SceneObject("later") { ActiveSelf = false });
        foreach (var button in (Button[])[table, close, AddButton("never", pressed, 0, later)])
        {
            BackKeyManager.Regist(button, BackKeyManager.DELAY);
            driver.Wait(0.5f);
        }
        var box = MsgBox3.Create_1Button()!;
        box.Show();
        driver.Wait(0.6f);
        // The window goes while the box lies over it, so its button is not the front one when it
        // vanishes.
        window.ActiveSelf = false;
        box.Hide(0);
        driver.Wait(0.8f);
        GoBack();
        Assert.Equal(["table"], pressed);
        table.Object.ActiveSelf = false;
        BackKeyManager.Unregist(table);
        Assert.Equal(0, BackKeyManager.StackCount);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.6f)]
    public void What_comes_up_while_the_key_is_held_keeps_the_press_from_the_window_below(float held)
    {
        var table = AddButton("table", pressed, -700);
        BackKeyManager.Regist(table, BackKeyManager.DELAY);
        driver.Wait(0.5f);
        Input.Feed.Press(Key.Escape);
        driver.Frame();
        // Holding the key only pushes the button down; it would fire on release, which leaves time
        // for a box to come between.
        Assert.Equal(ButtonState.Pressed, table.State);
        MsgBox3.Create_1Button()!.Show();
        driver.Wait(held);
        Input.Feed.Release(Key.Escape);
        driver.Wait(0.1f);
        Assert.Empty(pressed);
        Assert.Equal(ButtonState.Normal, table.State);
    }

    /// <summary>
    /// Empties the list as well, so that each check sees only what was pressed since the last one.
    /// </summary>
    string[] Taken()
    {
        string[] taken = [.. pressed];
        pressed.Clear();
        return taken;
    }
}
