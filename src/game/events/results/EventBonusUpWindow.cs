/*
 * Offers to multiply what a festival's match brought, and shows each amount before and after.
 * start hands over terms and rewards, from which Price, Lines and Fill take what they show. A
 * derived window can bring its own address and override Lines to show more than the medals.
 */
using static Zuvanta.Online.NetworkGame;
using EventMode1Data = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem.EventMode1Data;

namespace Zuvanta.Events;

/// <summary>Offers to multiply the medals of a festival's match: for gems, or for nothing while the thanks for supporting a girl last.</summary>
public class EventBonusUpWindow(string address) : OfferWindow<BonusUpResultData>(address)
{
    public const string CAPTION_TEXT_BASE = "メダルの獲得数を{0}倍にしますか？", POINT_TEXT_BASE = "{0}枚", BUTTON_TEXT_BASE = "{0}<space=0.1em><voffset=0.05em><size=80%>倍にする</size></voffset>";
    public const string BALLOON2_TEXT_BASE = "応援団加入特典\nあと{0}回";

    public EventBonusUpWindow() : this("GameKoikoi/EventBonusUpWindow")
    {
    }

    /// <summary>
    /// Null means that it costs nothing, as long as free uses remain. Fill shows the balloon by the
    /// same null, so price and balloon agree.
    /// </summary>
    protected override Price? Price => Terms.remain_bonus_count > 0 ? null : new(Items.Price.Gems, Terms.bonus_cost_value);

    protected EventMode1Data Terms { get; private set; } = null!;

    /// <summary>
    /// Lines reads the first reward, so the empty list won't do once the window is filled: start
    /// needs at least one.
    /// </summary>
    protected IReadOnlyList<ResutData.BonusItem> Rewards { get; private set; } = [];

    /// <summary>What is multiplied, by the pictures that are shown for it: here only the medals.</summary>
    protected virtual IEnumerable<(string Icon, int Quantity)> Lines => [(Terms.bonus_up_item_id, Rewards[0].quantity)];

    /// <param name="rewards">Of the match, the medals first.</param>
    public static T start<T>(EventMode1Data terms, IReadOnlyList<ResutData.BonusItem> rewards) where T : EventBonusUpWindow, new()
    {
        // T chooses which window opens. The setters are private, so a derived window can read
        // terms and rewards but gets them from here.
        var window = start<T>();
        (window.Terms, window.Rewards) = (terms, rewards);
        return window;
    }

    protected override void Fill(SceneObject paper)
    {
        Write("captionText", CAPTION_TEXT_BASE, Terms.bonus_value);
        Write("button_ok/text", BUTTON_TEXT_BASE, Terms.bonus_value);
        paper.Find("balloon")!.ActiveSelf = Price == null;
        Write("balloon/text", BALLOON2_TEXT_BASE, Terms.remain_bonus_count);
        // Lines is made anew at each reading; the array gives the loop one fixed set with a length
        // and an index.
        var lines = Lines.ToArray();
        // The template decides how many rows there are. Rows without a line are hidden, and lines
        // beyond the last row aren't shown.
        foreach (var (i, row) in paper.Find("items")!.Children.Index())
        {
            row.ActiveSelf = i < lines.Length;
            if (i >= lines.Length) continue;
            row.Find<Picture>("icon")!.Address = ItemIcons.PictureOf(lines[i].Icon);
            row.Find<Label>("pre")!.Text = string.Format(POINT_TEXT_BASE, lines[i].Quantity);
            // Rounded up, so that a fraction counts as a whole piece: 15 at 1.5 is 22.5 and shows
            // 23.
            row.Find<Label>("pos")!.Text = string.Format(POINT_TEXT_BASE, (int)MathF.Ceiling(Terms.bonus_value * lines[i].Quantity));
        }

        // Writes a whole factor without decimals, 2 as "2" and 1.5 as "1.5". The count of free
        // uses comes through here as a float too.
        void Write(string label, string text, float number) => paper.Find<Label>(label)!.Text = string.Format(text, number.ToString("G7"));
    }

    protected override Steps Ask(string room, string user, Action failed, Action<BonusUpResultData> answered) => ServerAPI_PostBonusUpCoroutine(room, user, failed, answered);

    protected override int ErrorOf(BonusUpResultData reply) => reply.err;
}
