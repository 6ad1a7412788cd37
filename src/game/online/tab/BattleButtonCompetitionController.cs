using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Online;

/// <summary>
/// The banner of the practice hall. While that is closed to the player it bears a lock, and what is missing. It also knows for everybody which
/// competition is on, and who may enter.
/// </summary>
public sealed class BattleButtonCompetitionController : Component
{
    /// <summary>How its writing looks while it is closed, and how small it must be to leave room for the lock.</summary>
    const float Pale = 0.5f, AboveLock = 0.84f;

    /// <summary>What is written on it.</summary>
    public required SceneObject Word { get; init; }

    public required SceneObject Lock { get; init; }

    public required Label Text { get; init; }

    /// <summary>The competition that is on now; none if there isn't any, or if the server hasn't told yet.</summary>
    public static DojoBattle? GetCurrentItem() => GetCurrentItem(OutGameAPIDataManager.UtcNow);

    /// <summary>The one that was on at a time, for a match that began then. Both ends belong to it.</summary>
    public static DojoBattle? GetCurrentItem(DateTime now)
    {
        long time = new DateTimeOffset(now).ToUnixTimeMilliseconds();
        return OutGameAPIDataManager.instance?.battleInfo?.dojo_battle is { } dojo && dojo.start <= time && time <= dojo.end ? dojo : null;
    }

    /// <summary>Whether the player's rank suffices.</summary>
    public static bool IsEligibility(DojoBattle item) => EventBattleButtonObj.IsEligibility(item);

    /// <summary>Looks anew what there is.</summary>
    public void Show()
    {
        var item = GetCurrentItem();
        bool isOpen = item != null && IsEligibility(item);
        Get<Button>()!.Interactable = isOpen;
        Get<Picture>()!.Address = isOpen ? "ui/flag-blue" : "ui/flag-closed";
        Word.Get<Picture>()!.Alpha = isOpen ? 1 : Pale;
        Word.Rect.Scale = new(isOpen ? 1 : AboveLock);
        Lock.ActiveSelf = !isOpen;
        Text.Text = item == null ? "期間外" : !isOpen ? item.entry_text : item.disp_period ? EventBattleButtonObj.EndOf(item) : "";
    }

    /// <summary>Bound to the banner itself.</summary>
    public void OnClick(SceneObject sender)
    {
        if (Object.GetInParents<BattleCanvas>() is not { m_mode: ControllerBase.MODE_MAIN }) return;
        OutGameAPIDataManager.PlayMoveSE();
        SceneMenuButtonsController.instance?.ChangePanel("compe");
    }
}
