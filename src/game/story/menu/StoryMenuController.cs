namespace Zuvanta.Story;

/// <summary>The list of all stories, from which they are started and to which they lead back.</summary>
public sealed partial class StoryMenuController : PanelScreen, IPanel
{
    const string HelpID = "100007";

    /// <summary>The panel to which the return button leads; home if there is none.</summary>
    public static string? backToPanel;

    /// <summary>What the server has told last.</summary>
    static GetStoryInfoResponse? _info;

    /// <summary>Everything of the screen; hidden until the list is there.</summary>
    public required SceneObject Storymenu_panel { get; init; }

    public required Button main_button_return { get; init; }

    public required Button main_button_help { get; init; }

    public required CategoryGroup categoryGroup { get; init; }

    protected override SceneObject Content => Storymenu_panel;

    protected override string PanelBefore => backToPanel ?? "home";

    public void changeCategory(string category) => changeCategory(Enum.Parse<CategoryGroup.Category.id>(category));

    public void changeCategory(CategoryGroup.Category.id category) => categoryGroup.changeCategory(category);

    public override void hide()
    {
        if (Object.IsActive && m_mode != MODE_HIDE) viewed.flush();
        base.hide();
    }

    protected override void OnWake()
    {
        categoryGroup.controller = this;
        Let(main_button_help, null, static () => Client.OpenHelp(HelpID));
    }

    protected override Steps Open()
    {
        if (!info.active) info.char_id = CategoryGroup.cid == CategoryGroup.Category.id.sorrin ? Client.GetMainCharacterID() : null;
        else
        {
            if (info.cid != CategoryGroup.Category.id.none) changeCategory(info.cid);
            if (info is { clear: true, clear_at: null }) yield return Wait.For(connectStoryClearAsync(info.story_id));
        }
        yield return Wait.For(FetchAsync(info.char_id));
        Storymenu_panel.ActiveSelf = true;
        categoryGroup.Fill(_info!);
        LetClose(main_button_return);
        if (!info.active) yield break;
        if (info.recive_item is { } item)
        {
            var window = SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.Mission, [item]);
            yield return window;
        }
        info.stop();
    }

    public override void Forget()
    {
        CategoryGroup.Forget();
        // A story that has been started from here leads back to the same place.
        if (!info.active) backToPanel = null;
    }

    Steps FetchAsync(string? character) => Fetch<GetStoryInfoResponse>(status => Client.GetStoryInfo(status, character ?? AllGirls), static reply => reply.err, static reply =>
    {
        var data = Client.userDataFromServer!.user_data;
        (data.home_story_cnt, data.char_story_cnt, _info) = (reply.home_story_cnt, reply.char_story_cnt, reply);
    });
}
