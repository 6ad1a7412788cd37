using StoryData = Zuvanta.Api.OutGameAPIDataManager.GetStoryInfoResponse.StoryData;

namespace Zuvanta.Story;

// The story that is being played.
public sealed partial class StoryMenuController
{
    /// <summary>Whoever starts a story fills it; whoever is shown after the story reads what came of it.</summary>
    public static readonly Info info = new();

    public sealed class Info
    {
        /// <summary>The first letters of a story's id name its group: a girl, an event.</summary>
        const int GroupLength = 6;

        /// <summary>The panel that follows the story.</summary>
        public string panelName = "";

        /// <summary>The girl whose stories alone are listed.</summary>
        public string? char_id;

        public string story_id = "";

        /// <summary>The group that the list opens once.</summary>
        public string? group_id;

        /// <summary>From the start of a story until what follows it is done.</summary>
        public bool active;

        /// <summary>The story has been read to an end that counts.</summary>
        public bool clear;

        public CategoryGroup.Category.id cid;

        /// <summary>When it had been read before, if so.</summary>
        public DateTime? clear_at;

        public OutGameAPIDataManager.ItemDataJSONFormat? recive_item;

        public static string getGroupID(string story_id) => story_id[..Math.Min(GroupLength, story_id.Length)];

        public void start(CategoryGroup.Category.id category, StoryData item)
        {
            cid = category;
            story_id = item.story_id;
            group_id = getGroupID(story_id);
            clear_at = item.clear_at;
            active = true;
            clear = false;
            recive_item = null;
        }

        public void stop() => active = false;
    }
}
