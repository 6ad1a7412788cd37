using System.Numerics;

namespace Zuvanta.Events;

/// <summary>Slides in beside the result and tells what rank score the match has cost, with the way to take that back.</summary>
public sealed class PointViewFinalGuardArea : Component
{
    const float Seconds = 0.5f;

    /// <summary>Where it waits, and where it is seen.</summary>
    public static readonly Vector2[] windowPositions = [new(740, 50), new(440, 50)];

    public required Label textPoint { get; init; }

    public required Button selectButton { get; init; }

    public void SetPoint(int value) => textPoint.Text = value.ToString("+#;-#;");

    public Steps ShowCoroutine() => Slide(0, 1);

    public Steps HideCoroutine() => Slide(1, 0);

    protected override void OnWake()
    {
        Rect.Position = windowPositions[0];
        Object.GetOrAdd<Group>().Alpha = 0;
        selectButton.Interactable = false;
    }

    /// <param name="to">0 for away, 1 for here.</param>
    Steps Slide(int from, int to)
    {
        selectButton.Interactable = false;
        Tween.Value(Object, "slide", windowPositions[from], windowPositions[to], Seconds, place => Rect.Position = place, Ease.OutCubic);
        Object.GetOrAdd<Group>().FadeTo("alpha", from, to, Seconds);
        yield return Wait.Seconds(Seconds);
        selectButton.Interactable = to == 1;
    }
}
