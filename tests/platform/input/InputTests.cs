/*
 * Puts keys, taps, text and pad movements into Input.Feed and checks what Input reports after
 * NextFrame. The feed is a queue from which a frame takes no more than can be seen apart, so a
 * press and its release need a frame each. Input is static and is therefore reset before and after
 * each test.
 */
using System.Numerics;

namespace Zuvanta.Platform.Tests;

public sealed class InputTests : IDisposable
{
    public InputTests() => Input.Reset();

    public void Dispose() => Input.Reset();

    [Fact]
    public void Tap_within_one_frame_is_pressed_and_released_where_it_happened()
    {
        Input.Feed.Tap(new Vector2(100, 200));
        Input.Feed.Move(new Vector2(300, 400));

        // The tap is spread out: press in the first frame, release in the second, and only then
        // the move behind it. So the pointer stays at (100, 200) until the release has been seen.
        Input.NextFrame();
        Assert.True(Input.WasPressed(PointerButton.Left) && Input.IsHeld("Mouse Left") && !Input.WasReleased(PointerButton.Left));
        Assert.Equal(new Vector2(100, 200), Input.Pointer);

        Input.NextFrame();
        Assert.True(Input.WasReleased("Mouse Left") && !Input.WasPressed(PointerButton.Left));
        Assert.Equal(new Vector2(100, 200), Input.Pointer);

        Input.NextFrame();
        Assert.False(Input.WasReleased(PointerButton.Left));
        Assert.Equal(new Vector2(300, 400), Input.Pointer);
        Assert.True(Input.Feed.IsEmpty);
    }

    [Fact]
    public void Each_of_two_quick_taps_is_seen()
    {
        Input.Feed.Tap(new Vector2(10, 10));
        Input.Feed.Tap(new Vector2(20, 20));
        var presses = new List<Vector2>();
        // Two taps make two presses and two releases; eight frames leave room for these and would
        // show a press too many.
        for (int frame = 0; frame < 8; frame++)
        {
            Input.NextFrame();
            if (Input.WasPressed(PointerButton.Left)) presses.Add(Input.Pointer);
        }
        Assert.Equal([new Vector2(10, 10), new Vector2(20, 20)], presses);
        Assert.False(Input.IsHeld(PointerButton.Left));
    }

    [Fact]
    public void Typed_text_arrives_in_order_and_only_once()
    {
        Input.Feed.Type("花札で");
        // The first letter here takes two chars, which must stay together when both pieces are
        // joined in one frame.
        Input.Feed.Type("𠮟る");
        Input.NextFrame();
        Assert.Equal("花札で𠮟る", Input.Text);
        Input.NextFrame();
        Assert.Equal("", Input.Text);
    }

    [Fact]
    public void Held_key_types_again_without_being_pressed_again()
    {
        Input.Feed.Press(Key.Backspace);
        Input.NextFrame();
        Assert.True(Input.WasStruck(Key.Backspace));
        Input.NextFrame();
        Assert.False(Input.WasStruck(Key.Backspace));
        // A repeat counts as struck, which is what a text field needs, but not as pressed.
        Input.Feed.Repeat(Key.Backspace);
        Input.NextFrame();
        Assert.True(Input.WasStruck(Key.Backspace) && !Input.WasPressed(Key.Backspace));
    }

    [Fact]
    public void Keyboard_stands_in_for_the_first_players_pad()
    {
        Input.Feed.Press(Key.Enter);
        Input.Feed.Press(Key.Left);
        Input.Feed.Press(Key.Up);
        Input.NextFrame();
        Assert.True(Input.WasPressed("Circle 1") && !Input.IsHeld("Circle 2"));
        Assert.Equal((-1, 1, 0), (Input.Axis("CrossX 1"), Input.Axis("CrossY 1"), Input.Axis("CrossX 2")));

        // The pad's own button takes over from the key without a second press.
        Input.Feed.Press(PadButton.Circle, 1);
        // The key goes up only after the pad's button is down, so one of the two holds Circle 1
        // throughout and no new press arises.
        Input.Feed.Release(Key.Enter);
        Input.NextFrame();
        Assert.True(Input.IsHeld("Circle 1") && !Input.WasPressed("Circle 1"));
    }

    [Fact]
    public void Typing_leaves_the_pad_alone()
    {
        // While this is set, keys no longer act as the pad, but the pad's own Start still counts.
        Input.IsTyping = true;
        Input.Feed.Press(Key.Backspace);
        Input.Feed.Press(Key.Right);
        Input.Feed.Press(PadButton.Start, 1);
        Input.NextFrame();
        Assert.False(Input.IsHeld("Cross 1"));
        Assert.Equal(0, Input.Axis("CrossX 1"));
        Assert.True(Input.WasPressed("Start 1"));
    }

    [Fact]
    public void Pads_of_two_players_are_apart()
    {
        Input.Feed.Press(PadButton.Square, 2);
        Input.Feed.Turn(PadAxis.Trigger, 2, -0.5f);
        Input.NextFrame();
        Assert.True(Input.IsHeld("Square 2") && !Input.IsHeld("Square 1"));
        Assert.Equal((0, -0.5f), (Input.Axis("Trigger 1"), Input.Axis("Trigger 2")));
    }

    /// <summary>
    /// A name needs its player's number, a player that exists and the exact case; each of these
    /// lacks one of them.
    /// </summary>
    [Theory]
    [InlineData("Circle")]
    [InlineData("Circle 3")]
    [InlineData("circle 1")]
    public void Unknown_button_is_named_in_the_error(string name) =>
        Assert.Contains(name, Assert.Throws<ArgumentException>(() => Input.IsHeld(name)).Message);
}
