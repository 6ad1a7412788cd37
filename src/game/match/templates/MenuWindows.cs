/*
 * Builds the two windows that the match scene keeps ready, the menu and the question about
 * resigning. Each pairs a view component with a window from Kit, and both go through Build, which
 * ties the buttons to the view before TableWindows joins view, window and turn timer.
 */
namespace Zuvanta.Match;

/// <summary>The menu of the table, and the question that follows a wish to resign.</summary>
public static class MenuWindows
{
    const float RowWidth = 640, RowStep = 149;

    public static SceneObject BuildMenu(TimerObj2 turnTimer)
    {
        // Made ahead of the others because the view needs the label inside this row, found by its
        // name "text".
        var resign = Row("main_button_resign", GameMenuSelect2.TEXT_RESIGN, "ui/icon-resign", 2);
        var menu = new GameMenuSelect2 { resignButtonText = resign.Find<Label>("text")! };
        return Build(menu, Kit.Window("メニュー", Place.Centre(800, 668),
            Row("main_button_yaku", "役一覧", "ui/icon-yaku", 0), Row("main_button_rule", "ルール", "ui/icon-rules", 1), resign), turnTimer);
    }

    public static SceneObject BuildResign(TimerObj2 turnTimer) => Build(new GameResignSelect(), Kit.Window(GameMenuSelect2.TEXT_RESIGN, Place.Centre(900, 620),
        Kit.Text("text", "この対局を負けにして終わります。\nよろしいですか？", Lettering.Message, Place.Top(230, 150, 60)),
        Kit.SecondaryButton("main_button_none", "つづける", Kit.ButtonAt(-208, -205, 380)),
        Kit.PrimaryButton(GameResignSelect.ResignButton, "降参する", Kit.ButtonAt(208, -205, 380))), turnTimer);

    static SceneObject Row(string name, string label, string icon, int row)
    {
        const float first = 102;
        // Rows are counted from 0, which puts the three at 102, -47 and -196.
        var button = Kit.IndigoButton(name, label, Kit.ButtonAt(0, first - row * RowStep, RowWidth));
        button.Children.Add(Kit.Icon("icon", icon, Place.Anchored(0, 0.5f, 88, 88, 84, 5)));
        return button;
    }

    /// <summary>Every button of these windows closes them.</summary>
    static SceneObject Build(TableWindow view, SceneObject window, TimerObj2 turnTimer)
    {
        // Reaches only buttons that are in the window by now, so they must be added before this
        // call.
        foreach (var button in window.GetAllInChildren<Button>()) button.Bound = view.OnButtonClick;
        return TableWindows.Build(view, window, turnTimer);
    }
}
