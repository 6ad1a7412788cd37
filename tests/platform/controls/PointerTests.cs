/*
 * Feeds taps and drags into a stage and checks which button gets them. Buttons made by the helper
 * write their names into a shared list when pressed, so the list shows both who was hit and in
 * what order. Input takes effect only as frames run, so each step is followed by some frames, and
 * Rest separates taps that must not count as a quick pair.
 */
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class PointerTests : StageTest
{
    readonly List<string> lines = [];

    SceneObject Button(string name, float y = 0) => new(name)
    {
        Place = Place.Centre(200, 100, 0, y),
        Components = { new Fill(SKColors.White), new Button { Bound = pressed => lines.Add(pressed.Name) } },
    };

    void Tap(float x, float y)
    {
        Input.Feed.Tap(Stage.WorldToScreen(new(x, y)));
        Frames(3);
    }

    /// <summary>After that, a tap has nothing to do with the one before.</summary>
    void Rest() => Frames(25);

    [Fact]
    public void The_topmost_thing_takes_the_tap()
    {
        var below = Stage.Place(Button("below"));
        var above = Stage.Place(new("layer") { Components = { new Canvas(5) }, Children = { Button("above") } });
        Frames(2);
        Tap(0, 0);
        above.ActiveSelf = false;
        Rest();
        Tap(0, 0);
        // The button reaches from -100 to 100 across, so a tap at 300 misses it.
        Tap(300, 0);
        below.Add(new Group { Interactable = false });
        Tap(0, 0);
        Assert.Equal(["above", "below"], lines);
    }

    [Fact]
    public void The_second_of_two_quick_taps_isnt_meant_for_what_the_first_has_opened()
    {
        var window = new SceneObject("window") { Components = { new Canvas(5) }, Children = { Button("agree"), Button("cancel", -200) } };
        window.ActiveSelf = false;
        Stage.Place(new SceneObject("open") { Place = Place.Centre(200, 100), Components = { new Fill(SKColors.White), new Button { Bound = _ => window.ActiveSelf = true } } });
        Stage.Place(window);
        Frames(2);
        // The first tap opens the window, whose agree button then lies under the same spot; the
        // second tap is dropped.
        Tap(0, 0);
        Tap(0, 0);
        Assert.Empty(lines);
        // A tap elsewhere counts at once, without a rest. Later both quick taps on agree count,
        // because it was already there at the first.
        Tap(0, -200);
        Rest();
        Tap(0, 0);
        Tap(0, 0);
        Assert.Equal(["cancel", "agree", "agree"], lines);
    }

    [Fact]
    public void A_group_without_taps_lets_them_through_and_a_cover_stops_them()
    {
        Stage.Place(Button("button"));
        // The cover can't be seen, yet it stops the tap: catching depends on CatchesTaps, not on
        // alpha.
        var cover = Stage.Place(new("cover") { Place = Place.Fill(), Components = { new Fill(SKColors.Transparent), new Group { Alpha = 0 } } });
        Frames(2);
        Tap(0, 0);
        Assert.Empty(lines);
        cover.Get<Group>()!.CatchesTaps = false;
        Tap(0, 0);
        Assert.Equal(["button"], lines);
    }

    [Fact]
    public void Dragging_a_list_scrolls_it_and_clicks_nothing()
    {
        var content = new SceneObject("content") { Place = Place.Top(3000), Children = { Button("row", 1400) } };
        var scroll = new ScrollView { Content = content };
        Stage.Place(new("list") { Place = Place.Centre(600, 1000), Components = { new Fill(SKColors.White), new Mask(), scroll }, Children = { content } });
        Frames(2);
        // The drag starts on the row: the content is 3000 high from the top at 500, so its centre
        // is at -1000 and the row at -1000 + 1400 = 400.
        Input.Feed.Move(Stage.WorldToScreen(new(0, 400)));
        Input.Feed.Press(PointerButton.Left);
        Frames(2);
        for (int i = 1; i <= 10; i++)
        {
            Input.Feed.Move(Stage.WorldToScreen(new(0, 400 + 20 * i)));
            Frames(1);
        }
        Input.Feed.Release(PointerButton.Left);
        Frames(100);
        Assert.Empty(lines);
        // The pointer moves 10 times 20, so 200 in all; a little may be lost before the drag
        // begins.
        Assert.True(scroll.Offset.Y > 180, $"scrolled by {scroll.Offset.Y}");
        // Position 0 is the bottom end, at 3000 - 1000 = 2000.
        scroll.VerticalPosition = 0;
        Assert.Equal(2000, scroll.Offset.Y, 1);
    }

    [Fact]
    public void A_button_in_a_group_that_is_off_keeps_its_look_but_does_nothing()
    {
        int clicks = 0;
        var group = new Group { Interactable = false };
        var button = new Button { Bound = _ => clicks++ };
        Stage.Place(new SceneObject("group") { Components = { group }, Children = { new SceneObject("button") { Components = { button } } } });
        Frames(2);
        button.Click();
        Assert.Equal((0, ButtonState.Normal), (clicks, button.State));
        group.Interactable = true;
        button.Interactable = false;
        button.Click();
        Assert.Equal((0, ButtonState.Disabled), (clicks, button.State));
    }
}
