/*
 * Offers one banner for each group and answers through the callback that start stores. A press
 * hands over the banner's group, clears the callback and closes the window. Closing while the
 * callback is still set hands over a new, empty group instead, which the caller must tell apart by
 * its lack of items.
 */
using Groups = System.Collections.Generic.Dictionary<string, Zuvanta.Story.StoryMenuController.CategoryGroup.Group>;

namespace Zuvanta.Story;

/// <summary>Lets the player choose whose stories are listed: a girl's or an event's.</summary>
public sealed class StoryMenuWindowSelect : SmallWindow
{
    StoryMenuController.CategoryGroup.Category.id cid;
    Groups groups = [];
    Action<StoryMenuController.CategoryGroup.Group>? completed;

    bool IsEvent => cid == StoryMenuController.CategoryGroup.Category.id.Event;

    protected override string Address => IsEvent ? "Storymenu/Prefab/Storymenu_Window_EventSelect" : "Storymenu/Prefab/Storymenu_Window_ChareSelect";

    /// <param name="completed">Gets the chosen group, or an empty one if the player has chosen none.</param>
    public static StoryMenuWindowSelect start(StoryMenuController.CategoryGroup.Category.id cid, Groups groups, Action<StoryMenuController.CategoryGroup.Group> completed)
    {
        var window = start<StoryMenuWindowSelect>();
        (window.cid, window.groups, window.completed) = (cid, groups, completed);
        return window;
    }

    public override void stop()
    {
        // Null once an answer has been given, by Choose or by an earlier stop, so none follows it.
        bool isChosen = completed == null;
        base.stop();
        if (isChosen) return;
        completed!(new());
        completed = null;
    }

    protected override Button Build(SceneObject window)
    {
        // Only ever shrinks the window: with many groups it keeps its own height.
        window.Rect.Height = Math.Min(StoryGroupWindow.HeightFor(groups.Count), window.Rect.Height);
        var area = window.Find("main_window_mainArea_withTitle")!;
        var banners = area.Find<ScrollView>("scrollArea")!.Content;
        foreach (var (id, group) in groups)
        {
            // A girl's icon comes from her first story, so her group must hold at least one; an
            // event needs only its id.
            var banner = Stage.Place(IsEvent ? StoryGroupWindow.EventBanner(id) : StoryGroupWindow.CharacterBanner(group.items[0].item.icon_id), banners);
            banner.FindDeep("main_iconDecoration_new")!.ActiveSelf = group.actionCnt > 0;
            banner.Get<Button>()!.Bound = _ => Choose(group);
        }
        return area.Find<Button>("main_button_cancel")!;
    }

    void Choose(StoryMenuController.CategoryGroup.Group group)
    {
        if (m_mode != MODE_MAIN) return;
        CommonSE.PlaySE(SEType.s_select01);
        completed?.Invoke(group);
        // Must come before stop(), which would otherwise report an empty group too.
        completed = null;
        stop();
    }
}
