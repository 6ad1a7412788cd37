using System.Globalization;
using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Collection;

/// <summary>What each of the girl's levels brings; those that she has reached are covered.</summary>
public sealed class RewardListController : RoomWindow
{
    /// <summary>Height of a line, and of all that is free above and below them.</summary>
    internal const float LineHeight = 46, Margins = 44;

    public void Activate()
    {
        PlayMoveSE();
        Run(LoadData());
    }

    Steps LoadData()
    {
        Clear();
        var client = instance!;
        var request = client.Ask<GetLvUpRewardListResponse>(status => client.GetLvUpRewardList(client.GetMainCharacterID(), status));
        yield return Wait.For(ConnectEffect.During(request));
        if (request.returnData is not { } reply) yield break;
        SceneObject? next = null;
        foreach (var reward in reply.rewards.Reverse())
        {
            var row = LoadItem(reward.no, reward.reward_text);
            if (!IsGot(reward.no)) next = row;
        }
        Show();
        if (next != null) MainTamsuCanvasController.instance?.scrollToSelectedItem(itemParent, next);
    }

    static bool IsGot(int level) => instance!.userDataFromServer!.user_data.effects.char_level >= level;

    SceneObject LoadItem(int no, string[] rewardsText)
    {
        var row = AddRow();
        row.Find<Label>("headTMP")!.Text = string.Create(CultureInfo.InvariantCulture, $"レベル{no}");
        var rewards = row.Find("rewardTMP")!;
        row.Rect.Height = Math.Max(2, rewardsText.Length) * LineHeight + Margins;
        rewards.Rect.OffsetMax = rewards.Rect.OffsetMax with { Y = -(row.Rect.Height - rewardsText.Length * LineHeight) / 2 };
        rewards.Get<Label>()!.Text = string.Concat(rewardsText.Select(static text => text + "\n")) + (rewardsText.Length > 1 ? "\n" : "\n\n");
        var cover = row.Find("gotCover")!;
        cover.ActiveSelf = cover.Find("icon")!.ActiveSelf = IsGot(no);
        return row;
    }
}
