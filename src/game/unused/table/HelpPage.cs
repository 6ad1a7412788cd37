namespace Zuvanta.Table;

/// <summary>A page of the <see cref="HelpView"/>: something to read, or the ways to further pages. What stands above and below pages comes and goes like one.</summary>
public sealed class HelpPage : Component
{
    const string FadeName = "AlphaCnange";
    const float FadeSeconds = 0.2f;

    /// <summary>The buttons that lead on, and the page of each.</summary>
    public Dictionary<SceneObject, HelpPage> nextPages { get; } = [];

    /// <summary>The page to which the way back leads; none for the first.</summary>
    public HelpPage? backPage { get; set; }

    public HelpView.CategoryType headerType { get; init; }

    public HelpView.FooterType footerType { get; init; }

    public ScrollView? scrollRect { get; init; }

    /// <summary>The frame round the button that a key would press.</summary>
    public RectCursor? cursor { get; init; }

    /// <summary>Where the frame is at first.</summary>
    public SceneObject? cursorDefaultObj { get; init; }

    public bool IsShown => Object.ActiveSelf && Parts.Alpha > 0;

    Group Parts => Object.GetOrAdd<Group>();

    /// <summary>The page to which a button leads, if it does.</summary>
    public HelpPage? GetNextPage(SceneObject button) => nextPages.GetValueOrDefault(button);

    /// <summary>What the frame is round, if there is one.</summary>
    public SceneObject? CurrentCursorObject() => cursor?.TargetObject;

    /// <summary>Going back, the player finds the page as it was left.</summary>
    public void Show(bool isBack, bool isAnime)
    {
        Object.ActiveSelf = true;
        if (!isBack)
        {
            if (scrollRect != null) scrollRect.VerticalPosition = 1;
            if (cursorDefaultObj != null) cursor?.MoveCursor(cursorDefaultObj, false);
        }
        SetTargets(true);
        Parts.FadeTo(FadeName, 0, 1, isAnime ? FadeSeconds : 0);
    }

    public Steps Hide()
    {
        SetTargets(false);
        Parts.FadeTo(FadeName, 1, 0, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        Object.ActiveSelf = false;
    }

    /// <summary>Moves the frame to the next button, or scrolls a page without any.</summary>
    public void Move(CursorNavigator.Dir direction)
    {
        if (cursor?.TargetObject is not { } target)
        {
            ReadingSteps.Scroll(scrollRect, ReadingSteps.PitchOf(direction));
            return;
        }
        CommonSE.PlaySE(SEType.s_select01, 1);
        if (target.Get<CursorNavigator>()?.GetNextObj(direction) is { } next) cursor.MoveCursor(next, true);
    }

    void SetTargets(bool on)
    {
        foreach (var target in Object.GetAllInChildren<InputTargetBase>()) target.targetEnable = on;
    }
}
