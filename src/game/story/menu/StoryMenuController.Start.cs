namespace Zuvanta.Story;

// How a story begins, and what is told to the server once it has been read. Other screens that lead into stories use it too.
public sealed partial class StoryMenuController
{
    /// <summary>The server had been told before.</summary>
    const int AlreadyRead = 2;

    /// <summary>Tells that a story has been read, and keeps what that brings in <see cref="info"/>.</summary>
    public static Steps connectStoryClearAsync(string story_id)
    {
        yield return Wait.For(Client.AskUntilDone<PostStoryClearResponse>(
            status => Client.PostStoryClear(status, story_id), static reply => reply.err == AlreadyRead ? 0 : reply.err, out var request));
        if (request.returnData is not { err: 0 } reply) yield break;
        CUtil.applyUserGem(-1, -1, reply.remain_free_gem);
        info.recive_item = reply.recive_item;
    }

    /// <summary>Leaves for the story that <see cref="info"/> names. Ends only if it can't be shown.</summary>
    public static Steps StartStoryFadeOut()
    {
        Client.StopMusic();
        GlobalStates.gameStoryState.Clear();
        GlobalStates.gameStoryState.storyID = info.story_id;
        yield return LoadSceneAsync("GameStory");
        info.stop();
    }

    public static Routine LoadSceneAsync(string sceneName) => SceneAssetManager.Leave(sceneName);

    /// <summary>Starts a story of the list.</summary>
    void StartStory(CategoryGroup.Category.id category, GetStoryInfoResponse.StoryData story)
    {
        if (m_mode != MODE_MAIN || info.active) return;
        CommonSE.PlaySE(SEType.s_ok01);
        info.start(category, story);
        Run(StartStoryFadeOut());
    }
}
