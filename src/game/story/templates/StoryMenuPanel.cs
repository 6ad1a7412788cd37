/*
 * Puts together the screen on which stories are listed: the head with the girl, three category
 * tabs, the list, and the round buttons. Build first makes the parts, then ties list, tabs and
 * head together in a CategoryGroup, and at last hands the group and the buttons to a
 * StoryMenuController on the root. The controller gets the very objects that stand in the tree, so
 * a part that is replaced must be replaced in both places.
 */
namespace Zuvanta.Story;

/// <summary>The list of stories below the girl whose they are.</summary>
static class StoryMenuPanel
{
    const float TabWidth = 236, TabStep = 244;

    public static SceneObject Build()
    {
        // The list needs the group to fill its rows, and the group needs the list. The row
        // callback therefore captures this variable and reads it only when a row is filled, which
        // must not happen before the group is assigned below.
        StoryMenuController.CategoryGroup? group = null;
        var head = new StoryHead();
        var list = Kit.List("mainArea_scroll_forMainPanel_tab", Place.Fill(0, 14, 0, 44), StoryRow.Step, 0, StoryRow.Build, (row, index) => group!.FillRow(row, index), foot: 130);
        var select = Kit.RoundButton("Storymenu_button_Select", "ui/icon-everybody", Place.Box(936, 454, 104, 111));
        SceneObject back = Kit.RoundButton("main_button_return", "ui/sign-back", Place.Box(32, 1612, 104, 111));
        SceneObject help = Kit.RoundButton("main_button_help", "ui/sign-question", Place.Box(948, 152, 104, 111));
        StoryMenuController.CategoryGroup.Category[] categories =
        [
            Category(StoryMenuController.CategoryGroup.Category.id.main, "Storymenu_tab_Main", "本編"),
            Category(StoryMenuController.CategoryGroup.Category.id.sorrin, "Storymenu_tab_Sorrin", "キャラ"),
            Category(StoryMenuController.CategoryGroup.Category.id.Event, "Storymenu_tab_Event", "祭り"),
        ];
        group = new() { list = list, categories = categories, Storymenu_button_Select = select, head = head };
        var panel = new SceneObject("Storymenu_panel")
        {
            Place = Place.Fill(),
            Children =
            {
                head.Object,
                new SceneObject("titlebg")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromLeft() },
                    Children = { Kit.Cartouche("title", "物語", Place.Box(48, 166, 124, 262)), help },
                },
                new SceneObject("below")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromBelow(1) },
                    Children =
                    {
                        new SceneObject("Storymenu_Tab_Group_Story")
                        {
                            // Room for exactly three tabs; a fourth needs a larger factor. The
                            // tabs end at 486 + 92 = 578 and so overlap the panel, which begins at
                            // 570, by 8.
                            Place = Place.Box(40, 486, 3 * TabStep, 92),
                            Children = { categories.Select(static category => category.tab) },
                        },
                        Kit.Panel("main_panel", Place.Box(20, 570, 1040, 1210), list),
                        select,
                        back,
                    },
                },
            },
        };
        return new("StoryMenuPanel")
        {
            Place = Place.Fill(),
            Components =
            {
                new StoryMenuController
                {
                    Storymenu_panel = panel,
                    main_button_return = back.Get<Button>()!,
                    main_button_help = help.Get<Button>()!,
                    categoryGroup = group,
                },
            },
            Children = { panel },
        };
    }

    static StoryMenuController.CategoryGroup.Category Category(StoryMenuController.CategoryGroup.Category.id id, string name, string word)
    {
        // The place comes from the number of the id and not from the order in the array: 1 stands
        // at 0, 2 at 244, 3 at 488, with 8 between neighbours. Every tab is built switched off.
        var tab = Kit.Tab(name, word, Place.Box(((int)id - 1) * TabStep, 0, TabWidth, 92), isOn: false);
        tab.Children.Add(Kit.Icon("icon_action", "ui/badge-number", Place.Anchored(1, 1, 34, 34, -22, -12)));
        return new(id, tab);
    }
}
