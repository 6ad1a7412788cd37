using System.Globalization;
using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Collection;

/// <summary>What each of the girl's levels brings; those that she has reached are covered.</summary>
public sealed class RewardListController : RoomWindow
{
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
        foreach (var reward in reply.rewards.Reverse()) LoadItem(reward.no, reward.reward_text);
        Show();
    }

    void LoadItem(int no, string[] rewardsText)
    {
        var row = AddRow();
        row.Find<Label>("headTMP")!.Text = string.Create(CultureInfo.InvariantCulture, $"レベル{no}");
        // Rows of one line are as high as those of two.
        row.Find<Label>("rewardTMP")!.Text = string.Concat(rewardsText.Select(static text => text + "\n")) + (rewardsText.Length > 1 ? "\n" : "\n\n");
        bool isGot = instance!.userDataFromServer!.user_data.effects.char_level >= no;
        var cover = row.Find("gotCover")!;
        cover.ActiveSelf = cover.Find("icon")!.ActiveSelf = isGot;
    }
}
