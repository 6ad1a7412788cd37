/*
 * Fills a goal's picture, texts and buttons once, in OnStart, from the public fields. Values have
 * to be set before that, as later changes aren't shown. Each part may be missing and is then
 * skipped.
 */
namespace Zuvanta.Rewards;

/// <summary>Shows one goal from values that are set on it.</summary>
public sealed class OutGameMissionItem : Component
{
    public Picture? itemImage, progressMeterImage;
    public Label? progressMeterText, missionText, itemTotalText;
    public SceneObject? presentLockedButton, presentAcceptButton, presentCompleteButton, unacceptedBackground, acceptedBackground;
    public string itemName = "", missionDescription = "";
    /// <summary>
    /// These numbers are what appears if nobody sets others: "11/12" and "x555".
    /// </summary>
    public int currentProgress = 11, maxProgress = 12, itemTotal = 555;
    public completionStatuses completionStatus = completionStatuses.unlocked;

    protected override void OnStart()
    {
        // The cast keeps the fraction: 11 of 12 fills about 0.92, where whole numbers would give
        // 0.
        if (progressMeterImage != null) progressMeterImage.Fill = (float)currentProgress / maxProgress;
        if (progressMeterText != null) progressMeterText.Text = $"{currentProgress}/{maxProgress}";
        if (itemTotalText != null) itemTotalText.Text = $"x{itemTotal}";
        // Exactly one of the two backgrounds is shown; locked and unlocked goals share the
        // unaccepted one.
        bool isAccepted = completionStatus == completionStatuses.accepted;
        Show(presentLockedButton, completionStatus == completionStatuses.locked);
        Show(presentAcceptButton, completionStatus != completionStatuses.locked);
        Show(presentCompleteButton, false);
        Show(unacceptedBackground, !isAccepted);
        Show(acceptedBackground, isAccepted);
    }

    static void Show(SceneObject? part, bool isShown)
    {
        if (part != null) part.ActiveSelf = isShown;
    }

    public enum completionStatuses { locked, unlocked, accepted }
}
