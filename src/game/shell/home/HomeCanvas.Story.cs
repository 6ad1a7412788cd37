namespace Zuvanta.Shell;

// A story that belongs to the season, told once after a sign-in.
public sealed partial class HomeCanvas
{
    const int EventCategory = 3;

    /// <summary>Ends only if no story begins, and with it another scene.</summary>
    static Steps loginStoryAsync(bool enable)
    {
        yield return Patience.Until(static () => HomeEffect.info != null);
        if (HomeEffect.info is not { event_story: { Length: > 0 } story_id } ground) yield break;
        var info = StoryMenuController.info;
        if (info.active)
        {
            yield return Wait.For(FinishStory(info));
            yield break;
        }
        if (!enable || ground.event_clear_flag || !SettingsSaveDataManager.LoadLocalSaveData().homeData.story.isNeedShow(story_id)) yield break;
        var story = new GetStoryInfoResponse.StoryData { story_id = story_id, category = EventCategory, status = 1 };
        StoryMenuController.viewed.addStory(story);
        StoryMenuController.viewed.isStoryNew(story, true);
        StoryMenuController.viewed.flush();
        info.panelName = "home";
        info.start(StoryMenuController.CategoryGroup.Category.id.Event, story);
        yield return Wait.For(StoryMenuController.StartStoryFadeOut());
    }

    /// <summary>Back from the story: its end is told to the server, and what it has brought is shown.</summary>
    static Steps FinishStory(StoryMenuController.Info info)
    {
        if (info is { clear: true, clear_at: null })
        {
            yield return Wait.For(StoryMenuController.connectStoryClearAsync(info.story_id));
            yield return Client.Ask<UserDataJSONFormatChild>(Client.GetUserData);
        }
        if (info.recive_item is { } item)
        {
            var window = SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.Mission, [item]);
            yield return window;
        }
        info.stop();
    }
}
