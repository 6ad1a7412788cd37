using System.Globalization;
using Contest = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.Contest;

namespace Zuvanta.Online;

/// <summary>The banner of an event or of the competition. While it is closed to the player it bears a lock, and what is missing.</summary>
public sealed class ContestFlag : Component
{
    /// <summary>The kind of condition that asks for a battle rank.</summary>
    const int RankNeeded = 1;

    /// <summary>How its writing looks while it is closed, and how small it must be to leave room for the lock.</summary>
    const float Pale = 0.5f, AboveLock = 0.84f;

    Contest? contest;

    /// <summary>The key of the screen to which it leads.</summary>
    public required string Panel { get; init; }

    /// <summary>Address of the open banner.</summary>
    public required string Cloth { get; init; }

    /// <summary>What is written on it.</summary>
    public required SceneObject Word { get; init; }

    public required SceneObject Lock { get; init; }

    public required Label Text { get; init; }

    /// <summary>Shows the first that is open now, if there is one.</summary>
    public void Show(params IEnumerable<Contest?> told)
    {
        contest = told.FirstOrDefault(static one => one != null && IsOpenAt(one, OutGameAPIDataManager.UtcNow));
        bool isOpen = contest != null && IsAdmitted(contest);
        Get<Picture>()!.Address = isOpen ? Cloth : "ui/flag-closed";
        Word.Get<Picture>()!.Alpha = isOpen ? 1 : Pale;
        Word.Rect.Scale = new(isOpen ? 1 : AboveLock);
        Lock.ActiveSelf = !isOpen;
        Text.Text = contest == null ? "期間外" : !isOpen ? contest.entry_text : contest.disp_period ? EndOf(contest) : "";
    }

    /// <summary>Both ends belong to its time.</summary>
    public static bool IsOpenAt(Contest contest, DateTime time) => new DateTimeOffset(time).ToUnixTimeMilliseconds() is var now && contest.start <= now && now <= contest.end;

    /// <summary>Whether the player's rank suffices.</summary>
    public static bool IsAdmitted(Contest contest) => contest.entry_type != RankNeeded || Client.userDataFromServer!.user_data.profile.battle_rank >= contest.entry_value;

    /// <summary>Bound to the banner itself.</summary>
    public void OnClick(SceneObject sender)
    {
        CommonSE.PlaySE(SEType.s_select01);
        if (contest == null) MsgBox3.Open("", "イベント期間外です。", [GlobalStates.GetLocalizedString("CLOSE")]);
        else if (IsAdmitted(contest)) SceneMenuButtonsController.instance?.ChangePanel(Panel);
        else MsgBox3.Open("", contest.entry_text, [GlobalStates.GetLocalizedString("CLOSE")]);
    }

    static string EndOf(Contest contest)
    {
        var end = DateTimeOffset.FromUnixTimeMilliseconds(contest.end).ToLocalTime();
        return string.Create(CultureInfo.InvariantCulture, $"～{end.Month}月{end.Day}日\n{end.Hour:D2}:{end.Minute:D2}");
    }
}
