/*
 * Compares the window's size with two thresholds in every frame and swaps the ornaments through
 * their alpha; a size that meets neither keeps the last choice.
 */
namespace Zuvanta.Debug;

/// <summary>Changes between two sets of ornaments by the size of a window.</summary>
public sealed class test_windowDecoration : Component
{
    public required Group decoration1_top, decoration1_bottom, decoration2_top, decoration2_bottom;

    protected override void OnFrame()
    {
        var (width, height) = (Rect.Width, Rect.Height);
        // 400 by 300 meets both conditions and gets the first set; 400 by 200 gets the second.
        if (height >= 280 && width >= 250)
        {
            if (decoration2_top.Alpha > 0) Show(first: true);
        }
        else if (height >= 140 && width >= 390 && decoration1_top.Alpha > 0) Show(first: false);
    }

    void Show(bool first)
    {
        decoration1_top.Alpha = decoration1_bottom.Alpha = first ? 1 : 0;
        decoration2_top.Alpha = decoration2_bottom.Alpha = first ? 0 : 1;
    }
}
