/*
 * Makes the tablet of a goal and writes the goal into it. Build sets up the parts with empty texts
 * and an empty meter. Fill finds them again by name and writes them, then calls Refresh, which can
 * also be called alone to rewrite the new badge, the time, the ground and the received mark.
 * Refresh may take the seal away, so Fill has to decide about the seal before that call. A part
 * renamed in Build must be renamed in the paths of the other two.
 */
using Item = Zuvanta.Rewards.MissionController.Category.Item;

namespace Zuvanta.Rewards;

/// <summary>A goal in the list: a wooden tablet with its reward, how far the player is, and the seal that takes the reward.</summary>
static class MissionRow
{
    /// <summary>
    /// With a Step of 190, a gap of 16 stays between two tablets.
    /// </summary>
    const float Width = 984, Height = 174;

    /// <summary>From one row to the next.</summary>
    public const float Step = 190;

    /// <summary>
    /// Both the names in Build and the paths in Fill and Refresh use these, so the two can't drift
    /// apart.
    /// </summary>
    const string Head = "main_item_head_tab_template", Bar = "mission_progressBar", Seal = "mission_button_receive", Done = "received", Lock = "lockedArea";

    static readonly TextStyle Text = Lettering.List with { Size = 40, Align = TextAlign.Left, MinSize = 28 };
    static readonly TextStyle Count = Lettering.Name with { Size = 32, Align = TextAlign.Left };
    static readonly TextStyle Time = Lettering.Caption with { Size = 26, Align = TextAlign.Right };

    /// <summary>
    /// The head fills the whole row, so its time and badge are placed from the tablet's corner. The
    /// count lies beside the meter, not on it: it begins at 296, and the meter is 280 wide.
    /// </summary>
    public static SceneObject Build() => new("mission_item")
    {
        Place = Place.Centre(Width, Height),
        Components = { new Picture("ui/goal"), new Group() },
        Children =
        {
            Kit.Piece("well", "ui/reward-well", Place.Box(20, 16, 134, 138)),
            new SceneObject("icon_space") { Place = Place.Box(22, 14, 130, 134) },
            new SceneObject("subject")
            {
                Place = Place.Box(176, 16, 76, 76),
                Components = { new Picture { KeepsAspect = true, TakesTaps = false } },
                Children = { Kit.Text("mark", "勝", Lettering.List with { Size = 40, Color = Palette.White }, Place.Fill(8, 4, 8, 8)) },
            },
            Kit.Text("text_mission", "", Text, Place.Box(264, 20, 552, 64)),
            Kit.Piece(Bar, "ui/meter", Place.Box(180, 98, 280, 34),
                new SceneObject("fill") { Place = Place.Fill(), Components = { new Picture("ui/meter-fill") { Fill = 0, TakesTaps = false } } },
                Kit.Text("text_number", "", Count, Place.Box(296, -6, 190, 44))),
            new SceneObject(Head)
            {
                Place = Place.Fill(),
                Children =
                {
                    new SceneObject("limit_head_text") { Place = Place.Box(646, 96, 172, 38), Children = { Kit.Text("number_text", "", Time, Place.Fill()) } },
                    Kit.Piece("main_iconDecoration_new", "ui/badge-new", Place.Box(930, -18, 60, 60)),
                },
            },
            Kit.Icon(Lock, "ui/sign-lock", Place.Box(862, 42, 64, 64), color: Palette.SoftInk),
            PrizeRow.TakeButton(Seal, Place.Box(832, 16, 124, 131)),
            PrizeRow.Taken(Done, Place.Box(846, 26, 100, 105)),
        },
    };

    /// <param name="isLocked">Only supporters of the girl can take it.</param>
    public static void Fill(MissionController screen, SceneObject row, Item item, bool isLocked, bool isFirst, Action take)
    {
        var mission = item.item;
        var progress = Item.getClearInfo(mission);
        // Only the first variable chooses the picture; an empty list passes on the default value.
        string subject = GoalSubjects.IconOf(mission.variable_list.FirstOrDefault());
        row.Find<Picture>("subject")!.Address = subject;
        row.Find("subject/mark")!.ActiveSelf = subject == GoalSubjects.Won;
        row.Find<Label>("text_mission")!.Text = mission.mission_text;
        row.Find<Picture>(Bar + "/fill")!.Fill = progress.Share;
        row.Find<Label>(Bar + "/text_number")!.Text = $"{progress.cur:N0}/{progress.max:N0}";
        // A cleared goal has its seal only while it is neither past nor locked. Refresh can hide
        // the seal but not show it, so a goal that becomes cleared later needs Fill again.
        row.Find(Seal)!.ActiveSelf = !item.IsPast && !isLocked && item.clearFlag;
        row.Find(Lock)!.ActiveSelf = isLocked;
        row.Find<Button>(Seal)!.Bound = _ => take();
        Refresh(row, item);
        PrizeRow.ShowItem(screen, row.Find("icon_space")!, mission.item_data);
        PrizeRow.Appear(row, isFirst);
    }

    /// <summary>What may change while the row is seen.</summary>
    public static void Refresh(SceneObject row, Item item)
    {
        var head = row.Find(Head)!;
        head.Find("main_iconDecoration_new")!.ActiveSelf = item.is_new;
        // A past goal tells when it was received, another how long it remains. A missing end_date
        // goes in as 0, and an empty text hides the field.
        string time = item.IsPast ? Item.getReceivedString(item.item.recive_at) : Item.getRemainingString(item.item.end_date ?? 0);
        head.Find("limit_head_text")!.ActiveSelf = time.Length > 0;
        head.Find<Label>("limit_head_text/number_text")!.Text = time;
        // Received is asked first, so a goal that is both cleared and received looks done, not
        // ready.
        row.Get<Picture>()!.Address = item.recivedFlag ? "ui/goal-done" : item.clearFlag ? "ui/goal-ready" : "ui/goal";
        row.Find(Done)!.ActiveSelf = item.recivedFlag;
        if (item.recivedFlag) row.Find(Seal)!.ActiveSelf = false;
    }
}
