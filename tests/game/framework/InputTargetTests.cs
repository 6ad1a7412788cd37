/*
 * Checks which object gets pointer and key input when GameInput and InputTargetManager stand
 * together in a scene. The constructor places both; tests then add recording targets with Add,
 * steer the pointer with Move and compare what Taken returns. All targets of a test write into the
 * one list, so its order also shows the order of events between them. The window tests ask
 * GameInput directly who may take input.
 */
using System.Numerics;

namespace Zuvanta.Tests;

public sealed class InputTargetTests
{
    readonly Driver driver = new();
    readonly GameInput input = new();
    readonly List<string> lines = [];

    public InputTargetTests()
    {
        Stage.Place(new("input") { Components = { input, new InputTargetManager() } });
        driver.Frame();
        driver.Frame();
    }

    /// <summary>
    /// Targets are 200 units wide and high around the centre, so they overlap at (0, 0) and end at
    /// x = 100. Which of them answers is thus decided by layer and order of adding, not by place.
    /// </summary>
    Target Add(string name, int order = 0, SceneObject? window = null)
    {
        var target = new Target(name, lines) { inputOrder = order, inputTarget = window };
        Stage.Place(new(name) { Place = Place.Centre(200, 200), Components = { target } });
        return target;
    }

    /// <summary>
    /// Takes scene coordinates, as the feed wants screen ones. Tests that need a new event on the
    /// same target move by a single unit, which stays well within it.
    /// </summary>
    void Move(float x, float y)
    {
        Input.Feed.Move(Stage.WorldToScreen(new(x, y)));
        driver.Frame();
        driver.Frame();
    }

    /// <summary>
    /// Empties the list as it reads it, so each call tells only what came since the last one.
    /// </summary>
    string Taken()
    {
        string text = string.Join(' ', lines);
        lines.Clear();
        return text;
    }

    [Fact]
    public void The_first_of_the_highest_layer_is_hit()
    {
        var first = Add("first");
        Add("second");
        // Layer 3 would win over the two targets on layer 0, but a target that isn't enabled
        // doesn't count.
        Add("high", 3).targetEnable = false;
        Move(0, 0);
        Assert.Equal("first:hover", Taken());
        // The layer stays 0, yet setting it again puts the target behind its equals, so the next
        // move hits the second one.
        first.SetInputOrder(0);
        Move(1, 0);
        Assert.Equal("second:hover", Taken());
    }

    [Fact]
    public void A_release_elsewhere_cancels()
    {
        Add("card");
        Move(0, 0);
        Taken();
        Input.Feed.Press(PointerButton.Left);
        driver.Frame();
        // The card ends at x = 100, so this is outside it. The pushed card still gets the move,
        // and the release then comes as a cancel instead of a pull.
        Move(300, 0);
        Input.Feed.Release(PointerButton.Left);
        driver.Frame();
        driver.Frame();
        Assert.Equal("card:push card:move card:cancel", Taken());
    }

    [Fact]
    public void Only_the_highest_claiming_window_takes_input()
    {
        var menu = new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU };
        var table = Stage.Place(new("table") { Components = { new GameInputTarget() } });
        var window = Stage.Place(new("menu") { Components = { menu } });
        // The card belongs to the table's window, so it is silent while the table isn't the active
        // one.
        Add("card", 0, table);
        driver.Frame();
        driver.Frame();
        Move(0, 0);
        Assert.False(input.IsActiveTarget(table));
        Assert.Equal("", Taken());
        // Without inputEnable the menu takes nothing itself but keeps its claim, so the table
        // stays shut out too. Only clearing targetEnable below gives the claim up.
        menu.inputEnable = false;
        Assert.False(input.IsActiveTarget(table) || input.IsActiveTarget(window));
        menu.targetEnable = false;
        driver.Frame();
        driver.Frame();
        Move(1, 0);
        Assert.Equal("card:hover", Taken());
    }

    [Fact]
    public void Nothing_reaches_the_table_below_a_modal_canvas()
    {
        Add("card");
        var box = Stage.Place(new("box") { Components = { new Canvas(900) { IsModal = true } } });
        Move(0, 0);
        // The pointer isn't the only thing held back: the key is down, and GetButtonDown must
        // still deny it while the modal canvas stands.
        Input.Feed.Press(Key.Enter);
        driver.Frame();
        Assert.False(input.GetButtonDown(GameInput.BUTTON_ENTER, null, 0));
        Assert.Equal("", Taken());
        box.Destroy();
        Move(1, 0);
        Assert.Equal("card:hover", Taken());
    }

    [Fact]
    public void A_held_direction_repeats()
    {
        Input.Feed.Press(Key.Up);
        var pulses = new List<int>();
        for (int frame = 0; frame < 60; frame++)
        {
            driver.Frame();
            if (input.GetUpRepeat(null, 0)) pulses.Add(frame);
        }
        Input.Feed.Release(Key.Up);
        // The first pulse comes at once, the second after 30 frames and the others 9 frames apart:
        // 30, 39, 48, 57. The next would be frame 66, past the end of the loop.
        Assert.Equal([0, 30, 39, 48, 57], pulses);
    }

    [Fact]
    public void A_button_clicks_when_it_is_released_over_it()
    {
        int clicks = 0;
        var button = new CustomButton { OnClick = _ => clicks++ };
        Stage.Place(new("button") { Place = Place.Centre(100, 100), Components = { button } });
        Move(0, 0);
        Input.Feed.Press(PointerButton.Left);
        driver.Frame();
        driver.Frame();
        Assert.Equal(CustomButtonBase.State.Pressed, button.ButtonState);
        // The button reaches 50 units to each side. Leaving it with the pointer held lifts it
        // without a click, and coming back before the release still makes one.
        Move(200, 0);
        Assert.Equal(CustomButtonBase.State.Normal, button.ButtonState);
        Move(0, 0);
        Input.Feed.Release(PointerButton.Left);
        driver.Frame();
        driver.Frame();
        Assert.Equal(1, clicks);
        button.SetDisabled(true);
        Input.Feed.Tap(Stage.WorldToScreen(Vector2.Zero));
        driver.Wait(0.1f);
        Assert.Equal(1, clicks);
    }

    sealed class Target(string name, List<string> lines) : InputTargetBase
    {
        public override bool OnMousePush(Vector2 position) => Note("push");
        public override bool OnMouseMove(Vector2 position) => Note("move");
        public override bool OnMousePull(Vector2 position) => Note("pull");
        public override bool OnMouseCancel(Vector2 position) => Note("cancel");
        public override bool OnMouseHover(Vector2 position) => Note("hover");

        bool Note(string what)
        {
            lines.Add($"{name}:{what}");
            return true;
        }
    }
}
