/*
 * Previews the exchange of two entries in the caller's array and makes it only when the player
 * confirms. start hands over the array itself, not a copy, so the caller sees the swap, and the
 * callback runs after it to redraw from the new order. Cancelling leaves the array as it was.
 */
namespace Zuvanta.Shell;

/// <summary>Shows two places before and after their stamps would change, and lets them change.</summary>
public sealed class StampSwapWindow() : SmallWindow("Menu/stamp-swap")
{
    string[] stamps = [];
    int left, right;
    Action changed = null!;

    /// <param name="stamps">Is changed if the player wants it.</param>
    public static StampSwapWindow start(string[] stamps, int left, int right, Action changed)
    {
        // The fields are filled only after the window has been started, so Build has to run later
        // than this: it would otherwise index the empty array.
        var window = start<StampSwapWindow>();
        (window.stamps, window.left, window.right, window.changed) = (stamps, left, right, changed);
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        Fill("beforeLeft", left, stamps[left]);
        Fill("beforeRight", right, stamps[right]);
        Fill("afterLeft", left, stamps[right]);
        Fill("afterRight", right, stamps[left]);
        Let(window.Find<Button>("button_ok")!, SEType.s_ok01, ConfirmReplace);
        return window.Find<Button>("button_cancel")!;

        void Fill(string name, int place, string stamp)
        {
            window.Find<StampView>(name + "/stampArea")!.Id = stamp;
            window.Find<Label>(name + "/number/text")!.Text = StampWindows.Numbers[place];
        }
    }

    void ConfirmReplace()
    {
        (stamps[left], stamps[right]) = (stamps[right], stamps[left]);
        changed();
        stop();
    }
}
