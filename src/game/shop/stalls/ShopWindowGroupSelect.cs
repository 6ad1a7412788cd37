using Group = Zuvanta.Shop.ShopController.CategoryGroup.Group;
using id = Zuvanta.Shop.ShopController.CategoryGroup.Category.id;

namespace Zuvanta.Shop;

/// <summary>Lets the player choose a series of card art.</summary>
public sealed class ShopWindowGroupSelect : SmallWindow
{
    id cid;
    Dictionary<string, Group> groups = [];
    Action<Group>? completed;

    bool IsEvent => cid == id.Event;

    protected override string Address => IsEvent ? "Storymenu/Prefab/Storymenu_Window_EventSelect" : "FudaeSetting_Window_SetTypeSelect_Back";

    /// <param name="cid">Card art, or festivals, whose groups are called like their banners.</param>
    /// <param name="completed">Gets the chosen series, or an empty one if the player has chosen none.</param>
    public static ShopWindowGroupSelect start(id cid, Dictionary<string, Group> groups, Action<Group> completed)
    {
        var window = start<ShopWindowGroupSelect>();
        (window.cid, window.groups, window.completed) = (cid, groups, completed);
        return window;
    }

    public override void stop()
    {
        Answer(new());
        base.stop();
    }

    protected override Steps Prepare()
    {
        var loaded = new SceneObject?[1];
        yield return Wait.For(loadPrefabsAsync([Address], loaded));
        // The album's window brings a cover of its own, which stays away.
        content = loaded[0]?.GetAllInChildren<Animator>().Find(static part => part.Object.Find("window") != null)?.Object;
    }

    protected override Button Build(SceneObject window)
    {
        window.Find<Label>("text_title")!.Text = "シリーズ選択";
        var area = window.Find("main_window_mainArea_withTitle")!;
        var banners = area.Find<ScrollView>("scrollArea")!.Content;
        foreach (var (key, group) in groups)
        {
            if (group.items.Count == 0) continue;
            var banner = Stage.Place(IsEvent ? StoryGroupWindow.EventBanner(key) : StallWindows.SeriesBanner(group.fuda_group), banners);
            banner.Get<Button>()!.Bound = _ => Choose(group);
        }
        return area.Find<Button>("main_button_cancel")!;
    }

    void Choose(Group group)
    {
        if (m_mode != MODE_MAIN) return;
        CommonSE.PlaySE(IsEvent ? SEType.s_select01 : SEType.s_select02);
        Answer(group);
        stop();
    }

    /// <summary>Tells once what has been chosen.</summary>
    void Answer(Group group)
    {
        var listener = completed;
        completed = null;
        listener?.Invoke(group);
    }
}
