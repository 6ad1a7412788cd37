/*
 * Lets the player give one kind of item to art by a tap or a hold, and keeps the shown count ahead
 * of the server's. Fill ties the button's events to the methods here: Press answers the finger,
 * Count runs the number up during a hold, and Release hands the total to CareWindow.Give.
 * Meanwhile CareWindow.Expect previews the experience. The sender then ends each giving with
 * Confirm or TakeBack, which bring presentData.quantity and after_quantity together again.
 */
namespace Zuvanta.Collection;

/// <summary>
/// One thing that art can be cared for with. A tap gives one; held, the count runs up within a second to all that there are or that are needed.
/// What is given goes to the server at the release.
/// </summary>
public sealed class CareSlot : Component
{
    const float CountSeconds = 1, SoundInterval = 1 / 15f;

    CareWindow window = null!;
    PresentData presentData = new();
    LongPressButton btn = null!;
    LongPressEffect? longPressEffect;
    /// <summary>
    /// after_quantity is what would be left, while presentData.quantity stays untouched until
    /// Confirm; their difference is what a hold gives. before_increase is the count that the window
    /// has already been told of during this hold.
    /// </summary>
    int count_quantity, after_quantity, max_consume, before_increase;
    bool is_LongPress;
    double nextPlaySETime;

    SceneObject item_image => Object.Find("item")!;

    bool CanGive => presentData.quantity > 0 && !window.IsHighest;

    public void Fill(CareWindow careWindow, PresentData data)
    {
        window = careWindow;
        presentData = data;
        after_quantity = data.quantity;
        btn = Get<LongPressButton>()!;
        item_image.Get<Picture>()!.Address = $"items/{data.icon_id}";
        ShowCount();
        Object.Find<Label>("present_plusValueTMP")!.Text = $"<sprite=0>+{data.param:N0}";
        btn.onDown = Press;
        btn.onUp = Release;
        btn.onLongPressBegin = BeginCounting;
        btn.onLongPressUpdate = Count;
        btn.onLongPressEnd = EndCounting;
        if (!CanGive) Disable();
    }

    public void Disable()
    {
        Object.Find("Disabled")!.ActiveSelf = true;
        btn.Interactable = false;
    }

    /// <summary>The server has taken what was given.</summary>
    public void Confirm() => (presentData.quantity, count_quantity) = (after_quantity, 0);

    /// <summary>Nothing was taken, so that everything is there again.</summary>
    public void TakeBack()
    {
        count_quantity = 0;
        after_quantity = presentData.quantity;
        Object.Find("Disabled")!.ActiveSelf = false;
        btn.Interactable = true;
        ShowCount();
    }

    void Press()
    {
        if (CanGive)
        {
            CommonSE.PlaySE(SEType.s_select01);
            LongPressEffect.start(item_image, true);
            return;
        }
        // GiveOne covers the slot at the last item but leaves the button on, so a further press
        // can still get here once Confirm has brought the quantity to 0.
        CommonSE.PlaySE(SEType.s_miss);
        btn.Interactable = false;
    }

    void Release()
    {
        if (!CanGive) return;
        if (!is_LongPress) GiveOne();
        int quantity = is_LongPress ? Math.Max(presentData.quantity - after_quantity, 1) : 1;
        is_LongPress = false;
        ShowCounter(0);
        window.Give(this, new() { item_id = presentData.item_id, item_type = presentData.item_type, quantity = quantity });
    }

    void GiveOne()
    {
        count_quantity = 1;
        if (--after_quantity <= 0)
        {
            after_quantity = 0;
            Object.Find("Disabled")!.ActiveSelf = true;
        }
        ShowCount();
        window.Expect(presentData.extra_id);
    }

    void BeginCounting()
    {
        is_LongPress = true;
        // Rounded up, so that the last item may overshoot: with 250 missing and 100 for each, (250
        // + 99) / 100 gives 3. Items without experience count as 1, which also avoids dividing by
        // zero.
        max_consume = presentData.extra_id > 0 ? (window.Missing + presentData.extra_id - 1) / presentData.extra_id : 1;
        longPressEffect = LongPressEffect.start(item_image, false);
        nextPlaySETime = 0;
    }

    void Count(float seconds)
    {
        if (seconds >= CountSeconds)
        {
            ControllerBase.stopController(ref longPressEffect);
            CountTo(1);
            Disable();
            return;
        }
        if (Stage.Time > nextPlaySETime)
        {
            CommonSE.PlaySE(SEType.s_select01);
            nextPlaySETime = Stage.Time + SoundInterval;
        }
        CountTo(seconds / CountSeconds);
    }

    void CountTo(float share)
    {
        int owned = presentData.quantity;
        int count = Math.Max((int)(Math.Min(owned, max_consume) * share), 1);
        // Updates in which the whole number stays the same must stop here, or Expect would add the
        // same items again.
        if (count == count_quantity) return;
        count_quantity = count;
        after_quantity = Math.Max(owned - count, 0);
        ShowCount();
        ShowCounter(count);
        // Expect adds to what it has counted before, so only the increase is passed on: from 2 to
        // 5 it is three items' worth.
        window.Expect(presentData.extra_id * Math.Max(count - before_increase, 1));
        before_increase = count;
    }

    void EndCounting()
    {
        count_quantity = before_increase = 0;
        ControllerBase.stopController(ref longPressEffect);
    }

    void ShowCount() => Object.Find<Label>("numTMP")!.Text = after_quantity.ToString("N0");

    /// <summary>The slip above the finger; gone for 0.</summary>
    void ShowCounter(int count)
    {
        var counter = Object.Find("counter")!;
        counter.ActiveSelf = count > 0;
        counter.Find<Label>("text")!.Text = $"×{count}";
    }
}
