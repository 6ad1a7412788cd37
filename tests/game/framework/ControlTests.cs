/*
 * Feeds mouse, key and pad input to the stage, lets the driver run frames and then reads what
 * buttons, sliders, cursors and a text line made of it. The constructor places the two input
 * components that the controls work with, while tests about key selection load KeyCursor
 * themselves. Place and PlaceHeld put a control in the stage, Drag and Hold then act on it with
 * the left button. Callbacks write to the list told, whose order is part of what is checked.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Zuvanta.Tests;

/// <summary>The buttons, sliders and cursors of a table, and those that can be held.</summary>
public sealed class ControlTests : GameStage
{
    readonly List<string> told = [];

    public ControlTests()
    {
        Stage.Place(new("input") { Components = { new GameInput(), new InputTargetManager() } });
        driver.Frame();
    }

    [Fact]
    public void A_button_lights_up_while_the_mouse_is_over_it()
    {
        // Loaded at once and held to the end, so that the picture cannot arrive between the two
        // measurements and change the light by itself.
        var picture = Catalogue.LoadNow<Sprite>("ui/button-primary");
        AddButton("button", []);
        float dark = Light();
        Input.Feed.Move(Stage.WorldToScreen(Vector2.Zero));
        driver.Wait(0.1f);
        // Light adds up three channels, so it lies between 0 and 765. A dark value of 300 would
        // have to rise to between 330 and 450.
        Assert.InRange(Light(), dark * 1.1f, dark * 1.5f);
        Input.Feed.Move(Stage.WorldToScreen(new(0, 500)));
        driver.Wait(0.1f);
        Assert.Equal(dark, Light());
        picture.Release();

        // Beside the letters.
        static float Light()
        {
            using var image = Stage.TakePicture();
            using var pixels = SKBitmap.FromImage(image);
            var point = Stage.WorldToScreen(new(-150, 0));
            var color = pixels.GetPixel((int)point.X, (int)point.Y);
            return color.Red + color.Green + color.Blue;
        }
    }

    [Fact]
    public void A_scene_goes_although_the_player_left_it_with_a_key()
    {
        KeyCursor.LoadInstance();
        driver.Frame();
        var ended = LeaveWithKey();
        driver.Frame();
        // The second collection takes what the finalizers of the first one set free. If the cursor
        // still held the button it pressed last, the scene would live on through it and the weak
        // reference would stay alive.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.False(ended.IsAlive);
    }

    [Fact]
    public void A_slider_keeps_the_finger_where_it_took_hold_and_stops_at_its_ends()
    {
        var slider = Place<SliderButton>(new() { OnValueChange = (_, value) => told.Add($"{value:F2}") });
        // The grip is 20 right of the thumb's centre and stays so: the finger at 220 puts the
        // thumb at 200, which is 0.50. At 520 it would be 500, but the thumb stops at 400, which
        // is 1.00.
        Drag(new(20, 0), new(220, 0), new(520, 0));
        Assert.Equal((400, 1), (slider.Rect.Position.X, slider.Value));
        // The same value may be told in more than one frame, so repeats are dropped before
        // comparing.
        Assert.Equal(["0.50", "1.00"], told.Distinct());
        slider.Value = 0.1f;
        slider.ValueDown();
        Assert.Equal("0.00", told[^1]);
    }

    /// <summary>
    /// The notches lie 100 apart, from 0 to 5. The finger itself counts here and not its distance
    /// from the grip at 20: 149 gives notch 1 and 151 gives notch 2, although 131 would still be
    /// nearest to 1. Beyond the ends, -60 gives 0.
    /// </summary>
    [Theory]
    [InlineData(-60, 0)]
    [InlineData(149, 1)]
    [InlineData(151, 2)]
    [InlineData(480, 5)]
    public void A_notched_slider_jumps_to_the_notch_nearest_to_the_finger(float x, int notch)
    {
        var slider = Place<SliderButton2>(new() { OnValueChange = (_, value) => told.Add($"{value}") });
        Drag(new(20, 0), new(x, 0));
        Assert.Equal((notch, notch * 100f, $"{notch}"), (slider.Value, slider.Rect.Position.X, told[^1]));
        told.Clear();
        // At notch 0 the step down fails, && skips the first step up, and the last one succeeds:
        // one message. At notch 5 it goes down to 4 and up to 5, and the last step fails: two
        // messages. In between all three steps succeed.
        Assert.Equal((notch > 0, notch < 5), (slider.ValueDown() && slider.VelueUp(), slider.VelueUp()));
        Assert.Equal((notch > 0 ? 2 : 0) + (notch < 5 ? 1 : 0), told.Count);
    }

    /// <summary>
    /// For a plain button, disabled wins over checked. Only the CheckedButton has a face of its own
    /// for both at once.
    /// </summary>
    [Theory]
    [InlineData(false, false, true, "checked")]
    [InlineData(false, true, true, "disabled")]
    [InlineData(true, false, true, "checked")]
    [InlineData(true, true, true, "checkedDisabled")]
    [InlineData(true, true, false, "disabled")]
    [InlineData(true, false, false, "normal")]
    public void A_button_shows_what_it_is(bool isCheckedAware, bool isDisabled, bool isChecked, string face)
    {
        // Each face has its own colour, so the colour of the picture tells which face was chosen.
        var faces = new Dictionary<string, SKColor> { ["normal"] = SKColors.Red, ["disabled"] = SKColors.Green, ["checked"] = SKColors.Blue, ["checkedDisabled"] = SKColors.Gray };
        var button = isCheckedAware ? new CheckedButton() : new CustomButton();
        button.faces.normalColor = faces["normal"];
        button.faces.disabledColor = faces["disabled"];
        button.faces.checkedColor = faces["checked"];
        button.faces.checkedDisabledColor = faces["checkedDisabled"];
        var picture = new Picture();
        Stage.Place(new("button") { Components = { picture, button } });
        driver.Frame();
        button.SetDisabled(isDisabled);
        button.SetChecked(isChecked);
        Assert.Equal(faces[face], picture.Color);
    }

    [Fact]
    public void One_button_of_a_group_is_checked()
    {
        var group = new CustomToggleGroup();
        var buttons = Enumerable.Range(0, 3).Select(static _ => new CheckedButton()).ToArray();
        Stage.Place(new("group") { Components = { group }, Children = { buttons.Select(static button => new SceneObject { Components = { button } }) } });
        driver.Frame();
        group.SetChecked(buttons[2].Object);
        Assert.Equal([false, false, true], buttons.Select(static button => button.Checked));
        // With index 2 of three checked, the next index wraps round to 0 and the previous one is
        // 1.
        Assert.Equal((0, 1), (group.GetNextIndex(), group.GetPrevIndex()));
        // An index past the last button raises no error but leaves the whole group unchecked.
        group.SetChecked(5);
        Assert.DoesNotContain(buttons, static button => button.Checked);
    }

    [Fact]
    public void A_held_button_tells_for_how_long()
    {
        var button = PlaceHeld(new LongPressButton());
        float longest = 0;
        button.onDown += () => told.Add("down");
        button.onUp += () => told.Add("up");
        button.onLongPressBegin += () => told.Add("begin");
        button.onLongPressEnd += () => told.Add("end");
        button.onLongPressUpdate += seconds => longest = seconds;
        Hold(0.4f);
        Assert.Equal(["down", "up"], told);
        Hold(1.5f);
        Assert.Equal(["down", "begin", "up", "end"], told.Skip(2));
        // The seconds count from the beginning of the long press and not from the push: 1.5 s of
        // holding reports about 1 s, so the long press begins after about 0.5 s. That is why 0.4 s
        // above gave only "down" and "up".
        Assert.Equal(1, longest, 0.05f);

        told.Clear();
        Input.Feed.Press(PointerButton.Left);
        driver.Wait(0.7f);
        // Switching the button off in the middle of a long press has to end it, though the finger
        // is still down. There is an "end" but no "up".
        button.Interactable = false;
        driver.Frame();
        Assert.Equal(["down", "begin", "end"], told);
    }

    [Fact]
    public void Hearts_burst_once_for_a_tap_and_go_on_for_as_long_as_something_is_held()
    {
        var present = Stage.Place(new("present") { Place = Zuvanta.Platform.Place.Centre(200, 200) });
        var tapped = LongPressEffect.start(present, true);
        var held = LongPressEffect.start(present, false);
        driver.Wait(0.2f);
        Assert.True(tapped.Exists() && tapped.m_root!.Children.Count > 0);
        driver.Wait(2);
        // The burst has ended by itself, without stop. The held effect must still be there at full
        // alpha.
        Assert.False(tapped.Exists());
        Assert.Equal(1, Group.AlphaOf(held.m_root!.Children[0]));
        held.stop();
        driver.Wait(0.2f);
        // Stopping fades the hearts instead of removing them: after 0.2 s they are half gone, and
        // after 0.5 s the effect is done.
        Assert.InRange(Group.AlphaOf(held.m_root.Children[0]), 0.01f, 0.99f);
        driver.Wait(0.3f);
        Assert.True(held.isDone());
        var hasty = LongPressEffect.start(present, false);
        // Stopped before a single frame has passed, the effect must still clear itself away and
        // leave nothing under present.
        hasty.stop();
        driver.Wait(0.5f);
        Assert.Empty(present.Children);
    }

    [Fact]
    public void A_long_press_fires_once_and_the_click_still_follows()
    {
        var button = PlaceHeld(new ButtonExtensions());
        button.onLongPress += () => told.Add("long");
        button.Bound = _ => told.Add("click");
        Hold(0.9f);
        Assert.Equal(["click"], told);
        // 0.9 s is too short for a long press and 3 s is enough. Holding on doesn't repeat it, and
        // the release still clicks afterwards.
        Hold(3);
        Assert.Equal(["click", "long", "click"], told);
    }

    [Fact]
    public void A_cursor_passes_over_what_is_switched_off()
    {
        var items = Enumerable.Range(0, 4).Select(static i => new CursorNavigator { isActive = i is 0 or 3 }).ToArray();
        foreach (var item in items) Stage.Place(new SceneObject { Components = { item } });
        for (int i = 0; i < 3; i++) items[i].rightObject = items[i + 1].Object;
        // Items 1 and 2 are switched off, so the search follows their own links until it comes to
        // item 3.
        Assert.Same(items[3].Object, items[0].GetNextObj(CursorNavigator.Dir.Right));
        Assert.Null(items[3].GetNextObj(CursorNavigator.Dir.Right));
        // Now 1 and 2 point at each other and neither is active. The search has to notice the ring
        // and give up with null instead of going round for ever.
        items[2].rightObject = items[1].Object;
        Assert.Null(items[0].GetNextObj(CursorNavigator.Dir.Right));
    }

    [Fact]
    public void The_cursors_glide_to_an_item()
    {
        var target = Stage.Place(new("item") { Place = Zuvanta.Platform.Place.Centre(200, 100, 300, 50) });
        var frame = new RectCursor { offsetMinShift = new(-8), offsetMaxShift = new(8) };
        var hand = new HandCursor();
        Stage.Place(new("frame") { Components = { frame } });
        Stage.Place(new("hand") { Components = { hand } });
        frame.MoveCursor(target, true);
        hand.MoveCursor(target, true);
        driver.Wait(0.1f);
        Assert.InRange(hand.Rect.WorldPosition.X, 100, 299);
        driver.Wait(0.1f);
        // The item is 200 by 100, and the shifts add 8 on each side: 216 by 116 around the same
        // centre.
        Assert.Equal((new Vector2(216, 116), new Vector2(300, 50)), (frame.Rect.Size, frame.Rect.WorldPosition));
        // The item reaches from 0 to 100 in height, so the hand ends 10 below its lower edge, at
        // the middle of its width.
        Assert.Equal(new Vector2(300, -10), hand.Rect.WorldPosition);
    }

    [Fact]
    public void The_frame_of_the_keys_glides_to_the_next_button_and_stays_with_it()
    {
        KeyCursor.LoadInstance();
        AddButton("first", told);
        var next = AddButton("next", told, -400).Object.Rect;
        // The first press only shows the frame at the first button; the second one moves it on.
        driver.Press(Key.Down);
        driver.Press(Key.Down);
        driver.Wait(0.05f);
        var frame = KeyCursor.GetInstance()!.frame.Rect;
        Assert.InRange(frame.WorldPosition.Y, -399, -1);
        driver.Wait(0.15f);
        Assert.Equal(next.WorldPosition, frame.WorldPosition);
        // No key is pressed here, so the frame has to follow its button within one frame and
        // without gliding.
        next.WorldPosition += new Vector2(0, 50);
        driver.Frame();
        Assert.Equal(next.WorldPosition, frame.WorldPosition);
    }

    [Fact]
    public void Keys_reach_all_of_a_list_and_the_buttons_side_by_side_below_it()
    {
        KeyCursor.LoadInstance();
        SceneObject NewRow() => Kit.PrimaryButton("row", "", Kit.ButtonAt(0, 0));
        var list = Kit.List("list", Zuvanta.Platform.Place.Centre(800, 500, 0, 500), 150, 12, NewRow, static (row, i) => row.Name = $"{i}");
        var window = Stage.Place(new("window") { Place = Zuvanta.Platform.Place.Fill(), Children = { list } });
        foreach (var (name, x) in new[] { ("no", -225), ("yes", 225) }) Stage.Place(Kit.PrimaryButton(name, name, Kit.ButtonAt(x, -600)), window);
        InputBlocker.start(true, window);
        driver.Wait(0.3f);
        var way = new List<string?>();
        // Twelve presses walk through rows 0 to 11, and the thirteenth leaves the list for "no".
        // Right and Left then go between the two buttons, which makes 15 names in all.
        foreach (var key in (Key[])[.. Enumerable.Repeat(Key.Down, 13), Key.Right, Key.Left])
        {
            driver.Press(key);
            way.Add(KeyCursor.GetInstance()!.Chosen?.Name);
        }
        Assert.Equal([.. Enumerable.Range(0, 12).Select(static i => $"{i}"), "no", "yes", "no"], way);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Down_leads_out_of_a_line_to_type_in_and_up_back_into_it(bool isPad)
    {
        KeyCursor.LoadInstance();
        var label = new Label("", new());
        var line = new TextField { Label = label };
        Stage.Place(new("line") { Place = Zuvanta.Platform.Place.Centre(400, 100, 0, 300), Components = { line }, Children = { new SceneObject("text") { Components = { label } } } });
        AddButton("below", told);
        AddButton("lower", told, -300);
        line.Focus();
        driver.Frame();
        Go(-1);
        // Held for 0.1 s, the key moves by one button only: "below" is chosen and not "lower".
        Assert.Equal((false, "below"), (line.IsFocused, KeyCursor.GetInstance()!.Chosen?.Name));
        Go(1);
        Assert.True(line.IsFocused);
        Input.Feed.Type("さ");
        driver.Wait(0.1f);
        // While the line has the focus, typed letters go to it and the cursor has no button
        // chosen.
        Assert.Equal(("さ", null), (line.Text, KeyCursor.GetInstance()!.Chosen));

        // Takes -1 for down and 1 for up. The axis is turned back to 0 just as a key is released,
        // so that the next call counts as a new push.
        void Go(int way)
        {
            var key = way < 0 ? Key.Down : Key.Up;
            if (isPad) Input.Feed.Turn(PadAxis.CrossY, 1, way);
            else Input.Feed.Press(key);
            driver.Wait(0.1f);
            if (isPad) Input.Feed.Turn(PadAxis.CrossY, 1, 0);
            else Input.Feed.Release(key);
            driver.Frame();
        }
    }

    // On its own, so that no variable of the test holds the scene.
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference LeaveWithKey()
    {
        var scene = Stage.Place(new("scene") { Place = Zuvanta.Platform.Place.Fill() });
        AddButton("leave", told, parent: scene);
        // The first press chooses the button and the second one presses it, so "leave" is told
        // once.
        driver.Press(Key.Enter);
        driver.Press(Key.Enter);
        Assert.Equal(["leave"], told);
        scene.Destroy();
        return new(scene);
    }

    /// <summary>
    /// The thumb is 100 wide and starts at 0, so a grip at x = 20 is on it.
    /// </summary>
    T Place<T>(T thumb) where T : SliderButtonBase
    {
        Stage.Place(new("slider") { Children = { new SceneObject("thumb") { Place = Zuvanta.Platform.Place.Centre(100, 100), Components = { thumb } } } });
        driver.Frame();
        return thumb;
    }

    /// <summary>
    /// Leaves the pointer over the middle of the button, so that Hold only needs to press and
    /// release.
    /// </summary>
    T PlaceHeld<T>(T button) where T : Button
    {
        Stage.Place(new("button") { Place = Zuvanta.Platform.Place.Centre(200, 200), Components = { new Fill(SKColors.Red), button } });
        Input.Feed.Move(Stage.WorldToScreen(default));
        driver.Frame();
        return button;
    }

    /// <summary>
    /// The frames after the release let the callbacks come in before the test reads told.
    /// </summary>
    void Hold(float seconds)
    {
        Input.Feed.Press(PointerButton.Left);
        driver.Wait(seconds);
        Input.Feed.Release(PointerButton.Left);
        driver.Frame();
        driver.Frame();
    }

    /// <summary>
    /// The button goes down only after the pointer has rested at the first point for two frames, so
    /// the grip is there and not where the pointer was before. The other points are passed with the
    /// button held.
    /// </summary>
    void Drag(params Vector2[] way)
    {
        for (int i = 0; i < way.Length; i++)
        {
            Input.Feed.Move(Stage.WorldToScreen(way[i]));
            driver.Frame();
            driver.Frame();
            if (i == 0) Input.Feed.Press(PointerButton.Left);
            driver.Frame();
        }
        Input.Feed.Release(PointerButton.Left);
        driver.Frame();
        driver.Frame();
    }
}
