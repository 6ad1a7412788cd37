/*
 * Moves a list's items between two sets of positions, a quarter of a second each way.
 * StartFlipDisplayOrder starts the routine, which turns orderReversed round and uses it to pick
 * the label and the direction. The three arrays belong together by index, so each position array
 * needs at least as many entries as there are items.
 */
using System.Numerics;

namespace Zuvanta.Collection;

/// <summary>A list whose items change places when its order is turned round.</summary>
public sealed class TamsuSelectionList : Component
{
    const float FlipSeconds = 0.25f;

    /// <summary>The items, and the place of each in either order.</summary>
    public required SceneObject[] tamsuItems { get; init; }

    /// <inheritdoc cref="tamsuItems"/>
    public required Vector2[] tamsuOrderedPositions { get; init; }

    /// <inheritdoc cref="tamsuItems"/>
    public required Vector2[] tamsuReversedPositions { get; init; }

    public required Label orderTextObj { get; init; }

    public bool orderReversed { get; private set; }

    public bool tamsuItemsMoving { get; private set; }

    public void StartFlipDisplayOrder()
    {
        // A call during a flip is dropped, not queued; a second routine would pull the same items
        // the other way.
        if (!tamsuItemsMoving) Run(FlipDisplayOrder());
    }

    Steps FlipDisplayOrder()
    {
        tamsuItemsMoving = true;
        orderReversed = !orderReversed;
        orderTextObj.Text = orderReversed ? "昇順" : "降順";
        var (from, to) = orderReversed ? (tamsuOrderedPositions, tamsuReversedPositions) : (tamsuReversedPositions, tamsuOrderedPositions);
        for (float time = 0; time < FlipSeconds;)
        {
            yield return Wait.Frame;
            time += Stage.Delta;
            // With frames of 0.1 seconds the share goes 0.4, 0.8 and then 1 instead of 1.2, so the
            // items end exactly on their places.
            for (int i = 0; i < tamsuItems.Length; i++) tamsuItems[i].Rect.LocalPosition = Vector2.Lerp(from[i], to[i], Math.Min(1, time / FlipSeconds));
        }
        yield return Wait.Frame;
        tamsuItemsMoving = false;
    }
}
