/*
 * Types into a text field through the input feed and checks when it listens: only with the focus,
 * up to its limit, and not while a modal box is open.
 */
namespace Zuvanta.Platform.Tests;

public sealed class TextFieldTests : StageTest
{
    [Fact]
    public void Takes_what_is_typed_while_it_has_the_focus()
    {
        var label = new Label();
        var field = new TextField { Label = label };
        field.Edit.Limit = 5;
        string submitted = "";
        field.Submitted += text => submitted = text;
        Stage.Place(new("field") { Place = Place.Centre(400, 100), Components = { field }, Children = { new SceneObject("text") { Place = Place.Fill(), Components = { label } } } });
        Frames(2);
        Input.Feed.Type("x");
        Frames(2);
        Assert.Equal("", field.Text);
        Input.Feed.Tap(Stage.WorldToScreen(default));
        Frames(3);
        Assert.True(field.IsFocused && Input.IsTyping);
        // Six characters meet a limit of 5, so the last is dropped; Backspace then leaves four.
        Input.Feed.Type("花札こいこい");
        Frames(2);
        Input.Feed.Press(Key.Backspace);
        Frames(1);
        Input.Feed.Release(Key.Backspace);
        Input.Feed.Press(Key.Enter);
        Frames(2);
        Assert.Equal("花札こい", label.Text);
        Assert.Equal("花札こい", submitted);

        // The box keeps typing from the field but doesn't end its focus, so "z" arrives without a
        // new tap once the box is gone.
        var box = Stage.Place(new("box") { Components = { new Canvas(1) { IsModal = true } } });
        Frames(1);
        Input.Feed.Type("y");
        Frames(2);
        Assert.False(Input.IsTyping);
        box.Destroy();
        Input.Feed.Type("z");
        Frames(2);
        Assert.Equal("花札こいz", field.Text);
        Input.Feed.Tap(Stage.WorldToScreen(new(0, 500)));
        Frames(3);
        Assert.False(field.IsFocused || Input.IsTyping);
    }
}
