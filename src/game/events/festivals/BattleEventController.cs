using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;
using Info = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse;
using StoryData = Zuvanta.Api.OutGameAPIDataManager.GetStoryInfoResponse.StoryData;
using UserData = Zuvanta.Api.OutGameAPIDataManager.UserDataJSONFormatChild;

namespace Zuvanta.Events;

/// <summary>The screen of the festival that is on: who receives the guests, what a match brings, and the way to the table.</summary>
public sealed partial class BattleEventController : PanelScreen
{
    const int EventCategory = 3;

    SceneObject? screenBg;

    /// <summary>Puts up the ground of the festival.</summary>
    Routine? ground;

    /// <summary>Set when the next festival has begun while this one was open.</summary>
    bool isOutdated;

    /// <summary>The festival that is shown; none while the screen is closed.</summary>
    public static EventItem? item { get; private set; }

    /// <summary>Holds what belongs to the festival; hidden until all of it is there.</summary>
    public required SceneObject mainArea { get; init; }

    protected override SceneObject Content => mainArea;

    protected override string PanelBefore => "battle";

    static UserData user_data => Client.userDataFromServer!.user_data;

    public override void hide()
    {
        if (m_mode != MODE_HIDE) charaSkill?.Get<FigureView>()?.Player?.SetAnimation(0, "Normal/SlideIn_end", false);
        base.hide();
    }

    protected override void OnEnable()
    {
        // Whoever comes back from a match or a story comes back to the festival, not to the house.
        if ((Client.returnToBattle || StoryMenuController.info.active) && EventBattleButtonObj.GetCurrentEvent() != null) ground = Run(ShowGroundFirst());
        base.OnEnable();
    }

    protected override Steps Open()
    {
        isOutdated = false;
        var story = StoryMenuController.info;
        if (story is { active: true, clear: true, clear_at: null })
        {
            yield return Wait.For(StoryMenuController.connectStoryClearAsync(story.story_id));
            yield return Client.Ask<UserData>(Client.GetUserData);
        }
        yield return Wait.For(Fetch<Info>(Client.GetBattleInfo, static reply => reply.err, static _ => item = EventBattleButtonObj.GetCurrentEvent()));
        if (item != null)
        {
            if (!story.active && FindStory() is { } first) yield return Wait.For(StartStory(first));
            yield return ground ??= Run(loadScreenBgAsync());
            yield return Wait.For(LoadLayout());
        }
        if (item == null) yield return Wait.For(GiveUp());
        yield return Wait.For(CreateLayout());
        mainArea.ActiveSelf = true;
        charaSkill?.Get<FigureView>()?.Player?.SetAnimation(0, pose, loop: true);
        if (story is { active: true, recive_item: { } reward })
        {
            var window = SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.Mission, [reward]);
            yield return window;
        }
        story.stop();
        Client.OpenAutoHelp(item!.help_id);
        BattleNetworkManagger.GetInstance().CheckContinue();
        yield return Wait.Seconds(FADE_SECONDS);
    }

    /// <summary>When the next festival begins, the screen changes over by itself.</summary>
    protected override void OnFrame()
    {
        if (m_mode != MODE_MAIN || isOutdated || item == null || !EventBattleButtonObj.IsOver(item)) return;
        isOutdated = true;
        Client.Run(reloadAsync());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Whoever leaves before the reward is shown may begin another story all the same.
        if (m_mode == MODE_HIDE) StoryMenuController.info.stop();
        item = null;
        mainArea.DestroyChildren();
        screenBg?.Destroy();
        (screenBg, ground) = (null, null);
    }

    /// <summary>Keeps the house covered until the festival's ground is there.</summary>
    Steps ShowGroundFirst()
    {
        var house = SceneMenuButtonsController.instance;
        house?.setWaitFadein(true);
        try
        {
            yield return Wait.For(loadScreenBgAsync());
            // It is there before anybody can see the house.
            screenBg?.Get<Animator>()?.Play(PanelMoves.SlideIn, 1);
        }
        finally
        {
            house?.setWaitFadein(false);
        }
    }

    /// <summary>The ground lies behind everything else. Without one of its own a festival takes place before the house.</summary>
    Steps loadScreenBgAsync()
    {
        yield return Patience.Until(static () => SceneMenuButtonsController.FestivalGround != null);
        if (SceneMenuButtonsController.FestivalGround is not { Length: > 0 } id) yield break;
        yield return Wait.For(loadAssetAsync<Template>("Home/homeBG/screenBg_" + id, template => screenBg = template?.Place(Object)));
        screenBg?.SetAsFirstSibling();
    }

    /// <summary>The story with which the festival begins, the first time that the player comes.</summary>
    static string? FindStory() =>
        item?.Terms is { clear_story: false, jump_story: { Length: > 0 } story } && Data.Story.isNeedShow(story) ? story : null;

    Steps StartStory(string id)
    {
        var story = new StoryData { story_id = id, category = EventCategory, status = 1 };
        StoryMenuController.viewed.addStory(story);
        StoryMenuController.viewed.isStoryNew(story, true);
        StoryMenuController.viewed.flush();
        StoryMenuController.info.panelName = "event";
        StoryMenuController.info.start(StoryMenuController.CategoryGroup.Category.id.Event, story);
        return StoryMenuController.StartStoryFadeOut();
    }
}
