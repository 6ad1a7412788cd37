/*
 * Asks the server what the main girl's levels bring and fills the inherited window with one row
 * per level, in reverse of the reply's order. It opens only once a reply has come, then scrolls to
 * the lowest level still ahead.
 */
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
        var request = Client.Ask<GetLvUpRewardListResponse>(status => Client.GetLvUpRewardList(Client.GetMainCharacterID(), status));
        yield return Wait.For(ConnectEffect.During(request));
        if (request.returnData is not { } reply) yield break;
        // At level 7 with rewards for 5, 10 and 15 this is 10. With all reached it falls to 0,
        // which marks no row as long as levels start at 1.
        int next = reply.rewards.Select(static reward => reward.no).Where(static level => !IsGot(level)).DefaultIfEmpty().Min();
        foreach (var reward in reply.rewards.Reverse()) LoadItem(reward.no, reward.reward_text, reward.no == next);
        Show();
        if (itemParent.Find("next") is { } row) MainTamsuCanvasController.instance?.scrollToSelectedItem(itemParent, row);
    }

    static bool IsGot(int level) => Client.userDataFromServer!.user_data.effects.char_level >= level;

    void LoadItem(int no, string[] rewardsText, bool isNext)
    {
        bool isGot = IsGot(no);
        var row = Stage.Place(RewardRow.Build(isGot, isNext, rewardsText.Length), itemParent);
        if (isNext) row.Name = "next";
        var head = row.Find<Label>("headTMP")!;
        head.Style = head.Style with { LineStep = 1.15f };
        head.Text = $"<size=40%>レベル</size>\n{no}";
        // One text and two both end up with three line breaks: 1 + 2 and 2 + 1.
        row.Find<Label>("rewardTMP")!.Text = string.Concat(rewardsText.Select(static text => text + "\n")) + (rewardsText.Length > 1 ? "\n" : "\n\n");
        row.Find("gotCover")!.ActiveSelf = isGot;
    }
}
