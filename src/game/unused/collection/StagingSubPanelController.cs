/*
 * Keeps a border on the chosen option of a list. SelectOption stores the option and starts Slide,
 * which moves the border there in a tenth of a second; once that is done, OnFrame sets the border
 * onto the option in every frame. ReopenPanel only changes the option, so the border jumps there
 * unless a slide is running.
 */
using System.Numerics;

namespace Zuvanta.Collection;

/// <summary>An earlier list of staging options, whose border glides to the chosen one and stays with it.</summary>
public sealed class StagingSubPanelController : Component
{
    const float maxMoveBorderTimer = 0.1f;

    SceneObject? selected;
    Routine? slide;

    public required SceneObject Border { get; init; }

    public string selectedOptionName { get; private set; } = "";

    public void SelectOption(SceneObject transform, string optionName)
    {
        DebugLogger.Log("SETTINGS: Selected " + optionName);
        (selected, selectedOptionName) = (transform, optionName);
        // Two slides at once would both set the border; the new one starts from wherever the old
        // one left it.
        slide?.Stop();
        slide = Run(Slide(Border.Rect.WorldPosition));
    }

    /// <summary>Marks an option without a slide.</summary>
    public void ReopenPanel(SceneObject transform) => selected = transform;

    public void SetBorderPosition(float x, float y, float z) => Border.Rect.WorldPosition = new(x, y);

    protected override void OnFrame()
    {
        // Leaves the border alone during a slide, and where it is once the option has been
        // destroyed.
        if (slide is not { IsDone: false } && selected is { IsDestroyed: false } option) Border.Rect.WorldPosition = option.Rect.WorldPosition;
    }

    Steps Slide(Vector2 from)
    {
        for (float time = 0; time < maxMoveBorderTimer;)
        {
            yield return Wait.Frame;
            time += Stage.Delta;
            // The target is read anew in each frame, so the slide also reaches an option that
            // moves, or one that replaced it through ReopenPanel.
            Border.Rect.WorldPosition = Vector2.Lerp(from, selected!.Rect.WorldPosition, Math.Min(1, time / maxMoveBorderTimer));
        }
    }
}
