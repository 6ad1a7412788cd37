/*
 * Reorders siblings entry by entry, so later entries see the indexes left by earlier ones.
 */
namespace Zuvanta.Framework;

/// <summary>Puts objects just behind others.</summary>
public sealed class behindThis : Component
{
    public List<(SceneObject baseTarget, SceneObject moveTarget, SceneObject behindTarget)> items = [];

    public void setBehind()
    {
        // With behindTarget at 5, a baseTarget at 2 gives 4 and one at 7 gives 5.
        foreach (var (baseTarget, moveTarget, behindTarget) in items)
            moveTarget.SiblingIndex = behindTarget.SiblingIndex - (baseTarget.SiblingIndex < behindTarget.SiblingIndex ? 1 : 0);
    }
}
