namespace Zuvanta.Table;

/// <summary>Scrolls something to read by keys and pad, a few lines at a time.</summary>
static class ReadingSteps
{
    /// <summary>Of the content.</summary>
    const float Pitch = 80;

    const float Seconds = 0.2f;

    const string Name = "ListViewScroll";

    /// <summary>A step upwards or to the left leads towards the top.</summary>
    public static float PitchOf(CursorNavigator.Dir direction) => direction is CursorNavigator.Dir.Up or CursorNavigator.Dir.Left ? Pitch : -Pitch;

    /// <param name="add">Above 0 towards the top.</param>
    public static void Scroll(ScrollView? view, float add, bool isAnime = true)
    {
        // What fits into the view has nowhere to go.
        if (view is not { Room.Y: > 0 }) return;
        float goal = Math.Clamp(view.VerticalPosition + add / view.Room.Y, 0, 1);
        Tween.Stop(view.Object, Name);
        if (isAnime) Tween.Value(view.Object, Name, view.VerticalPosition, goal, Seconds, position => view.VerticalPosition = position, Ease.OutCubic);
        else view.VerticalPosition = goal;
    }
}
