/*
 * Fills a row with a month's picture and its numbers, where nums[0] goes to the child NumObj0 and
 * so on, passing over missing children, and plays the row's clips.
 */
namespace Zuvanta.Table;

/// <summary>A month's row in the earlier table of scores.</summary>
public sealed class MonthPointObj : Component
{
    public void SetValue(Sprite monthSprite, IReadOnlyList<int> nums, IReadOnlyList<Sprite> numSprites)
    {
        if (Object.Find<Picture>("GameObject/MonthImage") is { } image) image.Sprite = monthSprite;
        for (int i = 0; i < nums.Count; i++)
            Object.Find<NumObj>($"GameObject/NumObj{i}")?.SetValue(nums[i], numSprites);
    }

    public Steps ShowCoroutine() => Tools.PlayClipAnimation(Get<ClipPlayer>()!, "Show");

    public void SetDisp() => Get<ClipPlayer>()!.Play("Disp");
}
