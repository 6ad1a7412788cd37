namespace Zuvanta.Match;

/// <summary>
/// One sentence beside the countdown on what the player sees: the dark slips, as long as there are any beside the own player,
/// and before that how to choose a card.
/// </summary>
sealed class TableLegend(YakuGroupManager slips, WorkHandSelect hand, Label text) : Component
{
    const string OfSlips = "暗い役名は、\nあと一枚で完成", OfFrames = "金の枠の札で、\n場の札を取れます", OfOthers = "取れる札がないので、\n一枚を場に出します";

    bool isChoosing;
    string ofHand = "";

    /// <summary>After the routines, so that no word outlives the slips that it is about.</summary>
    protected override void OnLateFrame()
    {
        if (hand.IsBusy() != isChoosing)
        {
            isChoosing = !isChoosing;
            ofHand = !isChoosing ? "" : CanCapture() ? OfFrames : OfOthers;
        }
        text.Text = HasBareSlip() ? OfSlips : ofHand;
    }

    static bool CanCapture()
    {
        var think = GlobalStates.think;
        return Rule.CardsToCardList(think.m_hand[think.m_playerToMove]).Exists(think.IsExistAifuda);
    }

    bool HasBareSlip()
    {
        foreach (var row in slips.Object.Children)
            foreach (var slip in row.Children)
                if (slip.Get<YakuObj>() is { IsMatch: false }) return true;
        return false;
    }
}
