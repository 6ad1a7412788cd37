/*
 * Checks when components are woken, started, run and ended, and how scenes replace each other.
 * Diary components write their calls into one list, Frames advances the stage, and Taken reads the
 * list and empties it, so each comparison covers what came since the last. Tests that expect
 * errors replace the handler of StageTest, which would throw.
 */
namespace Zuvanta.Platform.Tests;

public sealed class LifeTests : StageTest
{
    readonly List<string> lines = [];

    string Taken()
    {
        string text = string.Join(' ', lines);
        lines.Clear();
        return text;
    }

    /// <summary>
    /// Nothing is called before the object is on the stage. Placing it wakes and enables it at
    /// once, while the start waits for the next frame. Switching it off and on again repeats
    /// neither wake nor start.
    /// </summary>
    [Fact]
    public void Calls_come_in_order()
    {
        var thing = new SceneObject("thing") { Components = { new Diary(lines) } };
        Assert.Equal("", Taken());
        Stage.Place(thing);
        Assert.Equal("wake enable", Taken());
        Frames(1);
        Assert.Equal("start frame", Taken());
        thing.ActiveSelf = false;
        Frames(1);
        thing.ActiveSelf = true;
        Frames(1);
        Assert.Equal("disable enable frame", Taken());
        thing.Destroy();
        Frames(1);
        Assert.Equal("disable destroy", Taken());
        Assert.False(thing.Exists());
    }

    [Fact]
    public void What_is_made_in_a_frame_starts_in_the_next()
    {
        var maker = new SceneObject("maker") { Components = { new Maker(lines) } };
        Stage.Place(maker);
        Frames(1);
        // The new object is awake within the frame that made it, but its start and first frame
        // call must wait, even though that frame is still running.
        Assert.Equal("wake enable", Taken());
        Frames(1);
        Assert.Equal("start frame", Taken());
    }

    [Fact]
    public void Inactive_objects_sleep_but_are_found_by_path()
    {
        // A component on an object that was never active has not been woken; its wake comes with
        // the first activation. Finding by path sees inactive objects and needs the whole name,
        // finding by type passes them over.
        var child = new SceneObject("a b") { ActiveSelf = false, Components = { new Diary(lines) } };
        var parent = Stage.Place(new("top") { Children = { new SceneObject("mid") { Children = { child } } } });
        Frames(1);
        Assert.Equal("", Taken());
        Assert.Same(child, parent.Find("mid/a b"));
        Assert.Null(parent.Find("mid/a"));
        Assert.Null(Stage.Find<Diary>());
        child.ActiveSelf = true;
        Assert.Equal("wake enable", Taken());
        Assert.NotNull(Stage.Find<Diary>());
        // Switching off the parent disables the child, although the child's own ActiveSelf stays
        // true.
        parent.ActiveSelf = false;
        Assert.Equal("disable", Taken());
        Assert.Empty(Stage.FindAll<Diary>());
    }

    [Fact]
    public void Scene_change_ends_the_old_scene_and_keeps_the_persistent_objects()
    {
        Stage.Place(new("old") { Components = { new Diary(lines, "old-") } });
        Stage.Place(new("kept") { Components = { new Diary(lines, "kept-") } }, Stage.Persistent);
        Frames(1);
        Taken();
        // The change waits for the next step, hence the load is not done yet. In that step the old
        // scene ends before the new one wakes, and the new one starts before any frame call, the
        // persistent object's included.
        var load = Stage.ShowScene("next", () => new("new") { Components = { new Diary(lines, "new-") } });
        Assert.False(load.IsDone);
        Frames(1);
        Assert.True(load.IsDone);
        Assert.Equal("old-disable old-destroy new-wake new-enable new-start kept-frame new-frame", Taken());
        Assert.Equal("next", Stage.SceneName);
    }

    [Fact]
    public void Later_scene_request_wins()
    {
        var first = Stage.ShowScene("first", () => new("1"));
        Stage.ShowScene("second", () => new("2"));
        Frames(2);
        // The request that was overtaken ends as failed, so whoever waits for it is not left
        // waiting.
        Assert.True(first.HasFailed);
        Assert.Equal("second", Stage.SceneName);
    }

    /// <param name="time">A scene is built to see what it needs, and again to be shown.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_scene_whose_code_fails_leaves_the_present_one(int time)
    {
        var errors = new List<string>();
        Stage.ErrorHandler = (error, source) => errors.Add(error.Message);
        Stage.ShowScene("first", static () => new("1"));
        Frames(1);
        // The countdown picks the build that throws: with 1 it is the first, with 2 the first
        // passes and the second throws. Either way the error is reported once and the old scene
        // stays.
        var load = Stage.ShowScene("second", () => --time == 0 ? throw new InvalidOperationException("broken") : new("2"));
        Frames(1);
        Assert.Equal(("first", true), (Stage.SceneName, load.HasFailed));
        Assert.Equal(["broken"], errors);
    }

    [Fact]
    public void Destroyed_children_are_gone_at_once()
    {
        var parent = Stage.Place(new("parent") { Children = { new SceneObject("row"), new SceneObject("row") } });
        var old = parent.Children[0];
        // No frame passes between destroying and adding, so the count and the search must leave
        // out the old rows immediately. A destroyed object cannot be given a parent again.
        parent.DestroyChildren();
        parent.Children.Add(new SceneObject("row"));
        Assert.Single(parent.Children);
        Assert.NotSame(old, parent.Find("row"));
        Assert.Throws<InvalidOperationException>(() => old.SetParent(parent));
    }

    [Fact]
    public void An_error_in_one_component_does_not_stop_the_others()
    {
        var errors = new List<string>();
        Stage.ErrorHandler = (error, source) => errors.Add(error.Message);
        // The failing object is placed first, so that its error comes before the diary's turn.
        Stage.Place(new("bad") { Components = { new Failing() } });
        Stage.Place(new("good") { Components = { new Diary(lines) } });
        Frames(1);
        Assert.Equal("wake enable start frame", Taken());
        Assert.Equal(["broken"], errors);
    }

    sealed class Failing : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("broken");
    }

    sealed class Maker(List<string> lines) : Component
    {
        bool isDone;

        protected override void OnFrame()
        {
            // A second frame would otherwise make another diary and add its wake and enable to the
            // list.
            if (isDone) return;
            isDone = true;
            Stage.Place(new("made") { Components = { new Diary(lines) } });
        }
    }
}
