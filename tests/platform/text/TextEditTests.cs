/*
 * Drives a TextEdit through typing, selecting, composing and the clipboard, and compares its text,
 * caret and shown text. The test class is built anew for each test, so each has its own edit, but
 * the clipboard is static and has to be emptied in the constructor.
 */
namespace Zuvanta.Platform.Tests;

public sealed class TextEditTests
{
    readonly TextEdit edit = new();

    public TextEditTests() => Clipboard.Text = "";

    [Fact]
    public void Typing_and_erasing_go_by_whole_characters()
    {
        // The third character is a letter with a combining mark and the second a surrogate pair;
        // one Backspace must take both halves of either. The surplus Delete and Backspace at the
        // ends of the text change nothing.
        edit.Insert("a𠮷か\u3099b");
        edit.Move(CaretMove.Back);
        edit.Backspace();
        Assert.Equal("a𠮷b", edit.Text);
        edit.Backspace();
        edit.Delete();
        edit.Delete();
        Assert.Equal("a", edit.Text);
        edit.Backspace();
        edit.Backspace();
        Assert.Equal("", edit.Text);
    }

    [Fact]
    public void Typing_replaces_the_selection()
    {
        edit.Insert("いろはに");
        edit.Move(CaretMove.Home);
        edit.Move(CaretMove.Forward);
        edit.Move(CaretMove.End, select: true);
        // Moving back with select shrinks the selection from three characters to two, so the last
        // one survives the typing.
        edit.Move(CaretMove.Back, select: true);
        edit.Insert("x");
        Assert.Equal(("いxに", 2), (edit.Text, edit.Caret));
    }

    [Fact]
    public void The_limit_cuts_what_is_too_much_but_keeps_the_rest()
    {
        // The limit counts whole characters: the result has four, though five UTF-16 units. A
        // selection about to be replaced does not count against it.
        edit.Limit = 4;
        edit.Insert("いろ𠮷はに");
        Assert.Equal("いろ𠮷は", edit.Text);
        edit.SelectAll();
        edit.Insert("abcdef");
        Assert.Equal("abcd", edit.Text);
    }

    [Fact]
    public void A_composition_is_shown_at_the_caret_but_belongs_to_the_text_only_when_committed()
    {
        edit.Insert("日語");
        edit.Move(CaretMove.Back);
        edit.Compose("ほん", 1);
        // The shown caret is the caret in the text, 1, plus the caret within the composition, 1.
        Assert.Equal(("日語", "日ほん語", 2), (edit.Text, edit.Shown, edit.ShownCaret));
        edit.Insert("本");
        Assert.Equal(("日本語", "日本語", 2), (edit.Text, edit.Shown, edit.ShownCaret));
    }

    [Fact]
    public void A_password_is_neither_shown_nor_copied()
    {
        edit.IsPassword = true;
        edit.Insert("ab𠮷");
        edit.SelectAll();
        edit.Copy();
        edit.Cut();
        // One dot stands for each whole character, so the shown caret is 3 while the text has four
        // UTF-16 units. Cut must leave the text alone, too.
        Assert.Equal(("●●●", 3, "", "ab𠮷"), (edit.Shown, edit.ShownCaret, Clipboard.Text, edit.Text));
    }

    [Fact]
    public void Cut_and_paste_move_text_without_line_breaks()
    {
        edit.Insert("いろ");
        edit.SelectAll();
        edit.Cut();
        Assert.Equal(("", "いろ"), (edit.Text, Clipboard.Text));
        Clipboard.Text = "は\r\nに\t";
        edit.Paste();
        Assert.Equal("はに", edit.Text);
        edit.IsMultiline = true;
        edit.Paste();
        // The second paste goes in at the end. A line break becomes a single \n when multiline and
        // is dropped otherwise; the tab is dropped both times.
        Assert.Equal("はには\nに", edit.Text);
    }

    [Fact]
    public void A_listener_can_filter_what_was_typed()
    {
        int calls = 0;
        edit.Changed += () =>
        {
            calls++;
            edit.Text = edit.Text.Replace("?", "");
        };
        edit.Insert("ac");
        edit.Move(CaretMove.Back);
        edit.Insert("?b?");
        // Setting the text inside the listener raises no further call, hence two calls for two
        // inserts. The caret stays behind the b, at 2, although it stood at 4 before the filter
        // took two characters away.
        Assert.Equal(("abc", 2, 2), (edit.Text, edit.Caret, calls));
    }
}
