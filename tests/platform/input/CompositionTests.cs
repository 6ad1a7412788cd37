/*
 * Checks which keys Composition takes out of a list while text is being composed. Its state
 * carries over from one Strike to the next, so the order of the calls within a test matters.
 */
namespace Zuvanta.Platform.Tests;

public sealed class CompositionTests
{
    readonly Composition composition = new();

    [Fact]
    public void Enter_that_commits_text_is_no_enter_for_the_field()
    {
        Assert.Equal([Key.H, Key.A], Strike([Key.H, Key.A]));
        Assert.Equal([Key.Space], Strike([Key.Space]));
        // The keys before came without text and opened a composition; this Enter ends it and is
        // swallowed.
        Assert.Empty(Strike([Key.Enter], text: true));
        Assert.Equal([Key.Enter], Strike([Key.Enter]));
    }

    [Fact]
    public void Escape_and_backspace_work_inside_the_composition_first()
    {
        Strike([Key.A]);
        Assert.Empty(Strike([Key.Backspace]));
        Assert.Equal([Key.Backspace], Strike([Key.Backspace]));
        Strike([Key.A, Key.K, Key.A]);
        Assert.Empty(Strike([Key.Escape]));
        Assert.Equal([Key.Escape], Strike([Key.Escape]));
    }

    [Fact]
    public void Plain_typing_keeps_all_keys()
    {
        // Here text comes along with the keys, so no composition opens and the later Backspace
        // passes.
        Assert.Equal([Key.A, Key.Enter], Strike([Key.A, Key.Enter], text: true));
        Assert.Equal([Key.Backspace], Strike([Key.Backspace]));
    }

    [Fact]
    public void Shortcuts_are_no_composition()
    {
        Assert.Equal([Key.C], Strike([Key.C], shortcut: true));
        Assert.Equal([Key.Delete], Strike([Key.Delete]));
    }

    List<Key> Strike(List<Key> keys, bool text = false, bool shortcut = false)
    {
        composition.Filter(keys, text, shortcut);
        return keys;
    }
}
