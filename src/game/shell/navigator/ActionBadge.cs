namespace Zuvanta.Shell;

/// <summary>Shows the badge on its object while something new waits at a place, with the number if it has a text for it.</summary>
public sealed class ActionBadge(ActionButton place, SceneObject badge) : Component
{
    int shown = -1;

    protected override void OnEnable() => Refresh();

    protected override void OnFrame() => Refresh();

    void Refresh()
    {
        int count = SceneMenuButtonsController.instance?.CountOf(place) ?? 0;
        if (count == shown) return;
        shown = count;
        badge.ActiveSelf = count > 0;
        if (badge.Find<Label>("text") is { } text) text.Text = count.ToString();
    }
}
