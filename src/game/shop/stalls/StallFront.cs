using System.Numerics;
using Category = Zuvanta.Shop.ShopController.CategoryGroup.Category;

namespace Zuvanta.Shop;

/// <summary>What is seen of the open stall around its goods: the cloth and its keeper behind the counter, and what hangs there.</summary>
public sealed class StallFront : Component
{
    const float SlideSeconds = 1 / 3f, KeeperDelay = 0.1f;

    readonly HashSet<StallKeeper> welcomed = [];
    SceneObject? stall;
    StallKeeper? keeper;
    Routine? speaking;

    /// <summary>Holds the stalls as they slide by.</summary>
    public required SceneObject Street { get; init; }

    public required SceneObject Strips { get; init; }

    /// <summary>Has a "text" for what the keeper says.</summary>
    public required SceneObject Balloon { get; init; }

    /// <summary>Seen where nothing costs anything.</summary>
    public required SceneObject[] GemSigns { get; init; }

    /// <summary>What the player has of the things that are taken here.</summary>
    public required SceneObject Event_Shop_TicketTable { get; init; }

    /// <summary>Bought gems beside those that were given, for whoever has any.</summary>
    public required SceneObject Hogyoku_quantity { get; init; }

    public required SceneObject List { get; init; }

    /// <summary>Of <see cref="GoodsBoard"/>.</summary>
    public required SceneObject[] Boards { get; init; }

    /// <summary>Goes on to another stall, unless it has the same keeper.</summary>
    internal void Show(Category opened)
    {
        foreach (var sign in GemSigns) sign.ActiveSelf = opened.cid == Category.id.hogyoku;
        var next = StallKeeper.Find(opened.cid);
        if (next == keeper) return;
        var last = stall;
        (keeper, stall) = (next, Stage.Place(StallPanel.Stall(next), Street));
        StallStrips.Dye(Strips, next.Dye);
        if (last != null) Slide(stall, last);
        Say(next.Welcome, isAloud: welcomed.Add(next), last == null ? SlideSeconds : SlideSeconds + KeeperDelay);
    }

    /// <summary>The keeper leaves her place for the window over which she looks, and comes back from there.</summary>
    internal void StepForward(bool isAway)
    {
        if (stall == null) return;
        Balloon.ActiveSelf = !isAway;
        var place = stall.Find<Group>("keeper")!;
        place.FadeTo("fade", place.Alpha, isAway ? 0 : 1, WindowMoves.Seconds);
    }

    internal void Thank()
    {
        stall!.Find<FigureView>("keeper")!.Player?.SetAnimation(0, "Idle/Smile3", loop: true);
        Say(keeper!.Thanks, isAloud: true, 0);
    }

    /// <summary>Shows what the player has to pay with, beyond what the bar above all screens tells.</summary>
    internal void ShowPurse(Category opened)
    {
        var money = Client.userDataFromServer!.user_data.savedata;
        Hogyoku_quantity.ActiveSelf = opened.cid == Category.id.hogyoku && money.paid_gem > 0;
        Write(Hogyoku_quantity, "Hogoku_number/Hogoku_paid/shop_text_paid_quantity", money.paid_gem);
        Write(Hogyoku_quantity, "Hogoku_number/Hogoku_free/shop_text_free_quantity", money.free_gem);

        Event_Shop_TicketTable.DestroyChildren();
        foreach (var (ticket, held) in opened.tickets)
            if (opened.Listed.Exists(row => row.item.game_item?.ticket == ticket))
                Write(Stage.Place(StallPanel.Purse(ticket, Event_Shop_TicketTable.Children.Count), Event_Shop_TicketTable), "value", held);
        Event_Shop_TicketTable.ActiveSelf = Event_Shop_TicketTable.Children.Count > 0;
        List.Place = StallPanel.PlaceOfList(hasPurse: Event_Shop_TicketTable.ActiveSelf || Hogyoku_quantity.ActiveSelf);
    }

    /// <summary>The next visit begins with a welcome again.</summary>
    internal void Leave()
    {
        Street.DestroyChildren();
        (stall, keeper) = (null, null);
        welcomed.Clear();
    }

    static void Write(SceneObject holder, string name, int number) => holder.Find<Label>(name)!.Text = number.ToString("N0");

    /// <summary>The next stall comes over the last one, and its keeper after it.</summary>
    static void Slide(SceneObject next, SceneObject last)
    {
        float width = next.Rect.Width;
        Move(next, 0, last.Destroy);
        Move(next.Find("keeper")!, KeeperDelay, null);

        void Move(SceneObject part, float delay, Action? arrived)
        {
            var place = part.Rect.Position;
            Tween.Value(part, "slide", width, 0, SlideSeconds + delay, left => part.Rect.Position = place + new Vector2(left, 0), Ease.OutCubic, completed: arrived);
        }
    }

    void Say((string Text, string Voice) line, bool isAloud, float delay)
    {
        speaking?.Stop();
        Balloon.ActiveSelf = false;
        speaking = Run(Speak(line, isAloud, delay));
    }

    Steps Speak((string Text, string Voice) line, bool isAloud, float delay)
    {
        yield return Wait.Seconds(delay);
        Balloon.Find<Label>("text")!.Text = line.Text;
        Balloon.ActiveSelf = true;
        if (isAloud) AudioVoice.Instance.play(keeper!.Girl, line.Voice);
    }
}
