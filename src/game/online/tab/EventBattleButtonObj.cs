using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Online;

/// <summary>The banner of the festival that is on. It also knows for everybody which one that is, and who may enter.</summary>
public sealed class EventBattleButtonObj : Component
{
    const int RankNeeded = 1;

    readonly CAsset.Pool ap = new();
    Routine? coEnable;
    EventItem? shown;

    /// <summary>Show what the server wants written on the banner.</summary>
    public required Picture[] buttonImages { get; init; }

    public required Label[] dateTexts { get; init; }

    /// <summary>Say what is needed to enter.</summary>
    public required Label[] eligibilityTexts { get; init; }

    /// <summary>Lies over a festival that the player may not enter and that has no screen to say why.</summary>
    public required SceneObject Lock { get; init; }

    /// <summary>Has the banner look again.</summary>
    public bool isRenew { get; set; }

    static OutGameAPIDataManager? Client => OutGameAPIDataManager.instance;

    /// <summary>The festival that is on by the server's clock; none before the server has told of any.</summary>
    public static EventItem? GetCurrentEvent() => GetCurrentEvent(OutGameAPIDataManager.UtcNow.ToLocalTime());

    /// <summary>The one that was on at a time of this machine, such as the beginning of a match.</summary>
    public static EventItem? GetCurrentEvent(DateTime now)
    {
        long time = new DateTimeOffset(now).ToUnixTimeMilliseconds();
        var current = Array.Find(Client?.battleInfo?.event_battle ?? [], item => item.start <= time && time <= item.end);
        if (current?.event_mode_1_data is { disp_main_character: null } data) data.disp_main_character = Client!.userDataFromServer!.user_data.profile.main_character;
        return current;
    }

    /// <summary>Whether the player's rank suffices.</summary>
    public static bool IsEligibility(OutGameAPIDataManager.GetBattleInfoResponse.Contest item) =>
        item.entry_type != RankNeeded || Client!.userDataFromServer!.user_data.profile.battle_rank >= item.entry_value;

    public static bool IsOver(EventItem item) => OutGameAPIDataManager.UnixNow > item.end;

    /// <summary>Whether the festival has a screen of its own.</summary>
    public static bool IsEventPanelNeed(EventItem item) => item is { event_mode: >= 1 and <= 3, Terms: not null };

    /// <summary>Shows the festival that is on.</summary>
    public Steps RenewButtonStateCoroutine()
    {
        try
        {
            Get<Button>()!.Interactable = false;
            Lock.ActiveSelf = false;
            shown = GetCurrentEvent();
            Get<Picture>()!.Address = shown == null ? "ui/flag-closed" : shown.IsRaid ? "ui/flag-blue" : "ui/flag-red";
            Sprite? picture = null;
            if (shown != null) yield return Wait.For(CAsset.loadWebTextureAsync(shown.imgUrl, ap, loaded => picture = loaded, true));
            foreach (var image in buttonImages)
            {
                image.Sprite = picture;
                image.Object.ActiveSelf = picture != null;
            }
            Show(dateTexts, shown is { disp_period: true } ? EndOf(shown) : null);
            Show(eligibilityTexts, shown is { entry_type: > 0 } ? shown.entry_text : null);
            if (shown == null) yield break;
            Lock.ActiveSelf = !IsEligibility(shown) && !IsEventPanelNeed(shown);
            Get<Button>()!.Interactable = true;
        }
        finally
        {
            coEnable = null;
        }
    }

    protected override void OnEnable() => isRenew = true;

    /// <summary>At the end of a festival the banner of the next one goes up by itself.</summary>
    protected override void OnFrame()
    {
        if (coEnable == null && (isRenew || shown != null && IsOver(shown))) coEnable = Run(RenewButtonStateCoroutine());
        isRenew = false;
    }

    protected override void OnDisable() => ap.release(true);

    static void Show(Label[] labels, string? text)
    {
        foreach (var label in labels)
        {
            label.Object.ActiveSelf = text != null;
            label.Text = text ?? "";
        }
    }

    /// <summary>"～9月30日", and the time below it.</summary>
    public static string EndOf(OutGameAPIDataManager.GetBattleInfoResponse.Contest item)
    {
        var end = DateTimeOffset.FromUnixTimeMilliseconds(item.end).ToLocalTime();
        return $"～{end.Month}月{end.Day}日\n{end.Hour:D2}:{end.Minute:D2}";
    }
}
