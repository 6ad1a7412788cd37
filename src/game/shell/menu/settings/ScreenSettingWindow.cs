namespace Zuvanta.Shell;

/// <summary>Lets the player choose the size of the window, which changes at once.</summary>
public sealed class ScreenSettingWindow() : SmallWindow("Menu/window-size")
{
    /// <summary>From the smallest on.</summary>
    public static readonly string[] Names = ["とても小さい", "小さい", "ふつう", "大きい", "とても大きい", "いちばん大きい"];

    SceneObject contentGroup = null!;

    protected override Button Build(SceneObject window)
    {
        contentGroup = window.Find("contentGroup")!;
        int largest = AdjustWindow.GetMaxWindowSizeType();
        foreach (var (type, row) in contentGroup.Children.Index())
        {
            var button = row.Find<Button>("button")!;
            button.Interactable = type <= largest;
            if (type > largest) row.GetOrAdd<Group>().Alpha = 0.45f;
            button.Bound = _ => OnSelectButtonClick(type);
        }
        if (largest < Names.Length - 1) window.Find<Label>("hint")!.Text += "\nうすい字の大きさは、画面に入りません。";
        MarkChosen();
        return window.Find<Button>("button_close")!;
    }

    void OnSelectButtonClick(int type)
    {
        if (m_mode != MODE_MAIN) return;
        CommonSE.PlaySE(SEType.s_select01);
        AdjustWindow.SetWindowsSizeType(type);
        MarkChosen();
    }

    /// <summary>Where none has been chosen that fits on the screen, it is the one nearest to the window as it is.</summary>
    void MarkChosen()
    {
        int chosen = AdjustWindow.GetWindowSizeType();
        if (chosen < 0 || chosen > AdjustWindow.GetMaxWindowSizeType())
            chosen = Array.IndexOf(AdjustWindow.windowHeights, AdjustWindow.windowHeights.MinBy(static height => Math.Abs(height - Desktop.WindowHeight)));
        foreach (var (type, row) in contentGroup.Children.Index()) row.Find("button/chosen")!.ActiveSelf = type == chosen;
    }
}
