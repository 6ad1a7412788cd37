namespace Zuvanta.Table;

/// <summary>Shows notices of licences over a table. The menu of the house has a page of its own for them.</summary>
public sealed class LicenseView : ReadingView
{
    public required ScrollView? scrollRect;
    public required CustomButtonBase closeButton;

    public static LicenseView? GetInstance() => Stage.Find<LicenseView>();

    /// <inheritdoc cref="ReadingView.ShowAsync"/>
    public static Steps ShowAsync(Action listener) => ShowAsync<LicenseView>("LicenseViewCanvas", listener);

    public override void Cancel() => Press(closeButton);

    /// <param name="add">Units of the notices, above 0 towards their beginning.</param>
    public void SetScroll(float add, bool isAnime) => ReadingSteps.Scroll(scrollRect, add, isAnime);

    protected override void ShowFirst()
    {
        if (scrollRect != null) scrollRect.VerticalPosition = 1;
    }

    protected override void Move(CursorNavigator.Dir direction) => SetScroll(ReadingSteps.PitchOf(direction), true);
}
