/*
 * Builds one row of the story list and fills it with the data of a story. Build makes the whole
 * tree once, with empty texts and both states in it: the open scroll and the cover that a locked
 * story shows. Fill then finds the pieces by name and sets their texts, pictures and visibility,
 * so the row object itself carries the state and this class keeps only constants and styles. A
 * name that differs between the two methods ends in a null where Fill expects a piece.
 */
namespace Zuvanta.Story;

/// <summary>A story in the list: a picture scroll, open on its rod or still tied up.</summary>
static class StoryRow
{
    /// <summary>
    /// Step, below, is 234 against a height of 216, which leaves a gap of 18 between rows; change
    /// the two together.
    /// </summary>
    const float Width = 984, Height = 216;

    /// <summary>From one row to the next.</summary>
    public const float Step = 234;

    /// <summary>
    /// Build names its pieces with these and Fill uses them in its paths, so a new value here
    /// reaches both. The other names are written out twice and have to be changed in both places.
    /// </summary>
    const string Head = "main_item_head_tab_template", Cover = "disabled_cover", Reward = "icon_space_getitem";

    static readonly TextStyle Title = Lettering.List with { Size = 42, Align = TextAlign.Left };
    static readonly TextStyle Teaser = Lettering.Caption with { Font = FontRole.Sans, Align = TextAlign.Left, LineStep = 1.5f };
    static readonly TextStyle Count = Lettering.Name with { Size = 30 };
    static readonly TextStyle Condition = Lettering.Name with { Size = 32, Color = Palette.Washi, Edge = Lettering.OnPicture, Align = TextAlign.Left };

    public static SceneObject Build() => new("Storymenu_item_01")
    {
        Place = Place.Centre(Width, Height) with { Pivot = new(0.5f, -0.45f) },
        Components = { new Picture("ui/scroll-row"), new Group(), new Button() },
        Children =
        {
            new SceneObject("icon_space_episode") { Place = Place.Box(36, 13, 344, 188) },
            new SceneObject(Head)
            {
                Place = Place.Fill(),
                Children =
                {
                    Kit.Text("storymanu_episodename", "", Title, Place.Box(366, 22, 500, 64)),
                    new SceneObject("limit_head_text")
                    {
                        Place = Place.Box(840, 176, 130, 34),
                        Children = { Kit.Text("number_text", "", Teaser with { Align = TextAlign.Right }, Place.Fill()) },
                    },
                    Kit.Piece("main_iconDecoration_new", "ui/badge-new", Place.Box(914, -16, 64, 64)),
                },
            },
            Kit.Text("text_episode", "", Teaser, Place.Box(366, 88, 480, 100)),
            new SceneObject(Reward)
            {
                Place = Place.Box(860, 52, 96, 140),
                Children =
                {
                    new SceneObject("icon") { Place = Place.Box(4, 4, 88, 88) },
                    Kit.Text("numTMP", "", Count, Place.Box(0, 94, 96, 40)),
                    Kit.Piece("Storymenu_Received", "ui/table-seal", Place.Box(2, 4, 92, 97) with { Rotation = 12 },
                        Kit.Text("text", "済", Lettering.List with { Color = Palette.White }, Place.Fill(6, 3, 6, 6))),
                },
            },
            new SceneObject(Cover)
            {
                Place = Place.Fill(),
                Components = { new Picture("ui/scroll-row-tied") },
                Children =
                {
                    Kit.Piece("strip", "ui/scroll-title", Place.Box(72, 38, 560, 74), Kit.Text("title", "", Title with { Size = 36 }, Place.Fill(24, 2, 20, 6))),
                    Kit.Icon("lock", "ui/sign-lock", Place.Box(84, 132, 40, 40)),
                    Kit.Text("text", "", Condition, Place.Box(136, 128, 500, 48)),
                },
            },
        },
    };

    /// <summary>
    /// Sets each piece for both outcomes, on and off, so a row that showed one story can be filled
    /// with another without leftovers. Call it on a tree from Build, as the lookups don't allow for
    /// missing pieces.
    /// </summary>
    public static void Fill(ControllerBase screen, SceneObject row, StoryMenuController.CategoryGroup.Item record, Action start)
    {
        var story = record.item;
        // Status 0 is the locked state: the button is switched off and the cover is shown, while
        // the pieces below are still filled in.
        bool isLocked = story.status == 0;
        row.Get<Picture>()!.Address = record.is_new ? "ui/scroll-row-new" : "ui/scroll-row";
        row.Get<Button>()!.Interactable = !isLocked;
        // Assigned, not added, so after a second Fill a press starts just the newer story.
        row.Get<Button>()!.Bound = _ => start();
        var head = row.Find(Head)!;
        head.Find<Label>("storymanu_episodename")!.Text = story.story_title;
        head.Find("main_iconDecoration_new")!.ActiveSelf = record.is_new;
        // An empty string means there is no remaining time to show, and the whole piece is hidden
        // with its text.
        string left = ShopController.CategoryGroup.Category.Item.getRemainingString(story.end);
        head.Find("limit_head_text")!.ActiveSelf = left.Length > 0;
        head.Find<Label>("limit_head_text/number_text")!.Text = left;
        row.Find<Label>("text_episode")!.Text = story.story_description;
        row.Find(Cover)!.ActiveSelf = isLocked;
        // The cover fills the row and has a title of its own, so the same title is written twice,
        // once for each state.
        row.Find<Label>(Cover + "/strip/title")!.Text = story.story_title;
        row.Find<Label>(Cover + "/text")!.Text = story.conditions_description;
        row.Find(Reward + "/Storymenu_Received")!.ActiveSelf = story.clear_at != null;
        // A quantity of 1500 gives "+1,500" where the culture groups digits with commas; without a
        // reward the text is emptied. The quantity stays after the story is cleared, when the seal
        // appears.
        row.Find<Label>(Reward + "/numTMP")!.Text = story.item_data is { } item ? string.Format("+{0:N0}", item.quantity) : "";

        // A character ID for the story decides which family of icons is used. With icon_id 12 the
        // address is "Chara_12/main_character_icon_12" if there is one, and otherwise
        // "Story/Prefab/StageIcon/main_stage_icon_12", which StoryTemplates registers.
        bool isGirls = StoryMenuController.Viewed.getCharID(story.story_id) != null;
        screen.showTemplate(row.Find("icon_space_episode")!,
            isGirls ? $"Chara_{story.icon_id}/main_character_icon_{story.icon_id}" : $"Story/Prefab/StageIcon/main_stage_icon_{story.icon_id}");
        // The reward icon is asked for only while the story is uncleared and has a reward; in the
        // other cases an empty address is passed.
        screen.showTemplate(row.Find(Reward + "/icon")!, story.clear_at == null && story.item_data is { } reward ? $"GatyaIcon/GatyaIcon_{reward.item_id}" : "");
    }
}
