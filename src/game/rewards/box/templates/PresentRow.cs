/*
 * Builds the rows of the present list and fills them with data. Build makes a row without any
 * present, Fill binds it to one, and Refresh sets what depends on time or on taking. Fill calls
 * Refresh itself; the controller also has it run for the rows in sight, each second while the
 * screen is in its main mode and right after presents are taken. Parts are found by name, so Build
 * and the lookups must agree.
 */
using Item = Zuvanta.Rewards.PresentBoxController.Item;

namespace Zuvanta.Rewards;

/// <summary>A present in the list: the label of a parcel, why it has come, and the seal that takes it.</summary>
static class PresentRow
{
    /// <summary>From one row to the next.</summary>
    public const float Step = 196;

    /// <summary>
    /// Used both as names in Build and as paths in the lookups, so that the two can't drift apart.
    /// </summary>
    const string Head = "main_item_head_template", Seal = "presentbox_button_receive", Done = "received";

    static readonly TextStyle Name = Lettering.List with { Size = 42, Align = TextAlign.Left, MinSize = 30 };
    static readonly TextStyle Text = Lettering.Caption with { Size = 30, Font = FontRole.Sans, Align = TextAlign.Left, MinSize = 22 };
    static readonly TextStyle Time = Lettering.Caption with { Size = 28, Align = TextAlign.Left };

    /// <summary>
    /// A row is 175 high and the next begins 196 further down, which leaves a gap of 21.
    /// </summary>
    public static SceneObject Build() => new("presentbox_item")
    {
        Place = Place.Centre(1080, 175),
        Components = { new Group() },
        Children =
        {
            Kit.Piece("tag", "ui/parcel-tag", Place.Box(0, 0, 1032, 175)),
            new SceneObject("icon_space") { Place = Place.Box(130, 8, 140, 144) },
            new SceneObject(Head)
            {
                Place = Place.Fill(),
                Children =
                {
                    Kit.Text("presentbox_itemname", "", Name, Place.Box(288, 14, 576, 56)),
                    new SceneObject("limit_head_text")
                    {
                        Place = Place.Box(288, 112, 560, 36),
                        Children =
                        {
                            Kit.Icon("clock", "ui/sign-clock", Place.Box(0, 3, 28, 28), color: Palette.SoftInk),
                            Kit.Text("number_text", "", Time, Place.Fill(38)),
                        },
                    },
                    Kit.Piece("main_iconDecoration_new", "ui/badge-new", Place.Box(986, -16, 60, 60)),
                },
            },
            Kit.Text("text_item", "", Text, Place.Box(288, 72, 580, 38)),
            PrizeRow.TakeButton(Seal, Place.Box(880, 16, 124, 131)),
            PrizeRow.Taken(Done, Place.Box(894, 26, 100, 105)),
        },
    };

    /// <summary>
    /// Can run again on a row that has shown another present: the texts are overwritten, and
    /// assigning Bound replaces the former action, so the seal takes the present shown now.
    /// </summary>
    public static void Fill(PresentBoxController screen, SceneObject row, Item item, bool isLog, Action take)
    {
        row.Find<Label>(Head + "/presentbox_itemname")!.Text = item.item.item_data.item_name;
        row.Find<Label>("text_item")!.Text = item.item.description2;
        row.Find<Button>(Seal)!.Bound = _ => take();
        Refresh(row, item, isLog);
        PrizeRow.ShowItem(screen, row.Find("icon_space")!, item.item.item_data);
        // Reads isShown before the next line sets it: the first Fill of an item passes true, later
        // ones false. A reload creates new items, which start with true again.
        PrizeRow.Appear(row, !item.isShown);
        item.isShown = true;
    }

    /// <summary>What may change while the row is seen.</summary>
    public static void Refresh(SceneObject row, Item item, bool isLog)
    {
        // In the log each row counts as taken, whatever IsTaken says.
        bool isTaken = isLog || item.IsTaken;
        string time = isLog ? MissionController.Category.Item.getReceivedString(item.item.recive_at) : Item.getRemainingString(item.item.expire_time);
        row.Find(Head + "/main_iconDecoration_new")!.ActiveSelf = item.is_new;
        row.Find(Head + "/limit_head_text")!.ActiveSelf = time.Length > 0;
        row.Find<Label>(Head + "/limit_head_text/number_text")!.Text = time;
        row.Find<Picture>("tag")!.Address = isTaken ? "ui/parcel-tag-taken" : "ui/parcel-tag";
        row.Find(Seal)!.ActiveSelf = !isTaken;
        // Being visible and being usable are separate: a present with an expire_time of 0 that
        // hasn't been taken shows its seal, but the seal can't be pressed.
        row.Find<Button>(Seal)!.Interactable = item.CanBeTaken;
        row.Find(Done)!.ActiveSelf = isTaken;
    }
}
