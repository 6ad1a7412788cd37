namespace Zuvanta.Events;

/// <summary>The wins or the losses of a run after a match of the practice hall. The new star is pressed in; a run that is lost by it may be saved.</summary>
public sealed class PointViewCompetitionWinLoseArea : Component
{
    public const string TEXT_TITLE_BASE = "現在の戦績：{0}勝{1}敗", TEXT_RANKUP_BASE = "{0}勝", TEXT_FAILED_BASE = "{0}敗";

    const float Before = 0.35f, Pressing = 0.25f, BeforeOffer = 1, Saved = 0.33333334f;

    public required Type type { get; init; }

    public required Label textTitle { get; init; }

    /// <summary>How many it takes.</summary>
    public required Label textTotal { get; init; }

    public required RunMarks marks { get; init; }

    /// <summary>Shown while the run goes on, when it is lost, and when it has been saved.</summary>
    public required SceneObject headArea { get; init; }

    /// <inheritdoc cref="headArea"/>
    public required SceneObject loseFailed { get; init; }

    /// <inheritdoc cref="headArea"/>
    public required SceneObject loseRetry { get; init; }

    /// <summary>Offers to take the last defeat back.</summary>
    public required Button buttonRetry { get; init; }

    /// <param name="nowWin">The record before this match.</param>
    /// <param name="nowLose"><inheritdoc cref="ShowCoroutine" path="/param[@name='nowWin']"/></param>
    /// <param name="isDouble">A task was done besides, which brings another win.</param>
    /// <param name="canReturn">The defeat that ends the run may be taken back.</param>
    public Steps ShowCoroutine(int nowWin, int nowLose, int rankUpWin, int failedLose, bool isDouble, bool canReturn)
    {
        bool isWin = type == Type.Win;
        int count = isWin ? nowWin : nowLose, total = isWin ? rankUpWin : failedLose;
        textTotal.Text = string.Format(isWin ? TEXT_RANKUP_BASE : TEXT_FAILED_BASE, total);
        Show(headArea);
        buttonRetry.Object.ActiveSelf = false;
        Tell(0);
        marks.Show(count, total);
        Object.ActiveSelf = true;
        yield return Wait.Seconds(Before);
        for (int more = 1; more <= (isWin && isDouble ? 2 : 1) && count + more <= total; more++)
        {
            Tell(more);
            marks.Press(count + more - 1);
            CommonSE.PlaySE(SEType.s_shoubu);
            yield return Wait.Seconds(Pressing);
        }
        if (isWin || nowLose + 1 < failedLose) yield break;
        Show(loseFailed);
        yield return Wait.Seconds(BeforeOffer);
        buttonRetry.Object.ActiveSelf = canReturn;

        void Tell(int more) => textTitle.Text = string.Format(TEXT_TITLE_BASE, nowWin + (isWin ? more : 0), nowLose + (isWin ? 0 : more));
    }

    /// <summary>The last defeat is taken back.</summary>
    public Steps RetryCoroutine(int nowWin, int failedLose)
    {
        buttonRetry.Object.ActiveSelf = false;
        marks.TakeBack(failedLose - 1);
        textTitle.Text = string.Format(TEXT_TITLE_BASE, nowWin, failedLose - 1);
        Show(loseRetry);
        CommonSE.PlaySE(SEType.s_39990048);
        yield return Wait.Seconds(Saved);
    }

    void Show(SceneObject plate)
    {
        foreach (var one in (SceneObject[])[headArea, loseFailed, loseRetry]) one.ActiveSelf = one == plate;
    }

    public enum Type { Win, Lose }
}
