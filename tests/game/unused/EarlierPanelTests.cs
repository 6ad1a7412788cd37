/*
 * Tries out three widgets on a simulated stage: a list that turns its order round, a meter that
 * plays queued animations, and a panel that hides itself again. Each test places its parts through
 * the helpers at the end, starts an action and moves the driver's clock on. The checks fall
 * shortly before and after the moment at which a state must change, so the waits within a test add
 * up and depend on one another.
 */
using System.Numerics;

namespace Zuvanta.Tests;

/// <summary>Parts of the girls' room that no present page uses.</summary>
public sealed class EarlierPanelTests : GameStage
{
    [Fact]
    public void A_list_turns_round_in_a_quarter_of_a_second_and_not_while_it_moves()
    {
        SceneObject[] items = [Put(new("a")), Put(new("b"))];
        Vector2[] places = [new(0, 100), new(0, -100)];
        var list = Add(new TamsuSelectionList { tamsuItems = items, tamsuOrderedPositions = places, tamsuReversedPositions = [places[1], places[0]], orderTextObj = Text() });
        list.StartFlipDisplayOrder();
        driver.Wait(0.1f);
        // This call comes 0.1 s into the first turn and must be ignored. Were it obeyed, the items
        // would be on their way back to the places where they began.
        list.StartFlipDisplayOrder();
        driver.Wait(0.3f);
        Assert.Equal(("昇順", places[1], places[0], false), (list.orderTextObj.Text, items[0].Rect.LocalPosition, items[1].Rect.LocalPosition, list.tamsuItemsMoving));
        list.StartFlipDisplayOrder();
        driver.Wait(0.4f);
        Assert.Equal(("降順", places[0]), (list.orderTextObj.Text, items[0].Rect.LocalPosition));
    }

    [Fact]
    public void A_meter_shines_for_one_after_the_other_and_fills_for_all_but_the_first()
    {
        var meter = new Picture();
        var shine = Put(new("shine") { ActiveSelf = false });
        Put(new SceneObject("meter") { Components = { meter } });
        var display = Add(new CharacterInfoDisplay { starImgs = [], charNameObj = Text(), charEditionObj = Text(), charTamsuObj = Text(), charLevelValObj = Text(), expMeter = meter, expMeterAnimation = shine });
        for (int i = 0; i < 3; i++) display.QueueMeterAnimation();
        // The waits add up to 1.9, 2.3, 6.8 and 7.3 s after queueing: the shine is on at the first
        // and third of these and off at the others.
        driver.Wait(1.9f);
        Assert.True(shine.ActiveSelf);
        driver.Wait(0.4f);
        Assert.False(shine.ActiveSelf);
        Assert.InRange(meter.Fill, 0.3f, 0.9f);
        driver.Wait(4.5f);
        Assert.True(shine.ActiveSelf);
        driver.Wait(0.5f);
        Assert.Equal((false, 0), (shine.ActiveSelf, meter.Fill));
    }

    [Fact]
    public void Who_was_won_is_shown_for_three_seconds_however_often_that_is_asked()
    {
        var content = Put(new("content") { ActiveSelf = false });
        SceneObject[] marks = [.. Enumerable.Range(0, 4).Select(i => Put(new($"mark{i}")))];
        var slider = Add(new SlideBanner { startPoint = marks[0], dramaticDeceleratePoint = marks[1], reacceleratePoint = marks[2], endPoint = marks[3] });
        var panel = Add(new UnlockedCardDisplayPanel { Content = content, characterSlider = slider });
        // The three seconds run from the placing of the panel. The call after 2 s doesn't start
        // them anew, so at 3.2 s the content is already gone.
        driver.Wait(2);
        panel.ActivatePanel();
        Assert.True(content.ActiveSelf);
        driver.Wait(1.2f);
        Assert.False(content.ActiveSelf || panel.active);
    }

    static SceneObject Put(SceneObject subject) => Stage.Place(subject);

    /// <summary>
    /// A component needs an object on the stage to run, so it gets one named after its type.
    /// </summary>
    static T Add<T>(T component) where T : Component
    {
        Put(new(typeof(T).Name) { Components = { component } });
        return component;
    }

    static Label Text()
    {
        var label = new Label();
        Put(new SceneObject("text") { Components = { label } });
        return label;
    }
}
